/*
 * Serves companion pictures as PNGs whose address names the whole look and the frame. `picturesOf`
 * builds these addresses without drawing anything; the route reads the parts back and has `draw`
 * make the picture on request. Its path must therefore list the parts in the same order as
 * `picturesOf`.
 */
import type { PetAvatarImages, PetLook } from '@velmora/client';
import {
  derivePetAppearance,
  PET_ACCESSORIES,
  PET_ANIMALS,
  PET_COLORS,
  PET_PATTERNS,
  PET_SHAPES,
} from '@velmora/domain/petLooks';
import type { FastifyInstance } from 'fastify';
import { oneOf } from '../server/readers';
import { draw, FRAMES } from './draw';

export const COMPANION_PICTURES = '/pictures/companions';

/** The address says it all, so a picture is drawn when somebody looks. */
export function picturesOf(pet: PetLook): PetAvatarImages {
  const { color, shape, animal, pattern, accessory } = derivePetAppearance(pet);
  const folder = [COMPANION_PICTURES, color, shape, animal, pattern, accessory].join('/');
  return framesAt(FRAMES.map((frame) => `${folder}/${frame}.png`));
}

/** Of addresses in the order of `FRAMES`. */
export const framesAt = ([idle, blink, squash, jump]: string[]): PetAvatarImages => ({
  pixel_avatar_url: idle,
  pixel_avatar_blink_url: blink,
  pixel_avatar_squash_url: squash,
  pixel_avatar_jump_url: jump,
});

const MOST_KEPT = 500;

export async function companionPictures(app: FastifyInstance) {
  /** By address, those asked for last at the end: while one is drawn, everybody else's have to wait. */
  const drawn = new Map<string, Promise<Uint8Array>>();

  function pictureAt(address: string, order: Parameters<typeof draw<'companion'>>[1]) {
    // Promises are kept rather than finished bytes, so requests that come while a picture is being
    // drawn share one drawing.
    const picture = drawn.get(address) ?? draw('companion', order);
    // A Map keeps the order of insertion, and setting a present key doesn't move it; deleting it
    // first puts it at the end.
    drawn.delete(address);
    drawn.set(address, picture);
    // A failed drawing is forgotten, so the next request tries again; this caller still gets the
    // error through `picture`.
    picture.catch(() => drawn.delete(address));
    const [oldest] = drawn.keys();
    // Each call adds at most one entry, so dropping one is enough to stay at 500.
    if (drawn.size > MOST_KEPT) drawn.delete(oldest!);
    return picture;
  }

  app.get<{ Params: Record<string, string> }>(
    '/:color/:shape/:animal/:pattern/:accessory/:frame.png',
    async ({ params }, reply) => {
      const look = {
        color: oneOf(params.color, PET_COLORS),
        shape: oneOf(params.shape, PET_SHAPES),
        animal: oneOf(params.animal, PET_ANIMALS),
        pattern: oneOf(params.pattern, PET_PATTERNS),
        accessory: oneOf(params.accessory, PET_ACCESSORIES),
      };
      const frame = oneOf(params.frame, FRAMES);
      const picture = await pictureAt([...Object.values(look), frame].join('/'), { look, frame });
      reply.headers({ 'access-control-allow-origin': '*', 'cache-control': 'public, max-age=86400' });
      return reply.type('image/png').send(Buffer.from(picture));
    },
  );
}
