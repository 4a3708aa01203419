import type { Conditions } from '../../body/conditions';
import { dietFor } from '../../food/personalDiet';
import { ALLOWS } from './verdicts';

const TOLD_TO_THEM = /对([^，。；、]{1,6}?)过敏/g;

/** "能喝，一次一小碗…对虾过敏别点" is a no to whoever is allergic to shrimps, unless just that was asked. */
export function allergyIn(says: string, question: string, conditions: Conditions) {
  if (!ALLOWS.test(says) || /过敏|不耐/.test(question)) return undefined;
  const named = [...says.matchAll(TOLD_TO_THEM)].map(([, name]) => name!);
  const own = dietFor(conditions)
    .ruledOut(named)
    .find(({ because }) => because.startsWith('对'));
  return own ? `先别碰。你${own.because}，这里面可能就有。先看配料表，或者问店家。` : undefined;
}
