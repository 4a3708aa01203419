/*
 * Checks how foods are gathered into places and where their pins stand on the canvas.
 */
import type { PublicFoodItem } from '@velmora/client';
import { buildFoodMapSpots, placeSpots } from './foodMap';

/**
 * Coordinates are loosely typed, so that a case can pass text as well as numbers.
 */
const food = (id: string, latitude: unknown, longitude: unknown, more?: object) =>
  ({ id, latitude, longitude, ...more }) as PublicFoodItem;

test('foods within a metre are one place, and only real places count', () => {
  const spots = buildFoodMapSpots([
    food('quiet', 39.899454, 116.407691),
    food('loved', '39.899449', '116.407688', { like_count: 2 }),
    food('nowhere', 0, 0),
    food('unread', '北纬', 116),
    food('off the globe', 90.1, 0),
    food('pole', 90, -180, { image_path: 'pole.jpg' }),
  ]);
  // The pole leads because its picture counts 1000, against 6 for two likes. Those 6 still put
  // "loved" before "quiet".
  expect(spots.map(({ key, items }) => [key, items.map(({ id }) => id)])).toEqual([
    ['90.00000:-180.00000', ['pole']],
    ['39.89945:116.40769', ['loved', 'quiet']],
  ]);
  // A place takes its coordinates from its most popular food, not from the rounded key.
  expect(spots[1]).toMatchObject({ latitude: 39.899449, longitude: 116.407688 });
});

// A single pin has a fixed spot. Two on the same latitude share y 0.08 and span x from 0.08 to
// 0.08 + 0.84 = 0.92.
test.each([
  [[{ latitude: 80, longitude: 3 }], [{ x: 0.5, y: 0.44 }]],
  [
    [
      { latitude: 31, longitude: 121 },
      { latitude: 31, longitude: 122 },
    ],
    [
      { x: 0.08, y: 0.08 },
      { x: 0.92, y: 0.08 },
    ],
  ],
])('%j stand at %j', (spots, places) => {
  // Rounding keeps floating point noise out of the comparison.
  const hundredths = (share: number) => Math.round(share * 100) / 100;
  expect(placeSpots(spots).map(({ x, y }) => ({ x: hundredths(x), y: hundredths(y) }))).toEqual(places);
});
