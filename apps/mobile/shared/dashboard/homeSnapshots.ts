import type { HomeDashboard, HomeMeal } from '@velmora/client';
import { apiClient } from '../apiClient';
import { getStoredUserId } from '../device/tokenStorage';
import { readJson, writeJson } from '../jsonStore';
import { onHomeChange } from './homeEvents';

export const HOME_DASHBOARD_LOCAL_CACHE_KEY = 'home_dashboard_local_cache';
const HOME_DASHBOARD_LOCAL_CACHE_LIMIT = 14;
/** For so long a stored day that hasn't changed isn't written again. */
const RENEWED_MS = 10 * 60 * 1000;

/** A day of the home as it was when the backend was asked for it. */
export interface HomeDashboardSnapshot extends HomeDashboard {
  date: string;
  updatedAt: number;
  /** Whose day it is. Nobody else ever sees it. */
  userId: string;
}

/** A day kept while the phone's clock was fast would otherwise pass for the newest until that time has come. */
const NEVER = 0;

const isObject = (value: unknown) => typeof value === 'object' && value !== null;

function isSnapshot(value: unknown): value is HomeDashboardSnapshot {
  const { date, meals, intakeData, expirySummary } = (value ?? {}) as Partial<HomeDashboardSnapshot>;
  return Boolean(date) && Array.isArray(meals) && isObject(intakeData) && isObject(expirySummary);
}

/** The stored days of whoever is signed in, the newest first. */
export async function getStoredHomeDashboardSnapshots(): Promise<HomeDashboardSnapshot[]> {
  const userId = await getStoredUserId().catch(() => null);
  return userId ? storedDaysOf(userId) : [];
}

async function storedDaysOf(userId: string) {
  const stored = await readJson(HOME_DASHBOARD_LOCAL_CACHE_KEY);
  if (!Array.isArray(stored)) return [];
  const now = Date.now();
  return stored
    .filter(isSnapshot)
    .filter((snapshot) => snapshot.userId === userId)
    .map((day) => (day.updatedAt > now ? { ...day, updatedAt: NEVER } : day));
}

/** The whole list is written each time, so one write waits for the other. */
let lastWrite: Promise<unknown> = Promise.resolve();

function saveHomeDashboardSnapshot(snapshot: HomeDashboardSnapshot) {
  const write = lastWrite.then(async () => {
    if ((await getStoredUserId()) !== snapshot.userId) return;
    const days = await storedDaysOf(snapshot.userId);
    const known = days.find(({ date }) => date === snapshot.date);
    // An answer that was overtaken on its way.
    if (known && known.updatedAt > snapshot.updatedAt) return;
    // Looking at a day again mostly brings nothing new.
    if (known && isSameDay(known, snapshot) && snapshot.updatedAt - known.updatedAt < RENEWED_MS) return;
    const list = [snapshot, ...days.filter((day) => day !== known)]
      .sort((a, b) => b.updatedAt - a.updatedAt)
      .slice(0, HOME_DASHBOARD_LOCAL_CACHE_LIMIT);
    await writeJson(HOME_DASHBOARD_LOCAL_CACHE_KEY, list);
  });
  lastWrite = write.catch(() => {});
  return write;
}

const isSameDay = (one: HomeDashboardSnapshot, other: HomeDashboardSnapshot) =>
  JSON.stringify({ ...one, updatedAt: 0 }) === JSON.stringify({ ...other, updatedAt: 0 });

/** The full records of a day's meals are many times as large as the rest, and nobody reads them. */
const withoutRecords = (meals: HomeMeal[]) =>
  meals.map((meal): HomeMeal => ({
    ...meal,
    meal_record_entries: meal.meal_record_entries?.map(({ full_record: _, ...entry }) => entry),
  }));

/** Requests that know of all that was saved so far. Whoever asks for the same day waits for the same answer. */
const underWay = new Map<string, Promise<HomeDashboardSnapshot>>();
onHomeChange(() => underWay.clear());

/** Asks the backend for a day, and keeps it for the next start. */
export async function loadHomeDay(date: string): Promise<HomeDashboardSnapshot> {
  const userId = (await getStoredUserId()) ?? '';
  const key = `${userId} ${date}`;
  const known = underWay.get(key);
  if (known) return known;
  const request = askForDay(date, userId).finally(() => {
    if (underWay.get(key) === request) underWay.delete(key);
  });
  underWay.set(key, request);
  return request;
}

async function askForDay(date: string, userId: string) {
  const updatedAt = Date.now();
  const [dashboard, exercise] = await Promise.all([
    apiClient.getHomeDashboard(date),
    apiClient.getExerciseLogs({ date }).catch(() => undefined),
  ]);
  if (!dashboard?.intakeData) throw new Error('home dashboard is empty');
  const snapshot = {
    ...dashboard,
    date,
    updatedAt,
    userId,
    meals: withoutRecords(dashboard.meals ?? []),
    expirySummary: dashboard.expirySummary ?? {
      active_count: 0,
      expired_count: 0,
      today_count: 0,
      soon_count: 0,
      preview_items: [],
    },
    exerciseBurnedKcal: mergeExerciseKcal(
      dashboard.exerciseBurnedKcal,
      exercise && (exercise.total_calories ?? 0),
    ),
  };
  // A device that can't store it still shows it.
  await saveHomeDashboardSnapshot(snapshot).catch(() => {});
  return snapshot;
}

/** Awaited once a save was told, it lets the home show the change the moment it is seen again. False when it failed. */
export async function refreshHomeDashboardLocalSnapshotFromCloud(date: string) {
  try {
    const day = await loadHomeDay(date);
    return day.userId === (await getStoredUserId());
  } catch {
    return false;
  }
}

/** The logs may know of exercise that the day's summary doesn't count yet. Undefined when neither was told. */
export function mergeExerciseKcal(dashboardValue: unknown, logTotal: unknown) {
  const known = [leadingNumber(dashboardValue), leadingNumber(logTotal)].filter((kcal) => kcal !== undefined);
  return known.length ? Math.max(...known) : undefined;
}

function leadingNumber(value: unknown) {
  const number = typeof value === 'string' ? Number.parseFloat(value) : value;
  return typeof number === 'number' && Number.isFinite(number) ? number : undefined;
}
