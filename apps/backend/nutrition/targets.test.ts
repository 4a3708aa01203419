/*
 * Checks through the client that energy targets keep to what a body needs: those proposed from a
 * profile, those typed by the person, and those drawn from two weeks of records. Most tests save a
 * profile first, change something and then read the suggestion on the home, which must appear only
 * when the target no longer fits. The last looks at which days count as green.
 */
import type { HealthProfileChanges } from '@velmora/client';
import { addDays } from '@velmora/domain';
import { me } from '../testing/eachTest';

const TODAY = '2026-05-20';

/**
 * Her day of 1548 kcal times 0.8 for losing weight rounds to 1240, which is less than the 1290 she
 * burns at rest, so 1290 is proposed. The cases below change one thing each.
 */
const woman = {
  gender: 'female',
  birthday: '1990-01-01',
  height: 165,
  weight: 60,
  daily_life_activity_level: 'sedentary',
  diet_goal: 'fat_loss',
} as const;

const offer = async () => (await me.getHomeDashboard()).nutritionTarget!.calibration_suggestion!;

// At rest she burns 1290 kcal, in a day 1548.
test.each<[string, HealthProfileChanges, number]>([
  ['who wants to lose weight', {}, 1290],
  ['who walks a lot', { daily_life_activity_level: 'active' }, 1600],
  ['who is thin', { weight: 48 }, 1400],
  ['who is pregnant', { health_notes: '怀孕 5 个月' }, 1850],
  ['who is fifteen', { birthday: '2011-01-01' }, 1670],
])('a woman %s is proposed no less than her body needs', async (_, changes, calories) => {
  await me.updateHealthProfile({ ...woman, ...changes });
  expect(await me.getDashboardTargets()).toMatchObject({ calorie_target: calories });
  // A target that was just proposed from the body must not be called wrong at once.
  expect(await offer()).toEqual({ available: false });
});

test('a target that fits no more is offered anew until it is changed', async () => {
  await me.updateHealthProfile(woman);
  const type = (calorie_target: number) => me.updateDashboardTargets({ calorie_target, target_date: TODAY });
  // This is 290 kcal below her need, well over the 100 from which a target counts as too low.
  await type(1000);
  expect(await offer()).toMatchObject({ available: true, suggested_kcal: 1290 });
  await type(1290);
  // Half a kilogram more moves the need by a few kcal.
  await me.updateHealthProfile({ weight: 60.5 });
  expect(await offer()).toEqual({ available: false });

  await me.updateHealthProfile({ diet_goal: 'muscle_gain' });
  // Another target says nothing of the energy.
  await me.updateDashboardTargets({ protein_target: 90, target_date: TODAY });
  // Saving only protein keeps the goal that the energy was set for, so the offer stands. The 1710
  // belongs to 60.5 kg: for 60 kg, 1548 times 1.1 would round to 1700.
  expect(await offer()).toMatchObject({ available: true, suggested_kcal: 1710 });
  // Typing the energy stores the present goal with it, which ends the offer.
  await type(1710);
  expect(await offer()).toEqual({ available: false });
});

test('two weeks of meals and weights never lead below what the body burns at rest', async () => {
  await me.updateHealthProfile(woman);
  // It begins before the first of the 14 days, so it holds on each of them.
  await me.updateDashboardTargets({ calorie_target: 1600, target_date: addDays(TODAY, -20) });
  const live = async (energy: number) => {
    for (let back = 1; back <= 14; back++) {
      const date = addDays(TODAY, -back);
      const item = { name: '米饭', weight: 100, ratio: 100, nutrients: { calories: energy } };
      await me.saveFoodRecord({
        meal_type: 'lunch',
        date,
        items: [item],
        entry_type: 'food_library',
      } as never);
      await me.saveBodyWeightRecord(60, date, `${energy} ${back}`);
    }
  };
  // Most meals weren't written down.
  await live(700);
  expect(await offer()).toEqual({ available: false });
  // The second run adds another lunch to each day, 700 and 700, so with a steady weight the
  // records now speak for 1400 kcal.
  await live(700);
  expect(await offer()).toMatchObject({ suggested_kcal: 1400, reason: expect.stringContaining('1400 kcal') });
});

test('a day of hunger is no green one, also where nothing is known of the body', async () => {
  const eat = (date: string, calories: number) =>
    me.saveFoodRecord({
      meal_type: 'lunch',
      date,
      items: [{ name: '米饭', weight: 100, ratio: 100, nutrients: { calories } }],
      entry_type: 'food_library',
    } as never);
  await eat(addDays(TODAY, -1), 400);
  await eat(addDays(TODAY, -2), 1500);
  // Of the two days only the one with 1500 kcal counts; the one with 400 is too little.
  expect((await me.getHomeDashboard()).achievement).toMatchObject({ green_days: 1 });
});
