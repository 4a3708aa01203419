/*
 * Cuts a question into clauses and sorts the words of each into the classes by which a diary
 * question is recognised. clausesOf evens out the text and splits it, and clauseOf walks through
 * each piece from left to right, taking the longest time, word or food at each place. What fits
 * none of them is collected in unknown, which shows how much of a clause is about something else.
 * together joins clauses, starting from NOTHING when a list is reduced.
 */
import type { MealType } from '@velmora/client';
import { inSimplified } from '../../../food/simplifiedCharacters';
import { meaningOf, type Nutrient } from '../nutrientWords';
import { CLASS_OF, MEALS_OF, wordAt } from './diaryWords';
import { foodAt, type Wanted } from './kindsOfFood';
import { inWeeks, type Span, timeAt } from './times';

/** "维生素b12" */
const VITAMIN = 6;

export interface Clause {
  classes: Set<string>;
  spans: Span[];
  foods: Wanted[];
  eatenAt?: MealType[];
  nutrient?: Nutrient;
  unit?: string;
  /** Characters that mean nothing here. */
  unknown: string;
}

/** "医生问我昨天吃了什么": who wants to know it doesn't matter. */
const REPORTED = /^[^，]*?(?:问我?|要看我?|[让要]我?(?=[报写列交说记发拍最近这昨前上])|知道)(?=.{3})/;

/**
 * Spaces beside numbers must go before the split, or "喝了 3 杯" would fall apart into three clauses.
 */
export const clausesOf = (text: string, today: string) =>
  inWeeks(inSimplified(text.toLowerCase()).replace(/ ?(\d+) ?/g, '$1'))
    .split(/[，,。？?！!；;：:\s]+/)
    .filter(Boolean)
    .map((said) => clauseOf(said.replace(REPORTED, ''), today));

export const NOTHING: Clause = { classes: new Set(), spans: [], foods: [], unknown: '' };

/**
 * For a single value the earlier clause wins. Classes are merely united, so two clauses with one
 * food each give "food" and not "food2".
 */
export const together = (one: Clause, other: Clause): Clause => ({
  classes: new Set([...one.classes, ...other.classes]),
  spans: [...one.spans, ...other.spans],
  foods: [...one.foods, ...other.foods],
  eatenAt: one.eatenAt ?? other.eatenAt,
  nutrient: one.nutrient ?? other.nutrient,
  unit: one.unit ?? other.unit,
  unknown: one.unknown + other.unknown,
});

function clauseOf(said: string, today: string): Clause {
  const classes = new Set<string>();
  const [spans, foods]: [Span[], Wanted[]] = [[], []];
  let nutrient: Nutrient | undefined;
  let eatenAt: MealType[] | undefined;
  let unknown = '';
  for (let at = 0; at < said.length;) {
    const rest = said.slice(at);
    const [time, word, food] = [timeAt(rest, today), wordAt(said, at), foodAt(said, at)];
    const length = Math.max(time?.words.length ?? 0, word.length, food?.word.length ?? 0);
    if (!length) {
      unknown += said[at++]!;
      continue;
    }
    // Where lengths are equal, a time goes before a word and a word before a food.
    if (time?.words.length === length) {
      // push returns the new length, so a second time adds "times" while "time" stays from the
      // first.
      classes.add(spans.push(time.span) > 1 ? 'times' : 'time');
    } else if (word.length === length) {
      const found = CLASS_OF.get(word)!;
      for (const name of found.split(' ')) classes.add(name);
      eatenAt ??= MEALS_OF.get(word);
      if (found === 'energy') nutrient ??= 'calories';
      // A later nutrient replaces an earlier one, whereas an energy word only fills a gap. The
      // lookup sees six characters, because the word matched may be just the start of a longer
      // name.
      if (found === 'nutrient') nutrient = meaningOf(said.slice(at, at + VITAMIN))?.key ?? nutrient;
    } else classes.add(foods.push(food!) > 1 ? 'food2' : 'food');
    at += length;
  }
  // "喝酒了没", "多不多"
  if (/[没不](?:有|$)$|(.)[没不]\1/.test(said)) classes.add('whether');
  // "算了" alone is ambiguous. With "你", or with both a time and an energy word, it is about what
  // the app counted.
  if (classes.has('reckon') && (classes.has('you') || (classes.has('time') && classes.has('energy'))))
    classes.add('count');
  // "昨天吃的啥" tells of the past without "了", so the class is added here.
  if (/[吃喝嗦]的|都[吃喝]/.test(said)) classes.add('eat').add('did');
  const [, unit] = /[几少多] ?([次回顿杯瓶罐碗串颗只样种天个克])/.exec(said) ?? [];
  return { classes, spans, foods, eatenAt, nutrient, unit, unknown: unknown.replace(/[^\p{L}\d]/gu, '') };
}
