import { exerciseAnalysis } from '../body/exerciseAnalysis';
import { reportAnalysis } from '../body/healthReports';
import { labelAnalysis, packageAnalysis } from '../food/packageRecognition';
import { dishAnalysis } from '../publicFood/dishAnalysis';
import { mealAnalysis } from './mealAnalysis';
import type { TaskKind } from './storedTasks';

/** By `task_type`. A family that has something else analysed adds its kind here. */
export const taskKinds: Record<string, TaskKind | undefined> = {
  food: mealAnalysis,
  food_text: mealAnalysis,
  exercise: exerciseAnalysis,
  health_report: reportAnalysis,
  campus_food: dishAnalysis,
  packaged_product_extract: packageAnalysis,
  packaged_nutrition_label: labelAnalysis,
};

/** What is recognised while the person waits, by the names that `recogniseAtOnce` is given. */
export const recognisedAtOnce: Record<string, Pick<TaskKind, 'outcomes'>> = {
  supplement_label: {},
  food_expiry: {},
  nutrition_label: {},
  stats_reading: {},
  focus_card: {},
  goose_duck_chicken: {},
  pet_chat: { outcomes: ['cut'] },
};
