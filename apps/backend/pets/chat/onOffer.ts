/*
 * Tells somebody which things on a place's menu they may have, if the question asks for that and
 * names a known place. A broth they do without rules out the whole menu before single items are
 * looked at.
 */
import type { Conditions } from '../../body/conditions';
import { withFoods } from './facts/facts';
import { MENUS } from './facts/menus';
import { thingLeftOut } from './optionFor';

/** "关东煮哪些是我能吃的", "饮料机里哪个能喝", "烧烤摊我能点啥" */
const WHICH_MAY_I =
  /(?:哪[些个样种几]|[啥甚]|什么)[^，。？！\s]{0,6}(?:能|可以|适合|敢)|(?:能|可以|适合|敢)[^，。？！\s]{0,4}(?:哪[些个样种几]|[啥甚]|什么)/;

const MOST_NAMED = 5;

/** What somebody who does without something may have of what there is. Nothing for whoever may have all of it. */
export function onOffer(question: string, conditions: Conditions) {
  const menu = WHICH_MAY_I.test(question) ? MENUS.find(({ names }) => names.test(question)) : undefined;
  if (!menu) return undefined;
  const [place = ''] = menu.names.exec(question)!;
  const leftOut = (food: string) => thingLeftOut(food, conditions);
  const mayHave = (food: string) => leftOut(food) === undefined;
  // Without a broth both stay undefined, and the items are judged one by one.
  const [soaked, lies] = menu.soakedIn ? [leftOut(menu.soakedIn), menu.soakedIn] : [];
  if (soaked)
    return `${place}都泡在${lies}里，萝卜、青菜也沾了，一样都别拿。换成${withFoods(menu.instead, mayHave)}。`;
  const [may, not] = [menu.items.filter(mayHave), menu.items.filter((item) => !mayHave(item))];
  if (!not.length) return undefined;
  // Reasons come from all items left out, each named once, though at most MOST_NAMED items are
  // listed.
  const things = [...new Set(not.map(leftOut))].join('、');
  const without = `${not.slice(0, MOST_NAMED).join('、')}里有${things}，别碰`;
  return may.length
    ? `你能选${may.slice(0, MOST_NAMED).join('、')}。${without}；别的也问一声有没有沾到。`
    : `${without}。换成${withFoods(menu.instead, mayHave)}。`;
}
