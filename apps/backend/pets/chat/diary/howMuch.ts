/*
 * Judges whether somebody eats enough or too much, of one food or overall. A named food is
 * measured against its range, in grams a day or times a week; a single day without a food is
 * listed, and longer spans go to the overview. What mayHaveMore returns as a replacement takes the
 * place of the verdict, so nobody is told that something ruled out for them is fine.
 */
import type { Followed } from '../../../insights/findings';
import { isAboutRecords } from '../../../insights/focusFindings';
import { daysBetween, hasEnoughDays } from '../../../insights/period';
import { energyEaten } from '../../../nutrition/meals';
import { dayOf } from '../../../records/foodRecords';
import { habits, nearest, ofNutrient } from '../eatingAnswers';
import type { Said } from '../reading';
import { hadIn, mealsOf } from './diaryMeals';
import { times } from './howOften';
import type { Wanted } from './kindsOfFood';
import { countOf, dates, gaps, lengthOf, type Look, told } from './look';
import { DOCTORS_MATTER, mayHaveMore } from './mayHaveMore';
import { amount, list } from './whatEaten';

export function enough(look: Look): string | Said {
  const { asked, span } = look;
  const [food] = asked.foods;
  if (food) return enoughOf(look, food);
  if (span.from === span.to)
    return list({ ...look, asked: { ...asked, nutrient: asked.nutrient ?? 'calories' } });
  return overview(look);
}

/**
 * Reads the meals of the span itself, as overview hands over an empty list.
 */
function tooFewDays(look: Look) {
  const { span, reading } = look;
  const meals = mealsOf(reading.context, { span });
  return meals.length
    ? `${span.name}里只有一天饮食记录，共 ${energyEaten(meals)} kcal，还看不出规律。再记一天，我就能回答这个问题。`
    : `${span.name}里还没有饮食记录，我没有可以读的内容。先记下两天的三餐，再来问我这个问题。`;
}

/** "这礼拜蔬菜吃够没": by weight, as nobody eats fibre; of treats how often they were had. */
function enoughOf(look: Look, food: Wanted) {
  const { asked, meals, span, today, reading } = look;
  const { right, label } = food;
  const had = hadIn(meals, food);
  const { more, instead } = mayHaveMore(reading, food);
  // Today isn't over and would pull the average down, so it is left out unless it is the span or
  // the sole recorded day. Days with meals but without this food stay in and count as zero.
  const days = dates(meals).filter(
    (date) => date !== today || span.to === span.from || dates(meals).length === 1,
  );
  if (!right || !days.length || !had.length) return `${times(look)}${instead ?? more}`;
  if (right.unit === '次') {
    const often = `${span.name}记了 ${countOf(had, food)}${label}`;
    if (instead) return `${often}。${instead}`;
    // The weekly limit is scaled to the span and rounded up: 2 times a week over 30 days gives 60
    // / 7 = 8.6, so 9. Over a single day it is still 1, not 0.
    const most = Math.ceil((right.most * lengthOf(span)) / 7);
    const verdict = had.length > most ? '是偏多了' : '不多';
    return `${verdict}。${often}，一周不超过 ${right.most} 次就好。${had.length ? `${told(had, today, 3)}。` : ''}${gaps(look)}`;
  }
  const counted = had.filter(({ meal }) => days.includes(dayOf(meal)));
  // Rounded to tens, as weights are rough: 850 g over 3 days is 283, told as 280.
  const average = Math.round(counted.reduce((sum, { grams }) => sum + grams, 0) / days.length / 10) * 10;
  // One decimal is kept: 80 g of egg at 50 g apiece gives 1.6.
  const each = food.piece ? `（${Math.round((10 * average) / food.piece) / 10} 个）` : '';
  const eaten = `记录里${label}日均约 ${average} g${each}`;
  // Must return before the recommended range is added, which would read as advice to reach it.
  if (instead) return `${eaten}。${instead}`;
  const figures = `${eaten}，建议 ${right.least} 到 ${right.most} g`;
  if (/怎么|咋|如何|推荐|挑|哪些|有啥/.test(asked.text)) return `${more}${figures}。`;
  // The edges are soft. For vegetables at 300 to 500 g, 280 g still passes and 260 g is too
  // little; 550 g is slightly much, and it takes more than 600 g to be told to cut down.
  if (average < right.least * 0.9) return `吃得偏少。${figures}。${more}`;
  return average > right.most * 1.2
    ? `不少了，可以匀给别的。${figures}。`
    : average > right.most
      ? `稍微多了点。${figures}。`
      : `${/多/.test(asked.text) ? '不算多，正好' : '够了'}。${figures}，照这样吃就好。`;
}

/** What nothing else was asked of: how they eat. */
export function overview({ reading, asked, span, today }: Look): Said {
  if (span.from === span.to)
    return { text: list({ reading, asked, span, today, meals: mealsOf(reading.context, { span }) }) };
  // The days of the span are spread last and so override those of the period on screen.
  const period = { ...reading.period, ...daysBetween(reading.context, span.from, span.to) };
  const ofSpan = { ...reading, period };
  const { text } = reading.question;
  // The amount is told without a verdict, since a doctor sets the target.
  if (asked.nutrient && reading.advice.isDoctorsMatter(asked.nutrient as Followed))
    return { text: `${amount({ reading, asked, span, today, meals: period.records })}${DOCTORS_MATTER}` };
  if (!hasEnoughDays(period)) return { text: tooFewDays({ reading, asked, span, today, meals: [] }) };
  return ofNutrient(ofSpan) ?? (isAboutRecords(text) ? nearest(ofSpan) : habits(ofSpan, span.name));
}
