/*
 * Pins down how a record from the backend fills the form, how a typed amount is judged and what is
 * sent in the end.
 */
import {
  buildNutritionInput,
  CIRCLE_POST_NUTRITION_FIELDS,
  emptyPost,
  nutritionError,
  postFormOf,
  postInput,
} from './circlePostForm';

/**
 * Energy, as the first in the list; the cases below rest on its limit and label, so another order
 * would break them.
 */
const [calories] = CIRCLE_POST_NUTRITION_FIELDS;

test.each([
  [{}, emptyPost],
  [{ body: '', description: ' 汤底 ' }, { body: '汤底' }],
  [{ image_paths: ['/a', ' ', '/b', '/c', '/d'], image_urls: ['/x'] }, { images: ['/a', '/b', '/c'] }],
  [{ image_urls: ['/x'] }, { images: ['/x'] }],
  [
    { total_calories: 12.5, nutrition: { total_calories: 9, sugar: 0 } },
    { nutritionEnabled: true, nutrition: { total_calories: '12.5', sugar: '0', fiber: '' } },
  ],
  // What nobody filled in isn't 0.
  [
    { fiber: null, sugar: '', sodium_mg: -1 },
    { nutritionEnabled: false, nutrition: emptyPost.nutrition },
  ],
])('the post %j opens as %j', (record, form) => {
  // Compares only the keys a case names, so each can list just what it is about.
  expect(postFormOf(record as object)).toMatchObject(form);
});

// The limit itself is still allowed, one more is not.
test.each([
  ['', undefined],
  ['20000', undefined],
  ['20001', '热量不能超过 20000kcal'],
  ['.', '请输入有效的热量数值'],
])('%j as energy: %s', (text, error) => {
  expect(nutritionError(calories, text)).toBe(error);
});

test('only filled values are sent, and none while they are switched off', () => {
  // A lone point is dropped while '0' is sent as a real amount. The switch stays off in
  // `emptyPost`, so postInput leaves out even the filled ones.
  const nutrition = { ...emptyPost.nutrition, total_calories: '586', fiber: '.', sugar: '0' };
  expect(buildNutritionInput(nutrition)).toEqual({ total_calories: 586, sugar: 0 });
  expect(buildNutritionInput(emptyPost.nutrition)).toBeUndefined();
  expect(postInput({ ...emptyPost, title: ' 汤 ', nutrition }, ['/a'])).toEqual({
    title: '汤',
    body: '',
    imageUrls: ['/a'],
    nutrition: undefined,
  });
});
