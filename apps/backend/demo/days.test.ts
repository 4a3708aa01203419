/*
 * Tests the lived days of the demo account by filling the demo data several times on one backend
 * with the clock moved on, as repeated starts would. Each filling returns a context for the new
 * moment, and the records are read through it. The cases cover catching up without doubling meals,
 * going on without any weights, and variety of dishes from day to day.
 */
import { addDays } from '@velmora/domain';
import { latestWeight, weights } from '../body/weights';
import { foodsInText } from '../food/foodsInText';
import { dailyIntake } from '../nutrition/dailyIntake';
import { targetsOn } from '../nutrition/targets';
import { foodRecords, recordsOfDay, saveFoodRecord } from '../records/foodRecords';
import { TestBackend } from '../testing/testBackend';
import { days } from './days';
import { fillDemoData, othersOf } from './demoData';
import { othersDays } from './othersDays';

const login = { phone: '13800000001', password: 'correct horse' };

test('the demo account lives on to the present hour, and catches up when the backend starts again', async () => {
  const backend = new TestBackend();
  const liveUntil = (time: string) => {
    backend.services.clock.set(new Date(time));
    fillDemoData(backend.services, login, [days]);
    return backend.contextOf(login.phone);
  };
  // This reads whichever context me holds at the time of the call, so it may only be called after
  // the first liveUntil below.
  const mealsOn = (date: string) => recordsOfDay(me, date).map((record) => record.meal_type);

  let me = liveUntil('2026-05-20T13:30:00+08:00');
  // Lunch falls at 12:40 at the latest and the afternoon snack at 14:50 at the earliest, so 13:30
  // lies between them.
  expect(mealsOn('2026-05-20')).toEqual(['breakfast', 'lunch']);
  const target = targetsOn(me, me.today()).calories;
  // The range holds 59 days: 10 in March, 30 in April and 19 in May.
  const lived = dailyIntake(me, '2026-03-22', '2026-05-19');
  const over = lived.filter(({ calories }) => calories > target).length;
  // Sixty days with today: some over the target, some empty.
  expect(lived.length).toBeLessThan(59);
  expect(lived.length).toBeGreaterThan(50);
  expect(over).toBeGreaterThan(8);
  expect(over).toBeLessThan(25);

  // Recorded by hand before the dinner of that day was lived, so the next start has to find it and
  // add no second one.
  saveFoodRecord(me, {
    meal_type: 'dinner',
    items: [{ name: '自己记的晚餐', weight: 300, nutrients: { calories: 500 } }],
  });
  me = liveUntil('2026-05-22T09:30:00+08:00');
  expect(mealsOn('2026-05-20').filter((meal) => meal === 'dinner')).toHaveLength(1);
  expect(mealsOn('2026-05-21')).toEqual(expect.arrayContaining(['breakfast', 'lunch', 'dinner']));
  expect(mealsOn('2026-05-22')).toEqual(['breakfast']);

  const count = me.own(foodRecords).list().length;
  me = liveUntil('2026-05-22T23:00:00+08:00');
  // A second start on the same day adds no records, although the times for lunch and dinner have
  // passed. They come with the start on the next morning.
  expect(me.own(foodRecords).list()).toHaveLength(count);
  me = liveUntil('2026-05-23T07:00:00+08:00');
  expect(mealsOn('2026-05-22')).toEqual(expect.arrayContaining(['breakfast', 'lunch', 'dinner']));

  // One of the Sundays without a diary, unless somebody looks.
  me = liveUntil('2027-01-10T21:00:00+08:00');
  expect(mealsOn('2027-01-10')).toContain('dinner');

  await backend.remove();
});

test('life goes on after somebody has deleted all weights of the demo account', async () => {
  const backend = new TestBackend();
  const liveUntil = (time: string) => {
    backend.services.clock.set(new Date(time));
    fillDemoData(backend.services, login, [days]);
    return backend.contextOf(login.phone);
  };
  const me = liveUntil('2026-05-20T13:30:00+08:00');
  // With no weighing left, stepOnScale begins again at USUAL_WEIGHT, which is 58. A precision of
  // -1 accepts a difference of less than 5.
  for (const { id } of me.own(weights).list()) me.own(weights).remove(id);
  // Long enough for trainings before the next weighing and after it.
  expect(latestWeight(liveUntil('2026-06-10T13:30:00+08:00'))!.value).toBeCloseTo(58, -1);
  await backend.remove();
});

test('no dish comes twice within two days, and people around have another meal each day', async () => {
  const backend = new TestBackend();
  backend.services.clock.set(new Date('2026-05-20T22:30:00+08:00'));
  fillDemoData(backend.services, login, [days, othersDays]);
  const me = backend.contextOf(login.phone);
  const people = [me, ...Object.values(othersOf(me))];
  const asides = ['staple', 'drink', 'egg', 'fruit', 'treat'];
  for (const person of people)
    for (let back = 1; back < (person === me ? 59 : 6); back++) {
      const dishes = [addDays('2026-05-20', -back), addDays('2026-05-20', 1 - back)].flatMap((date) =>
        recordsOfDay(person, date).flatMap(({ items }) => items.map(({ name }) => name)),
      );
      // Side items may repeat. A name in which no food is recognised has no course and so counts
      // as a main dish.
      const main = dishes.filter((name) => !asides.includes(foodsInText(name)[0]?.food.course ?? ''));
      // Keeps the second and later occurrences of a name, so a failure shows which dishes came
      // twice.
      expect(main.filter((name, i) => main.indexOf(name) !== i)).toEqual([]);
    }
  await backend.remove();
});
