/*
 * Checks the energy at rest and for a whole day against one woman with a single figure changed at
 * a time.
 */
import { energyNeeds } from './energyNeeds';

const woman = { gender: 'female', birthday: '1996-05-07', height: 165, weight: 55 } as const;

// Born on 05-07, she is still 29 on 05-06. The small old woman is lifted to the least of 800, and
// her day is worked out from that.
test.each([
  ['the day before her birthday', woman, { bmr: 1275, tdee: 1660 }],
  ['without a birthday', { ...woman, birthday: undefined }, { bmr: 1270, tdee: 1650 }],
  ['who sits all day', { ...woman, activity: 'sedentary' }, { bmr: 1275, tdee: 1530 }],
  ['who carries loads', { ...woman, activity: 'very_active' }, { bmr: 1275, tdee: 1980 }],
  [
    'very small and old',
    { ...woman, birthday: '1930-01-01', height: 130, weight: 35 },
    { bmr: 800, tdee: 1040 },
  ],
  ['without a weight', { ...woman, weight: undefined }, {}],
] as const)('a woman %s', (_, person, needs) => {
  expect(energyNeeds(person, '2026-05-06')).toEqual(needs);
});
