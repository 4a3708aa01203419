/*
 * Asks about the size of foods on a picture and applies the answers to their weights.
 * questionsAbout picks a doubt by the food's course and puts the food's place into the question's
 * id; answered reads that id back to find both again. So the items must keep their order between
 * question and answer, and a doubt's id and answer texts must stay as they are while questions are
 * open.
 */
import type { AnalysisResultItem, PrecisionContinueRequest, PrecisionQuestionEntry } from '@velmora/client';
import { foodsInText } from '../food/foodsInText';
import type { Course } from '../food/foodTable';
import { list, optional, text, type Unchecked } from '../server/readers';
import { reweighed, weightOf } from './knownItems';

/** What a picture doesn't tell of a food, and how much each answer changes its weight. */
interface Doubt {
  id: string;
  courses: Course[];
  question: (food: string) => string;
  answers: Record<string, number>;
}

const doubts: Doubt[] = [
  {
    id: 'depth',
    courses: ['staple', 'porridge', 'bowl', 'soup'],
    question: (food) => `装${food}的碗大概有多深？`,
    answers: { '浅碗 4cm': 0.75, '普通碗 6cm': 1, '深碗 8cm': 1.3 },
  },
  {
    id: 'heap',
    courses: ['main', 'side'],
    question: (food) => `${food}在盘子里堆得有多高？`,
    answers: { 薄薄一层: 0.75, 和盘边齐平: 1, 高出盘边: 1.25 },
  },
  {
    id: 'fill',
    courses: ['drink'],
    question: (food) => `${food}倒了多满？`,
    answers: { 半杯: 0.6, 八分满: 1, 满杯: 1.2 },
  },
  {
    id: 'size',
    courses: ['bite', 'egg', 'fruit', 'treat'],
    question: (food) => `${food}比平常的大还是小？`,
    answers: { 偏小: 0.8, 差不多: 1, 偏大: 1.25 },
  },
];

const MOST_QUESTIONS = 2;

/** About the foods whose weight matters most. */
export function questionsAbout(items: AnalysisResultItem[]): PrecisionQuestionEntry[] {
  const open = items.flatMap((item, index) => {
    const course = foodsInText(item.name ?? '')[0]?.food.course;
    const doubt = doubts.find(({ courses }) => course && courses.includes(course));
    // An item with packaged candidates is not asked about, nor one whose course is unknown or has
    // no doubt.
    return doubt && !item.packaged_candidates ? [{ item, index, doubt }] : [];
  });
  return open
    .sort((a, b) => (b.item.nutrients?.calories ?? 0) - (a.item.nutrients?.calories ?? 0))
    .slice(0, MOST_QUESTIONS)
    .map(({ item, index, doubt }) => ({
      id: `${doubt.id}:${index + 1}`,
      prompt: doubt.question(item.name!),
      options: Object.keys(doubt.answers),
    }));
}

type Answers = Unchecked<PrecisionContinueRequest>['answers'];

/** The foods with the weights that the answers give, and what else was written instead of a choice. */
export function answered(items: AnalysisResultItem[], answers: Answers) {
  const given = optional(answers, (value) => list(value, readAnswer, 10)) ?? [];
  // A copy, so the caller's items stay as they were, while a second answer for one food builds on
  // the first.
  const foods = [...items];
  const words = given.flatMap(({ id, value }) => {
    const [doubtId, number] = id.split(':');
    const place = Number(number) - 1;
    const item = foods[place];
    // A map finds only the listed answers; on a plain object a word like 'constructor' would find
    // something too.
    const factors = new Map(Object.entries(doubts.find((doubt) => doubt.id === doubtId)?.answers ?? {}));
    const factor = factors.get(value);
    // '大约 180 克' gives 180; without a unit it is NaN, which counts as no amount, as 0 does.
    const grams = Number(/(\d+(?:\.\d+)?)\s*(?:克|g|毫升|ml)/i.exec(value)?.[1]);
    // A choice for a food that isn't there is dropped; any other text that can't be applied goes
    // back as words.
    if (!item || !(factor || grams)) return factor ? [] : [value];
    foods[place] = reweighed(item, factor ? weightOf(item) * factor : grams);
    return [];
  });
  return { foods, words };
}

function readAnswer(entry: unknown) {
  const { question_id, value } = Object(entry) as Record<string, unknown>;
  return { id: text(question_id), value: text(value, '回答过长，请精简后重试', 500) };
}
