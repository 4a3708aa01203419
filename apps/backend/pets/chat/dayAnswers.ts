import { addDays, getMealTypeLabel, MEAL_TYPES } from '@velmora/domain';
import { restOfToday, tooLowTarget } from '../../nutrition/dayRest';
import { energyEaten, titleOf } from '../../nutrition/meals';
import { recordsOfDay } from '../../records/foodRecords';
import { amountOfDay } from './everydayAnswers';
import type { Reading, Said } from './reading';

const DAYS = ['今天', '昨天', '前天'];

/** "昨天吃了什么" */
export function dayEaten({ context, question }: Reading): Said {
  const back = Math.max(
    0,
    DAYS.findIndex((name) => question.text.includes(name)),
  );
  const records = recordsOfDay(context, addDays(context.today(), -back));
  if (!records.length) {
    const left = back ? '' : `按目标还能吃 ${restOfToday(context).calories} kcal。`;
    return { text: `${DAYS[back]}还没有饮食记录。${left}` };
  }
  const meals = MEAL_TYPES.flatMap((type) => {
    const ofMeal = records.filter(({ meal_type }) => meal_type === type);
    return ofMeal.length
      ? `${getMealTypeLabel(type)} ${energyEaten(ofMeal)} kcal：${ofMeal.map(titleOf).join('、')}`
      : [];
  });
  const told = amountOfDay(context, question.text, records);
  return { text: [`${DAYS[back]}一共 ${energyEaten(records)} kcal。${told}`, ...meals].join('\n') };
}

/** "今天吃多了怎么办" */
export function ateTooMuch({ context }: Reading): Said {
  const { calories } = restOfToday(context);
  const left =
    calories < 0 ? `今天超出目标 ${-calories} kcal` : `按记录，今天还能吃 ${calories} kcal，其实没有超`;
  return {
    text: `${tooLowTarget(context)}${left}。偶尔多吃一顿没关系，下一餐照常吃，不用饿着补回来。要是常常停不下来，找医生聊聊会好很多。`,
  };
}
