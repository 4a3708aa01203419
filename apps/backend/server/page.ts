import { limit, number, optional } from './readers';

const MOST = 100;

/** The part that somebody asks for, of a list or of what is found one after the other. */
export function pageOf<T>(
  entries: Iterable<T>,
  wanted: { readonly offset?: unknown; readonly limit?: unknown },
  usual = 20,
) {
  const offset = optional(wanted.offset, (value) => number(value, { least: 0 })) ?? 0;
  const size = limit(wanted.limit, MOST, usual);
  const list: T[] = [];
  let passed = 0;
  for (const entry of entries) {
    if (passed++ < offset) continue;
    if (list.length === size) return { list, has_more: true };
    list.push(entry);
  }
  return { list, has_more: false };
}

/** The first that suit; looks no further than it must. */
export function firstOf<T>(entries: Iterable<T>, suits: (entry: T) => boolean, count: number) {
  const found: T[] = [];
  for (const entry of entries) {
    if (suits(entry)) found.push(entry);
    if (found.length === count) break;
  }
  return found;
}
