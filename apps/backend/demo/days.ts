/*
 * Plans and lives the days of the demo account. begin sets up profile, targets and supplements as
 * of sixty days ago, before any day is lived; day then hands liveDay a planner that draws the
 * events of a date. An event is a time and a function: chance is spent while planning, and stored
 * data is read and written only when the function runs. eat and exercise take any person's context
 * and serve other demo people too.
 */
import type { MealType } from '@velmora/client';
import { addDays, buildSaveFoodRecordRequestFromTask, toTenth } from '@velmora/domain';
import { eaterOf } from '../analysis/eater';
import { mealResult } from '../analysis/mealResult';
import { itemOfFood } from '../analysis/resultItem';
import { estimateExercise } from '../body/exerciseEstimate';
import { exerciseLogs } from '../body/exerciseLogs';
import { changeHealthProfile, healthProfile } from '../body/healthProfile';
import { saveNight } from '../body/sleepRecords';
import { logDrink } from '../body/water';
import { latestWeight, saveWeight, weighIns } from '../body/weights';
import type { MentionedFood } from '../food/foodsInText';
import { mainFirst, pictureOfMeal } from '../food/mealPictures';
import { saveTargets } from '../nutrition/targets';
import { recordsOfDay, saveFoodRecord } from '../records/foodRecords';
import type { PersonalContext } from '../server/context';
import { Random } from '../server/random';
import { intakes, recordIntake } from '../supplements/intakes';
import { supplements } from '../supplements/supplements';
import type { DemoPart } from './demoData';
import { at, type DemoEvent, liveDay } from './livedDays';
import { mealsOn, type Menu, turnOf } from './menu';

export const days: DemoPart = {
  name: 'days',

  begin({ me }) {
    const first = at(me, addDays(me.today(), -60), '07:00');
    changeHealthProfile(first, {
      gender: 'female',
      birthday: '1993-04-18',
      height: 165,
      weight: 60.6,
      activity_level: 'moderate',
      daily_life_activity_level: 'moderate',
      diet_goal: 'fat_loss',
      execution_mode: 'standard',
      routine_type: '23:00-07:00',
      routine_sleep_hour: 23,
      routine_wake_hour: 7,
    });
    // The targets fit together: at 4, 4 and 9 kcal per gram they give 380 + 920 + 549 = 1849.
    saveTargets(first, { calorie_target: 1850, protein_target: 95, carbs_target: 230, fat_target: 61 });
    fillCabinet(first);
  },

  day(day, { me }) {
    liveDay(me, day, (date) => eventsOf(date, date === me.today()));
  },
};

/** The same for a day whenever it is asked for. */
function eventsOf(day: string, isToday: boolean): DemoEvent[] {
  // The seed is the date alone, so the order of the draws below is part of the plan: a draw added
  // or moved changes what follows it on each day.
  const random = new Random(`day ${day}`);
  // Shifts a time by up to spread minutes either way: "07:50" with 25 gives 07:25 to 08:15.
  // Nothing wraps at midnight, so the result has to stay within the day; the latest used here is
  // 21:50.
  const around = (time: string, spread: number) => {
    const [hour = 0, minute = 0] = time.split(':').map(Number);
    const minutes = Math.round(hour * 60 + minute + random.between(-spread, spread));
    const text = (part: number) => String(part).padStart(2, '0');
    return `${text(Math.floor(minutes / 60))}:${text(minutes % 60)}`;
  };
  const events: DemoEvent[] = [
    { time: around('07:10', 25), happen: wakeUp(random.between(6.3, 8.4), random) },
    { time: '08:05', happen: takeSupplement('复合维生素') },
    { time: '20:00', happen: takeSupplement('维生素 D3') },
  ];
  for (const time of ['07:40', '09:50', '11:20', '14:10', '16:00', '19:50']) {
    // Listed twice, 250 is twice as likely as the others. The average is 270 ml, and six times at
    // 85 percent make about 1.4 litres a day.
    const amount_ml = random.pick([200, 250, 250, 300, 350]);
    if (random.chance(0.85))
      events.push({ time: around(time, 25), happen: (me) => logDrink(me, { amount_ml }) });
  }
  if (random.chance(0.45))
    events.push({ time: around('18:00', 20), happen: exercise(random.pick(EXERCISES)) });
  // A bare date is parsed as UTC, so asking for the UTC weekday gives the right one in whatever
  // time zone the server runs. Sunday is 0.
  const weekday = new Date(day).getUTCDay();
  if (weekday !== 0) events.push({ time: around('07:30', 15), happen: stepOnScale(random) });
  // Some Sundays pass without the diary, but never the one on which somebody looks.
  const kept = random.chance(0.6) || weekday !== 0 || isToday;
  // The line above draws its chance before it looks at the weekday or at isToday, so the meals
  // drawn here are the same whether or not the day is the present one.
  if (kept) events.push(...meals(day, random, around, FEASTS.includes(weekday)));
  return events;
}

