/*
 * Suggests dishes from the public food library for the named or next meal. The energy left today
 * sets the room for that meal; without room the reply ends after the opening text. Otherwise the
 * dishes pass through filters for school, availability, meal, diet and foods that may be
 * suggested, are ranked, and the first few become recommendation cards. The school comes from the
 * question, the profile or the diary, and decides which canteen dishes are let through.
 */
import type { DietRecommendationOption, MealType } from '@velmora/client';
import { addDays, getMealTypeLabel } from '@velmora/domain';
import { healthProfile } from '../../body/healthProfile';
import type { FoodNutrients } from '../../food/nutrients';
import { dietFor } from '../../food/personalDiet';
import {
  fills,
  howItFits,
  isHadToday,
  isRoomFor,
  restOfToday,
  roomFor,
  tooLowTarget,
  type DayRest,
} from '../../nutrition/dayRest';
import { makesMeal } from '../../nutrition/mealSuggestions';
import { locationsOf } from '../../publicFood/diningDirectory';
import { visibleFoods } from '../../publicFood/library';
import { isCampusDish, publicFoods, type StoredFood } from '../../publicFood/publicFoods';
import { foodRecords, recommendedMealType, recordsOfDay } from '../../records/foodRecords';
import { eatenNutrients } from '../../records/recordItems';
import type { PersonalContext } from '../../server/context';
import { Viewer } from '../../social/viewer';
import { maySuggest } from './foodFigures';
import { mealIdea } from './mealIdea';
import { mealNamed } from './mealNamed';
import type { Reading, Said } from './reading';

interface Dish {
  food: StoredFood;
  nutrients: FoodNutrients;
}

const MOST_OFFERED = 5;
/** So many of the nearest are compared once more for whoever wants it closely. */
const COMPARED = 12;

/** Dishes of the public library that fit into the meal, those of the person's own school first. */
export function whatToEat(reading: Reading): Said {
  const { context, question } = reading;
  const meal = mealNamed(question.text) ?? nextMeal(context);
  const rest = restOfToday(context);
  const room = roomFor(context, meal, rest);
  const isHad = isHadToday(context, meal);
  // Whether the meal is already recorded changes the whole reply: the opening says so, the offer
  // is worded for next time, and the cards carry no reason, as that would be measured against what
  // is left today.
  const opening = tooLowTarget(context) + (isHad ? hadText(rest, meal) : restText(rest, meal, room));
  // Without room nothing is offered, even if the meal was already had.
  if (!isRoomFor(meal, room)) return { text: opening };

  const idea = mealIdea(reading, meal);
  const answer = `${opening}${idea}`;

  const school = schoolOf(context, question.text);
  const may = maySuggest(reading);
  // Canteen dishes come first, and within each group those with more energy. All of them already
  // fit the room, so the fullest fitting dish leads.
  const fitting = allowedDishes(reading, meal, school?.id, school?.campus_id)
    .filter(({ food, nutrients }) => fills(nutrients.calories, room) && may(food.food_name))
    .sort(
      (a, b) =>
        Number(isCampusDish(b.food)) - Number(isCampusDish(a.food)) ||
        b.nutrients.calories - a.nutrients.calories,
    );
  // The closer comparison reorders only the first 12 of the ranking above. A dish further down
  // can't be offered then, however much protein or fibre it has, while a canteen dish may lose its
  // place in front.
  const compared = question.closely ? mostUseful(fitting.slice(0, COMPARED), rest) : [];
  const offered = (question.closely ? compared : fitting).slice(0, MOST_OFFERED);
  const text =
    answer +
    (isHad && offered.length
      ? '下次可以从这几道里选：'
      : offerText(offered, school?.name, healthProfile(context).health_condition?.is_student));
  // No empty recommendation is attached; offerText has added nothing to the text in this case
  // either.
  if (!offered.length) return { text };
  return {
    text,
    recommendation: {
      resolved_school: school && { id: school.id, name: school.name },
      campus_id: school?.campus_id,
      // The app says then that they come from a canteen.
      ai_used: compared.some(({ food }) => isCampusDish(food)),
      ai_rerank_count: compared.length,
      recommendations: offered.map((dish) => optionOf(dish, isHad ? undefined : rest)),
    },
  };
}

