import { clamp } from '@velmora/domain';
import { METABOLIC_DAY_MINUTES } from './chinaClock';
import type { MetabolicMealEvent } from './mealEvents';
import type { MetabolicPhysiology } from './physiology';

const METABOLIC_BUFFER_START_KCAL = 40;
const METABOLIC_BUFFER_CAP_KCAL = 120;
/** Of each minute's surplus, what passes the buffer by. */
const METABOLIC_DIRECT_FAT_SHARE = 0.18;
/** Of the protein taken up, what the body burns in doing so. */
const THERMIC_SHARE = 0.25;
/** What the reference body spends above its rest. */
const REFERENCE_ACTIVITY = 1.2;

/** One value for each minute of the day. */
export type MinuteSeries = Float64Array;

export interface MetabolicSimulation {
  /** kcal a minute. */
  absorbPerMin: MinuteSeries;
  outPerMin: MinuteSeries;
  refOutPerMin: MinuteSeries;
  /** Energy that goes into fat, in percent of the day's highest uptake. */
  fatStoragePctOfPeakAbsorbPerMin: MinuteSeries;
  fatStorageShareOfAbsorbedPct: number;
  acuteSurplusIntegralKcal: number;
}

const newSeries = () => new Float64Array(METABOLIC_DAY_MINUTES);
const sumOf = (series: MinuteSeries) => series.reduce((sum, value) => sum + value, 0);

/** A bell over the minutes after a meal, adding up to 1. */
function normalizedMetabolicKernel(length: number, centre: number, width: number) {
  const kernel = new Float64Array(length).map((_, minute) =>
    Math.exp(-0.5 * ((minute - centre) / width) ** 2),
  );
  const sum = sumOf(kernel);
  if (sum > 0) return kernel.map((value) => value / sum);
  kernel[Math.min(centre, length - 1)] = 1;
  return kernel;
}

/** What would come after midnight is dropped. */
function addMetabolicKernel(series: MinuteSeries, start: number, kcal: number, kernel: Float64Array) {
  if (!(kcal > 0)) return;
  for (let index = 0; index < kernel.length && start + index < series.length; index++) {
    if (start + index >= 0) series[start + index]! += kcal * kernel[index]!;
  }
}

/** At night the body spends less. */
export function metabolicCircadianFactor(minute: number) {
  const hour = Math.floor(minute / 60);
  return hour >= 22 || hour < 6 ? 0.9 : 1;
}

const ACTIVE_FROM = 6 * 60;
const ACTIVE_UNTIL = 22 * 60;

/** Spread over the waking day, whenever it took place. */
export function buildMetabolicExercisePerMinute(kcal: number) {
  const series = newSeries();
  return kcal > 0 ? series.fill(kcal / (ACTIVE_UNTIL - ACTIVE_FROM), ACTIVE_FROM, ACTIVE_UNTIL) : series;
}

export const maxMetabolicAbsorbKcalPerMin = (series: MinuteSeries) =>
  series.reduce((highest, value) => Math.max(highest, value), 0);

/** What a body takes up and spends in a day, minute by minute, and how much of it becomes fat. */
export function runMobileMetabolicSimulation(
  meals: MetabolicMealEvent[],
  body: MetabolicPhysiology,
  exerciseKcal: number,
): MetabolicSimulation {
  const { protein, absorbPerMin } = uptake(meals);
  const exercise = buildMetabolicExercisePerMinute(exerciseKcal);
  const base = (body.bmrMifflin / METABOLIC_DAY_MINUTES) * (body.tdeeKcal / body.bmrMifflin);
  const reference = (body.refBmrMifflin / METABOLIC_DAY_MINUTES) * REFERENCE_ACTIVITY;
  const outPerMin = newSeries().map(
    (_, minute) =>
      base * metabolicCircadianFactor(minute) + THERMIC_SHARE * protein[minute]! + exercise[minute]!,
  );

  const { fat, surplus } = storage(absorbPerMin, outPerMin, body.pRatio);
  const absorbed = sumOf(absorbPerMin);
  const peak = maxMetabolicAbsorbKcalPerMin(absorbPerMin);
  return {
    absorbPerMin,
    outPerMin,
    refOutPerMin: newSeries().map((_, minute) => reference * metabolicCircadianFactor(minute)),
    fatStoragePctOfPeakAbsorbPerMin: fat.map((value) => (peak > 0 ? (value / peak) * 100 : 0)),
    fatStorageShareOfAbsorbedPct: absorbed > 0 ? (sumOf(fat) / absorbed) * 100 : 0,
    acuteSurplusIntegralKcal: surplus,
  };
}

function uptake(meals: MetabolicMealEvent[]) {
  const [carbs, protein, fat] = [newSeries(), newSeries(), newSeries()];
  const kernels = {
    carbs: normalizedMetabolicKernel(120, 52, 22),
    protein: normalizedMetabolicKernel(240, 105, 42),
    fat: normalizedMetabolicKernel(380, 145, 65),
  };
  for (const meal of meals) {
    const start = clamp(meal.tMin, 0, METABOLIC_DAY_MINUTES - 1);
    addMetabolicKernel(carbs, start, 4 * meal.carbs, kernels.carbs);
    addMetabolicKernel(protein, start, 4 * meal.protein, kernels.protein);
    addMetabolicKernel(fat, start, 9 * meal.fat, kernels.fat);
  }
  return { protein, absorbPerMin: carbs.map((value, minute) => value + protein[minute]! + fat[minute]!) };
}

/** A surplus fills the buffer first; what it can't hold, and a small part of all, becomes fat. */
function storage(absorbed: MinuteSeries, spent: MinuteSeries, pRatio: number) {
  const fat = newSeries();
  let buffer = METABOLIC_BUFFER_START_KCAL;
  let surplus = 0;
  for (let minute = 0; minute < METABOLIC_DAY_MINUTES; minute++) {
    const net = absorbed[minute]! - spent[minute]!;
    if (net > 0) {
      surplus += net;
      const rest = net * (1 - METABOLIC_DIRECT_FAT_SHARE);
      const kept = Math.min(rest, Math.max(0, METABOLIC_BUFFER_CAP_KCAL - buffer));
      buffer += kept;
      fat[minute] = net * METABOLIC_DIRECT_FAT_SHARE * pRatio + (rest - kept) * pRatio;
    } else {
      buffer -= Math.min(-net, buffer);
    }
  }
  return { fat, surplus };
}
