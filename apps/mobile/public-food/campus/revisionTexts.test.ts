/*
 * Checks the one-line wording of a revision: fixed texts for a creation and a bare update,
 * otherwise field labels, cut after four.
 */
import { revisionSummary } from './revisionTexts';

test.each([
  [{ action_type: 'create' }, '创建菜品资料'],
  [{ action_type: 'update' }, '更新菜品资料'],
  [{ changed_fields: ['price', 'spice'] }, '更新价格、spice'],
  [
    { changed_fields: ['price', 'price_unit', 'floor', 'window_name', 'meal_periods'] },
    '更新价格、价格单位、楼层、窗口名称等',
  ],
])('%j reads %s', (fields, text) => {
  expect(revisionSummary({ id: 'r', ...fields })).toBe(text);
});
