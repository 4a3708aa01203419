/*
 * Covers the rules for naming, placing and asking about a suggested meal, and the hours at which
 * the next meal changes.
 */
import {
  nextMealType,
  starterQuestion,
  suggestionOrigin,
  suggestionPicture,
  suggestionTitle,
} from './nextMealModel';

// Checks the minute before and the minute of both changes, as 10:00 and 15:00 already belong to
// the later meal.
test.each([
  ['09:59', 'breakfast'],
  ['10:00', 'lunch'],
  ['14:59', 'lunch'],
  ['15:00', 'dinner'],
])('at %s the next meal is %s', (time, meal) => {
  // A date and time without a zone is read as local time, which matches getHours, so this holds in
  // any time zone.
  expect(nextMealType(new Date(`2026-05-21T${time}:00`))).toBe(meal);
});

const library = { source: 'public_food_library' };
const campus = { ...library, is_campus_food: true, school_name: '云川大学', window_name: '轻食窗口' };
// Outside a campus the merchant wins over the canteen, and only one of them is named.
test.each([
  [{ source: 'food_record', history_date: '2026-03-05' }, '03-05 记录过的餐食'],
  [{ source: 'food_record' }, '你记录过的餐食'],
  [campus, '云川大学 · 轻食窗口'],
  [{ ...campus, requires_campus_access_confirmation: true }, '云川大学 · 轻食窗口 · 校内就餐待确认'],
  [{ ...library, merchant_name: '绿野轻食', canteen_name: '北区食堂' }, '绿野轻食'],
  [{ ...library, canteen_name: '北区食堂' }, '北区食堂'],
  [library, '已收录餐食'],
])('%o comes from %s', (suggestion, origin) => {
  expect(suggestionOrigin(suggestion)).toBe(origin);
});

// The nameless food in the middle must not leave an empty place between the plus signs.
test('a meal without a title is named by its foods and asked about in general', () => {
  const foods = { items: [{ name: '米饭' }, {}, { name: '青菜' }] };
  expect(suggestionTitle(foods)).toBe('米饭 + 青菜');
  expect(suggestionTitle({ items: [] })).toBe('餐食建议');
  expect(starterQuestion(foods, 'lunch')).toBe('帮我想想午餐吃什么。');
  expect(starterQuestion({ title: '牛肉面' }, 'dinner')).toBe('我想晚餐吃牛肉面，怎么搭配更合适？');
});

test('only a picture with a host can be shown', () => {
  expect(suggestionPicture({ image_path: 'HTTPS://food/a.jpg' })).toBe('HTTPS://food/a.jpg');
  expect(suggestionPicture({ image_path: '/uploads/a.jpg' })).toBeUndefined();
});
