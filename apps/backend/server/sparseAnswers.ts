import { execFileSync } from 'node:child_process';
import { join } from 'node:path';
import { Random } from './random';

/** Each is the share of the places that it changes: 1 for all, 0.3 for about every third. */
export const RULES = {
  /** Fields that a record can do without are left out … */
  missing: 0,
  /** … or null. */
  nulls: 0,
  numbers_as_texts: 0,
  ids_as_numbers: 0,
  /** In milliseconds. */
  times_as_numbers: 0,
  /** States, kinds and other words from a list have one that the app has never heard. */
  unknown_words: 0,
};

type Rule = keyof typeof RULES;

interface AnswerType {
  word?: boolean;
  each?: number;
  fields?: Record<string, { optional: boolean; type: number }>;
}

interface AnswerTypes {
  answers: Record<string, number>;
  types: Record<number, AnswerType>;
}

/** Longer than anything people type and shorter than a phone number. */
const FIRST_NUMBER = 7_000_000_000;
const NUMBER = /\b7\d{9}\b/g;
const ID = /(?:^i|_i|I)d$|ID$/;
const TIME = /^\d{4}-\d\d-\d\dT[\d:.]+(Z|[+-]\d\d:\d\d)?$/;

/**
 * The backend answers tidily. The service that it stands in for may leave out what it likes, and writes
 * ids, figures and times in its own way: with these rules the app can be seen with such answers.
 */
export class SparseAnswers {
  readonly rules = { ...RULES };
  private readonly ids: string[] = [];
  private readonly numbers = new Map<string, number>();
  private known?: AnswerTypes;

  thin(operation: string, payload: unknown) {
    if (Object.values(this.rules).every((share) => !share)) return payload;
    const { answers } = this.types;
    return this.change(payload, answers[operation], '');
  }

  /** What the app sends names records by the numbers that it was given. */
  withOwnIds<T>(input: T): T {
    if (!this.ids.length) return input;
    const idOf = (number: number) => this.ids[number - FIRST_NUMBER];
    return JSON.parse(JSON.stringify(input), (_, value) => {
      if (typeof value === 'number') return idOf(value) ?? value;
      if (typeof value !== 'string') return value;
      return value.replace(NUMBER, (number) => idOf(Number(number)) ?? number);
    });
  }

  private change(value: unknown, type: number | undefined, name: string): unknown {
    const { word, each, fields = {} } = this.types.types[type ?? -1] ?? {};
    if (Array.isArray(value)) return value.map((entry) => this.change(entry, each, name));
    if (typeof value === 'object' && value !== null) {
      return Object.fromEntries(
        Object.entries(value).flatMap(([name, entry]) => {
          const field = fields[name];
          if (field?.optional && this.strikes('missing', name, entry)) return [];
          if (field?.optional && this.strikes('nulls', name, entry)) return [[name, null]];
          return [[name, this.change(entry, field?.type, name)]];
        }),
      );
    }
    const strikes = (rule: Rule) => this.strikes(rule, name, value);
    if (typeof value === 'number' && strikes('numbers_as_texts')) return String(value);
    if (typeof value !== 'string' || !value) return value;
    if (ID.test(name) && strikes('ids_as_numbers')) return this.numberOf(value);
    const time = TIME.exec(value);
    if (time && strikes('times_as_numbers')) return Date.parse(time[1] ? value : `${value}+08:00`);
    return (word || name.endsWith('status')) && strikes('unknown_words') ? 'unheard_of' : value;
  }

  /** The same value of the same field always meets the same fate, or pages would change at each look. */
  private strikes(rule: Rule, name: string, value: unknown) {
    const share = this.rules[rule];
    return share === 1 || (share > 0 && new Random(`${rule} ${name} ${JSON.stringify(value)}`).chance(share));
  }

  private numberOf(id: string) {
    const number = this.numbers.get(id) ?? FIRST_NUMBER + this.ids.push(id) - 1;
    this.numbers.set(id, number);
    return number;
  }

  /** The client's own record types say what may be missing. */
  private get types() {
    const program = join(import.meta.dirname, 'answerTypes.mjs');
    return (this.known ??= JSON.parse(
      execFileSync(process.execPath, [program], { encoding: 'utf8', maxBuffer: 1e8 }),
    ) as AnswerTypes);
  }
}
