import { conditionsOf } from '../body/healthProfile';
import { dietOf } from '../food/personalDiet';
import { adviceFor } from '../insights/advice';
import { MEAL_SHARES, mealTarget } from '../nutrition/meals';
import { energyOfDay, targetsOn } from '../nutrition/targets';
import { recordsOfDay } from '../records/foodRecords';
import type { PersonalContext } from '../server/context';
import { analysisTasks } from './storedTasks';
import type { MealPayload } from './submission';

export type Eater = ReturnType<typeof eaterOf>;

/** All on which it depends how a meal suits somebody. A meal that is looked at again isn't had twice. */
export function eaterOf(
  context: PersonalContext,
  { meal_type, date }: Pick<MealPayload, 'meal_type' | 'date'>,
  history_group_key?: string,
) {
  const targets = targetsOn(context, date);
  const isThisMeal = (taskId?: string) =>
    taskId !== undefined && context.own(analysisTasks).get(taskId)?.history_group_key === history_group_key;
  const others = recordsOfDay(context, date).filter(
    (record) => record.meal_type === meal_type && !isThisMeal(record.source_task_id),
  );
  const { has, mayLoseWeight, unknown, weightGoal } = conditionsOf(context);
  return {
    goal: weightGoal,
    has,
    mayLoseWeight,
    /** What is with them of which only a doctor knows what it asks for. */
    forDoctor: unknown,
    diet: dietOf(context),
    richIn: adviceFor(context).richIn,
    targets,
    /** Of the day. */
    share: MEAL_SHARES[meal_type],
    /** In kcal, as the home measures the meal. */
    target: mealTarget(energyOfDay(context, date), meal_type),
    recorded: others.reduce((sum, record) => sum + record.total_calories, 0),
  };
}
