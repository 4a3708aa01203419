import type { Conditions } from '../../body/conditions';
import { dietFor } from '../../food/personalDiet';
import { ALLOWS } from './verdicts';

/** Whoever asks about an allergy, or tells of one at work, is told more than to leave a dish. */
const ABOUT_IT = /过敏|不耐|[肿痒喘]|疹/;

const TOLD_TO_THEM = /(?<!你)对([^，。；、]{1,6}?)过敏/g;

/** "能喝，一次一小碗…对虾过敏别点" is a no to whoever is allergic to shrimps, unless just that was asked. */
export function allergyIn(says: string, question: string, conditions: Conditions) {
  if (!ALLOWS.test(says) || ABOUT_IT.test(question)) return undefined;
  const named = [...says.matchAll(TOLD_TO_THEM)].map(([, name]) => name!);
  const own = dietFor(conditions)
    .ruledOut(named)
    .find(({ because }) => because.startsWith('对'));
  return own ? `先别碰。你${own.because}，这里面可能就有。先看配料表，或者问店家。` : undefined;
}
