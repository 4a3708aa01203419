/*
 * Turns the meals gathered in a Look into Chinese chat replies: what was eaten, how much energy or
 * of a nutrient, and which meal, day or food came out highest or lowest. Each exported function
 * takes the same Look and first handles the case without meals. The functions lean on one another:
 * the amount for one whole day is answered by the day's list, which carries the total and the
 * verdict against the target, and a question about which food was eaten most is passed on to the
 * count of names. A named food narrows the answer to the items that match it.
 */
import { getMealTypeLabel, LIMITED_NUTRIENTS, MEAL_TYPES, type MicronutrientKey } from '@velmora/domain';
import { nutrientsOf } from '../../../food/foodTable';
import { dayText, type Followed } from '../../../insights/findings';
import { daysBetween } from '../../../insights/period';
import { restOfToday } from '../../../nutrition/dayRest';
import { energyEaten, titleOf, type Meal } from '../../../nutrition/meals';
import { energyOfDay, targetsOn } from '../../../nutrition/targets';
import { dayOf } from '../../../records/foodRecords';
import { eatenNutrients } from '../../../records/recordItems';
import { labelOf, type Nutrient } from '../nutrientWords';
import { amountIn, dayCalled, hadIn, mealCalled, mealsOf, timesEaten } from './diaryMeals';
import { dates, gaps, type Look, mealAsked, nothingRecorded, told } from './look';
import { DOCTORS_MATTER } from './mayHaveMore';

/** A month has more meals than anybody reads in a chat. */
const MOST_DAYS = 7;

/**
 * The separator passed to ofDay also decides the layout. A line break means a single day, where
 * each meal gets its own line and its energy; '；' means one line per date, without energy. With a
 * food asked for, energy is left out in both, since it would cover the whole meal and not that
 * food.
 */
export function list(look: Look): string {
  const { asked, meals, span, today, reading } = look;
  const [food] = asked.foods;
  if (!meals.length) {
    const left = span.from === today ? `按目标还能吃 ${restOfToday(reading.context).calories} kcal。` : '';
    return `${nothingRecorded(look)}${left}`;
  }
  const namesOf = (some: Meal[]) =>
    food ? hadIn(some, food).map(({ item }) => item.name) : some.map(titleOf);
  const ofDay = (date: string, end: string) =>
    MEAL_TYPES.flatMap((type) => {
      const ofMeal = meals.filter((meal) => dayOf(meal) === date && meal.meal_type === type);
      const names = namesOf(ofMeal);
      const energy = end === '\n' && !food ? ` ${energyEaten(ofMeal)} kcal：` : food ? '：' : ' ';
      // A meal type without names gives an empty array, so flatMap drops it and no bare label is
      // printed.
      return names.length ? [`${getMealTypeLabel(type)}${energy}${names.join('、')}`] : [];
    }).join(end);
  // Must come before the layouts below, which would otherwise print a heading with nothing under
  // it.
  if (food && !hadIn(meals, food).length) return `${span.name}的记录里没有${food.label}。${gaps(look)}`;
  if (span.from === span.to) {
    // The day's total is only true of the whole day, so it is left out when the question is about
    // one food or one time of eating.
    const whole =
      food || asked.eatenAt ? '' : `${span.name}一共 ${energyEaten(meals)} kcal。${verdictOn(look)}\n`;
    return `${whole}${food || asked.eatenAt ? `${span.name}` : ''}${ofDay(span.from, '\n')}`;
  }
  const days = dates(meals);
  // Takes the last seven recorded dates, not the last seven calendar days. The heading still
  // counts every recorded date: with 10 of them it says 10, lists 7 and adds the hint about the
  // home page.
  const lines = days.slice(-MOST_DAYS).flatMap((date) => {
    const eaten = ofDay(date, '；');
    return eaten ? [`${dayText(date)} ${eaten}`] : [];
  });
  const more = days.length > MOST_DAYS ? '更早的在首页点日期就能翻到。' : '';
  return `${span.name}${food ? `的${food.label}` : `记了 ${days.length} 天`}：\n${lines.join('\n')}${more ? `\n${more}` : ''}`;
}

/** Of what the question names, how much the day had of it. */
function verdictOn({ reading: { context, period, advice }, asked, span, today }: Look) {
  // Without a nutrient in the question there is nothing to judge, and list shows the plain total.
  const key = asked.nutrient;
  if (!key) return '';
  // Reads the span's records afresh instead of using the meals in the Look, so the verdict rests
  // on the whole span.
  const records = mealsOf(context, { span });
  const targets = targetsOn(context, today);
  const target =
    key === 'calories'
      ? energyOfDay(context, today)
      : key in targets.micros
        ? targets.micros[key as MicronutrientKey]
        : targets[key as 'protein'];
  const eaten = eatenNutrients({ items: records.flatMap(({ items }) => items) })[key];
  const [label, unit] = labelOf(key);
  // Positive while the target isn't reached, negative beyond it. With a target of 60 and 45.4
  // eaten it is 15, worded as still lacking 15.
  const missing = Math.round(target - eaten);
  const isLimited =
    key === 'calories' || key === 'fat' || LIMITED_NUTRIENTS.some((limited) => limited === key);
  // Decides which way the verdict reads. For limited nutrients staying below is good and going
  // above is reported as excess; for the others staying below is a lack. Energy counts as limited
  // only if the period allows losing weight, so nobody else is told that they ate too many
  // calories.
  const mayBeTooMuch = isLimited && (key !== 'calories' || period.mayLoseWeight);
  const verdict =
    missing > 0
      ? mayBeTooMuch
        ? '没有超'
        : `还差 ${missing} ${unit}`
      : mayBeTooMuch
        ? `超了 ${-missing} ${unit}`
        : '吃够了';
  // Energy gets no figure of its own, because list has just stated the day's total.
  const figure = key === 'calories' ? '' : `${label} ${Math.round(eaten)} ${unit}，`;
  // Where the advice leaves a nutrient to a doctor, only the eaten amount is given, without target
  // or verdict.
  if (advice.isDoctorsMatter(key as Followed)) return `${figure}${DOCTORS_MATTER}`;
  return `${figure}目标 ${Math.round(target)} ${unit}，${verdict}。`;
}

