/*
 * Proposes up to six meals for one meal of the day, without saving anything. The room comes from
 * what is left of today, or is the meal's whole share where it was already had. The person's own
 * records and the public library are brought into one shape, so that the same choice can sift both
 * by size, title and diet and draw three from each. The two lists are then dealt out by turns,
 * with a reason for each meal and notes that explain an empty or unusual list.
 */
import { createHash } from 'node:crypto';
import type { MealSuggestion, MealSuggestionPreview, MealType } from '@velmora/client';
import { addDays, getMealTypeLabel } from '@velmora/domain';
import { conditionsOf, healthProfile } from '../body/healthProfile';
import { findFood, type Course } from '../food/foodTable';
import type { FoodNutrients } from '../food/nutrients';
import { dietOf } from '../food/personalDiet';
import { visibleFoods } from '../publicFood/library';
import { isCampusDish, type StoredFood } from '../publicFood/publicFoods';
import { dayOf, foodRecords } from '../records/foodRecords';
import { eatenNutrients } from '../records/recordItems';
import type { PersonalContext } from '../server/context';
import { Viewer } from '../social/viewer';
import { fills, howItFits, isHadToday, isRoomFor, restOfToday, roomFor, type DayRest } from './dayRest';
import { picturesOf, titleOf } from './meals';

/** As people call their dishes. */
const FOR_SLIMMING = /减[脂肥重]|低卡|低脂|瘦身|轻食/;

/**
 * Calories and nutrients are what the choice is made by. The calories go out with the suggestion,
 * the nutrients are taken off before.
 */
interface Candidate extends MealSuggestion {
  title: string;
  calories: number;
  nutrients: FoodNutrients;
}

/** Meals of one's own and dishes of the public library by turns, each as large as the meal may still be. */
export function suggestMeals(context: PersonalContext, mealType: MealType): MealSuggestionPreview {
  const today = context.today();
  const rest = restOfToday(context);
  // With 1600 kcal for the day a lunch has a share of 560. If only 400 are left, the room is 400;
  // once lunch is recorded it is 560 again, since the proposal is then for tomorrow.
  const room = roomFor(context, mealType, rest);
  const isHad = isHadToday(context, mealType);
  const diet = dietOf(context);
  // Until something more is eaten.
  const seed = `${context.user.id} ${today} ${mealType} ${rest.meals}`;
  const { mayLoseWeight, unknown } = conditionsOf(context);
  const choose = (candidates: Candidate[]) => {
    // With a room of 400 kcal only meals from 160 to 400 pass. Where there is too little room for
    // the meal at all, nothing passes, whatever its size.
    const fitting = candidates
      .filter(
        ({ source, title, calories, nutrients }) =>
          isRoomFor(mealType, room) &&
          (mayLoseWeight || !FOR_SLIMMING.test(title)) &&
          fills(calories, room) &&
          (source === 'food_record'
            ? diet.allowsOwnMeal([title], nutrients)
            : diet.allowsDish([title], nutrients)),
      )
      .sort((a, b) => b.calories - a.calories);
    // Nobody who mustn't get thinner is served half a meal while there are whole ones.
    const whole = mayLoseWeight ? [] : fitting.filter(({ calories }) => calories >= room * 0.7);
    // The list is sorted by size, so the draw is among the twelve largest that fit. Drawing from
    // all of them would bring up the small ones as often.
    return sample((whole.length ? whole : fitting).slice(0, 12), 3, seed);
  };
  // Own meals are chosen first, because a dish with the same title as one of them is dropped. This
  // happens before the dishes are drawn, so another dish can take its place.
  const own = choose(ownMeals(context, mealType));
  const dishes = choose(
    publicDishes(context, mealType).filter((dish) => !own.some(({ title }) => title === dish.title)),
  );
  // Two own meals and three dishes come out as own, dish, own, dish, dish: an index past the end
  // gives undefined, which is filtered out.
  const recommendations = [0, 1, 2]
    .flatMap((index) => [own[index], dishes[index]])
    .filter((candidate) => candidate !== undefined)
    .map((candidate) => {
      const { nutrients, ...meal } = candidate;
      // What is left of today says nothing about tomorrow, so once the meal was had only the
      // candidate's own reason stays, and a dish from the library has none.
      return { ...meal, reason: isHad ? meal.reason : reasonFor(candidate, rest) };
    });
  const label = getMealTypeLabel(mealType);
  const noteOnNone = () =>
    isRoomFor(mealType, room)
      ? `${label}还可以吃 ${room} kcal 左右，没有正好合适的菜。`
      : '今天吃得差不多了。还饿就选一份蔬菜或清汤，别硬扛。';
  // A note that doesn't apply is false and is filtered out. The first two exclude each other, so a
  // meal already had is never explained by a lack of room.
  const data_notes = [
    isHad && `今天的${label}已经记录了${recommendations.length ? '，这些可以留到明天' : ''}。`,
    !isHad && !recommendations.length && noteOnNone(),
    recommendations.length > 0 && unknown.length > 0 && '这些菜合不合适，以医生说的为准。',
    !isHad && !own.length && dishes.length > 0 && `你最近还没有合适的${label}记录，以下来自公共餐食。`,
  ].filter((note) => note !== false);
  return { recommendations, data_notes };
}

