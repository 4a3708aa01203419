/*
 * Answers questions about the records themselves: how to change one, which day a meal after
 * midnight counts for, and how a food was counted. whatWasCounted finds the food among the user's
 * meals, reads out its weight, energy and nutrients, and then goes through the other foods that
 * were named. It turns to howToChange when a food was misnamed and no record of it is found.
 * Nothing here alters a record; the answers tell the user where to do it.
 */
import { addDays, getMealTypeLabel } from '@velmora/domain';
import { eatenGrams } from '@velmora/domain/eatenFood';
import { nutrientsOf } from '../../../food/foodTable';
import type { Reading } from '../reading';
import { amountIn, hadIn, mealCalled, mealsOf } from './diaryMeals';
import type { DiaryQuestion } from './diaryQuestion';
import type { Wanted } from './kindsOfFood';

/** How the app lets a record be changed: words of the question, any of which will do | what is said. */
const CHANGES = `
在哪看 在哪儿看 在哪查 哪里看 怎么看 | 在首页点日期，那一天记了什么就都在；点开一餐能看明细。
删 去掉 取消 多记了一顿 多记了一条 重复 | 点开那条记录，最下面有“删除记录”；只去掉其中一样，就点“修改记录”，在那样食物上点“移除”。
忘 漏 没记 补记 补录 还能补 | 能补：在首页点到那一天再记，就存在那一天。
到午 到晚 到早 餐次 成午 成晚 成早 成夜宵 成宵夜 加餐 | 点开那条记录，点“修改记录”，在“餐次”里换成对的那一餐，再保存。
日期 前一天 到昨天 到今天 到前天 | 记录的日期不能直接改：在首页点到对的那一天重新记一笔，再把这条删掉。
成了 认错 其实是 | 点开那条记录，点“修改记录”改名称。名称改了，热量不会自己跟着变，要一起改；差得多就删掉重记一笔。
碗 多了 少了 只记 少记 多记 少算 多算 重量 克 分量 份 | 点开那条记录，点“修改记录”：没吃完就点摄入比例，热量跟着变；吃得比记的多，把重量和热量一起改大。下次记的时候写上“大碗”或者多少克，就按那个算。
`
  .trim()
  .split('\n')
  .map((line) => line.split(' | '))
  .map(([words = '', says = '']) => ({ words: words.split(' '), says }));

/**
 * Said when no word of CHANGES occurs in the question. The rows are tried from the top, so a
 * question with both "删" and "克" gets the advice on deleting.
 */
const ANYTHING = '点开那条记录，点“修改记录”，餐次、名称、重量、摄入比例和热量都能改，改完点“保存修改”。';

/** "记录里把米饭写多了，怎么改" */
export const howToChange = ({ text }: DiaryQuestion) =>
  CHANGES.find(({ words }) => words.some((word) => text.includes(word)))?.says ?? ANYTHING;

/** "凌晨两点那碗粉算昨天的还是今天的" */
export function dayItCountsFor({ context }: Reading, { foods: [food] }: DiaryQuestion) {
  // mealsOf sorts by time, so the last hit is the most recent one. Without a food in the question
  // there is nothing to find and the sentence about it is left out.
  const found = food && hadIn(mealsOf(context, {}), food).at(-1);
  const stands = found ? `你最近一次记的${food.label}在${mealCalled(found.meal, context.today())}。` : '';
  return `以零点为界：凌晨吃的当时就记，算新的一天的夜宵，不算前一天。${stands}想算在前一天，就先在首页点到那一天再记。`;
}

/** "昨天那碗麻辣拌你给我算了多少，麻酱算进去没", "你记成皮蛋瘦肉粥了，是艇仔粥，差很多吗" */
export function whatWasCounted({ context }: Reading, question: DiaryQuestion) {
  const { foods, eatenAt, span, text } = question;
  const isMisnamed = question.want === 'misnamed';
  // Nobody asks how something was counted after long.
  const recent = { from: addDays(context.today(), -2), to: context.today(), name: '' };
  // Where no day is named, today and the two days before it are searched, still narrowed to the
  // meal if one is named.
  const meals = mealsOf(context, !span ? { eatenAt, span: recent } : question);
  // Of "把豆浆认成牛奶" the milk stands there.
  const written = foods.filter(({ word }) => new RegExp(`成了?${word}`).test(text));
  // Foods in written come up twice in this list, which does no harm, as only the first hit is
  // used. For a misnamed food the item's name must contain the very word, since other items may
  // also count as that kind of food.
  const found = [...written, ...foods].flatMap((food) =>
    hadIn(meals, food)
      .filter(({ item }) => !isMisnamed || item.name.includes(food.word))
      .slice(-1)
      .map((had) => ({ ...had, food })),
  )[0];
  // The latest meal stands in only if no food was named. A food that was named and not found
  // leaves this undefined, and the answer then says that it isn't in the records.
  const last = found?.meal ?? (foods.length ? undefined : meals.at(-1));
  if (!last) {
    const when = `${span?.name ?? ''}${eatenAt ? getMealTypeLabel(eatenAt[0]) : ''}`;
    if (isMisnamed) return howToChange(question);
    return `${when}的记录里没有${foods[0]?.label ?? '这一顿'}，所以也没有算进去。记下来，我就能告诉你怎么算的。`;
  }
  // A food that was found is told alone; otherwise the figures are sums over the whole meal.
  const eaten = found ? [found.item] : last.items;
  const sugar = text.includes('糖') ? `，糖 ${amountIn(eaten, 'sugar')} g` : '';
  const figures = `${mealCalled(last, context.today())}的${eaten.map(({ name }) => name).join('、')}按 ${Math.round(eaten.reduce((sum, item) => sum + eatenGrams(item), 0))} g 算了 ${amountIn(eaten, 'calories')} kcal：蛋白质 ${amountIn(eaten, 'protein')} g，碳水 ${amountIn(eaten, 'carbs')} g，脂肪 ${amountIn(eaten, 'fat')} g${sugar}。`;
  const others = found ? foods.filter((food) => food !== found.food) : [];
  if (!others.length) return `${figures}不对就点开那条记录，点“修改记录”。`;
  const ofOther = (other: Wanted) => {
    // The other food may be an item of its own in the same meal. If the only item containing it is
    // the one already told, it is part of those figures and must not be presented as extra.
    const beside = hadIn([last], other).find(({ item }) => item !== eaten[0]);
    if (beside) return `${other.label}另外记了 ${amountIn([beside.item], 'calories')} kcal。`;
    if (hadIn([last], other).length) return `${other.label}算在里面了。`;
    // found is set here, because others stays empty without it.
    return isMisnamed && other.food
      ? instead(other, found!.grams, amountIn(eaten, 'calories'))
      : `${other.label}没有单独算，放得多就再记一笔。`;
  };
  return `${figures}${others.map(ofOther).join('')}`;
}

/** Nobody needs to change a record for less. */
const FEW = 60;

function instead({ label, food }: Wanted, grams: number, counted: number) {
  const right = Math.round(nutrientsOf(food!, grams).calories);
  // Above zero too little was counted. With 350 kcal right and 250 counted it is 100, told as "少算了
  // 100 kcal"; a difference of 40 stays under FEW and needs no change.
  const apart = right - counted;
  const verdict =
    Math.abs(apart) < FEW
      ? '差得不多，不改也行'
      : `${apart > 0 ? '少' : '多'}算了 ${Math.abs(apart)} kcal，点开那条记录，在“修改记录”里把名称和热量一起改`;
  return `换成${label}，同样一份约 ${right} kcal，${verdict}。`;
}
