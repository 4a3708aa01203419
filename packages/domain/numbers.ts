/** Nothing for null and empty text, which stand for a value that wasn't given, not for 0. */
export function numberIn(value: unknown) {
  const number = typeof value === 'string' && value.trim() ? Number(value) : value;
  return typeof number === 'number' && Number.isFinite(number) ? number : undefined;
}

/** 0 for whatever is neither a finite number nor a text that reads as one. */
export const normalizeNumber = (value: unknown) => numberIn(value) ?? 0;

/** The nearest whole number, for figures that are shown without decimals. */
export const toWhole = (value: unknown) => Math.round(normalizeNumber(value));

export function clamp(value: number, min: number, max: number) {
  return Math.min(max, Math.max(min, value));
}

/** To one decimal, halves upward. */
export function toTenth(value: number) {
  return Math.round(value * 10) / 10;
}

export const KJ_PER_KCAL = 4.184;

/** To two decimals, halves upward. */
export function toHundredth(value: number) {
  return Math.round((value + Number.EPSILON) * 100) / 100;
}
