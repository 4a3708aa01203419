import type { Conditions } from '../../body/conditions';
import { conditionsOf } from '../../body/healthProfile';
import { hidingDishesIn } from '../../food/hiddenIngredients';
import { dietFor } from '../../food/personalDiet';
import type { PersonalContext } from '../../server/context';
import { ageTold, growingAt } from './ages';
import { closestOf } from './alike';
import { askedFoods } from './askedFoods';
import { wishesFor } from './asksToHave';
import type { Block } from './book';
import { wantedCards } from './foodAnswer';
import { isCard, namesOf } from './foodCards';
import { asksOtherThan, knownAnswer } from './knownAnswer';
import { isMadeWithout, ofThemselves } from './leftOut';
import { measuredValue } from './measuredValue';
import { MEDICINE } from './medicineNames';
import { withoutOnlyAsked } from './onlyAsked';
import { mayMeanFood, topicMeant } from './questionMeant';
import { type Question, readDays, type Reading, toldWith } from './reading';
import { SIGN } from './seriousAnswers';
import type { Topic } from './topicOf';

export interface Asked {
  text: string;
  topic: Topic;
  conditions: Conditions;
  /** The question, and what is with the person. */
  told: string;
  /** Of what they ask to have, unless that is the least of what they tell. */
  cards: Block[];
  /** What their diet forbids of the foods that they name. */
  ruledOut: ReturnType<ReturnType<typeof dietFor>['ruledOut']>;
  reading: () => Reading;
}

/** What is known of a question before anything is looked up. */
export function askedOf(context: PersonalContext, question: Question): Asked {
  const { text } = question;
  const conditions = withoutMoods(context, text);
  const meant = topicMeant(text, conditions);
  const named =
    mayMeanFood(text, meant) && wishesFor(text) && !MEDICINE.test(text) && !asksOtherThan(text)
      ? wantedCards(text)
      : [];
  // "胃溃疡能吃蒜薹吗" asks for the garlic shoots.
  const isOfFood =
    named.length > 0 &&
    ['complaint', 'medicine'].includes(meant) &&
    !SIGN.test(text) &&
    !measuredValue(text)?.isOff;
  const book = knownAnswer(text, conditions, { isFor: (_, found) => !isCard(found) });
  const topic = isOfFood && !book.isSoon ? 'may' : meant;
  // A card has thought of children, what grown-ups are told hasn't.
  const isOfThem = conditions.growing !== 'child' || book.isTheirs;
  const isOfMore = isOfThem && book.closest > MORE * closestOf(text, named.flatMap(namesOf));
  return {
    cards: isOfMore ? [] : named,
    text,
    topic,
    conditions,
    told: toldWith(text, conditions),
    ruledOut: dietFor(conditions)
      .ruledOut([...askedFoods(text).map(({ food }) => food.name), ...hidingDishesIn(text)])
      .filter(({ because }) => !isMadeWithout(text, because)),
    reading: () => readDays(context, question, conditions),
  };
}

/** "做完胃镜切了息肉，想吃饺子" is so much more like what others have asked than the name of the food that its card tells too little. */
const MORE = 1.5;

/** "不敢喝豆浆，能喝吗": what a question says that they don't eat is an allergy only if it harms them. */
function withoutMoods(context: PersonalContext, text: string): Conditions {
  const own = conditionsOf(context, withoutOnlyAsked(ofThemselves(text)));
  const told = { ...own, growing: growingAt(ageTold(text, own.notes)) ?? own.growing };
  if (HARMS_THEM.test(text)) return told;
  const always = new Set(conditionsOf(context).avoids.map(({ food }) => food));
  return { ...told, avoids: told.avoids.filter(({ food, because }) => because || always.has(food)) };
}

export const HARMS_THEM = /过敏|不耐|一[吃喝碰]|[吃喝][^，。？！]{0,6}就|疹|[痒肿]/;
