import type { AnalysisResultItem } from '@velmora/client';
import { foodsInText, shareInText } from '../food/foodsInText';
import { readCount } from './countInWords';
import { renamed, reweighed, weightOf } from './knownItems';
import { itemOfFood } from './resultItem';
import type { MealSubmission } from './submission';

/** "没吃完" leaves something, "不是很饿" says nothing of a food. */
const REFUSED =
  /不要|不加|不放|不含|不吃|不是(?!很|太|特别)|并非|没有(?![吃喝][完光]|什么)|没放|没加|没[吃喝](?![完光])|去掉|去除|删除|删掉|删了/;
const REFUSALS = new RegExp(REFUSED, 'g');

/** "不要香菜" names what isn't there; what stands before it is: "牛肉面不要香菜", "不加糖的豆浆". */
export const withoutRefused = (words: string) =>
  words.replace(new RegExp(`(?:${REFUSED.source})[吃喝加放]?[^，,。；;\n的吃喝]*的?`, 'g'), '');

const ORDINAL = String.raw`第(?<nth>\d+|[一二三四五六七八九十]+)[项个样种道][^，,。；;\n不是]{0,3}?`;
const named = (group: string) => String.raw`[“"「]?(?<${group}>[^，,。；;\n“”"「」]+?)[”"」]?`;
const GAP = String.raw`[，,\s]*`;
const END = String.raw`(?=[，,。；;\n]|$)`;
const INSTEAD = '改成|改为|换成|换为';

/** How people say that a food is another one. */
const REPLACEMENTS = [
  // 第二项是鸡丁，不是虾仁
  `${ORDINAL}(?:应该|其实)?(?:(?<!不)是|${INSTEAD})${named('right')}(?:${GAP}而?不是${named('wrong')})?${END}`,
  `(?:应该|其实)?(?<!不)是${named('right')}${GAP}而?不是${named('wrong')}${END}`,
  // 第二项不是虾仁，是鸡丁
  `(?:${ORDINAL})?(?:不是|并非)${named('wrong')}${GAP}(?:而是|应该是|其实是|是)${named('right')}${END}`,
  // 把虾仁改成鸡丁
  `(?:${ORDINAL})?(?:把|将)?${named('wrong')}(?:${INSTEAD})${named('right')}${END}`,
].map((pattern) => new RegExp(pattern, 'g'));

/** "鸡腿其实是鸡胸肉" */
const STATEMENT = new RegExp(`${named('wrong')}(?:应该|其实)?(?<!不)是${named('right')}${END}`, 'g');

interface Replacement {
  nth?: string;
  wrong?: string;
  right: string;
}

type Places = (AnalysisResultItem | undefined)[];

/** The foods of a meal after what somebody wrote about them: other ones, other weights, more or fewer. */
export function toldOtherwise(items: AnalysisResultItem[], words: string, submission: MealSubmission) {
  // Whoever writes "the third" counts what they saw, so nothing moves up.
  const places: Places = [...items];

  const replaceAt = (place: number, right: string) => {
    const item = places[place];
    if (!item) return false;
    const [found] = foodsInText(right);
    const other = renamed(item, found?.name ?? right, submission);
    places[place] = found?.isCounted ? reweighed(other, found.grams) : other;
    return true;
  };
  const groupsOf = (match: unknown[]) => match.at(-1) as Replacement;
  const replaced = REPLACEMENTS.reduce(
    (text, pattern) =>
      text.replace(pattern, (...match) => {
        const { nth, wrong = '', right } = groupsOf(match);
        return replaceAt(nth ? readCount(nth) - 1 : placeOf(places, wrong), right) ? '' : `，${right}`;
      }),
    words,
  );
  const rest = replaced.replace(STATEMENT, (...match) => {
    const { wrong = '', right } = groupsOf(match);
    // "鸡腿是两个" tells how many.
    return foodsInText(right).length && replaceAt(placeOf(places, wrong), right) ? '' : String(match[0]);
  });

  const clauses = rest.split(/[，,。；;\n]/);
  // "多了一个鸡蛋" where there is one means that it is too many, else that it is missing.
  const isOnList = ({ name }: { name: string }) => placeOf(places, name) >= 0;
  const takesAway = (clause: string) =>
    REFUSED.test(clause) || (/多(?:识别)?了/.test(clause) && foodsInText(clause).some(isOnList));
  const gone = clauses.filter(takesAway);
  for (const clause of gone) {
    for (const { name } of foodsInText(clause.replace(REFUSALS, ''))) {
      places[placeOf(places, name)] = undefined;
    }
  }
  const told = clauses.filter((clause) => !gone.includes(clause)).join('，');
  for (const found of foodsInText(told)) {
    const place = placeOfSame(places, found.name);
    const item = places[place];
    if (!item) places.push(itemOfFood(found, submission));
    else if (found.share) places[place] = reweighed(item, weightOf(item) * found.share);
    else if (found.isCounted) places[place] = reweighed(item, found.grams);
  }
  const share = /[都全]/.test(told) && !foodsInText(told).length ? shareInText(told) : undefined;
  return places
    .filter((item) => item !== undefined)
    .map((item) => (share ? reweighed(item, weightOf(item) * share) : item));
}

const foodIn = (text = '') => foodsInText(text)[0]?.food;

/** The last word of a Chinese name tells what it is: 豆腐脑 is no 豆腐. */
function placeOfSame(places: Places, name: string) {
  const food = foodIn(name);
  return firstPlace(places, [
    (other) => other === name,
    (other) => food !== undefined && foodIn(other) === food,
    (other) => other.endsWith(name) || name.endsWith(other),
  ]);
}

/** Whoever says what isn't there may name but a part of the dish. */
function placeOf(places: Places, words: string) {
  const name = words.trim();
  const same = placeOfSame(places, name);
  return same >= 0 || !name
    ? same
    : firstPlace(places, [(other) => other.includes(name) || name.includes(other)]);
}

function firstPlace(places: Places, tests: ((name: string) => boolean)[]) {
  const found = tests.map((suits) => places.findIndex((item) => item?.name && suits(item.name)));
  return found.find((place) => place >= 0) ?? -1;
}
