/*
 * Checks which fields a form is faulted for, in what order, and how an unknown status is shown.
 */
import { EMPTY_FOOD, foodProblems, stateOf } from './standardFood';

/**
 * Has no problems itself, so each row below tests just the fields it replaces. Its protein of '0'
 * also shows that zero passes there.
 */
const egg = { name: '鸡蛋', kcal: '144', protein: '0', carbs: '2.8', fat: '8.8', source: '成分表' };

test.each([
  [{}, {}],
  [{ name: ' ' }, { name: '请填写食物名称' }],
  [{ name: '🥚'.repeat(100) }, {}],
  [{ name: '🥚'.repeat(101) }, { name: '食物名称不能超过 100 个字' }],
  [
    { kcal: '0', fat: '-1' },
    { kcal: '热量必须大于 0', fat: '请输入 0 或正数' },
  ],
  [
    { carbs: '', protein: '1g' },
    { carbs: '请填写有效数字', protein: '请填写有效数字' },
  ],
  [{ source: ' ' }, { evidence: '来源说明和证据图片至少填写一项' }],
])('an egg with %j', (fields, problems) => {
  expect(foodProblems({ ...egg, ...fields }, [])).toEqual(problems);
});

test('a photo proves as much as a source, and the first field comes first', () => {
  expect(foodProblems({ ...egg, source: '' }, ['a.png'])).toEqual({});
  expect(Object.keys(foodProblems(EMPTY_FOOD, []))).toEqual([
    'name',
    'kcal',
    'protein',
    'carbs',
    'fat',
    'evidence',
  ]);
});

test('a state that is not known is one that waits', () => {
  // The cast gets a status past the type that the type doesn't know.
  expect(stateOf({ status: 'archived' as 'pending' } as Parameters<typeof stateOf>[0]).label).toBe('待审核');
});
