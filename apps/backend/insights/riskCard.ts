import type { HealthRiskCard } from '@velmora/client';
import { toneOfScore } from '@velmora/domain/healthScore';
import { weakestFirst, type Finding } from './findings';

/** Neither good nor bad, for what the records don't tell. */
export const NEUTRAL_SCORE = 60;

/** Where no amount is good or bad for everybody. */
export const FOR_DOCTOR = {
  brief: '吃多少听医生的',
  summary: '吃多少合适要看检查结果，这里不打分。',
  action: '下次复查时，把饮食记录带给医生看。',
};

export type Card = Required<
  Pick<HealthRiskCard, 'score' | 'tone' | 'brief' | 'summary' | 'basis' | 'action' | 'delta'>
>;

/** One direction, judged by all that the records say of it. The weakest point is what the card talks about. */
export function riskCard(
  findings: (Finding | undefined)[],
  silent: Pick<Card, 'summary' | 'action'> & Partial<Card>,
): Card {
  const known = weakestFirst(findings);
  const [weakest] = known;
  if (!weakest) {
    const brief = '记录里还没有相关内容';
    return { score: NEUTRAL_SCORE, tone: 'neutral', brief, basis: '', delta: 0, ...silent };
  }
  const score = Math.round(known.reduce((sum, { points }) => sum + points, 0) / known.length);
  const off = known.filter(({ points }) => points < 100);
  const fine = known.filter(({ points }) => points === 100).map(({ label }) => label);
  return {
    score,
    tone: toneOfScore(score),
    brief: weakest.brief,
    summary: [
      ...off.slice(0, 3).map(({ reading }) => reading),
      fine.length && `${fine.join('、')}在建议范围内。`,
    ]
      .filter(Boolean)
      .join(''),
    basis: known
      .slice(0, 3)
      .map(({ basis }) => basis)
      .join(''),
    action: off.length ? weakest.action : '保持现在的样子就好。',
    // Half the way back counts as done.
    delta: Math.ceil((100 - weakest.points) / 2 / known.length),
  };
}
