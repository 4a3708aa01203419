/*
 * Puts together the health index of a period: a card for each built-in direction, the written
 * cards of the person's own focuses, one overall score and the actions to start with. Each
 * direction is judged by the nutrients that it rests on. The score, the overview and the actions
 * come from the core directions alone, and only from those with findings, while the card list also
 * shows the silent ones. The order that coreCards gives decides what the overview and the actions
 * name first.
 */
import type { HealthIndex, HealthRiskCard } from '@velmora/client';
import { healthFocuses, MOST_FOCUSES } from '../body/healthFocuses';
import type { PersonalContext } from '../server/context';
import { adviceFor } from './advice';
import { allowance } from './allowance';
import { judgeNutrient, weakestFirst, type Followed } from './findings';
import { shownCard } from './focusCards';
import { hasEnoughDays, type Period } from './period';
import { FOR_DOCTOR, NEUTRAL_SCORE, riskCard, type Card } from './riskCard';

/**
 * The key identifies the direction both among the options and among the cards.
 */
interface Direction {
  key: string;
  title: string;
  short: string;
  rests: Followed[];
}

/** Those that everybody sees at first; the score of all together is theirs. */
const CORE: Direction[] = [
  { key: 'hypertension', title: '血压稳定', short: '血压', rests: ['sodiumMg'] },
  { key: 'diabetes', title: '血糖稳定', short: '血糖', rests: ['sugar', 'carbs', 'fiber'] },
  { key: 'cardio', title: '心血管', short: '心血管', rests: ['saturatedFat', 'cholesterolMg', 'fiber'] },
  { key: 'weight', title: '体重管理', short: '体重', rests: ['calories'] },
  {
    key: 'micronutrient',
    title: '微量营养',
    short: '微量营养',
    rests: ['calciumMg', 'ironMg', 'zincMg', 'magnesiumMg', 'vitaminARaeMcg', 'vitaminCMg', 'folateMcg'],
  },
];

/**
 * These get cards and options but never touch the overall score.
 */
const MORE: Direction[] = [
  { key: 'gut', title: '肠道健康', short: '肠道', rests: ['fiber', 'magnesiumMg'] },
  {
    key: 'bone',
    title: '骨骼健康',
    short: '骨骼',
    rests: ['calciumMg', 'vitaminDMcg', 'protein'],
  },
  { key: 'protein', title: '蛋白质充足', short: '蛋白质', rests: ['protein'] },
  { key: 'immunity', title: '免疫力', short: '免疫力', rests: ['vitaminCMg', 'zincMg', 'vitaminARaeMcg'] },
  { key: 'blood', title: '补铁养血', short: '补铁', rests: ['ironMg', 'folateMcg', 'vitaminB12Mcg'] },
];

/**
 * It has no brief, so riskCard puts in its own.
 */
const silent = {
  summary: '最近的食物没有带这些营养数据，暂时按中性处理。',
  action: '从食物库里选食物来记录，就会带上营养数据。',
};

type Judged = Card & { key: string; title: string };

/**
 * The two flags stay outside the card: they serve filtering and sorting and don't reach the
 * client.
 */
function judge(context: PersonalContext, period: Period, directions: Direction[]) {
  const advice = adviceFor(context, period);
  return directions.map(({ key, title, rests }) => {
    const findings = weakestFirst(rests.map((nutrient) => judgeNutrient(period, nutrient, advice)));
    // This text shows only if there are no findings. A single nutrient that isn't the doctor's
    // matter is enough to say that data is lacking instead.
    const said = rests.every(advice.isDoctorsMatter) ? FOR_DOCTOR : silent;
    const card: Judged = { key, title, ...riskCard(findings, said) };
    return { card, isKnown: findings.length > 0, isUrgent: findings.some(({ urgent }) => urgent) };
  });
}

/** What the records say of the directions that count, the urgent first. Those of which they say nothing count nowhere. */
export const coreCards = (context: PersonalContext, period: Period) =>
  judge(context, period, CORE)
    .filter(({ isKnown }) => isKnown)
    .sort((a, b) => Number(b.isUrgent) - Number(a.isUrgent) || a.card.score - b.card.score)
    .map(({ card }) => card);

export function healthIndex(context: PersonalContext, period: Period): HealthIndex {
  const focuses = context.own(healthFocuses).list();
  // Worked out before the check for enough days, since the choice of directions and the allowance
  // are returned in both cases.
  const options = {
    all_risk_options: [
      ...[...CORE, ...MORE].map(({ key, title, short }) => ({ key, title, short })),
      ...focuses.map(({ id, label }) => ({
        key: `custom:${id}`,
        title: label,
        short: label,
        is_custom: true,
      })),
    ],
    custom_focus_meta: { ...allowance(context, 'focus_card'), max_focuses: MOST_FOCUSES },
  };
  if (!hasEnoughDays(period)) {
    return { has_enough_data: false, risk_cards: [], custom_risk_cards: [], action_list: [], ...options };
  }
  // Urgent directions come first, then the lowest scores, and both the overview and the actions
  // keep to that order.
  const core = coreCards(context, period);
  // The projected score adds each card's delta before averaging, with 100 as the limit: a card at
  // 50 with a delta of 25 enters as 75. Focuses without a written card for this range are left
  // out.
  return {
    has_enough_data: true,
    overall_score: mean(core.map(({ score }) => score)),
    projected_score: mean(core.map(({ score, delta }) => Math.min(100, score + delta))),
    overview_copy: overview(core),
    action_list: actionsOf(core),
    risk_cards: judge(context, period, [...CORE, ...MORE]).map(({ card }) => card) satisfies HealthRiskCard[],
    custom_risk_cards: focuses.flatMap((focus) => shownCard(focus, period) ?? []),
    ...options,
  };
}

/**
 * With no known direction the mean would divide by zero, so the neutral score stands in.
 */
const mean = (scores: number[]) =>
  scores.length ? Math.round(scores.reduce((sum, score) => sum + score, 0) / scores.length) : NEUTRAL_SCORE;

/** What to do first, none of it twice. */
export function actionsOf(cards: Judged[]) {
  // A delta of 0 means that nothing is below full points or nothing is known, so there is nothing
  // to improve.
  const useful = cards.filter(({ delta }) => delta > 0);
  // A set keeps the order of first appearance, so the cut to three keeps the actions of the
  // foremost cards.
  return [...new Set(useful.map(({ action }) => action))].slice(0, 3);
}

function overview(cards: Judged[]) {
  if (!cards.length) return silent.summary;
  // The cards arrive sorted, so this is the most pressing one that isn't positive. An urgent
  // direction that does well is passed over.
  const first = cards.find(({ tone }) => tone !== 'positive');
  return first
    ? `最值得先留意的是${first.title}：${first.brief}。`
    : '各个方向都在建议范围附近，保持现在的样子就好。';
}
