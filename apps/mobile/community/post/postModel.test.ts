/*
 * Checks the texts, pictures and nutrition parts that postModel derives from a record. Each case
 * names a kind of entry and only the record fields that matter, and goes through toFeedEntry
 * first, so the functions get an entry shaped as in the feed.
 */
import type { CommunityFeedRecord, FeedTargetType } from '@velmora/client';
import { feedItem } from '../../shared/testing/examples';
import { toFeedEntry } from '../feedEntry';
import { communityDetailTitle, postBody, postNutrition, postPictures, postTag } from './postModel';

const post = (target_type: FeedTargetType, record: CommunityFeedRecord) =>
  toFeedEntry(feedItem({ target_type, record }));

// Repeats are caught in two ways: the third case has nothing between its halves and needs the
// pattern, while the first two are split at punctuation or line breaks. A single piece keeps its
// full stop.
test.each([
  ['exercise_log', { exercise_desc: '跑步30分钟，跑步30分钟' }, '跑步30分钟'],
  ['exercise_log', { exercise_desc: '散步；慢跑\n散步' }, '散步，慢跑'],
  ['exercise_log', { exercise_desc: '跑步30分钟跑步30分钟' }, '跑步30分钟'],
  ['exercise_log', { exercise_desc: '慢跑。' }, '慢跑。'],
  ['circle_post', { image_path: '/a' }, '分享了一条动态'],
] as const)('a %s with %j is titled %s', (type, record, title) => {
  expect(communityDetailTitle(post(type, record))).toBe(title);
});

// In the first case the body already serves as the title, so it isn't told again. In the fourth
// the burned calories bring up the nutrition card, which carries the reasoning itself.
test.each([
  ['circle_post', { body: '番茄分两次放' }, undefined],
  ['circle_post', { title: '牛腩', body: '番茄分两次放 ' }, '番茄分两次放'],
  ['exercise_log', { exercise_desc: '慢跑', ai_reasoning: '按体重估算' }, '按体重估算'],
  ['exercise_log', { exercise_desc: '慢跑', ai_reasoning: '按体重估算', calories_burned: 9 }, undefined],
  ['food_record', { title: '午餐', insight: ' ' }, undefined],
] as const)('below the title of a %s with %j stands %s', (type, record, body) => {
  expect(postBody(post(type, record))).toBe(body);
});

test('a dish is marked with where it is served', () => {
  expect(postTag(post('campus_food', { school: '云栖大学', canteen: ' 一食堂 ' }))).toBe('云栖大学 · 一食堂');
  expect(postTag(post('campus_food', {}))).toBe('校园食堂');
});

// Twelve different paths are left after trimming, '/0' to '/11', enough to reach the limit.
test('each picture is shown once, and nine at most', () => {
  const image_paths = ['/0', ' /0 ', '', ...Array.from({ length: 12 }, (_, index) => `/${index}`)];
  expect(postPictures(post('food_record', { image_paths, image_path: '/0' }))).toHaveLength(9);
});

test.each([
  ['food_record', {}, undefined],
  [
    'food_record',
    { total_calories: 443.6, total_protein: 34, fiber: 2.25, sugar: 2.04, sodium_mg: 0 },
    ['蛋白质 34g', '碳水 0g', '脂肪 0g', '膳食纤维 2.3g', '糖分 2g'],
  ],
  ['exercise_log', { calories_burned: 210, duration_min: 29.6 }, ['30 分钟', 'AI 已根据运动内容估算消耗']],
] as const)('of a %s with %j the card tells %j', (type, record, parts) => {
  expect(postNutrition(post(type, record))?.parts).toEqual(parts);
});
