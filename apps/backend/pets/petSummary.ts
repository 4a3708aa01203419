/*
 * Sums up how the pet is doing on a given day and, if a meal is due and not yet recorded, what it
 * says about that. `petSummary` reads the day's records once and derives `hungry` from them, which
 * then drives both the status and the prompt. The prompt goes from the most special case to the
 * plainest, and the first that fits is returned.
 */
import type { MealType, PetSummary } from '@velmora/client';
import { getMealTypeLabel } from '@velmora/domain';
import { streakDays } from '../nutrition/dailyIntake';
import { isRoomFor, restOfToday, tooLowTarget } from '../nutrition/dayRest';
import type { Meal } from '../nutrition/meals';
import { recordsOfDay } from '../records/foodRecords';
import { localTime } from '../server/clock';
import type { PersonalContext } from '../server/context';
import { eventOf } from './growth';
import { petOf } from './pet';

export function petSummary(context: PersonalContext, date: string): PetSummary {
  const records = recordsOfDay(context, date);
  const due = date === context.today() ? mealDue(context) : undefined;
  // Only the meal due now counts: at 12 o'clock a recorded breakfast still leaves the pet hungry
  // for lunch.
  const hungry = due !== undefined && !records.some((record) => record.meal_type === due);
  return {
    pet: petOf(context),
    status: statusOf(context, records, hungry),
    event: eventOf(context, date),
    meal_prompt: hungry ? mealPrompt(context, records, due) : undefined,
  };
}

function statusOf(context: PersonalContext, records: Meal[], hungry: boolean) {
  const hour = hourOf(context);
  const streak = streakDays(context);
  const night = hour < 6 || hour >= 23;
  // Night goes before everything else. By day, two records and a streak of 3 give 'happy' and
  // 'active', the same records with a streak of 2 'focused' and 'active'.
  return {
    mood: night ? 'sleepy' : records.length && streak >= 3 ? 'happy' : records.length ? 'focused' : 'calm',
    state: night ? 'dozing' : streak ? 'active' : 'warming',
    meal_state: hungry ? 'hungry' : records.length ? 'fed' : '',
  };
}

/**
 * Takes the two digits after a ten-character date and its separator, so '2026-05-20T07:30' gives
 * 7.
 */
const hourOf = (context: PersonalContext) => Number(localTime(context.now).slice(11, 13));

function mealDue(context: PersonalContext): MealType | undefined {
  const hour = hourOf(context);
  if (hour < 6 || hour >= 21) return undefined;
  // 9 is still breakfast, 10 already lunch, 15 dinner, and from 21 on nothing is due.
  return hour < 10 ? 'breakfast' : hour < 15 ? 'lunch' : 'dinner';
}

/** Speaks of what the day has had so far, and of nothing else. */
function mealPrompt(context: PersonalContext, records: Meal[], meal_type: MealType) {
  // Today's rest fits here, because `hungry` can be true only when the date asked for is today.
  const rest = restOfToday(context);
  const left = rest.calories;
  const protein = Math.round(rest.protein);
  const meal = getMealTypeLabel(meal_type);
  if (!records.length) {
    return {
      meal_type,
      text: `今天还没开始记录，${meal}想吃点什么？`,
      starter_question: `今天的${meal}吃什么比较好？`,
    };
  }
  // The home counts by the target, so another figure would contradict it.
  if (tooLowTarget(context)) {
    return { meal_type, text: `${meal}想好了吗？`, starter_question: `今天${meal}吃什么好？` };
  }
  if (!isRoomFor(meal_type, left)) {
    // `left` is negative once the day is over its target, so -150 is told as 150.
    const had = left < 0 ? `已超出 ${-left} 千卡` : '吃得差不多了';
    return {
      meal_type,
      text: `今天${had}，${meal}清淡一点好吗？`,
      starter_question: `我今天${had}，${meal}怎么吃比较合适？`,
    };
  }
  // That much protein needs room for its own energy.
  if (meal_type === 'dinner' && protein >= 30 && left >= protein * 4) {
    // With 30 g missing, at least 30 * 4 = 120 kcal must be left; with 100 left, the plain prompt
    // below speaks instead.
    return {
      meal_type,
      text: `今天蛋白质还差 ${protein} 克，${meal}补一补吧`,
      starter_question: `我今天还差 ${protein} 克蛋白质，剩余 ${left} 千卡，${meal}吃什么好？`,
    };
  }
  return {
    meal_type,
    text: `今天还能吃 ${left} 千卡，${meal}想好了吗？`,
    starter_question: `我今天还剩 ${left} 千卡，${meal}吃什么好？`,
  };
}
