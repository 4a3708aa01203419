/*
 * Counts how often something was eaten, tells when it was last, and compares two foods or two
 * spans. Each answer starts from the meals already picked for the question and finds the food in
 * them; compare fetches meals again, as it needs two spans. Meals have to run from oldest to
 * newest, because the last one is taken as the latest. Where little was recorded, most counts are
 * followed by a note on the gaps, so that a low number isn't taken for the whole truth.
 */
import { titleOf } from '../../../nutrition/meals';
import { dayOf } from '../../../records/foodRecords';
import { labelOf } from '../nutrientWords';
import { SIGN } from '../seriousAnswers';
import { amountIn, hadIn, mealCalled, mealsOf } from './diaryMeals';
import type { Wanted } from './kindsOfFood';
import { countOf, dates, gaps, lengthOf, type Look, nothingRecorded, told } from './look';
import { mayHaveMore } from './mayHaveMore';
import { amount, list } from './whatEaten';

export function times(look: Look) {
  const { asked, meals, span, today } = look;
  const [food] = asked.foods;
  // Has to come before the food is looked for: an empty diary is no proof that it wasn't eaten.
  if (!meals.length) return nothingRecorded(look);
  if (/外卖/.test(asked.text) && !food) return takeaway(look);
  if (!food) {
    const kinds = [...new Set(meals.map((meal) => mealCalled(meal, today)))];
    // Up to six meals are named; from seven on the number alone is told.
    return `${span.name}记了 ${kinds.length} 顿${kinds.length < 7 ? `：${kinds.join('、')}` : ''}。${gaps(look)}`;
  }
  if (asked.nutrient) return amount(look);
  if (asked.foods.length > 1) {
    const each = asked.foods.map((one) => `${one.label} ${countOf(hadIn(meals, one), one, asked.unit)}`);
    return `${span.name}记了${each.join('，')}。${gaps(look)}`;
  }
  const had = hadIn(meals, food);
  if (!had.length) return `${span.name}的记录里没有${food.label}。${gaps(look)}`;
  return `${span.name}记了 ${countOf(had, food, asked.unit)}${food.label}：${told(had, today)}。${gaps(look)}`;
}

/** Nobody is asked where a meal came from, but some write it down. */
function takeaway({ meals, span, today }: Look) {
  const written = meals.filter(
    ({ description = '', items }) =>
      description.includes('外卖') || items.some(({ name }) => name.includes('外卖')),
  );
  const found = written.length
    ? `写着外卖的有 ${written.length} 顿，最近一次是${mealCalled(written.at(-1)!, today)}。`
    : '';
  return `${found}${span.name}记了 ${meals.length} 顿，但记录里不分外卖还是自己做的，数不准。以后记的时候写上“外卖”两个字，我就能数。`;
}

export function whether(look: Look) {
  const { asked, meals, span, today, reading } = look;
  // Of several foods the first that was really eaten is answered. If none was, the first stands in
  // for the advice, and the denial below names them all.
  const food = asked.foods.find((one) => hadIn(meals, one).length) ?? asked.foods[0];
  if (!meals.length) return nothingRecorded(look);
  if (!food) return list(look);
  const had = hadIn(meals, food);
  // "一口肉没吃吧" and "喝酒了吗" want another yes each, but the same figure.
  if (had.length)
    return `${span.name}记了 ${countOf(had, food)}${food.label}：${told(had, today)}。${gaps(look)}`;
  const { more } = mayHaveMore(reading, food);
  return `${span.name}的记录里没有${asked.foods.map(({ label }) => label).join('和')}。${gaps(look)}${more}`;
}

