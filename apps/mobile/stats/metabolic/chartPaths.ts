/*
 * Turns the minute series of a simulation into SVG path texts in the chart's fixed space. Each
 * series is thinned to samples, the samples give the top of a scale, and both together give the
 * path.
 */
import { clamp, normalizeNumber } from '@velmora/domain';
import { METABOLIC_DAY_MINUTES } from './chinaClock';
import type { MetabolicSimulation, MinuteSeries } from './simulation';

/** The chart's own space, whatever the phone's width. */
export const CHART = { width: 320, height: 220 };
export const PLOT = { left: 30, right: 288, top: 18, bottom: 186 };

const METABOLIC_CHART_SAMPLE_STEP = 12;
const LAST_MINUTE = METABOLIC_DAY_MINUTES - 1;

export const xOf = (minute: number) =>
  PLOT.left + (clamp(minute, 0, LAST_MINUTE) / LAST_MINUTE) * (PLOT.right - PLOT.left);

function samplesOf(series: MinuteSeries) {
  const minutes = Array.from(
    { length: METABOLIC_DAY_MINUTES / METABOLIC_CHART_SAMPLE_STEP },
    (_, index) => index * METABOLIC_CHART_SAMPLE_STEP,
  );
  // The steps end at minute 1428, so 1439 is added to carry the line to the plot's right edge: 121
  // samples in all.
  return [...minutes, LAST_MINUTE].map((minute) => ({ minute, value: normalizeNumber(series[minute]) }));
}

type Samples = ReturnType<typeof samplesOf>;

/**
 * The least value keeps the top above zero, as pathOf divides by it, and keeps a nearly flat day
 * from being blown up to full height.
 */
const highest = (least: number, ...lines: Samples[]) =>
  Math.max(least, ...lines.flatMap((samples) => samples.map(({ value }) => value)));

/**
 * SVG's y grows downwards, hence the subtraction from the bottom. Values are held within 0 and
 * top.
 */
function pathOf(samples: Samples, top: number) {
  const points = samples.map(({ minute, value }) => {
    const y = PLOT.bottom - (clamp(value, 0, top) / top) * (PLOT.bottom - PLOT.top);
    return `${xOf(minute).toFixed(1)} ${y.toFixed(1)}`;
  });
  return `M${points.join(' L')}`;
}

/** Energies share one scale, fat storage has its own. */
export function chartPaths(simulation: MetabolicSimulation) {
  const absorbed = samplesOf(simulation.absorbPerMin);
  const spent = samplesOf(simulation.outPerMin);
  const reference = samplesOf(simulation.refOutPerMin);
  const fat = samplesOf(simulation.fatStoragePctOfPeakAbsorbPerMin);
  // The factor leaves headroom: the highest energy reaches 1 / 1.12, about 89% of the plot.
  const energyTop = highest(0.35, absorbed, spent, reference) * 1.12;
  return {
    absorbed: pathOf(absorbed, energyTop),
    spent: pathOf(spent, energyTop),
    reference: pathOf(reference, energyTop),
    fat: pathOf(fat, highest(5, fat) * 1.18),
  };
}