/** Whoever doesn't speak of a snack means a meal, while there is one to come. */
function nextMeal(context: PersonalContext): MealType {
  // A morning snack is passed over for lunch. A later snack becomes dinner as long as dinner isn't
  // recorded; after that the snack itself is meant.
  const next = recommendedMealType(context, context.today());
  if (next === 'morning_snack') return 'lunch';
  return next.endsWith('snack') && !isHadToday(context, 'dinner') ? 'dinner' : next;
}

/** What is offered then is for another day. */
function hadText({ calories }: DayRest, meal: MealType) {
  const left = calories < 0 ? `已经超出目标 ${-calories} kcal` : `还能吃 ${calories} kcal`;
  return `今天的${getMealTypeLabel(meal)}已经记录了，今天${left}。`;
}

function restText(rest: DayRest, meal: MealType, room: number) {
  const label = getMealTypeLabel(meal);
  if (!isRoomFor(meal, room)) {
    const left = rest.calories < 0 ? `已经超出目标 ${-rest.calories} kcal` : `还能吃 ${rest.calories} kcal`;
    return `今天${left}，${label}清淡一点，一份蔬菜或清汤就好。还饿就别硬扛，明天照常吃。`;
  }
  // Small amounts aren't worth a mention: 9.6 g missing is left out, 12.4 g is shown as 12g.
  const protein = rest.meals && rest.protein >= 10 ? `，蛋白质还差 ${Math.round(rest.protein)}g` : '';
  return `今天还能吃 ${rest.calories} kcal，${label}留 ${room} kcal 左右正好${protein}。`;
}

function offerText(offered: Dish[], school?: string, isStudent?: boolean) {
  if (!offered.length) return '';
  const these = offered.length > 1 ? '这几道' : '这道';
  if (offered.some(({ food }) => isCampusDish(food))) return `先看了${school}的食堂，${these}最合适：`;
  // The hint is for students whose school could not be determined, as no school's canteen could be
  // searched for them.
  const hint = isStudent && !school ? '想先看食堂，就带上学校的名字问我。' : '';
  return `${hint}公共食物库里，${these}最合适：`;
}

interface School {
  id: string;
  name: string;
  campus_id?: string;
}

/** The one that the question names, else the usual one, else where the person has eaten most often. */
function schoolOf(context: PersonalContext, question: string): School | undefined {
  const universities = locationsOf('university', {});
  const { campus_dining_preference: usual, is_student } = healthProfile(context).health_condition ?? {};
  const named = universities.find(({ name }) => question.includes(name));
  // The usual school also wins if the question names that same school, because the profile may
  // know the campus as well. Naming another school overrides it.
  if (usual?.school_id && (!named || named.id === usual.school_id)) {
    return { id: usual.school_id, name: usual.school_name ?? '', campus_id: usual.campus_id };
  }
  // Only an explicit no ends the search here. If the profile doesn't say whether the person is a
  // student, the diary is still consulted.
  if (named || is_student === false) return named;
  const visits = schoolsVisited(context);
  const [most] = universities
    .map((school) => ({ school, times: visits.filter((id) => id === school.id).length }))
    .sort((a, b) => b.times - a.times);
  // With no visits at all the first school of the list would come out on top with a count of 0, so
  // that counts as no school.
  return most?.times ? most.school : undefined;
}

/**
 * Limits only the diary records; dishes that the person has shared count regardless of age.
 */
const DAYS_BACK = 45;

/** By the canteen dishes in the person's diary and those that they have shared. */
function schoolsVisited(context: PersonalContext) {
  const records = context.own(foodRecords).list({ from: addDays(context.today(), -DAYS_BACK) });
  // Items without a library id are dropped. Repeats are kept on purpose: a dish eaten three times
  // gives its school three visits. An id that is no longer found yields an undefined school, which
  // matches none.
  const eaten = records
    .flatMap(({ items }) => items.flatMap(({ manual_source_id }) => manual_source_id ?? []))
    .map((id) => context.all(publicFoods).get(id));
  return [...eaten, ...context.own(publicFoods).list()].map((food) => food?.school_id);
}

