/*
 * Checks how targets become form texts, which texts are refused and with what message, and what is
 * finally sent. `form`, built from the guest day, is the valid base that the cases overwrite field
 * by field.
 */
import { guestDay } from '../calories/intakeModel';
import { refusedTarget, stepped, suggestedTargets, targetForm, targetsUpdate } from './targetsModel';

const form = targetForm(guestDay);

test('a nutrient that the day leaves out counts as 0', () => {
  const macros = { protein: guestDay.intakeData.macros.protein } as typeof guestDay.intakeData.macros;
  const day = { ...guestDay, intakeData: { ...guestDay.intakeData, macros } };
  expect(targetForm(day)).toMatchObject({ protein_target: '120', fat_target: '0' });
});

test('stored targets stand before those of the day, and those before the usual ones', () => {
  const micros = { ironMg: { current: 3, target: 15 }, zincMg: 8 };
  // The odd amounts show the rounding to one decimal: 1849.96 becomes 1850 and 58.45 becomes 58.5.
  // Iron brings its own target of 15, while zinc is a bare amount of 8 without a target, so its
  // usual 12.5 is expected.
  const day = { ...guestDay, intakeData: { ...guestDay.intakeData, target: 1849.96, micros } };
  expect(targetForm(day, { fat_target: 58.45, protein_target: undefined })).toMatchObject({
    calorie_target: '1850',
    protein_target: '120',
    fat_target: '58.5',
    iron_mg_target: '15',
    zinc_mg_target: '12.5',
  });
  // A day's target of 0 counts as unknown, so the suggested 1700 takes its place.
  const unknown = { ...day.intakeData, target: 0 };
  const suggested = { ...day, intakeData: unknown, nutritionTarget: { suggested_calorie_target: 1700 } };
  expect(targetForm(suggested).calorie_target).toBe('1700');
});

// Unreadable texts are reported before values out of range: with fat at "." and calories empty,
// the answer is about fat, though empty calories count as 0 and would be refused too. The last
// case sits on the limits, which are still allowed.
test.each([
  [{ calorie_target: '' }, '热量目标需在 500-6000 kcal。'],
  [{ calorie_target: '6000.1' }, '热量目标需在 500-6000 kcal。'],
  [{ protein_target: '501' }, '蛋白质目标需在 0-500 g。'],
  [{ carbs_target: '1001' }, '碳水目标需在 0-1000 g。'],
  [{ fat_target: '301' }, '脂肪目标需在 0-300 g。'],
  [{ fat_target: '.', calorie_target: '' }, '请检查“脂肪目标”。'],
  [{ iron_mg_target: '1.2.3' }, '请检查“铁”。'],
  [{ iron_mg_target: '200000' }, '请检查“铁”。'],
  [{ calorie_target: '6000', protein_target: '', fat_target: '300', iron_mg_target: '100000' }, undefined],
])('%o is answered with %s', (typed, message) => {
  expect(refusedTarget({ ...form, ...typed })?.message).toBe(message);
});

test('an empty field saves 0, and every micronutrient goes along', () => {
  // A trailing point is readable: "12." is sent as 12.
  const update = targetsUpdate({ ...form, protein_target: '', iron_mg_target: '12.' });
  expect(update).toMatchObject({ protein_target: 0, micro_targets: { iron_mg_target: 12 } });
  expect(Object.keys(update.micro_targets!)).toHaveLength(21);
});

// From 2000 to 1800 the factor is 0.9, so 120, 250 and 65 become 108, 225 and 58.5. With 0
// calories there is no proportion, and the macronutrients stay as they are.
test.each([
  [
    { calorie_target: '2000', protein_target: '120', carbs_target: '250', fat_target: '65' },
    [1800, 108, 225, 58.5],
  ],
  [{ calorie_target: '0', protein_target: '120' }, [1800, 120, 250, 65]],
  // Unreadable: the day's own targets are scaled instead.
  [{ calorie_target: '4000', protein_target: '1.2.3' }, [1800, 108, 225, 58.5]],
])('a suggestion of 1800 changes %o to %o', (typed, [calories, protein, carbs, fat]) => {
  expect(suggestedTargets({ ...form, ...typed }, form, 1800)).toEqual({
    calorie_target: String(calories),
    protein_target: String(protein),
    carbs_target: String(carbs),
    fat_target: String(fat),
  });
});

test('steps end at 0', () => {
  expect(stepped('', 100)).toBe('100');
  expect(stepped('5', -10)).toBe('0');
  expect(stepped('1.4', 0.1)).toBe('1.5');
});
