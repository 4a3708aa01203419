import type { AnalysisResultItem } from '@velmora/client';
import { foodsInText, readCount } from '../food/foodsInText';
import { renamed, reweighed } from './knownItems';
import { itemOfFood } from './resultItem';
import type { MealSubmission } from './submission';

const REFUSED = /不要|不加|不放|不含|不是|并非|没有|没放|没吃|去掉|删除|删掉|删了/g;
const AMOUNT = /\d|半|[一二两三四五六七八九十][大小]?[克斤两个只碗份杯盘块片勺串根瓶盒袋]/;

const clausesOf = (words: string) => words.split(/[，,。；;\n]/);
const refuses = (clause: string) => clause.search(REFUSED) >= 0;

/** "不要香菜" names what isn't there. */
export const withoutRefused = (words: string) =>
  clausesOf(words)
    .filter((clause) => !refuses(clause))
    .join('，');

const ORDINAL = String.raw`(?:第(\d+|[一二三四五六七八九十]+)[项个样种道]\S{0,3}?)?`;
const WORDS = String.raw`[“"「]?([^，,。；;\n“”"「」]+?)[”"」]?`;
const END = String.raw`(?=[，,。；;\n]|$)`;

/** "第二项不是虾仁，是鸡丁" and "把虾仁改成鸡丁". */
const REPLACEMENTS = [
  `${ORDINAL}(?:不是|并非)${WORDS}[，,\\s]*(?:而是|应该是|其实是|是)${WORDS}${END}`,
  `${ORDINAL}(?:把|将)${WORDS}(?:改成|改为|换成|换为)${WORDS}${END}`,
].map((pattern) => new RegExp(pattern, 'g'));

/** The foods of a meal after what somebody wrote about them: other ones, other weights, more or fewer. */
export function toldOtherwise(items: AnalysisResultItem[], words: string, submission: MealSubmission) {
  // Whoever writes "the third" counts what they saw, so nothing moves up.
  const places: (AnalysisResultItem | undefined)[] = [...items];

  const replace = (_: string, ordinal: string | undefined, wrong: string, right: string) => {
    const place = ordinal ? readCount(ordinal) - 1 : placeOf(places, wrong);
    const item = places[place];
    const [found] = foodsInText(right);
    if (!item) return `，${right}`;
    const other = renamed(item, found?.name ?? right, submission);
    places[place] = found && AMOUNT.test(right) ? reweighed(other, found.grams) : other;
    return '';
  };
  const rest = REPLACEMENTS.reduce((text, pattern) => text.replace(pattern, replace), words);

  for (const clause of clausesOf(rest)) {
    const gone = refuses(clause);
    for (const found of foodsInText(clause.replace(REFUSED, ''))) {
      const place = placeOf(places, found.name);
      const item = places[place];
      if (gone) places[place] = undefined;
      else if (!item) places.push(itemOfFood(found, submission));
      else if (AMOUNT.test(clause)) places[place] = reweighed(item, found.grams);
    }
  }
  return places.filter((item) => item !== undefined);
}

function placeOf(items: (AnalysisResultItem | undefined)[], words: string) {
  const name = words.trim();
  const foodIn = (text = '') => foodsInText(text)[0]?.food;
  const food = foodIn(name);
  const tests = [
    (other: string) => other === name,
    (other: string) => other.includes(name) || name.includes(other),
    (other: string) => food !== undefined && foodIn(other) === food,
  ];
  const places = tests.map((suits) => items.findIndex((item) => item?.name && suits(item.name)));
  return places.find((place) => place >= 0) ?? -1;
}
