/*
 * Remembers on the device what a person has dismissed, put off, finished or been asked on the
 * home. Values named through keyOf have a key for each user, while the meal prompts of all users
 * share one JSON object whose keys carry user, day and meal. A blank user id gives no key: writes
 * then do nothing, and reads return a fixed answer. Both lists are capped, and adding to one reads
 * it, changes it and writes it back whole.
 */
import { keyValueStore } from '../shared/device/keyValueStore';
import { readJson, writeJson } from '../shared/jsonStore';

const HOME_HEALTH_PROFILE_SNOOZE_DAYS = 7;
const DAY_MS = 86_400_000;
const DISMISSED_DAYS_KEPT = 90;
const MEAL_PROMPTS_KEPT = 30;

/** Undefined for a guest, who has nothing to remember. */
function keyOf(prefix: string, userId: string) {
  const id = userId.trim();
  // Encoding keeps odd characters out of the key: 'ming li' ends as 'ming%20li'.
  return id ? prefix + encodeURIComponent(id) : undefined;
}

const dismissedDaysKey = (userId: string) => keyOf('home_backfill_hint_dismissed_dates_v1:', userId);
const snoozeKey = (userId: string) => keyOf('healthProfileReminderSnoozedUntil:', userId);
const profileWantedKey = (userId: string) => keyOf('health_profile_wanted_v1:', userId);
const guideKey = (userId: string) => keyOf('onboarding_home_record_guide_v1:user:', userId);

export async function getDismissedHomeBackfillDates(userId: string): Promise<string[]> {
  const key = dismissedDaysKey(userId);
  const stored = key ? await readJson(key) : null;
  if (!Array.isArray(stored)) return [];
  // Checks the shape only, so '2026-13-40' would pass.
  return [...new Set(stored.filter((date) => typeof date === 'string' && /^\d{4}-\d{2}-\d{2}$/.test(date)))];
}

export async function dismissHomeBackfillDate(userId: string, date: string): Promise<string[]> {
  const key = dismissedDaysKey(userId);
  if (!key) return [];
  // A Set keeps first positions, so dismissing a day again doesn't renew it. The cut below drops
  // the days dismissed first, not the earliest dates.
  const dates = [...new Set([...(await getDismissedHomeBackfillDates(userId)), date])];
  const kept = dates.slice(-DISMISSED_DAYS_KEPT);
  await writeJson(key, kept);
  return kept;
}

export async function isHealthProfileReminderSnoozed(userId: string, now = Date.now()) {
  const key = snoozeKey(userId);
  // A missing value counts as 0 and an unreadable one as NaN; neither is later than now.
  return key ? Number((await keyValueStore.get(key)) ?? 0) > now : false;
}

export async function snoozeHealthProfileReminder(userId: string, days = HOME_HEALTH_PROFILE_SNOOZE_DAYS) {
  const key = snoozeKey(userId);
  // Stores the end as milliseconds. Days are rounded and at least 1, so 0.2 gives one day.
  if (key) await keyValueStore.set(key, String(Date.now() + Math.max(1, Math.round(days)) * DAY_MS));
}

/** Kept so that the prompt stands on the page from its first picture on. */
export async function wasHealthProfileWanted(userId: string) {
  const key = profileWantedKey(userId);
  return key ? (await keyValueStore.get(key)) === 'true' : false;
}

export async function rememberHealthProfileWanted(userId: string, wanted: boolean) {
  const key = profileWantedKey(userId);
  if (key) await keyValueStore.set(key, String(wanted));
}

/** A guest is never guided. */
export async function isHomeRecordGuideCompleted(userId: string) {
  const key = guideKey(userId);
  return key ? (await keyValueStore.get(key)) === 'true' : true;
}

export async function markHomeRecordGuideCompleted(userId: string) {
  const key = guideKey(userId);
  if (key) await keyValueStore.set(key, 'true');
}

const MEAL_PROMPTS = 'home_pet_meal_prompt_seen_v1';
const mealPrompt = (userId: string, date: string, mealType: string) =>
  userId.trim() && date && mealType ? `${userId.trim()}:${date}:${mealType}` : undefined;

async function seenMealPrompts() {
  const stored = Object.entries((await readJson(MEAL_PROMPTS)) ?? {});
  return stored.filter(([, seen]) => seen === true).map(([prompt]) => prompt);
}

export async function hasSeenHomePetMealPrompt(userId: string, date: string, mealType: string) {
  const prompt = mealPrompt(userId, date, mealType);
  // With a part missing the prompt counts as seen, so nobody is asked.
  return prompt ? (await seenMealPrompts()).includes(prompt) : true;
}

export async function markHomePetMealPromptSeen(userId: string, date: string, mealType: string) {
  const prompt = mealPrompt(userId, date, mealType);
  if (!prompt) return;
  // Unlike a dismissed day, a prompt marked again moves to the end and counts as the newest when
  // the list is cut to 30.
  const seen = [...(await seenMealPrompts()).filter((key) => key !== prompt), prompt];
  await writeJson(MEAL_PROMPTS, Object.fromEntries(seen.slice(-MEAL_PROMPTS_KEPT).map((key) => [key, true])));
}
