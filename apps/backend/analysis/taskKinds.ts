import { exerciseAnalysis } from '../body/exerciseAnalysis';
import { mealAnalysis } from './mealAnalysis';
import type { TaskKind } from './storedTasks';

/** By `task_type`. A family that has something else analysed adds its kind here. */
export const taskKinds: Record<string, TaskKind | undefined> = {
  food: mealAnalysis,
  food_text: mealAnalysis,
  exercise: exerciseAnalysis,
};
