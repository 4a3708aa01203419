import { dietFor } from '../../../food/personalDiet';
import { withFoods } from '../facts/facts';
import { maySuggest } from '../foodFigures';
import type { Reading } from '../reading';
import type { Wanted } from './kindsOfFood';

export const DOCTORS_MATTER = '一天该有多少由医生按化验来定。';

const EVERYBODYS = ['蔬菜', '水果', '主食'];

/** Nobody is told to have more, or that it is right, of what they mustn't have or what hangs on what a laboratory measures. */
export function mayHaveMore(reading: Reading, { word, label, right, more = '' }: Wanted) {
  const { advice, conditions } = reading;
  const [ruledOut] = dietFor(conditions).ruledOut([word, label]);
  if (ruledOut) return { more: '', instead: `你${ruledOut.because}，${label}就别碰了。` };
  if (right?.unit === 'g' && advice.isDoctorsMatter('protein')) return { more: '', instead: DOCTORS_MATTER };
  // "少油少盐" rules out how some are cooked, and nobody does without all of them.
  if (!EVERYBODYS.includes(label) && !advice.mayHave(word))
    return { more: '', instead: `按你的情况，${label}最好别碰。` };
  return {
    more: conditions.unknown.length ? '要不要多吃，先问医生。' : withFoods(more, maySuggest(reading)),
    instead: undefined,
  };
}
