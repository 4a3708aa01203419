import { isCalendarDay } from '@velmora/domain';
import { refuse, UNREADABLE } from './refusal';

/**
 * Bodies, queries and ids come from outside, so their fields are unknown until one of these has
 * looked at them. Each refuses what it can't take.
 */

/** What somebody sent for a T: the names of its fields are known, what they hold isn't. */
export type Unchecked<T> = { readonly [Field in keyof T]?: unknown };

type Readers<T> = { readonly [Field in keyof T]-?: (value: unknown) => T[Field] };

/** Reads the fields that are given; what has no reader is left out. */
export function readFields<T extends object>(given: Unchecked<T>, readers: Readers<T>) {
  const fields = (Object.keys(readers) as (keyof T)[]).filter((field) => given[field] !== undefined);
  return Object.fromEntries(fields.map((field) => [field, readers[field](given[field])])) as Partial<T>;
}

/** Unseen themselves, these turn round all that stands after them in the same line, be it of somebody else. */
const TURNING = /[\u202a-\u202e\u2066-\u2069]/g;

const isVisible = (words: string) => /[^\s\p{Cf}]/u.test(words);

export function text(value: unknown, refusal = UNREADABLE, longest = 5000) {
  const trimmed = typeof value === 'string' ? value.replace(TURNING, '').trim() : '';
  if (!isVisible(trimmed) || trimmed.length > longest) throw refuse(400, refusal);
  // Of many blank lines one stays: the others would only push away what others have written.
  const lines = trimmed.split('\n');
  return lines.filter((line, index) => isVisible(line) || isVisible(lines[index - 1] ?? '')).join('\n');
}

/** Also takes the numbers of a query, which arrive as text. */
export function number(value: unknown, { least = -Infinity, most = Infinity, refusal = UNREADABLE } = {}) {
  const read = typeof value === 'string' && value.trim() ? Number(value) : value;
  if (typeof read !== 'number' || !Number.isFinite(read) || read < least || read > most) {
    throw refuse(400, refusal);
  }
  return read;
}

/** How many entries of a list somebody wants at a time. */
export function limit(value: unknown, most: number, usual = 20) {
  return optional(value, (given) => number(given, { least: 1, most })) ?? usual;
}

export function flag(value: unknown) {
  if (value === true || value === 'true') return true;
  if (value === false || value === 'false') return false;
  throw refuse(400, UNREADABLE);
}

export function oneOf<T extends string>(value: unknown, choices: readonly T[]) {
  const choice = choices.find((known) => known === value);
  if (choice === undefined) throw refuse(400, UNREADABLE);
  return choice;
}

export function list<T>(value: unknown, read: (entry: unknown) => T, longest = 200) {
  if (!Array.isArray(value) || value.length > longest) throw refuse(400, UNREADABLE);
  return value.map((entry) => read(entry));
}

/** A calendar day that exists, as YYYY-MM-DD. */
export function day(value: unknown, refusal = '日期有误，请重新选择') {
  const read = text(value, refusal);
  if (!isCalendarDay(read)) throw refuse(400, refusal);
  return read;
}

/** What is missing, null or blank gives undefined: `optional(body.note, text)`. */
export function optional<T>(value: unknown, read: (value: unknown) => T) {
  const blank = value === undefined || value === null || (typeof value === 'string' && !value.trim());
  return blank ? undefined : read(value);
}
