/** 0 for whatever is neither a finite number nor a text that reads as one. */
export function normalizeNumber(value: unknown) {
  const number = typeof value === 'string' ? Number(value) : value;
  return typeof number === 'number' && Number.isFinite(number) ? number : 0;
}

export function clamp(value: number, min: number, max: number) {
  return Math.min(max, Math.max(min, value));
}

/** To one decimal, halves upward. */
export function toTenth(value: number) {
  return Math.round(value * 10) / 10;
}
