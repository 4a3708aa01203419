import { toTenth } from '@velmora/domain';
import { rangeLabel } from '@velmora/domain/petAnswer';
import { healthProfile } from '../../body/healthProfile';
import { weighIns } from '../../body/weights';
import { dayText, judgeNutrient } from '../../insights/findings';
import { averageEnergy, hasEnoughDays } from '../../insights/period';
import { mayLoseWeight } from '../../nutrition/weightGoal';
import type { Reading, Said } from './reading';

/** "这周我瘦了多少": what the scales said, then what was eaten meanwhile. */
export function weightChange(reading: Reading): Said {
  const { context, period } = reading;
  const entries = weighIns(context, period.to);
  const latest = entries.at(-1);
  if (!latest) return { text: '还没有体重记录。每周同一时间称一次，我就能告诉你变化。' };
  const inPeriod = entries.filter(({ date }) => date >= period.from);
  // The week began with the weight that was known then.
  const first = entries.findLast(({ date }) => date < period.from) ?? inPeriod[0]!;
  if (!inPeriod.length || first.date === latest.date) {
    const last = `最近一次是${dayText(latest.date)}的 ${latest.value} kg`;
    return { text: `${rangeLabel(period.range)}的体重记录太少，${last}，还看不出变化。` };
  }
  const change = toTenth(latest.value - first.value);
  const told = change ? `${change < 0 ? '轻' : '重'}了 ${Math.abs(change)} kg` : '没有变化';
  const from = `从${dayText(first.date)}的 ${first.value} kg 到${dayText(latest.date)}的 ${latest.value} kg`;
  if (change < 0 && !mayLoseWeight(healthProfile(context), period.to)) {
    return { text: `${from}，${told}。按你现在的身体情况不适合再瘦，先吃够；一直在掉就去看医生。` };
  }
  const water = Math.abs(change) < 1 ? '一公斤以内常常只是水分，看几周的走势更准。' : '';
  return { text: `${from}，${told}。${water}${eatenMeanwhile(reading)}` };
}

function eatenMeanwhile({ context, period, advice }: Reading) {
  if (!hasEnoughDays(period)) return '';
  const energy = judgeNutrient(period, 'calories', advice);
  if (energy?.urgent) return `${energy.brief}，先吃够，别再减了。`;
  const { tdee } = healthProfile(context);
  if (!tdee) return '';
  const average = averageEnergy(period)!;
  const balance = average - tdee;
  const compared =
    Math.abs(balance) < 50
      ? '和一天的消耗差不多'
      : `比一天的消耗${balance < 0 ? '少' : '多'} ${Math.abs(balance)} kcal`;
  return `同期日均 ${average} kcal，${compared}。`;
}
