/*
 * Checks a pet's name and turns a photo into pixel pictures for it to wear. `drawPixelPet` draws
 * first and hands back a function that keeps the pictures and changes the pet, so a failed drawing
 * leaves the pet as it was.
 */
import type { PersonalContext } from '../server/context';
import { text } from '../server/readers';
import { refuse } from '../server/refusal';
import { framesAt } from './companionPictures';
import { draw, FRAMES } from './draw';
import { changePet } from './pet';

export const petName = (value: unknown) => {
  const name = text(value, '请输入宠物名字');
  // Spreading counts code points, so a simple emoji is one character here, where `length` would
  // say two.
  if ([...name].length > 12) throw refuse(400, '宠物名字最多 12 个字');
  return name;
};

/** The photo itself is kept nowhere. */
export async function drawPixelPet(photo: Buffer) {
  const pictures = await draw('pixelCompanion', { photo, frames: FRAMES });
  if (!pictures) throw refuse(422, '这张照片无法识别，请换一张清晰的 JPG 或 PNG 人像');
  return (context: PersonalContext, name: string) => {
    const addresses = pictures.map((bytes) => context.keep({ bytes: Buffer.from(bytes), extension: 'png' }));
    changePet(context, { name, wears: { avatar_type: 'pixel_person', ...framesAt(addresses) } });
  };
}
