/*
 * Turns a question about somebody's own days into an answer read from their records. The text is
 * first parsed into what is wanted, of which foods and when; then a span of days is settled, the
 * meals in it are fetched, and one handler per want writes the reply. Handlers share a single
 * Look, so they agree on the days and meals they speak of.
 */
import { addDays } from '@velmora/domain';
import { rangeLabel } from '@velmora/domain/petAnswer';
import type { PersonalContext } from '../../../server/context';
import type { Asked } from '../asked';
import type { Reading, Said } from '../reading';
import { IN_DANGER, isPressing, lacksSugar } from '../seriousAnswers';
import { dayItCountsFor, howToChange, whatWasCounted } from './aboutRecords';
import { drunk, exercised, expiring, slept } from './besidesMeals';
import { mealsOf } from './diaryMeals';
import { askedOfDiary, type DiaryQuestion, diaryQuestion, type Want } from './diaryQuestion';
import { enough, overview } from './howMuch';
import { times, whether, lastTime, compare } from './howOften';
import type { Look } from './look';
import type { Span } from './times';
import { list, amount, most, eatenMost } from './whatEaten';
import { clock, missed } from './whenRecorded';

/** What somebody asks of their own diary is told as it stands there; nothing for all other questions. */
export function fromDiary(
  context: PersonalContext,
  { text, topic, told, conditions, reading }: Asked,
): Said | undefined {
  const asked = diaryQuestion(text, context.today());
  if (!asked) return undefined;
  // The diary stays silent where help comes first, even if the question was understood. The
  // reading is a function and is called after this check, so it isn't built for a question that
  // gets no answer here.
  const needsHelp =
    IN_DANGER.test(text) || isPressing(text, told, conditions) || lacksSugar(text, topic, conditions, told);
  return needsHelp ? undefined : { ...answer(reading(), asked), isAll: true };
}

/** The same for a question of which only its topic tells that it is about their days. */
export const ofTheirDays = (reading: Reading): Said =>
  answer(reading, askedOfDiary(reading.question.text, reading.context.today()));

type Answer = (look: Look) => string | Said;

function answer(reading: Reading, asked: DiaryQuestion): Said {
  const today = reading.context.today();
  const span = spanOf(reading, asked);
  // The settled span replaces the one in the question, which may be missing or vague; the meal
  // asked for still narrows the result.
  const atMeal = mealsOf(reading.context, { ...asked, span });
  // What somebody remembers of the afternoon may stand at the lunch.
  const isElsewhere = !atMeal.length && asked.foods.length > 0;
  // Widening needs a food to look for. Without one the list stays empty, and the handler can say
  // which meal is missing.
  const meals = isElsewhere ? mealsOf(reading.context, { span }) : atMeal;
  const said = ANSWERS[asked.want]({ reading, asked, today, span, meals });
  return typeof said === 'string' ? { text: said } : said;
}

/** Where no time is named, a meal was today's, and all else lies in the days that they look at. */
function spanOf({ context, period }: Reading, { span, want, eatenAt, isUsual }: DiaryQuestion): Span {
  const today = context.today();
  // The order of these cases matters: a definite time wins over all defaults, while a vague one
  // such as "最近" falls through, mostly to the period they look at.
  if (span && !span.isVague) return span;
  // The empty name lets lastTime put its own words for the year.
  if (EVER.includes(want)) return { name: '', from: addDays(today, -EVER_DAYS), to: today };
  // Both ends count, so 29 days back and today make 30.
  if (!span && isUsual) return { name: '最近 30 天', from: addDays(today, -29), to: today };
  if (!span && (eatenAt || TODAY.includes(want))) return { name: '今天', from: today, to: today };
  return { name: rangeLabel(period.range), from: period.from, to: period.to };
}

const EVER_DAYS = 365;
const EVER: Want[] = ['last', 'name'];
const TODAY: Want[] = ['list', 'amount', 'water', 'sleep'];

/**
 * The Record type demands a handler for each Want, so a new one fails to compile until it is
 * answered here.
 */
const ANSWERS: Record<Want, Answer> = {
  sleep: ({ reading, span }) => slept(reading, span),
  expiry: ({ reading }) => expiring(reading),
  water: ({ reading, span }) => drunk(reading, span),
  sport: ({ reading, span }) => exercised(reading, span),
  dayOf: ({ reading, asked }) => dayItCountsFor(reading, asked),
  change: ({ asked }) => howToChange(asked),
  misnamed: ({ reading, asked }) => whatWasCounted(reading, asked),
  // With neither a food nor a meal named there is no single record to explain, so the whole list
  // is given with the way to correct it.
  counted: (look) =>
    look.asked.foods.length || look.asked.eatenAt
      ? whatWasCounted(look.reading, look.asked)
      : `${list(look)}\n哪一项不对，就点开那条记录，点“修改记录”。`,
  missed,
  name: (look) => lastTime(look),
  last: (look) => lastTime(look),
  compare,
  most,
  clock,
  favourite: (look) => eatenMost(look),
  enough,
  amount,
  times,
  list,
  whether,
  overview: (look) => overview(look),
};
