import { createHash } from 'node:crypto';
import type { RecognizedSupplement } from '@velmora/client';
import { pictureContent } from '../analysis/pictureContent';
import { recogniseAtOnce } from '../analysis/plannedOutcome';
import { ownPicture } from '../server/addresses';
import type { PersonalContext } from '../server/context';
import { list } from '../server/readers';
import { refuse } from '../server/refusal';
import { supplementTemplates } from './catalogue';

/** Makers that don't exist; many labels show only their back, without one. */
const BRANDS = ['青屿营养', '半日晴', '木禾日记', ''];

/** All pictures show one supplement. Their bytes choose which, in whatever order they come. */
export function recogniseLabel(context: PersonalContext, addresses: unknown): RecognizedSupplement {
  const pictures = list(addresses, (address) => ownPicture(context, address), 3);
  if (!pictures.length) throw refuse(400, '请至少上传一张补剂标签图片');
  return recogniseAtOnce(context, 'supplement_label', () => {
    const digests = pictures.map((address) =>
      createHash('sha256').update(pictureContent(context, address)).digest('hex'),
    );
    const bytes = createHash('sha256').update(digests.sort().join()).digest();
    const { name, serving_label, components } =
      supplementTemplates[bytes.readUInt16BE(0) % supplementTemplates.length]!;
    return { name, brand: BRANDS[bytes[2]! % BRANDS.length], serving_label, components };
  });
}
