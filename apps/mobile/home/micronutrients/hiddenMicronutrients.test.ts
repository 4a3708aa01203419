/*
 * Checks that stored hidden nutrients come back known, once each and in table order.
 */
import { memory } from '../../shared/testing/memoryStore';
import { getHiddenMicronutrientKeys } from './hiddenMicronutrients';

// Jest lifts this above the imports, so the factory requires its store itself.
jest.mock('../../shared/device/keyValueStore', () => ({
  keyValueStore: require('../../shared/testing/memoryStore').memoryStore,
}));

test.each([
  ['["sugar","fiber","sugar","gold"]', ['fiber', 'sugar']],
  ['{"sugar":true}', []],
  ['sugar', []],
])('a stored %s hides %o', async (stored, hidden) => {
  memory.set('home_hidden_micronutrients_v1:guest', stored);
  expect(await getHiddenMicronutrientKeys(' ')).toEqual(hidden);
});
