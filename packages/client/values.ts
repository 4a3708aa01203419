import { normalizeNumber } from '@velmora/domain';

export function requiredText(value: string | null | undefined, refusal: string) {
  const text = value?.trim();
  if (!text) throw new Error(refusal);
  return text;
}

/** Undefined when blank, so that the field is left out of the request. */
export function optionalText(value: string | null | undefined) {
  return value?.trim() || undefined;
}

export function filledTexts(values: string[] | null | undefined) {
  return (values ?? []).map((value) => value.trim()).filter(Boolean);
}

/** The entries that have all of the fields, without which no page has a place for them. */
export function whole<Entry extends object>(
  entries: (Entry | undefined)[] | undefined,
  ...fields: (keyof Entry)[]
) {
  return entries?.filter(
    (entry): entry is Entry => entry !== undefined && fields.every((field) => entry[field] !== undefined),
  );
}

/** Undefined when nothing was given, 0 when it is no number. */
export function optionalNumber(value: number | string | null | undefined) {
  return value === undefined || value === null ? undefined : normalizeNumber(value);
}

/** A page size or number as the backend takes it. */
export function wholeWithin(value: number, min: number, max = Infinity) {
  return Math.min(max, Math.max(min, Math.floor(value)));
}

export function optionalWhole(value: number | null | undefined, min: number, max?: number) {
  return value === undefined || value === null ? undefined : wholeWithin(value, min, max);
}

/** A place in a list that is read page by page; what is left out stays the backend's choice. */
export interface PageQuery {
  offset?: number;
  limit?: number;
}

export const pageOf = (offset?: number, limit?: number): PageQuery => ({
  offset: optionalWhole(offset, 0),
  limit: optionalWhole(limit, 1, 100),
});
