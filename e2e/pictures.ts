import { join } from 'node:path';

/** A photo to pick, by the name of the food on it. */
export const foodPicture = (food: string) =>
  join(import.meta.dirname, `../apps/backend/food/pictures/${food}.webp`);
