/*
 * Turns the health index into the numbers and words on display: overall and projected score, band
 * with label, and one sentence of advice. Values given by the backend come first; otherwise they
 * are derived from the risk cards.
 */
import type { HealthIndex, HealthRiskCard } from '@velmora/client';
import { numberIn, toWhole } from '@velmora/domain';
import { toneOfScore } from '@velmora/domain/healthScore';

export type Band = NonNullable<HealthRiskCard['tone']>;

const LABELS: Record<Band, string> = {
  positive: '偏保护',
  neutral: '基本中性',
  warning: '需要关注',
  danger: '重点关注',
};

/**
 * Doesn't round, so callers decide whether 77.6 counts as itself or as 78.
 */
export function bandOf(score: number) {
  const band: Band = toneOfScore(score);
  return { band, label: LABELS[band] };
}

type Scores = Pick<HealthIndex, 'overall_score' | 'projected_score' | 'risk_cards'> | null | undefined;

/**
 * Values that aren't numbers are left out of both sum and count; with none left the result is 0,
 * not NaN.
 */
function mean(values: unknown[]) {
  const numbers = values.map(numberIn).filter((number) => number !== undefined);
  return numbers.length ? numbers.reduce((sum, number) => sum + number, 0) / numbers.length : 0;
}

export const overallScore = (health: Scores) =>
  Math.round(numberIn(health?.overall_score) ?? mean((health?.risk_cards ?? []).map(({ score }) => score)));

export function projectedScore(health: Scores) {
  // A missing delta counts as 0 and so lowers the average: gains of 4, 6 and none make 3.33, not
  // 5.
  const gain = mean((health?.risk_cards ?? []).map(({ delta }) => delta ?? 0));
  // Only the computed projection is capped at 100; a given one is just rounded.
  return Math.round(numberIn(health?.projected_score) ?? Math.min(100, overallScore(health) + gain));
}

const NOTHING_YET = '继续记录后会生成你当前最需要关注的健康方向。';

const COPY: Record<Band, string> = {
  positive: '你当前关注的核心指标整体更偏向保护，保持稳定记录即可。',
  neutral: '你当前关注的指标总体还算稳定，但已经有一些可优化项。',
  warning: '你当前关注的指标出现明显拖累，建议优先处理分数最低的一项。',
  danger: '你当前关注的核心指标处在较高压力区，先从最可执行的一项小步调整。',
};

const COPY_WITH_OWN: Record<Band, string> = {
  positive: '你当前关注的指标整体更偏向保护，自定义方向也会跟随卡片一起纳入参考。',
  neutral: '你当前关注的指标总体还算稳，但自定义方向和核心指标里已经有一些可优化项。',
  warning: '你当前关注的指标已经出现明显拖累，建议优先处理分数最低的关注项。',
  danger: '你当前关注的指标处在较高压力区，先从最可执行的一项小步调整。',
};

/** One sentence on the overall score. The backend's own says nothing of directions that people added. */
export function overviewCopy(health: HealthIndex | null | undefined, shown: HealthRiskCard[]) {
  const { band } = bandOf(overallScore(health));
  const standard = health?.risk_cards ?? [];
  // The cards on display decide which wording is used, while the health index decides whether
  // there is anything to speak of, be it standard or custom cards.
  if (shown.some((card) => card.is_custom)) {
    const any = standard.length > 0 || (health?.custom_risk_cards ?? []).length > 0;
    return any ? COPY_WITH_OWN[band] : NOTHING_YET;
  }
  // An empty sentence from the backend counts as missing.
  return health?.overview_copy || (standard.length ? COPY[band] : NOTHING_YET);
}

/** A card's own score, for reading. */
export const scoreOf = ({ score }: HealthRiskCard) => toWhole(score);
