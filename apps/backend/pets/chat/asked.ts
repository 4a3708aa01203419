import type { Conditions } from '../../body/conditions';
import { conditionsOf } from '../../body/healthProfile';
import { dietFor } from '../../food/personalDiet';
import type { PersonalContext } from '../../server/context';
import { ageTold } from './ageTold';
import { closestOf } from './alike';
import { askedFoods } from './askedFoods';
import type { Block } from './book';
import { wantedCards } from './foodAnswer';
import { isCard, namesOf } from './foodCards';
import { asksOtherThan, knownAnswer } from './knownAnswer';
import { isMadeWithout, ofThemselves } from './leftOut';
import { measuredValue } from './measuredValue';
import { MEDICINE } from './medicineNames';
import { mayMeanFood, topicMeant, wishesFor } from './questionMeant';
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
  return {
    cards: book.closest > MORE * closestOf(text, named.flatMap(namesOf)) ? [] : named,
    text,
    topic,
    conditions,
    told: toldWith(text, conditions),
    ruledOut: dietFor(conditions)
      .ruledOut(askedFoods(text).map(({ food }) => food.name))
      .filter(({ because }) => !isMadeWithout(text, because)),
    reading: () => readDays(context, question, conditions),
  };
}

/** "做完胃镜切了息肉，想吃饺子" is so much more like what others have asked than the name of the food that its card tells too little. */
const MORE = 1.5;

/** "不敢喝豆浆，能喝吗": what a question says that they don't eat is an allergy only if it harms them. */
function withoutMoods(context: PersonalContext, text: string): Conditions {
  const own = conditionsOf(context, ofThemselves(text).replace(ASKED_WHETHER, ''));
  const told = { ...own, isGrowing: own.isGrowing || ageTold(text, own.notes) !== '' };
  if (HARMS_THEM.test(text)) return told;
  const always = new Set(conditionsOf(context).avoids.map(({ food }) => food));
  return { ...told, avoids: told.avoids.filter(({ food, because }) => because || always.has(food)) };
}

export const HARMS_THEM = /过敏|不耐|一[吃喝碰]|[吃喝][^，。？！]{0,6}就|疹|[痒肿]/;

/** "睡前吃不吃苹果" doesn't say that they leave it, "糖尿病不能吃西瓜吗" doesn't say that somebody does without it, nor "是糖尿病吗" or "胀得像怀孕" that they have it. */
const ASKED_WHETHER =
  /[^，。？！\s]{1,8}都(?:有|是|得了?)(?:糖尿病|高血压|痛风)|[吃喝]不[吃喝]|(?:算不算|算得上|够得上|是不是|不算|不是|没有?)[有得]?(?:了)?(?:糖尿病|高血压|痛风|脂肪肝)|糖尿病(?:的?前[期面]|还是)|有糖尿病还是没有|是?(?:不是)?过敏了?[吗么]|尿酸\D{0,2}[3-9]\d\d(?!.*(?<![没不冇][有过]?)[疼痛](?!风))|会(?:得|不会)?(?:糖尿病|高血压|痛风|脂肪肝)(?=[吗么嘛不])|像怀孕|(?:冲淡|稀释)胃酸|怀孕似的|(?:说我|[是算得])(?:不是)?(?:糖尿病|高血压|痛风|脂肪肝)(?=了?[吗么嘛不没]|了?让|了?，|了? )|没有?怀[孕上]|(?:血糖|糖化|空腹|[饭餐]后)[^，。？]*?[\d.]+(?=[^。？]*(?:糖尿病|正常|偏?高[吗不么]|算高|要紧|怎么回事))|(?:空腹)?血糖(?:[3-6](?:\.\d+)?(?![\d.])|\d+(?:\.\d+)?(?=[^。]*糖尿病[吗么嘛]))|血糖[\d.]+(?=[算是]?(?:偏?高|正常)[吗么嘛不])|伤肾|肾[^，。？！]{0,4}(?:受得了|受不了|吃得消|坏掉)|(?<=能)不能|(?<=可)不可以|(?:没说)?不(?:能|可以)(?=[吃喝][^，。？]*(?:[吗么吧？]|$))|[说讲传][^，。？！]{0,8}(?:不能|不可以|别)[吃喝][^，。？！]*/g;
