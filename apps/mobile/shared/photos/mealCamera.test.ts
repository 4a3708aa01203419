/*
 * Checks the mark that remembers a meal while the camera is open, against a store in memory and a
 * picker that always has a photo left behind. Whether a meal comes back therefore depends on the
 * mark alone.
 */
import { picker } from '../device/picker';
import { memory } from '../testing/memoryStore';
import { markMealCamera, takeMealLeftBehind } from './mealCamera';

jest.mock('../device/keyValueStore', () => ({
  keyValueStore: require('../testing/memoryStore').memoryStore,
}));
jest.mock('../device/picker', () => ({ picker: { photosLeftBehind: jest.fn() } }));

const photos = [{ uri: 'file:///lunch.jpg' }];
const meal = { date: '2026-05-21', mealType: 'lunch' as const };

beforeEach(() => {
  memory.clear();
  jest.mocked(picker.photosLeftBehind).mockResolvedValue(photos);
});

test('a photo taken after the app had ended comes back once, with its meal', async () => {
  // A promise that never settles stands for an app that ended behind its camera: the mark is never
  // cleared. Awaiting it would hang the test.
  markMealCamera(meal, new Promise(() => {}));
  expect(await takeMealLeftBehind()).toEqual({ ...meal, photos });
  expect(await takeMealLeftBehind()).toBeUndefined();
});

test('what the camera was opened for elsewhere, or has brought by itself, is no meal left behind', async () => {
  // Once the photo has arrived the mark is cleared, so the picker's leftovers belong to no meal.
  await markMealCamera(meal, Promise.resolve(photos));
  expect(await takeMealLeftBehind()).toBeUndefined();
});
