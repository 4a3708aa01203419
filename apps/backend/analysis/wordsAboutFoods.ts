import type { AnalysisResultItem } from '@velmora/client';
import { PEOPLE } from '../food/roles';
import { FoodCorrection } from './foodCorrection';
import { placeOf } from './foodsMeant';
import type { MealSubmission } from './submission';

/** The foods of a meal after what somebody wrote about them: other ones, other weights, more or fewer. */
export function toldOtherwise(items: AnalysisResultItem[], words: string, submission: MealSubmission) {
  if (ALL_RIGHT.test(words)) return items;
  const [, instead] = NOT_MINE.exec(words) ?? [];
  const told = instead
    ? new FoodCorrection([], instead, submission).foods()
    : correctedBy(items, words, submission);
  // Who denies the only food without a name for another has nothing else for it.
  return told.length ? told : items;
}

/** "都不是我吃的，我吃的是旁边那碗馄饨" */
const NOT_MINE = /^[^,，。]{0,3}(?:都不是我[吃的点]*|[发传选拍]错了?(?:照片|图片?)了?)[,，。\s]+(.+)/;

function correctedBy(items: AnalysisResultItem[], words: string, submission: MealSubmission) {
  // "两碗面，其中一碗是我妈的"
  const second = items.findLastIndex(({ name }, at) => items.findIndex((item) => item.name === name) < at);
  const [theirs] = (second >= 0 && ONE_OF_TWO.exec(words)) || [];
  if (theirs) return correctedBy(items.toSpliced(second, 1), words.replace(theirs, ''), submission);
  const [except = '', name = ''] = EXCEPT.exec(words) ?? [];
  const place = name ? placeOf(items, name) : -1;
  if (place < 0) return new FoodCorrection(items, words, submission).foods();
  const others = new FoodCorrection(items.toSpliced(place, 1), words.replace(except, ''), submission).foods();
  return others.toSpliced(place, 0, items[place]!);
}

const ONE_OF_TWO = new RegExp(
  `[^,，。]*(?:一[碗份杯个盘](?:是|归|给)(?:${PEOPLE.source})|一[碗份杯个盘]不是我|只有一[碗份杯个盘]是我|重复了?一[碗份杯个盘])[^,，。]*`,
);

/** "除了米饭，别的都是四个人一起吃的" */
const EXCEPT =
  /除了?([^,，。]{1,6}?)(?:以外|之外|外)?[,，]?(?:别的|其他|其余)(?=[^,，。]*(?:个人|口人|半|分之|[成折倍]))/;

/** "粥剩了一半，再一看那是老伴的，那就不用改", "对，就这俩，没别的" */
const ALL_RIGHT =
  /^(?:对|嗯+|是的?)?[,，]?就这(?:俩|些|[两几]样)(?:[,，]没别的)?[。!！]*$|(?:^|[\s,，。!！?？])(?:那就?|就)?(?:(?:不用?|不必|别)改了?|这么[记算写])[吧啊哈]?[。!！~]*$/;
