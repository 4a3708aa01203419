export function requiredText(value: string | null | undefined, refusal: string) {
  const text = value?.trim();
  if (!text) throw new Error(refusal);
  return text;
}

/** Undefined when blank, so that the field is left out of the request. */
export function optionalText(value: string | null | undefined) {
  return value?.trim() || undefined;
}

export function safeLimit(value: number) {
  return Math.min(100, Math.max(1, Math.floor(value) || 1));
}

/** 0 for whatever is neither a finite number nor a text that reads as one. */
export function normalizeNumber(value: unknown) {
  const number = typeof value === 'string' ? Number(value) : value;
  return typeof number === 'number' && Number.isFinite(number) ? number : 0;
}
