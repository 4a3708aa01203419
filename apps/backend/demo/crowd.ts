/*
 * Fills the feed to a wanted size with entries of newly signed-up people. The gap is measured
 * first; then the people share meals, an exercise and a post per day, going backwards from
 * yesterday until the gap is closed. Only after that are likes and comments spread over the whole
 * visible feed, older entries included.
 */
import type { MealType } from '@velmora/client';
import { addDays } from '@velmora/domain';
import { accounts } from '../accounts/accounts';
import { signUp } from '../accounts/signUp';
import { saveWeight } from '../body/weights';
import type { Context, PersonalContext } from '../server/context';
import { Random } from '../server/random';
import { addComment } from '../social/comments';
import { visibleEntries } from '../social/feed';
import { follow } from '../social/follows';
import { like } from '../social/likes';
import { Viewer } from '../social/viewer';
import { publish } from './circle';
import { eat, exercise } from './days';
import { at } from './livedDays';
import { mealsOn, type Menu } from './menu';
import { REMARKS } from './postsOfPeople';

const PEOPLE = 40;

const MEALS: [MealType, time: string, Menu][] = [
  ['breakfast', '07:30', 'breakfast'],
  ['lunch', '12:10', 'lunch'],
  ['dinner', '18:40', 'dinner'],
];

/**
 * Adds entries until the feed has as many as wanted, for whoever measures it. Gives their number.
 * Those who share them follow everybody who has a phone number, which makes a long list too.
 */
export function fillFeed(context: Context, wanted: number) {
  let missing = wanted - [...visibleEntries(context, new Viewer(context))].length;
  // Here missing is zero or negative, so the result is the present number: with 750 entries and
  // 700 wanted it is 700 + 50.
  if (missing <= 0) return wanted - missing;
  const random = new Random('crowd');
  const readers = context
    .all(accounts)
    .list()
    .filter(({ telephone }) => telephone);
  const crowd = Array.from({ length: PEOPLE }, (_, index) => {
    const person = signUp(context, { nickname: `食友${index + 1}号`, searchable: false });
    for (const { id } of readers) follow(person, id);
    // The weight is dated a year back so that it precedes the days filled below.
    saveWeight(at(person, addDays(context.today(), -365), '08:00'), { value: 60 });
    return person;
  });
  for (let day = addDays(context.today(), -1); missing > 0; day = addDays(day, -1)) {
    for (const person of crowd) {
      // Forty people with five shares each make 200 entries a day, so 700 take three full days and
      // half of a fourth. The slice cuts off what is too much, and is empty for everybody left
      // once missing reaches 0.
      for (const share of sharesOf(person, day, random).slice(0, missing)) {
        share();
        missing--;
      }
    }
  }
  for (const entry of visibleEntries(context, new Viewer(context))) {
    const visitor = random.pick(crowd);
    if (random.chance(0.5)) like(visitor, entry.target);
    if (random.chance(0.3)) {
      addComment(visitor, new Viewer(visitor), entry.target, { content: random.pick(REMARKS.circle_post) });
    }
  }
  return wanted;
}

/** What one of them shares on a day. */
function sharesOf(person: PersonalContext, day: string, random: Random) {
  // The shares are functions, so those that are cut off leave nothing behind.
  const meals = MEALS.map(([mealType, time, menu]) => () => {
    const foods = random.pick(mealsOn(menu))();
    eat(at(person, day, time), mealType, foods);
  });
  const pictures = 'apple yogurt corn';
  return [
    ...meals,
    () => exercise('快走45分钟')(at(person, day, '19:30')),
    () => publish(at(person, day, '20:30'), { title: '今天也好好吃饭了', body: '明天继续。', pictures }),
  ];
}
