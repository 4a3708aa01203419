/*
 * Follows known meals through the simulation and checks the minute series and totals that come
 * out. The body comes from the real profile resolver, so a change to its formulas shows up here
 * too. Expected figures can be worked out by hand from the profile, the meal and the constants of
 * the simulation.
 */
import type { HealthProfile } from '@velmora/client';
import { resolveMetabolicPhysiology } from './physiology';
import {
  buildMetabolicExercisePerMinute,
  maxMetabolicAbsorbKcalPerMin,
  metabolicCircadianFactor,
  runMobileMetabolicSimulation,
  type MinuteSeries,
} from './simulation';

// The birthday in the profile gives 25 years only against this date, and the age enters both the
// fat share and the reference body.
beforeEach(() => jest.useFakeTimers({ now: new Date('2026-05-20T12:00:00+08:00') }));
afterEach(() => jest.useRealTimers());

const woman: HealthProfile = {
  gender: 'female',
  height: 160,
  weight: 55,
  birthday: '2001-01-01',
  activity_level: 'sedentary',
  bmr: 1300,
};
/**
 * The simulation reads grams, not kcal: 60 × 4 + 20 × 4 + 15 × 9 = 455, which is why both agree.
 */
const lunch = { tMin: 720, kcal: 455, carbs: 60, protein: 20, fat: 15 };
const sum = (series: MinuteSeries) => series.reduce((total, value) => total + value, 0);
const highestAt = (series: MinuteSeries) => series.indexOf(Math.max(...series));

// Minute 600 lies before lunch, so only the base counts: 1560 / 1440 = 1.0833, and at night 0.9 of
// it, 0.975.
test('a lunch of 455 kcal is followed through the day', () => {
  const body = resolveMetabolicPhysiology(woman);
  expect(body).toMatchObject({ age: 25, male: false, pal: 1.2, bmrMifflin: 1300, tdeeKcal: 1560 });
  expect(body.pRatio).toBeCloseTo(0.52855, 6);
  expect(body.refBmrMifflin).toBeCloseTo(1277.2, 6);

  const day = runMobileMetabolicSimulation([lunch], body, 0);
  expect(day.outPerMin[600]).toBeCloseTo(1.083333, 6);
  expect(day.outPerMin[60]).toBeCloseTo(0.975, 6);
  expect(day.refOutPerMin[600]).toBeCloseTo(1.064333, 6);
  expect(day.refOutPerMin[60]).toBeCloseTo(0.9579, 6);

  // The longest bell, that of fat, lasts 380 minutes and ends before midnight, so nothing of the
  // 455 is cut off.
  expect(sum(day.absorbPerMin)).toBeCloseTo(455, 6);
  expect(highestAt(day.absorbPerMin)).toBe(774);
  expect(maxMetabolicAbsorbKcalPerMin(day.absorbPerMin)).toBeCloseTo(5.0571, 4);
  // From 734 to 877 are 144 minutes, so the surplus is one unbroken stretch.
  const surplus = [...day.absorbPerMin.keys()].filter((at) => day.absorbPerMin[at]! > day.outPerMin[at]!);
  expect([surplus[0], surplus.at(-1), surplus.length]).toEqual([734, 877, 144]);

  // The buffer has run empty by lunch. Of 205.35 kcal surplus 18% goes straight on, 36.96; of the
  // other 168.39 the buffer holds 120, leaving 48.39. Together 85.35 × 0.52855 = 45.11 kcal of
  // fat.
  expect(day.acuteSurplusIntegralKcal).toBeCloseTo(205.35, 2);
  expect((day.fatStorageShareOfAbsorbedPct / 100) * 455).toBeCloseTo(45.11, 2);
  expect(day.fatStorageShareOfAbsorbedPct).toBeCloseTo(9.914, 3);
  // Fat peaks 17 minutes after uptake, because until the buffer is full only the direct share gets
  // through.
  expect(highestAt(day.fatStoragePctOfPeakAbsorbPerMin)).toBe(791);
  expect(Math.max(...day.fatStoragePctOfPeakAbsorbPerMin)).toBeCloseTo(29.2, 1);
});

// Dinner at 1380 leaves 60 minutes of the day, so only the start of each bell is added.
test('what a late dinner brings after midnight is not counted, and an empty day has no surplus', () => {
  const body = resolveMetabolicPhysiology(woman);
  const late = runMobileMetabolicSimulation([{ ...lunch, tMin: 1380 }], body, 0);
  expect(sum(late.absorbPerMin)).toBeGreaterThan(50);
  expect(sum(late.absorbPerMin)).toBeLessThan(300);
  const empty = runMobileMetabolicSimulation([], body, 0);
  expect(empty).toMatchObject({ fatStorageShareOfAbsorbedPct: 0, acuteSurplusIntegralKcal: 0 });
  expect(Math.max(...empty.fatStoragePctOfPeakAbsorbPerMin)).toBe(0);
});

// 480 kcal over the 960 minutes from 6 to 22 o'clock make 0.5 a minute; minute 360 is in, 1320 is
// out.
test('exercise is spread over the waking day, and nights cost less', () => {
  const exercise = buildMetabolicExercisePerMinute(480);
  expect([359, 360, 1319, 1320].map((minute) => exercise[minute])).toEqual([0, 0.5, 0.5, 0]);
  expect([0, 359, 360, 1319, 1320, 1439].map(metabolicCircadianFactor)).toEqual([0.9, 0.9, 1, 1, 0.9, 0.9]);
});
