/*
 * Composes the text of a reading from the period: an opening on energy, up to three notable
 * points, a table of the main nutrients and the first actions. Table and notable points are judged
 * here, while the actions come from the core cards, so they agree with those of the health index.
 */
import type { PersonalContext } from '../server/context';
import { adviceFor } from './advice';
import { dayText, judgeNutrient, weakestFirst, type Followed } from './findings';
import { actionsOf, coreCards } from './healthIndex';
import { averageEnergy, type Period } from './period';

const TABLE: Followed[] = ['calories', 'protein', 'fiber', 'sugar', 'sodiumMg', 'calciumMg', 'ironMg'];

/** The period told in the light markup of insights. */
export function readingText(context: PersonalContext, period: Period) {
  const cards = coreCards(context, period);
  const advice = adviceFor(context, period);
  // A nutrient without a finding yields an empty list and so no row.
  const rows = TABLE.flatMap((key) => judgeNutrient(period, key, advice) ?? []);
  const notable = weakestFirst(rows.filter(({ points }) => points < 100));
  const week = period.range === 'week';
  const actions = actionsOf(cards);
  // Empty parts come out as 0 or an empty string and are filtered out, so no heading stands
  // without content. The actions always have a line, if need be the one that says to carry on.
  return [
    `## ${week ? '这一周' : '这一个月'}吃得怎么样`,
    opening(period),
    notable.length && '## 值得留意',
    notable
      .slice(0, 3)
      .map(({ basis }) => `- ${basis.replace(/日均 ([^，]+)/, '日均 **$1**')}`)
      .join('\n'),
    rows.length && '## 主要营养',
    rows.length &&
      [
        '| 营养 | 日均 | 建议 |',
        '| -- | -- | -- |',
        ...rows.map((row) => `| ${row.label} | ${row.amount} | ${row.advised} |`),
      ].join('\n'),
    `## ${week ? '下周' : '接下来'}可以先做`,
    (actions.length ? actions : ['保持现在的样子就好。']).map((action) => `- ${action}`).join('\n'),
  ]
    .filter(Boolean)
    .join('\n\n');
}

function opening(period: Period) {
  const { days, recordedDays, targets, mayLoseWeight } = period;
  const energies = days.map(({ date, nutrients }) => ({ date, energy: nutrients.calories }));
  // Today isn't over yet.
  const looked = days.length < recordedDays ? `，今天以外的 ${days.length} 天里有` : '，其中';
  const average = `平均每天 **${averageEnergy(period)} kcal**。`;
  // Whoever mustn't lose weight hears on how many days they ate enough, not how often they went
  // over.
  if (!mayLoseWeight) {
    // Five per cent short still counts: with 2000 kcal needed, 1900 is enough.
    const enough = energies.filter(({ energy }) => energy >= targets.calories * 0.95).length;
    return `${recordedDays} 天有记录${looked} ${enough} 天吃够了身体需要的 ${targets.calories} kcal。${average}`;
  }
  // A day exactly on the target counts as kept.
  const above = energies.filter(({ energy }) => energy > targets.calories);
  const [highest] = [...above].sort((a, b) => b.energy - a.energy);
  const kept = `${recordedDays} 天有记录${looked} ${days.length - above.length} 天在 ${targets.calories} kcal 的目标以内`;
  const most = highest ? `，最多的是${dayText(highest.date)}，${highest.energy} kcal` : '';
  return `${kept}${most}。${average}`;
}
