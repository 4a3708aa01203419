import type { DietRecommendationResult, PetChatRange } from '@velmora/client';
import type { Conditions } from '../../body/conditions';
import { MATTER_RULES } from '../../body/healthMatters';
import { adviceFor } from '../../insights/advice';
import type { Finding } from '../../insights/findings';
import { periodOf } from '../../insights/period';
import type { PersonalContext } from '../../server/context';
import { MEDICINE } from './medicineNames';

export interface Question {
  text: string;
  range: PetChatRange;
  /** Somebody who waits longer is told more. */
  closely: boolean;
}

/** All that an answer rests on. */
export type Reading = ReturnType<typeof readDays>;

export function readDays(context: PersonalContext, question: Question, conditions: Conditions) {
  const period = periodOf(context, question.range);
  return { context, question, conditions, period, advice: adviceFor(context, period) };
}

/** Of what people note about themselves, habits say nothing of what suits them. */
const BEARS_ON_FOOD = new RegExp(`${MEDICINE.source}|停经|拔|切[了除]|手术|[胃肠]镜`);

/** The question, and what is with the person in words that can be looked for: "在孕期", "长期吃华法林". */
export function toldWith(text: string, { has, unknown, notes }: Conditions) {
  return [
    text,
    ...MATTER_RULES.filter(({ matter }) => has.has(matter)).map(({ because }) => because),
    ...unknown,
    ...notes.filter((clause) => BEARS_ON_FOOD.test(clause)),
  ].join(' ');
}

/** What is said to a question. */
export interface Said {
  text: string;
  /** For whoever wants to know it closely, the most telling first. */
  findings?: Finding[];
  recommendation?: DietRecommendationResult;
  /** There is no doubt what was meant. */
  isAll?: boolean;
}

export const isOff = ({ points }: Finding) => points < 100;
