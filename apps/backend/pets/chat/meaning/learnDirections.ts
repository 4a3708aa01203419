import { SIZE } from './meaning';
import { random, shuffle } from './random';

const ROUNDS = 3;
/** So many questions are told apart at a time. */
const TOGETHER = 512;
/** The lower, the more it counts to be further from what is nearly alike. */
const HEAT = 0.1;
const RATE = 0.02;

/** A text is given as the rows of its pieces. */
interface Block {
  asks: Uint32Array[];
  says: Uint32Array;
}

/** Texts as units side by side, and how the loss changes with each. */
class Texts {
  readonly units = new Float32Array(TOGETHER * SIZE);
  readonly slopes = new Float32Array(TOGETHER * SIZE);
  private readonly lengths = new Float32Array(TOGETHER);
  private rows: Uint32Array[] = [];

  read(texts: Uint32Array[], directions: Float32Array) {
    this.rows = texts;
    this.units.fill(0);
    this.slopes.fill(0);
    texts.forEach((rows, text) => {
      const start = text * SIZE;
      for (const row of rows)
        for (let at = 0, from = row * SIZE; at < SIZE; at++)
          this.units[start + at]! += directions[from + at]!;
      let square = 1e-9;
      for (let at = start; at < start + SIZE; at++) square += this.units[at]! ** 2;
      this.lengths[text] = Math.sqrt(square);
      for (let at = start; at < start + SIZE; at++) this.units[at]! /= this.lengths[text]!;
    });
  }

  /** Hands the slope of each text on to its pieces. */
  handOn(slope: Float32Array, touched: Set<number>) {
    this.rows.forEach((rows, text) => {
      const start = text * SIZE;
      let along = 0;
      for (let at = start; at < start + SIZE; at++) along += this.units[at]! * this.slopes[at]!;
      for (let at = start; at < start + SIZE; at++)
        this.slopes[at] = (this.slopes[at]! - along * this.units[at]!) / this.lengths[text]!;
      for (const row of rows) {
        touched.add(row);
        for (let at = 0, to = row * SIZE; at < SIZE; at++) slope[to + at]! += this.slopes[start + at]!;
      }
    });
  }
}

/** Draws each of the ones to its own among the others, and away from all the rest. */
function draw(ones: Texts, others: Texts, count: number, share: number) {
  const scores = new Float32Array(count);
  for (let one = 0; one < count; one++) {
    const a = one * SIZE;
    for (let other = 0; other < count; other++) {
      let sum = 0;
      for (let at = 0, b = other * SIZE; at < SIZE; at++) sum += ones.units[a + at]! * others.units[b + at]!;
      scores[other] = Math.exp((sum - 1) / HEAT);
    }
    const whole = scores.reduce((sum, score) => sum + score, 0);
    for (let other = 0; other < count; other++) {
      const pull = ((scores[other]! / whole - (other === one ? 1 : 0)) * share) / HEAT / count;
      if (Math.abs(pull) < 1e-7) continue;
      for (let at = 0, b = other * SIZE; at < SIZE; at++) {
        ones.slopes[a + at]! += pull * others.units[b + at]!;
        others.slopes[b + at]! += pull * ones.units[a + at]!;
      }
    }
  }
}

/**
 * The direction in which each piece turns a text, so that what asks for the same points the same way, and its answer
 * nearly so. The weights say how telling the pieces are at first.
 */
export function learnDirections(blocks: Block[], weights: number[]) {
  const normal = () => Math.sqrt(-2 * Math.log(random())) * Math.cos(2 * Math.PI * random());
  const directions = new Float32Array(weights.length * SIZE);
  for (let at = 0; at < directions.length; at++)
    directions[at] = (normal() * weights[Math.floor(at / SIZE)]! * 0.3) / Math.sqrt(SIZE);
  const slope = new Float32Array(directions.length);
  const mean = new Float32Array(directions.length);
  const spread = new Float32Array(directions.length);
  const any = <One>(some: One[]) => some[Math.floor(random() * some.length)]!;
  const questions = blocks.flatMap(({ asks }, block) => asks.map((ask) => [block, ask] as const));
  const [asked, alike, said] = [new Texts(), new Texts(), new Texts()];
  const steps = Math.ceil(questions.length / TOGETHER) * ROUNDS;
  for (let step = 0; step < steps; step++) {
    const start = (step * TOGETHER) % ((steps * TOGETHER) / ROUNDS);
    if (start === 0) shuffle(questions);
    // Of each block one question, as two ways to ask for the same thing aren't to be told apart.
    const some = [...new Map(questions.slice(start, start + TOGETHER))];
    asked.read(
      some.map(([, ask]) => ask),
      directions,
    );
    alike.read(
      some.map(([block, ask]) => {
        const others = blocks[block]!.asks.filter((other) => other !== ask);
        return others.length ? Uint32Array.from([...any(others), ...any(others)]) : blocks[block]!.says;
      }),
      directions,
    );
    said.read(
      some.map(([block]) => blocks[block]!.says),
      directions,
    );
    draw(asked, alike, some.length, 1);
    draw(asked, said, some.length, 0.5);
    const touched = new Set<number>();
    for (const texts of [asked, alike, said]) texts.handOn(slope, touched);
    const rate = RATE * (1 - step / steps);
    for (const row of touched)
      for (let at = row * SIZE; at < (row + 1) * SIZE; at++) {
        mean[at] = 0.9 * mean[at]! + 0.1 * slope[at]!;
        spread[at] = 0.99 * spread[at]! + 0.01 * slope[at]! ** 2;
        directions[at]! -= (rate * mean[at]!) / (Math.sqrt(spread[at]!) + 1e-8);
        slope[at] = 0;
      }
  }
  return inBytes(directions);
}

/** Nearly all lie close together; the few beyond are cut off. */
function inBytes(numbers: Float32Array) {
  const sizes = numbers
    .filter((_, at) => at % 7 === 0)
    .map(Math.abs)
    .sort();
  const most = sizes[Math.floor(sizes.length * 0.999)]!;
  return Int8Array.from(numbers, (one) => Math.max(-127, Math.min(127, Math.round((one / most) * 127))));
}