/** Tuesdays with colleagues, Saturdays with friends. */
const FEASTS = [2, 6];

function meals(
  day: string,
  random: Random,
  around: (time: string, spread: number) => string,
  feast: boolean,
): DemoEvent[] {
  const meal = (time: string, mealType: MealType, menu: Menu): DemoEvent => {
    // The dishes follow from the date and not from chance. Both snacks use the same menu on the
    // same day, and only the last argument tells their turns apart.
    const foods = turnOf(mealsOn(menu), day, mealType === 'evening_snack' ? 2 : 0)();
    // Amounts vary a little and are rounded to steps of five grams: 120 g times 1.04 is 124.8,
    // which becomes 125.
    const portions = foods.map((food) => ({
      ...food,
      grams: Math.round((food.grams * random.between(0.95, 1.15)) / 5) * 5,
    }));
    // The percentage of the main dish that is eaten, not what remains: with a chance of one in
    // five it is 80.
    const left = random.chance(0.2) ? 80 : 100;
    return { time, happen: (me) => eat(me, mealType, portions, left) };
  };
  // Lunch and dinner come on each day with a diary; the other meals depend on chance. A feast
  // makes an evening snack far likelier, one in two instead of about one in eight.
  return [
    ...(random.chance(0.93) ? [meal(around('07:50', 25), 'breakfast', 'breakfast')] : []),
    meal(around('12:15', 25), 'lunch', 'lunch'),
    ...(random.chance(0.6) ? [meal(around('15:20', 30), 'afternoon_snack', 'snack')] : []),
    meal(around('18:45', 25), 'dinner', feast ? 'feast' : 'dinner'),
    ...(random.chance(feast ? 0.5 : 0.12) ? [meal(around('21:30', 20), 'evening_snack', 'snack')] : []),
  ];
}

/** As if the meal had been photographed; of a main dish something may stay on the plate. */
export function eat(me: PersonalContext, mealType: MealType, dishes: MentionedFood[], percent = 100) {
  // The order matters from here on: the first food is the one of which something may be left.
  const foods = mainFirst(dishes);
  const date = me.today();
  // On the day of the last start the person may have recorded this meal themselves.
  if (recordsOfDay(me, date).some((record) => record.meal_type === mealType)) return;
  const payload = {
    meal_type: mealType,
    date,
    execution_mode: 'standard',
    analysis_engine: 'db_candidates_ai',
    diet_goal: healthProfile(me).diet_goal,
    activity_timing: 'daily',
  };
  const submission = { task_type: 'food', payload } as const;
  // The meal goes through the same building blocks as an analysis, and its result is then turned
  // into a save request as if a task had finished.
  const result = mealResult(
    foods.map((food) => itemOfFood(food, submission)),
    submission,
    eaterOf(me, payload),
  );
  const request = buildSaveFoodRecordRequestFromTask(
    { id: '', task_type: 'food', status: 'done', result },
    { mealType, date, entryType: 'food_image' },
  );
  // Items and foods are matched by position, so both lists must keep the same order and length.
  // With percent at 80, a main dish of 200 g has an intake of 160, while the other items count in
  // full.
  saveFoodRecord(me, {
    ...request,
    image_path: pictureOfMeal(foods),
    diet_goal: payload.diet_goal,
    activity_timing: payload.activity_timing,
    pfc_ratio_comment: result.pfc_ratio_comment,
    absorption_notes: result.absorption_notes,
    context_advice: result.context_advice,
    items: request.items.map((item, index) => ({
      ...item,
      ratio: index === 0 ? percent : 100,
      intake: index === 0 ? (item.weight * percent) / 100 : item.weight,
      image_path: `/pictures/${foods[index]!.food.picture}`,
    })),
  });
}

