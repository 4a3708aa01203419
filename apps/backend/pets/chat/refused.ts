import type { Asked } from './asked';
import { asksWhether } from './asksToHave';
import { wantedIn } from './foodAnswer';
import { mayMeanFood, namesJustFood, wantsJustThis } from './questionMeant';
import { toldWith } from './reading';
import { suitOf } from './suitOf';

/** What tables say of foods and remedies to somebody with all that is with them. */
export function suitsOf({
  text,
  topic,
  conditions,
  cards,
}: Pick<Asked, 'text' | 'topic' | 'conditions' | 'cards'>) {
  const wanted = wantedIn(text);
  const isIll = conditions.unknown.length > 0 || conditions.has.size > 0;
  return asksWhether(text) || wantsJustThis(text, topic) || (isIll && namesJustFood(text))
    ? suitOf(wanted, conditions, toldWith(wanted, conditions), cards.length > 0)
    : undefined;
}

/** Whether they ask for something of which their diet or a table speaks. */
export function isRefused(asked: Asked) {
  const suits = mayMeanFood(asked.text, asked.topic) ? suitsOf(asked) : undefined;
  return suits !== undefined && (suits.named !== undefined || asked.ruledOut.length > 0);
}
