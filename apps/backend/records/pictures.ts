import { isPicture } from '../server/addresses';

/**
 * The two fields in which pictures travel, holding the same ones. Addresses that this backend
 * doesn't serve are left out: a photo that never left the phone mustn't keep a meal from being saved.
 */
export function readPictures(first: unknown, all: unknown) {
  const given = [first, ...(Array.isArray(all) ? all : [])].filter(isPicture);
  const pictures = [...new Set(given)].slice(0, 20);
  return pictures.length ? { image_path: pictures[0], image_paths: pictures } : {};
}