/** Somebody may have deleted all of their weights since. */
const USUAL_WEIGHT = 58;

/** Down to a weight that suits, ever more slowly. */
function stepOnScale(random: Random) {
  // Drawn while planning, so that the plan doesn't depend on the stored weights, which are read
  // only when the event happens.
  const noise = random.between(-0.25, 0.25);
  return (me: PersonalContext) => {
    const [first] = weighIns(me);
    const passed = first ? (me.now.getTime() - Date.parse(first.recorded_at)) / 86_400_000 : 0;
    // The loss approaches 3.4 but never exceeds it, apart from the noise. From 60.6, after 70
    // days, it is 3.4 × 0.632 = 2.15, which gives about 58.45.
    const value = (first?.value ?? USUAL_WEIGHT) - 3.4 * (1 - Math.exp(-passed / 70)) + noise;
    saveWeight(me, { value: toTenth(value) });
  };
}

/**
 * estimateExercise has to understand each text: exercise spreads its result without a check, and
 * with no result the log would be stored without an estimate.
 */
const EXERCISES = [
  '跑步30分钟',
  '瑜伽40分钟',
  '快走45分钟',
  '骑车25分钟',
  '游泳40分钟',
  '跳绳15分钟',
  '力量训练35分钟',
  '散步50分钟',
];

/**
 * Gives a function, so the weight is looked up at the moment of the exercise and not when the day
 * is planned.
 */
export function exercise(text: string) {
  return (me: PersonalContext) =>
    me.own(exerciseLogs).put({
      exercise_desc: text,
      recorded_on: me.today(),
      created_at: me.now.toISOString(),
      ...estimateExercise({ text, weight: latestWeight(me)?.value ?? USUAL_WEIGHT })!,
    });
}

function wakeUp(hours: number, random: Random) {
  // More than 7.2 hours are good and more than 6.6 are fair; for shorter nights chance decides,
  // and only then is a draw used up.
  const quality = hours > 7.2 ? 'good' : hours > 6.6 ? 'fair' : random.pick(['fair', 'poor']);
  // The event happens at waking, so bedtime is counted back from now in steps of five minutes:
  // 7.03 hours are 84.36 steps, rounded to 84, which makes seven hours.
  return (me: PersonalContext) =>
    saveNight(me, me.today(), {
      bedtime: new Date(me.now.getTime() - Math.round(hours * 12) * 300_000).toISOString(),
      wake_time: me.now.toISOString(),
      quality,
    });
}

function fillCabinet(me: PersonalContext) {
  const nutrient = (nutrient_key: string, name: string, amount: number, unit: string) =>
    ({ code: nutrient_key, name, category: 'nutrient', amount, unit, nutrient_key }) as const;
  const basics = { default_servings: 1, serving_label: '1粒', schedule_enabled: true, status: 'active' };
  // The events of a day look the supplements up by name, so a name changed here has to change in
  // eventsOf too, or the intake silently stops.
  me.own(supplements).put({
    ...basics,
    name: '复合维生素',
    schedule_time: '08:00',
    components: [
      nutrient('vitaminCMg', '维生素C', 60, 'mg'),
      nutrient('vitaminEMg', '维生素E', 7, 'mg'),
      nutrient('folateMcg', '叶酸', 200, 'mcg'),
      nutrient('ironMg', '铁', 5, 'mg'),
      nutrient('zincMg', '锌', 5, 'mg'),
    ],
  });
  me.own(supplements).put({
    ...basics,
    name: '维生素 D3',
    schedule_time: '20:00',
    components: [nutrient('vitaminDMcg', '维生素D', 10, 'mcg')],
  });
}

function takeSupplement(name: string) {
  return (me: PersonalContext) => {
    const supplement = me.own(supplements).find({ name });
    const taken =
      supplement && me.own(intakes).list({ day: me.today(), where: { supplement_id: supplement.id } });
    // Nothing is recorded when the supplement no longer exists, or when it has already been taken
    // that day, for instance by hand.
    if (taken && !taken.length) recordIntake(me, supplement.id, {});
  };
}
