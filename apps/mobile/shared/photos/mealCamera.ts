import type { MealType } from '@velmora/client';
import { keyValueStore } from '../device/keyValueStore';
import { picker, type Photo } from '../device/picker';
import { readJson, writeJson } from '../jsonStore';

interface PhotographedMeal {
  date?: string;
  mealType?: MealType;
}

export const MEAL_PHOTO_QUALITY = 0.85;
const KEY = 'mobile_meal_camera_open';

/** Android may end the app behind its camera. Until a photo is back it is kept for which meal it is taken. */
export async function markMealCamera<Taken>(meal: PhotographedMeal, taking: Promise<Taken>) {
  writeJson(KEY, { meal, since: Date.now() }).catch(() => {});
  try {
    return await taking;
  } finally {
    keyValueStore.remove(KEY).catch(() => {});
  }
}

/** The photo of a meal that was taken after the app had ended, for the start after that. */
export async function takeMealLeftBehind(): Promise<(PhotographedMeal & { photos: Photo[] }) | undefined> {
  const opened = (await readJson(KEY)) as { meal: PhotographedMeal; since: number } | null;
  if (!opened) return;
  await keyValueStore.remove(KEY);
  const photos = await picker.photosLeftBehind({ quality: MEAL_PHOTO_QUALITY, since: opened.since });
  if (photos.length) return { ...opened.meal, photos };
}
