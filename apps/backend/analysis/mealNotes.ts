/*
 * Writes the texts that accompany a meal, from its foods, nutrients, timing and goal. Absorption
 * and context advice are built here, while the insight and the macro comment come from their own
 * modules. An eater with anything in forDoctor gets neither of the two built here.
 */
import { macroComment } from './macroComment';
import { isOver, isSnack, shareTaken, withMore, type Meal } from './meal';
import { isFine, proportionAdvice } from './proportionAdvice';

/** What stands below a meal. */
export const mealNotes = (meal: Meal) => ({
  description: describe(meal.foods),
  insight: proportionAdvice(meal),
  pfc_ratio_comment: macroComment(meal),
  absorption_notes: absorptionNotes(meal),
  context_advice: contextAdvice(meal),
});

/** Without figures: people correct amounts, and the totals beside the text follow them. */
export function describe(foods: { name?: string }[]) {
  const names = foods.map(({ name }) => name);
  // Four foods are all named; of five, the first three are named, followed by the total of 5.
  const shown =
    names.length > 4 ? `${names.slice(0, 3).join('、')}等 ${names.length} 种食物` : names.join('、');
  return `${shown}。`;
}

/**
 * The first rule that matches wins, so the order is a ranking: tea or coffee with more than 2 mg
 * of iron hides the praise for vitamin C.
 */
function absorptionNotes(meal: Meal) {
  if (meal.eater.forDoctor.length) return undefined;
  const { ironMg, vitaminCMg, calciumMg, fat, vitaminARaeMcg } = meal.nutrients;
  // The lookahead keeps 茶叶蛋, an egg, from counting as tea.
  if (ironMg > 2 && meal.foods.some(({ name }) => /茶(?!叶蛋)|咖啡|拿铁/.test(name))) {
    return '茶和咖啡会妨碍铁的吸收，饭后一小时再喝更好。';
  }
  if (ironMg > 3 && vitaminCMg > 25) return '维生素 C 能帮助这餐的铁被身体吸收。';
  if (ironMg > 3 && !isOver(meal)) {
    return `这餐含铁不少${withMore(meal, 'vitaminCMg', true)}，维生素 C 能让铁更好吸收。`;
  }
  if (vitaminARaeMcg > 200 && fat > 5 && fat < 25) return '维生素 A 要和油脂一起吃才好吸收，这餐正合适。';
  if (calciumMg > 200) return '这餐的钙不少，多晒太阳补充维生素 D，钙才留得住。';
  return undefined;
}

function contextAdvice(meal: Meal) {
  if (meal.eater.forDoctor.length) return undefined;
  // With neither advice the joined text is empty, and undefined is returned in its place.
  return [timingAdvice(meal), goalAdvice(meal)].filter(Boolean).join('') || undefined;
}

function timingAdvice(meal: Meal) {
  const { protein, carbs, calories, fat } = meal.nutrients;
  if (meal.activity_timing === 'post_workout') {
    if (protein < 20) {
      return `练后建议补足 20 g 以上蛋白质，这餐约 ${Math.round(protein)} g${withMore(meal, 'protein', !isOver(meal))}。`;
    }
    return carbs >= 40 || isOver(meal)
      ? '练后这一餐的蛋白质够了，有助于恢复。'
      : '练后可以多吃些主食，碳水能帮助肌肉恢复。';
  }
  if (meal.activity_timing === 'before_sleep') {
    // One reason is enough: 320 kcal with 5 g of fat already counts as too much.
    return calories > 300 || fat > 15 || isOver(meal)
      ? '睡前吃得偏多，尽量留出两小时再休息。'
      : '睡前这个分量合适，不会影响休息。';
  }
  return meal.activity_timing === 'daily' ? '日常活动量不大时，饭后走十五分钟有助于平稳血糖。' : undefined;
}

/** Praises only what nothing speaks against. */
function goalAdvice(meal: Meal) {
  const { eater, diet_goal = 'none' } = meal;
  // The meal's own goal goes before the eater's, which is used when the meal has none.
  const goal = diet_goal === 'none' ? eater.goal : diet_goal;
  // A snack needn't reach half of the share; other meals must.
  const fits = isFine(meal) && (isSnack(meal) || shareTaken(meal) >= 0.5);
  if (goal === 'muscle_gain') {
    // Muscle gain is settled before the weight check below, so it also reaches those who may not
    // lose weight.
    if (meal.nutrients.protein >= 30) return '增肌期的蛋白质够了，配合力量训练。';
    if (isSnack(meal)) return undefined;
    return `增肌期每餐最好有 30 g 左右蛋白质${withMore(meal, 'protein', !isOver(meal))}。`;
  }
  // Theirs is neither to lose nor to keep their weight.
  if (!eater.mayLoseWeight) return undefined;
  if (goal === 'fat_loss') {
    if (isOver(meal)) return '减脂期偶尔超出一餐没关系，下一餐照常吃，不用饿着补回来。';
    if (!fits) return undefined;
    return isSnack(meal) ? '减脂期保持这个分量就好。' : '减脂期保持这个分量就好，注意吃够蛋白质。';
  }
  return goal === 'maintain' && fits ? '维持体重时，按现在的分量规律吃就好。' : undefined;
}
