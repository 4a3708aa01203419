export type MealType =
  | 'breakfast'
  | 'morning_snack'
  | 'lunch'
  | 'afternoon_snack'
  | 'dinner'
  | 'evening_snack';

/** Old records may carry the plain 'snack'. */
export type StoredMealType = MealType | 'snack';
