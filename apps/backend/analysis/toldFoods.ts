import { countedInOrder, foodsInText, type MentionedFood } from '../food/foodsInText';

/** Begins the line in which the app's form says how much it was. */
const AMOUNT = /\n数量[：:]/;
const WEIGHT = /\d\s*(?:g|克|kg|公斤|斤|两|ml|毫升)/i;

/** The foods of a meal that somebody tells in words. */
export function toldFoods(text = '', note = ''): MentionedFood[] {
  const [description = '', amount = ''] = text.split(AMOUNT);
  const foods = foodsInText([description, note].filter(Boolean).join('，'));
  if (!amount) return foods;

  const named = foodsInText(amount);
  const inOrder = named.length ? undefined : countedInOrder(foods, amount);
  if (inOrder) return inOrder;
  const counted = foods.map((told) => {
    const one = named.length ? named.find(({ food }) => food === told.food) : countedAs(told, amount);
    return { ...told, grams: one?.grams ?? told.grams };
  });
  if (named.length || foods.length < 2 || !WEIGHT.test(amount)) return counted;
  // One weight for several foods is that of the plate.
  const share = counted[0]!.grams / foods.reduce((sum, { grams }) => sum + grams, 0);
  return foods.map((told) => ({ ...told, grams: Math.round(told.grams * share) }));
}

const countedAs = ({ name }: MentionedFood, amount: string) => foodsInText(`${name} ${amount}`)[0];
