/*
 * Checks that addresses are trimmed, empty and null ones dropped and doubles kept once, with the
 * first field's photo in front.
 */
import { photosOf } from './photosOf';

test.each([
  [{ image_path: 'a', image_paths: [' a ', '', 'b'] }, ['a', 'b']],
  [{ image_url: 'b', image_paths: ['a', 'b'] }, ['b', 'a']],
  [{ images: [' '], image_paths: ['b'], image_path: 'c' }, ['b', 'c']],
  [{ image_url: null, images: null, image_paths: null }, []],
])('%j shows %j', (source, photos) => {
  expect(photosOf(source)).toEqual(photos);
});
