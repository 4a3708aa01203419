import type { Mention } from '../food/countedFoods';
import { foodNamed, nameOfKind } from '../food/foodNames';
import type { Food } from '../food/foodTable';
import { foodIn, sortOf } from './foodsMeant';

/** "炖的是羊肉" makes 土豆炖羊肉 of 土豆炖牛肉, "米饭换成糙米的" 糙米饭 of 米饭. */
export function newName(before: string, { name, role, said, food }: Mention) {
  const kind = nameOfKind(before, name);
  const part = food.ingredients ? undefined : partLike(food, before);
  if (part && !kind) return before.replace(part, name);
  return role === 'kind' ? kind : /的$|米$/.test(said + name) ? (kind ?? name) : name;
}

/** The longest word in the name of a dish for something like it; another whole dish is no part of it. */
function partLike(food: Food, dish: string) {
  const whole = foodIn(dish);
  const isDish = whole && sortOf(whole) !== sortOf(food);
  const words = [...dish].flatMap((_, from) =>
    [...dish].map((_, to) => ({ from, word: dish.slice(from, to + 1) })),
  );
  const alike = words.filter(({ from, word }) => {
    const part = word === dish ? undefined : foodNamed(word);
    // 红烧肉 has no other part.
    const [, beside = ''] = /^(.+)[炒烧炖焖煮]$/.exec(dish.slice(0, from)) ?? [];
    return part && !part.ingredients && sortOf(part) === sortOf(food) && (isDish || foodNamed(beside));
  });
  return alike.sort((a, b) => b.word.length - a.word.length)[0]?.word;
}