const DAYS_BACK = 45;

function ownMeals(context: PersonalContext, mealType: MealType): Candidate[] {
  const today = context.today();
  // The days end with yesterday, so what was eaten today isn't proposed again as a memory.
  const records = context
    .own(foodRecords)
    .list({ from: addDays(today, -DAYS_BACK), to: addDays(today, -1), where: { meal_type: mealType } });
  // A later entry replaces an earlier one with the same title, so this relies on the list running
  // from old to new.
  const latestByTitle = new Map(records.map((record) => [titleOf(record), record]));
  return [...latestByTitle].map(([title, record]) => {
    // The record counts itself, so the number is at least 1 and is worth a word only from 2 on.
    const times = records.filter((other) => titleOf(other) === title).length;
    return {
      source: 'food_record',
      source_id: record.id,
      title,
      items: record.items.map(({ name }) => ({ name })),
      image_path: picturesOf(record)[0],
      history_date: dayOf(record),
      calories: Math.round(record.total_calories),
      nutrients: eatenNutrients(record),
      reason: times > 1 ? `最近吃过 ${times} 次` : undefined,
    };
  });
}

/** Those that make a meal by themselves, and what is had between meals. */
const WHOLE_MEALS: (Course | undefined)[] = ['bowl', 'bite', 'porridge'];
/**
 * The undefined in the type only lets includes take a food without a course. Neither list holds
 * it, so such a food is refused.
 */
const SNACKS: (Course | undefined)[] = [...WHOLE_MEALS, 'fruit', 'treat'];

/** Of the canteens only those of the person's own campus, as nobody else may be let in. */
function publicDishes(context: PersonalContext, mealType: MealType): Candidate[] {
  const { is_student, campus_dining_preference: own } = healthProfile(context).health_condition ?? {};
  // A student who has named a school but no campus sees the dishes of all its campuses.
  const isOpen = (food: StoredFood) =>
    !isCampusDish(food) ||
    (is_student === true &&
      food.school_id === own?.school_id &&
      (!own?.campus_id || food.campus_id === own.campus_id));
  return visibleFoods(context, new Viewer(context))
    .filter((food) => isOpen(food) && makesMeal(food, mealType))
    .map((food) => ({
      source: 'public_food_library',
      source_id: food.id,
      title: food.food_name,
      items: food.items?.map(({ name }) => ({ name })),
      image_path: food.image_path,
      is_campus_food: isCampusDish(food),
      school_name: food.school_name,
      canteen_name: food.canteen_name,
      window_name: food.window_name,
      merchant_name: food.merchant_name,
      calories: Math.round(food.total_calories ?? 0),
      nutrients: eatenNutrients(food),
    }));
}

/** What the food table doesn't know is taken for a lunch or a dinner. */
export function makesMeal({ items = [], total_calories = 0 }: StoredFood, mealType: MealType) {
  // The first item alone decides what kind of dish it is. A dish without energy is refused even if
  // known, as it can't be measured against the room.
  const known = findFood(items[0]?.matched_food_id ?? '');
  if (!total_calories) return false;
  return known
    ? known.meals.includes(mealType) &&
        (mealType.endsWith('snack') ? SNACKS : WHOLE_MEALS).includes(known.course)
    : mealType === 'lunch' || mealType === 'dinner';
}

/**
 * Asked only while the meal is still to come and has passed the choice. At least 50 kcal are left
 * then, so the share that howItFits works out never divides by zero.
 */
const reasonFor = ({ reason, nutrients }: Candidate, rest: DayRest) =>
  [reason, howItFits(nutrients, rest)].filter(Boolean).join('，');

/** Another choice for another seed; the same one for whoever comes back to look at it again. */
function sample(choices: Candidate[], count: number, seed: string) {
  // The hash depends on seed and title alone, so the order of two dishes stays the same when
  // others join or leave the list.
  const shuffled = choices.map((choice) => ({
    choice,
    order: createHash('sha256').update(`${seed} ${choice.title}`).digest('hex'),
  }));
  return shuffled
    .sort((a, b) => a.order.localeCompare(b.order))
    .slice(0, count)
    .map(({ choice }) => choice);
}
