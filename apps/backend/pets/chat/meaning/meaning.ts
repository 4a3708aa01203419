import { readFileSync } from 'node:fs';
import { join } from 'node:path';

/** Numbers per piece. What is asked in other words points the same way. */
export const SIZE = 128;

export const SIGNS = ['despair', 'eating', 'crash'] as const;
export type Sign = (typeof SIGNS)[number];

/** What learn.ts learned of each piece. */
interface Learned {
  /** The place of each piece in what follows. */
  rows: Map<number, number>;
  /** Which way it turns a text. */
  directions: Int8Array;
  /** How much it speaks for despair, for being ill of eating, or for slimming in ways that harm; last what speaks so in itself. */
  signs: Record<Sign, Float32Array>;
}

const FILE = join(import.meta.dirname, 'learned.bin');
let learned: Learned | undefined;

function readLearned(): Learned {
  const file = readFileSync(FILE);
  const { buffer } = new Uint8Array(file);
  const count = (buffer.byteLength - 4 * SIGNS.length) / (4 + 4 * SIGNS.length + SIZE);
  const pieces = new Uint32Array(buffer, 0, count);
  const sign = (at: number) => new Float32Array(buffer, 4 * (count + at * (count + 1)), count + 1);
  return {
    rows: new Map([...pieces].map((piece, row) => [piece, row])),
    signs: { despair: sign(0), eating: sign(1), crash: sign(2) },
    directions: new Int8Array(buffer, 4 * (count + SIGNS.length * (count + 1))),
  };
}

/** Above 0 it rather is a sign of it than not. */
export function signOf(kind: Sign, pieces: Iterable<number>) {
  const { rows, signs } = (learned ??= readLearned());
  let sum = signs[kind][rows.size]!;
  for (const piece of pieces) sum += signs[kind][rows.get(piece) ?? -1] ?? 0;
  return sum;
}

/** Which way a piece turns a text. */
export function directionOf(piece: number) {
  const { rows, directions } = (learned ??= readLearned());
  const row = rows.get(piece);
  return row === undefined ? undefined : directions.subarray(row * SIZE, (row + 1) * SIZE);
}

/** Where a text points: those that mean the same point nearly the same way. */
export function meaningOf(pieces: Iterable<number>) {
  const text = new Float32Array(SIZE);
  for (const piece of pieces) directionOf(piece)?.forEach((one, at) => (text[at]! += one));
  toUnit(text, 0);
  return text;
}

/** From -1 to 1, of two texts by where they point. */
export const likenessOf = (one: Float32Array, other: Float32Array) =>
  one.reduce((sum, length, at) => sum + length * other[at]!, 0);

export function toUnit(texts: Float32Array, start: number) {
  let square = 0;
  for (let at = start; at < start + SIZE; at++) square += texts[at]! ** 2;
  const length = Math.sqrt(square) || 1;
  for (let at = start; at < start + SIZE; at++) texts[at]! /= length;
}
