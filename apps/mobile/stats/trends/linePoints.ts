export type LineValue = number | null | undefined;

/** Where the highest value, the middle and the lowest value lie in a plot, in percent from its top. */
export const TOPMOST = 10;
export const LOWEST = 84;
export const MIDDLE = (TOPMOST + LOWEST) / 2;

const SIDE = 4;
/** Or the smallest change would fill the whole plot. */
const LEAST_RANGE = 0.1;

/** Each value's place in the plot in percent. Those without one keep their place along the line. */
export function linePoints(values: LineValue[]) {
  const known = values.filter((value) => typeof value === 'number');
  const highest = Math.max(...known);
  const lowest = Math.min(...known);
  const range = Math.max(highest - lowest, LEAST_RANGE);
  const points = values.flatMap((value, index) => {
    if (typeof value !== 'number') return [];
    const x = values.length > 1 ? SIDE + (index / (values.length - 1)) * (100 - 2 * SIDE) : 50;
    return { x, y: TOPMOST + ((highest - value) / range) * (LOWEST - TOPMOST) };
  });
  return { points, highest, lowest };
}