export function amount(look: Look): string {
  const { asked, meals, span, today, reading } = look;
  const key = asked.nutrient ?? 'calories';
  const [label, unit] = labelOf(key);
  const [food] = asked.foods;
  // The reply for an empty span is written once, in list.
  if (!meals.length) return list(look);
  if (food) {
    const had = hadIn(meals, food);
    // Stays undefined for a food without an entry in the food table. The reply to "not recorded"
    // then ends with the gaps in the diary instead of the figure for a usual portion.
    const usual = food.food && nutrientsOf(food.food, food.food.portion.grams);
    if (!had.length)
      return `${span.name}的记录里没有${food.label}。${usual ? `一份（${food.food!.portion.grams} g）一般${key === 'calories' ? '' : `有${label}`}约 ${Math.round(usual[key])} ${unit}。` : gaps(look)}`;
    const items = had.map(({ item }) => item);
    return `${told(had, today)}：${label} ${amountIn(items, key)} ${unit}。`;
  }
  if (asked.eatenAt) {
    // The average is taken over the dates that have such a meal, not over the length of the span:
    // 1500 kcal in breakfasts on 3 dates of a week gives 500.
    const days = dates(meals).length;
    const all = amountIn(
      meals.flatMap(({ items }) => items),
      key,
    );
    if (days > 1)
      return `${span.name}${mealAsked(asked)}平均${label} ${Math.round(all / days)} ${unit}，记了 ${days} 天。${gaps(look)}`;
    return `${span.name}${mealAsked(asked)}${label}约 ${all} ${unit}：${meals.map(titleOf).join('、')}。`;
  }
  // A whole single day is answered by list, which adds the meals and the verdict on the nutrient.
  if (span.from === span.to) return list(look);
  const { days } = daysBetween(reading.context, span.from, span.to);
  // Sums the unrounded days and rounds only in the reply, so the average isn't computed from an
  // already rounded total.
  const total = days.reduce((sum, { nutrients }) => sum + nutrients[key], 0);
  const called = key === 'calories' ? '' : label;
  return `${span.name}${called}平均一天 ${Math.round(total / days.length)} ${unit}，记了的 ${days.length} 天一共 ${Math.round(total)} ${unit}。${gaps(look)}`;
}

export function most(look: Look): string {
  const { asked, meals, span, today } = look;
  if (!meals.length) return nothingRecorded(look);
  const key: Nutrient = asked.nutrient ?? 'calories';
  const [label, unit] = labelOf(key);
  const isLeast = /最少|最低/.test(asked.text);
  // Ranks meals or whole days alike, as itemsOf says which items belong to a candidate. It needs
  // at least one candidate, since the first element is taken without a check. The sort is stable,
  // so of equal amounts the earlier in the list wins.
  const highest = <Of>(some: Of[], itemsOf: (one: Of) => Meal['items']) =>
    some
      .map((one) => ({ one, amount: amountIn(itemsOf(one), key) }))
      .sort((a, b) => (isLeast ? a.amount - b.amount : b.amount - a.amount))[0]!;
  const what = `${isLeast ? '最少' : '最多'}`;
  // The order of the tests matters: a question for a meal is recognised first, then one for a
  // food, and what remains is taken as a question for a day.
  if (/哪一?[顿餐]/.test(asked.text)) {
    const { one, amount } = highest(meals, ({ items }) => items);
    return `${span.name}${label}${what}的一顿是${mealCalled(one, today)}，${amount} ${unit}：${titleOf(one)}。`;
  }
  if (/什么|啥/.test(asked.text)) return eatenMost(look);
  const ofDay = (date: string) => meals.filter((meal) => dayOf(meal) === date);
  // Today isn't over.
  const days = dates(meals).filter((date) => !isLeast || date !== today || span.from === today);
  // Leaving out today can empty the list, and highest can't work on an empty one.
  if (!days.length) return nothingRecorded(look);
  const { one, amount } = highest(days, (date) => ofDay(date).flatMap(({ items }) => items));
  return `${span.name}吃得${what}的是${dayCalled(one, today)}，${key === 'calories' ? '' : label}${amount} ${unit}：${ofDay(one).map(titleOf).join('、')}。${gaps(look)}`;
}

export function eatenMost(look: Look) {
  const { meals, span, asked } = look;
  const [food] = asked.foods;
  // Each matching item becomes a meal of its own, so that only the names found for that food are
  // counted and not what was eaten along with it.
  const eaten = food ? hadIn(meals, food).map(({ item }) => ({ items: [item] })) : meals;
  const most = timesEaten(eaten).slice(0, 3);
  const meal = mealAsked(asked);
  return most.length
    ? `${span.name}${meal}吃得最多的是${most.map(([name, count]) => `${name} ${count} 次`).join('、')}。`
    : nothingRecorded(look);
}
