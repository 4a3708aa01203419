import type { DietRecommendationResult, PetChatRange } from '@velmora/client';
import { adviceFor } from '../../insights/advice';
import type { Finding } from '../../insights/findings';
import { periodOf } from '../../insights/period';
import type { PersonalContext } from '../../server/context';

export interface Question {
  text: string;
  range: PetChatRange;
  /** Somebody who waits longer is told more. */
  closely: boolean;
}

/** All that an answer rests on. */
export type Reading = ReturnType<typeof readDays>;

export function readDays(context: PersonalContext, question: Question) {
  const period = periodOf(context, question.range);
  return { context, question, period, advice: adviceFor(context, period) };
}

/** What is said to a question. */
export interface Said {
  text: string;
  /** For whoever wants to know it closely, the most telling first. */
  findings?: Finding[];
  recommendation?: DietRecommendationResult;
}

export const isOff = ({ points }: Finding) => points < 100;
