/*
 * Takes stored preferences through all three steps at once: reading them, summing them up in words
 * and building the query.
 */
import { feedQueryParams, filterSummary, toFeedFilters } from './feedFilters';

// The last case holds a sort order and a scope that are not among the options and a null author;
// each falls back to its default, so nothing narrows the feed and the summary is undefined.
test.each([
  [{}, undefined, { author_scope: 'public' }],
  [{ sortBy: 'hot' }, '高赞 · 全部公开', { sort_by: 'hot' }],
  [{ contentType: 'food_record', mealType: 'lunch' }, '饮食 · 午餐', { meal_type: 'lunch' }],
  // The chosen meal is kept for later, but exercise has none.
  [{ contentType: 'exercise_log', mealType: 'lunch' }, '运动 · 全部公开', { meal_type: undefined }],
  [{ authorScope: 'priority' }, '特别关注', { author_scope: 'priority', priority_author_ids: ['u3'] }],
  [
    { authorScope: 'priority', authorId: 'u2', authorName: '小满' },
    '小满',
    { author_scope: 'all', author_id: 'u2', priority_author_ids: undefined },
  ],
  [{ sortBy: 'by luck', authorScope: 'me', authorId: null }, undefined, { sort_by: 'latest' }],
])('%o reads "%s" and asks for %o', (stored, summary, query) => {
  const filters = toFeedFilters(stored);
  expect(filterSummary(filters)).toBe(summary);
  expect(feedQueryParams(filters, ['u3'])).toMatchObject(query);
});
