/** Of so many grams, in kcal. */
export const energyOf = (protein: number, carbs: number, fat: number) => 4 * protein + 4 * carbs + 9 * fat;
