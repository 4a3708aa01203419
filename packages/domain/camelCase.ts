/** 'meal_type' gives 'mealType': the backend's other spelling of a field. */
export function camelCase(name: string) {
  return name.replace(/_(\w)/g, (_, letter: string) => letter.toUpperCase());
}

/** 'vitaminB12Mcg' gives 'vitamin_b12_mcg'. */
export function snakeCase(name: string) {
  return name.replace(/[A-Z]/g, (letter) => `_${letter.toLowerCase()}`);
}
