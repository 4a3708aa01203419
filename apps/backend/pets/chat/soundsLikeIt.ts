import { dietFor } from '../../food/personalDiet';
import type { Asked } from './asked';
import { askedFoods } from './askedFoods';
import { asksWhether } from './asksToHave';
import type { Said } from './reading';

/** "对芒果过敏", "里面有小麦吗" */
const NOT_EATEN = /[^，。？！\s]{1,6}过敏|[有含是][^，。？！\s]{1,4}(?:做的)?[吗么不没]/g;

/**
 * "芒果味软糖" and "米粉" for whoever is allergic to mangos or wheat: they may, and hear what to look at. Who has more
 * than an allergy hears what suits all of it.
 */
export function soundsLikeIt({ text, conditions }: Asked): Said | undefined {
  const asksForIt = asksWhether(text) || /[有含是][^，。？！\s]{1,4}(?:做的)?[吗么不没]/.test(text);
  if (!asksForIt || conditions.has.size || conditions.unknown.length) return undefined;
  const diet = dietFor(conditions);
  const { says, rest } = diet.onlySounds(text.replace(NOT_EATEN, '，'));
  const others = askedFoods(rest).map(({ name }) => name);
  return says && !diet.ruledOut(others).length ? { text: `${says}。`, isAll: true } : undefined;
}