/** Other canteens may not let the person in. */
function allowedDishes(
  { context, conditions }: Reading,
  meal: MealType,
  schoolId?: string,
  campusId?: string,
): Dish[] {
  const diet = dietFor(conditions);
  // Compared by name, so a dish eaten today is left out whichever library entry it came from.
  const hadToday = new Set(
    recordsOfDay(context, context.today()).flatMap(({ items }) => items.map(({ name }) => name)),
  );
  // Dishes from outside canteens are open to everyone. Canteen dishes need the same school, and
  // the same campus too if one is known; without a campus the whole school counts.
  const isOpen = (food: StoredFood) =>
    !isCampusDish(food) || (food.school_id === schoolId && (!campusId || food.campus_id === campusId));
  const isServed = ({ availability_status = 'available' }: StoredFood) =>
    availability_status === 'available' || availability_status === 'unknown';
  // The order of the spread matters: the dish's own totals replace the energy, protein, carbs and
  // fat summed from its items, while the other nutrients, such as fibre, stay as summed. The diet
  // check comes last because it needs these nutrients, and it sees the ingredient names as well as
  // the dish's name.
  return visibleFoods(context, new Viewer(context))
    .filter(
      (food) => isOpen(food) && isServed(food) && makesMeal(food, meal) && !hadToday.has(food.food_name),
    )
    .map((food) => ({ food, nutrients: { ...eatenNutrients(food), ...totalsOf(food) } }))
    .filter(({ food, nutrients }) =>
      diet.allowsDish([food.food_name, ...(food.items ?? []).map(({ name = '' }) => name)], nutrients),
    );
}

/** What its page shows of it. */
const totalsOf = ({ total_calories = 0, total_protein = 0, total_carbs = 0, total_fat = 0 }: StoredFood) => ({
  calories: total_calories,
  protein: total_protein,
  carbs: total_carbs,
  fat: total_fat,
});

/** By how much of the missing protein and fibre they bring. */
function mostUseful(dishes: Dish[], rest: DayRest) {
  // Capped at 1, so a surplus of one nutrient can't outweigh a lack of the other. With 40 g
  // protein and 10 g fibre missing, a dish with 30 g and 2 g scores 0.75 + 0.2 = 0.95, and one
  // with 50 g and none scores 1. What isn't missing adds nothing.
  const share = (amount: number, missing: number) => (missing > 0 ? Math.min(1, amount / missing) : 0);
  const use = ({ nutrients }: Dish) =>
    share(nutrients.protein, rest.protein) + share(nutrients.fiber, rest.fiber);
  // Sorts a copy, since sort changes the array in place. Equal dishes keep their earlier order.
  return [...dishes].sort((a, b) => use(b) - use(a));
}

function optionOf({ food, nutrients }: Dish, rest?: DayRest): DietRecommendationOption {
  // If no item has an intake the sum is 0, and the card shows no amount rather than 0 g.
  const grams = Math.round((food.items ?? []).reduce((sum, { intake = 0 }) => sum + intake, 0));
  return {
    title: food.food_name,
    campus_name: food.campus_name,
    canteen_name: food.canteen_name ?? food.merchant_name,
    floor: food.floor,
    window_name: food.window_name,
    price: food.price,
    price_unit: food.price_unit,
    source: 'public_food_library',
    source_id: food.id,
    is_campus_food: isCampusDish(food),
    calories: Math.round(nutrients.calories),
    protein: Math.round(nutrients.protein),
    carbs: Math.round(nutrients.carbs),
    fat: Math.round(nutrients.fat),
    nutrition_basis: 'library_estimate',
    items: [
      { name: food.food_name, amount: grams ? `${food.portion_description ?? ''}约 ${grams}g` : undefined },
    ],
    reason: rest && `${howItFits(nutrients, rest)}。`,
  };
}