export function lastTime({ reading, asked, today, span, meals }: Look) {
  const [food] = asked.foods;
  if (!food)
    return meals.length
      ? `上次记的是${mealCalled(meals.at(-1)!, today)}：${titleOf(meals.at(-1)!)}。`
      : '还没有饮食记录。';
  const had = hadIn(meals, food);
  const last = had.at(-1);
  if (!last) return `${span.name || '这一年'}的记录里没有${food.label}，可能当时没记，我就不猜了。`;
  // With a definite time they ask what was had then, so the finds of that span are told instead of
  // the latest alone.
  if (asked.span && !asked.span.isVague) return `${told(had, today)}。`;
  const date = dayOf(last.meal);
  // lengthOf counts both ends, hence the minus one: April 18 to May 20 is 33 days long, but 32
  // days ago.
  const days = lengthOf({ name: '', from: date, to: today }) - 1;
  // One or two days back need no number.
  const ago = days > 2 ? `，${days} 天前` : '';
  const when = `上次记的${food.label}是${mealCalled(last.meal, today)}的「${last.item.name}」${ago}。`;
  if (asked.want !== 'name') return when;
  const { description = '' } = last.meal;
  // A description that merely repeats the name of an item would tell nothing new.
  const written =
    description && !last.meal.items.some(({ name }) => name === description)
      ? `当时写的是“${description}”。`
      : '';
  const unwell = SIGN.test(reading.question.text) ? '吃了不舒服的店，这次劝大家换一家。' : '';
  return `${when}${written}店名没有单独记，付款或外卖的订单里按这一天能查到。${unwell}`;
}

export function compare(look: Look): string {
  const { asked, today, reading } = look;
  const [food, second] = asked.foods;
  if (food && second) return compareFoods(look, food, second);
  // Without two times there is nothing to set against each other, so the meals are listed.
  if (!asked.span || !asked.other) return list(look);
  const key = asked.nutrient ?? 'calories';
  const [label, unit] = labelOf(key);
  const sides = [asked.span, asked.other].map((span) => {
    const meals = mealsOf(reading.context, { ...asked, span });
    // An unfinished today is left out of the days and, below, of the sum, unless the span starts
    // with it. With 1800 and 2000 kcal on two full days and 210 this morning, the average is 3800
    // / 2 = 1900, not 4010 / 3 = 1337.
    const days = dates(meals).filter((date) => date !== today || span.from === today).length;
    const counted = meals.filter((meal) => dayOf(meal) !== today || span.from === today);
    // A food is compared by how often it was found, anything else by its average per recorded day,
    // so spans of unequal length can be compared. Zero days gives 0 here instead of a division by
    // zero.
    const amount = food
      ? hadIn(meals, food).length
      : days
        ? Math.round(
            amountIn(
              counted.flatMap(({ items }) => items),
              key,
            ) / days,
          )
        : 0;
    return { name: span.name, days, amount, isDay: span.from === span.to };
  });
  // A side without usable days would lose with 0, though nothing is known of it.
  const empty = sides.find(({ days }) => !days);
  if (empty) return `${empty.name}没有饮食记录，比不了。`;
  // The larger amount comes first, as the verdict names that side.
  const [one, other] = sides.sort((a, b) => b.amount - a.amount) as [(typeof sides)[0], (typeof sides)[0]];
  const figure = ({ name, amount, isDay }: typeof one) =>
    food ? `${name} ${amount} 次` : `${name}${isDay ? '' : '日均'} ${amount} ${unit}`;
  return one.amount === other.amount
    ? `一样多：${figure(one)}，${figure(other)}。`
    : `${one.name}${food?.label ?? (key === 'calories' ? '' : label)}吃得多：${figure(one)}，${figure(other)}。`;
}

function compareFoods(look: Look, ...foods: Wanted[]) {
  // Sorting keeps the order of the question when both were had equally often.
  const [one, other] = foods
    .map((food) => ({ food, had: hadIn(look.meals, food) }))
    .sort((a, b) => b.had.length - a.had.length);
  const figures = [one!, other!].map(({ food, had }) => `${food.label} ${countOf(had, food)}`).join('，');
  const verdict = one!.had.length === other!.had.length ? '一样多' : `${one!.food.label}吃得多`;
  return `${verdict}：${look.span.name}记了${figures}。${gaps(look)}`;
}
