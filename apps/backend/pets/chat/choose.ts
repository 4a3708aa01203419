import { conditionsFor, type Conditions } from '../../body/conditions';
import { healthProfile } from '../../body/healthProfile';
import { dietFor } from '../../food/personalDiet';
import type { PersonalContext } from '../../server/context';
import { ageTold, growingAt } from './ages';
import type { Asked } from './asked';
import { NEEDS_HELP } from './askedBefore';
import { asksWhich } from './asksWhich';
import { CHILD, OF_CHILD } from './childWords';
import { type Choice, choiceIn } from './choiceIn';
import { chosenFor } from './chosenFor';
import { SENDS_NOW } from './danger';
import { isCard } from './foodCards';
import { isForThem, isWell } from './forThem';
import { knownAnswer, SAME, said } from './knownAnswer';
import { onOffer } from './onOffer';
import type { Said } from './reading';
import { IN_DANGER, isPressing, lacksSugar } from './seriousAnswers';

/** "高铁盒饭 红烧牛腩 鸡腿 梅菜扣肉 点哪个": the one that suits them, how to have it, and why none of the others. */
export function choose(context: PersonalContext, asked: Asked): Said | undefined {
  if (knownAnswer(asked.text, asked.conditions).closest >= SAME) return undefined;
  const choice = choiceIn(asked.text);
  const offered = choice ? undefined : onOffer(asked.text, asked.conditions);
  if ((!choice && !offered) || cannotWait(asked)) return undefined;
  if (!choice) return { text: offered!, isAll: true };
  const before = chosenBefore(context, asked, choice);
  if (before) return { text: before, isAll: true };
  return { text: chosenFor(forWhom(context, asked), choice, asked.text, namesEaten(asked)), isAll: true };
}

/** Whoever is in danger is told so first, whatever they choose among. */
function cannotWait({ text, topic, conditions, told }: Asked) {
  return (
    NEEDS_HELP.includes(topic) ||
    IN_DANGER.test(text) ||
    lacksSugar(text, topic, conditions, told) ||
    isPressing(text, told, conditions) ||
    SENDS_NOW.test(knownAnswer(text, conditions).says)
  );
}

const FOR_CHILD = new RegExp(`(?:给|喂|帮|替)[我俺]?家?[小大]?(?:${CHILD})`);
const FOR_ANOTHER = /(?:给|帮|替)[我俺]?家?(?:爸|妈|爹|娘|奶奶|爷爷|外[公婆]|老[公婆伴]|媳妇|室友|同事|朋友)/;

/** With all that they tell of themselves, in their words. "给娃当点心": what is with whoever asks doesn't matter then, but what they noted of the child. */
function forWhom(context: PersonalContext, { text, conditions }: Asked): Conditions {
  const isOfChild = FOR_CHILD.test(text);
  if (!isOfChild && !FOR_ANOTHER.test(text)) {
    const { medical_history = [] } = healthProfile(context).health_condition ?? {};
    return {
      ...conditions,
      notes: [...conditions.notes, ...medical_history.flatMap((entry) => entry.split(/[\s，、]+/))],
    };
  }
  const noted = isOfChild ? conditions.notes.filter((note) => OF_CHILD.test(note)) : [];
  const profile = { health_condition: { health_notes: noted.join('，') } };
  const theirs = conditionsFor(profile, { today: context.today(), asked: text });
  return { ...theirs, growing: isOfChild ? (growingAt(ageTold(text, noted)) ?? 'child') : undefined };
}

const MEALS_LATELY = 4;

const namesEaten = ({ reading }: Asked) =>
  reading()
    .period.records.slice(-MEALS_LATELY)
    .flatMap(({ items }) => items.map(({ name = '' }) => name));

const ABOUT_THESE = 0.3;

/** What the book says to whoever chooses among just these, unless something is with them of which it hasn't thought. */
function chosenBefore(context: PersonalContext, { text, conditions, reading }: Asked, { options }: Choice) {
  const isOfThese = (ask: string) => asksWhich(ask) && options.every((name) => ask.includes(name));
  const found = knownAnswer(text, conditions, {
    isOne: (block) => !isCard(block) && block.asks.filter(isOfThese).length * 4 > block.asks.length,
    isFor: isForThem(reading()),
  });
  const isMeant = found.likeness > ABOUT_THESE && (isWell(context) || found.isTheirs);
  return isMeant ? said(found, (food) => dietFor(conditions).allowsName([food])) : undefined;
}
