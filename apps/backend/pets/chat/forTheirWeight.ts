import { isMostly } from './book';
import { OF_GROWING } from './forTheirAge';
import type { Told } from './knownAnswer';
import type { Reading } from './reading';

/** Nobody thin, pregnant or growing is told so. */
const TELLS_TO_LOSE =
  /(?:一个月|一周|每周)[^，。]{0,4}(?:掉|轻|减|瘦)|[饭馍]少(?:小?半|[两三]|一两)|少小?半碗饭|难瘦|饭(?:的饭)?减|主食减|[饭粉面]少三分之一|减掉|想瘦/;

const TO_LOSE = /减[肥脂重掉]|瘦(?![肉的])|掉秤|显胖|轻断食|大卡/;

/** "太瘦了怎么办" asks for this. */
const TO_GAIN = /偏瘦|长肉|多吃|加餐|加两次|多一餐/;

/** Whether an answer is for somebody of such a weight: whoever is thin, pregnant or growing isn't told how to lose any. */
export function isForTheirWeight({ conditions: { growing, mayLoseWeight } }: Reading) {
  return (says: string, { isTheirs, asks }: Pick<Told, 'isTheirs' | 'asks'>) => {
    if (!mayLoseWeight && TELLS_TO_LOSE.test(says)) return false;
    const isMeant = isTheirs || OF_GROWING.test(says) || TO_GAIN.test(says);
    return isMeant || (mayLoseWeight && !growing) || !isMostly(asks, TO_LOSE);
  };
}
