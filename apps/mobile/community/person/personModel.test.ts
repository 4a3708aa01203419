/*
 * Checks the pure helpers of the person pages: follow changes, share text, short ids, nutrition
 * figures and the food that stands for a meal.
 */
import { feedItem } from '../../shared/testing/examples';
import { toFeedEntry } from '../feedEntry';
import { compactFood, nutritionFigures, profileShareText, shortId, withFollow } from './personModel';

test.each([
  [{}, true, 1],
  [{ is_following: true, followers_count: 0 }, false, 0],
  // A reload has brought the change already.
  [{ is_following: true, followers_count: 12 }, true, 12],
])('%j followed: %s makes %s followers', (stats, following, count) => {
  // Missing stats count as not following with 0 followers, so following gives 1. Unfollowing at 0
  // stays at 0, and a state that already matches leaves 12 at 12.
  const { profile } = withFollow({ profile: { id: 'u1', ...stats } }, following);
  expect(profile).toMatchObject({ is_following: following, followers_count: count });
});

test('a page is shared with its motto and its link', () => {
  // The space in the id must be encoded for the link. Without a motto its line vanishes
  // altogether, leaving no blank line.
  expect(profileShareText({ id: 'a b', nickname: '小满', motto: '慢慢吃' }).message).toBe(
    '小满 的 Velmora 主页\n慢慢吃\nvelmora://profile?pf=a%20b',
  );
  expect(profileShareText({ id: 'u1' }).message).toBe(
    'Velmora 用户 的 Velmora 主页\nvelmora://profile?pf=u1',
  );
});

test.each([
  ['7c1fa20e-77aa-93b4', '7c1fa20e...93b4'],
  ['0123456789', '0123456789'],
  ['', '-'],
])('the id %j is shown as %s', (id, shown) => {
  // Ten characters is the longest id shown whole; the one with 18 keeps its first 8 and last 4.
  expect(shortId(id)).toBe(shown);
});

test('only figures above 0 are told', () => {
  const texts = (...given: Parameters<typeof nutritionFigures>) =>
    nutritionFigures(...given).map(({ text }) => text);
  // Protein is dropped for being 0 and carbohydrates for being absent, while 386.4 is told as a
  // whole number.
  expect(texts({ total_calories: 386.4, total_protein: 0, total_fat: 9 })).toEqual(['386', '9g']);
  // For an exercise the burned energy replaces the eaten one, so the 3 never appears.
  expect(texts({ calories_burned: 512, total_calories: 3 }, true)).toEqual(['消耗 512']);
});

test.each([
  [
    { items: [{ name: '燕麦碗' }], total_calories: 386 },
    { name: '燕麦碗', calories: 386, badge: '常用食物' },
  ],
  [
    { recipe_id: 'p1', description: '晚饭' },
    { name: '晚饭', calories: 0, badge: '收藏' },
  ],
  [{ image_path: '/a' }, undefined],
])('the meal %j shows the food %j', (record, food) => {
  // A recipe id alone is enough to stand for a meal, even with 0 calories; a picture alone is not.
  const shown = compactFood(toFeedEntry(feedItem({ record })));
  if (food) expect(shown).toMatchObject(food);
  else expect(shown).toBeUndefined();
});
