import type { FoodExpiryDashboard } from './foodExpiry';
import type { FoodRecord, FoodRecordTotals } from './foodRecord';
import type { StoredMealType } from './mealType';
import type { SupplementSummary } from './supplement';

/** One day of the home tab. */
export interface HomeDashboard {
  intakeData: DayIntake;
  meals: HomeMeal[];
  nutritionTarget?: NutritionTarget;
  expirySummary?: FoodExpiryDashboard;
  supplementSummary?: SupplementSummary;
  exerciseBurnedKcal?: number;
  achievement?: { streak_days: number; green_days: number };
}

export interface DayIntake {
  /** kcal */
  current: number;
  target: number;
  /** Percent of the target. */
  progress: number;
  /** Grams. */
  macros: { protein: Intake; carbs: Intake; fat: Intake };
  /** A bare number is an amount without a target. */
  micros?: Record<string, MicronutrientIntake | number>;
}

export interface Intake {
  current: number;
  target: number;
}

export interface MicronutrientIntake extends Partial<Intake> {
  progress?: number;
  food_current?: number;
  supplement_current?: number;
}

export interface NutritionTarget {
  suggested_calorie_target?: number;
  calibration_suggestion?: { available?: boolean; suggested_kcal?: number; reason?: string };
}

export interface HomeMeal {
  type: StoredMealType;
  /** When empty, the meal type's label is shown. */
  name?: string;
  /** 'H:mm' or 'HH:mm'. */
  time?: string;
  calorie: number;
  protein?: number;
  carbs?: number;
  fat?: number;
  target?: number;
  /** Null and '' count as missing. */
  progress?: number | string;
  description?: string;
  images?: string[];
  image_paths?: string[];
  image_path?: string;
  primary_record_id?: string;
  primaryRecordId?: string;
  meal_record_entries?: HomeMealRecordEntry[];
}

/** One of the saved records that make up a meal. */
export interface HomeMealRecordEntry extends Partial<Omit<FoodRecordTotals, 'total_weight_grams'>> {
  id: string;
  title?: string;
  record_time?: string;
  image_path?: string;
  image_paths?: string[];
  full_record?: FoodRecord;
}

/** Daily targets; each micronutrient has one as '<nutrient>_target', such as `iron_mg_target`. */
export interface DashboardTargets {
  calorie_target?: number;
  protein_target?: number;
  carbs_target?: number;
  fat_target?: number;
  [micronutrientTarget: `${string}_target`]: number | undefined;
}

/** A target that isn't given stays as it was. */
export interface DashboardTargetsUpdate {
  calorie_target?: number;
  protein_target?: number;
  carbs_target?: number;
  fat_target?: number;
  micro_targets?: Record<string, number>;
  /** The day from which the targets hold. */
  target_date: string;
}
