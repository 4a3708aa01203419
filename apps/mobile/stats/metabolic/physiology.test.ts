/*
 * Pins down how a birthday becomes an age, which profiles count as complete and what a resolved
 * body holds, each as a table of cases against a frozen clock.
 */
import type { HealthProfile } from '@velmora/client';
import { isMetabolicProfileComplete, parseMetabolicAge, resolveMetabolicPhysiology } from './physiology';

// Ages are counted from today, so the clock stands at 20 May 2026: a birthday on the 20th already
// counts, one on the 21st doesn't.
beforeEach(() => jest.useFakeTimers({ now: new Date(2026, 4, 20) }));
afterEach(() => jest.useRealTimers());

// Month 13 rolls over to January 1991, hence 35. A birth in the future is raised to the lower
// bound of 18.
test.each([
  ['1990-05-20', 36],
  ['1990-05-21T00:00:00', 35],
  ['1990-13-01', 35],
  ['2030-01-01', 18],
  ['1990/05/01', 30],
  [undefined, 30],
])('whoever was born on %s is %s', (birthday, age) => {
  expect(parseMetabolicAge(birthday)).toBe(age);
});

const whole: HealthProfile = { gender: 'female', height: 160, weight: 55, bmr: 1300 };

test.each<[object, boolean]>([
  [{}, true],
  [{ bmr: 499 }, false],
  [{ bmr: null }, false],
  [{ height: 251 }, false],
  [{ weight: '20' }, true],
  [{ gender: ' ' }, false],
])('a profile with %o can be worked with: %s', (fields, complete) => {
  expect(isMetabolicProfileComplete({ ...whole, ...fields })).toBe(complete);
});

// 经常站立走动 holds the words of two levels, and the earlier entry, light, wins with 1.3.
test.each<[object, object]>([
  [{ activity_level: '经常站立走动' }, { pal: 1.3 }],
  [{ activity_level: '', daily_life_activity_level: 'very_active' }, { pal: 1.55 }],
  [
    { bmr: 0, tdee: '0', activity_level: 'moderate' },
    { bmrMifflin: 1239, tdeeKcal: 1239 * 1.4 },
  ],
  [{ gender: '男' }, { male: true }],
  [
    { height: null, weight: null },
    { heightCm: 170, weightKg: 65 },
  ],
])('a profile with %o gives %o', (fields, body) => {
  expect(resolveMetabolicPhysiology({ ...whole, ...fields })).toMatchObject(body);
});
