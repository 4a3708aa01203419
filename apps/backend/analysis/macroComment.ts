import { isOver, isSnack, type Meal } from './meal';

export const BALANCED = '比例均衡。';

/** In kcal. Of less nobody cares what it is made up of. */
const LEAST_ENERGY = 20;

const percentages = ({ nutrients: { protein, carbs, fat } }: Meal) => {
  const total = protein * 4 + carbs * 4 + fat * 9;
  const percent = (energy: number) => (total < LEAST_ENERGY ? 0 : Math.round((energy / total) * 100));
  return { protein: percent(protein * 4), carbs: percent(carbs * 4), fat: percent(fat * 9) };
};

export function balance(meal: Meal) {
  const { nutrients, eater } = meal;
  // What suits everybody else says nothing to whoever has limits of their own.
  if (eater.forDoctor.length || eater.diet.limits.carbs) return '';
  const { protein, carbs, fat } = percentages(meal);
  // Of a light salad most energy is in its dressing, which is still little.
  if (fat > 35 && nutrients.fat > eater.targets.fat * eater.share) {
    return eater.mayLoseWeight ? '脂肪偏高，下一餐少油少炸。' : '脂肪占比偏高。';
  }
  if (protein < 10) return '蛋白质占比偏低。';
  if (carbs > 70) return isOver(meal) ? '以碳水为主。' : '以碳水为主，配些蛋白质更抗饿。';
  if (carbs < 40) return isOver(meal) ? '碳水占比偏低。' : '碳水偏少，适量补充主食。';
  return BALANCED;
}

/** How the energy is made up, against what the Chinese dietary reference intakes advise. */
export function macroComment(meal: Meal) {
  const { protein, carbs, fat } = percentages(meal);
  if (!protein && !carbs && !fat) return undefined;
  // An apple between meals needn't be balanced.
  const verdict = isSnack(meal) ? '' : balance(meal);
  return `供能占比：蛋白质 ${protein}%，碳水 ${carbs}%，脂肪 ${fat}%。${verdict}`;
}
