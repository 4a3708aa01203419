/*
 * Supplies sample records for tests: `example` takes the usual values once and gives back a
 * function that lays a test's own fields over them.
 */
import type { CommunityFeedItem, FoodExpiryItem, FoodRecord, Recipe } from '@velmora/client';

/** A test names only the fields it is about. */
const example =
  <Kind>(usual: Kind) =>
  (fields: Partial<Kind> = {}): Kind => ({ ...usual, ...fields });

export const foodRecord = example<FoodRecord>({
  id: 'r1',
  meal_type: 'lunch',
  record_time: '2026-03-05T08:07:00+08:00',
});

export const recipe = example<Recipe>({ id: 'p1', recipe_name: '番茄炒蛋', total_calories: 210 });

export const foodExpiryItem = example<FoodExpiryItem>({
  id: 'f1',
  food_name: '牛奶',
  expire_date: '2026-03-06',
  status: 'active',
  urgency: 'soon',
  days_until_expire: 1,
});

/**
 * Only the top level is merged: a test that passes `record` replaces all of it, title and time
 * included.
 */
export const feedItem = example<CommunityFeedItem>({
  target_type: 'food_record',
  target_id: 'r1',
  record: { title: '午餐', record_time: '2026-03-05T12:10:00+08:00' },
  author: { id: 'u2', nickname: '小满' },
  liked: false,
  like_count: 2,
});
