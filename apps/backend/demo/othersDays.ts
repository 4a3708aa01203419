/*
 * Writes meals, water and exercise into the diaries of the people around the demo account, from
 * the habits listed for each. A day becomes a list of timed events, and liveDay lets those happen
 * whose time has come and that weren't lived before.
 */
import type { MealType } from '@velmora/client';
import { addDays } from '@velmora/domain';
import { changeHealthProfile } from '../body/healthProfile';
import { logDrink } from '../body/water';
import { latestWeight } from '../body/weights';
import type { PersonalContext } from '../server/context';
import { Random } from '../server/random';
import { eat, exercise } from './days';
import type { DemoPart } from './demoData';
import { at, type DemoEvent, liveDay } from './livedDays';
import { readMeal, turnOf } from './menu';
import { type DemoPerson, people, type PersonKey } from './people';

const DAYS = 7;

/** The people around the demo account keep their diaries too, each in their own way. */
export const othersDays: DemoPart = {
  name: 'diaries of others',

  // The comparison leaves out the day exactly seven days back: on 2026-03-08 the days from 03-02
  // on are lived, today included.
  day(day, { others }) {
    if (day > addDays(others.bento.today(), -DAYS)) liveOthersDay(day, others);
  },
};

/** As far as it has passed; to be called again later on the same day. */
export function liveOthersDay(day: string, others: Partial<Record<PersonKey, PersonalContext>>) {
  for (const [key, person] of Object.entries(others)) {
    const habits: DemoPerson = people[key as PersonKey];
    if (!latestWeight(person)) changeHealthProfile(at(person, day, '06:00'), habits.body);
    liveDay(person, day, (date) => eventsOf(habits, date));
  }
}

function eventsOf({ nickname, eats, trains, diligence }: DemoPerson, day: string): DemoEvent[] {
  // The same person and day must give the same events at each call, or a meal left out in the
  // morning could turn up when the day is continued later.
  const random = new Random(`${nickname} ${day}`);
  const meals = (Object.keys(eats) as MealType[]).flatMap((mealType) => {
    const [time, ...dishes] = eats[mealType]!;
    const foods = readMeal(turnOf(dishes, day));
    return random.chance(diligence)
      ? [{ time, happen: (person: PersonalContext) => eat(person, mealType, foods()) }]
      : [];
  });
  // Read in UTC because a bare date parses as UTC midnight; local time could give the day before.
  // 2026-03-01 gives 0, a Sunday.
  const weekday = new Date(day).getUTCDay();
  return [
    ...meals,
    { time: '10:00', happen: (person) => logDrink(person, { amount_ml: 300 }) },
    ...trains
      .filter(([weekdays]) => weekdays.includes(weekday))
      .map(([, time, text]) => ({ time, happen: exercise(text) })),
  ];
}
