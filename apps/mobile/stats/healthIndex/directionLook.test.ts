/*
 * Checks icon and ink in light colours, including keys where the two come from different words.
 */
import { directionLook } from './directionLook';

test.each([
  ['hypertension', 'heartbeat', '#c45c5c'],
  ['sugar_control', 'chart-bar', '#4a9d7d'],
  ['heart_weight', 'heartbeat', '#5aa86e'],
  ['custom:7', 'target', '#4a9d7d'],
])('%s is shown with %s in %s', (key, icon, ink) => {
  expect(directionLook(key, false)).toMatchObject({ icon, ink });
});
