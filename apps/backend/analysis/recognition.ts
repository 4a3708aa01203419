import { createHash } from 'node:crypto';
import type { MentionedFood } from '../food/foodsInText';
import { foodsOnPicture, mainFirst } from '../food/mealPictures';
import type { PackagedFood } from '../food/packagedFoods';
import { knownPicture } from '../food/pictureColours';
import { plausibleMeal } from '../food/plausibleMeal';
import type { PersonalContext } from '../server/context';
import { pictureContent } from './pictureContent';
import { scaleOf } from './referenceScale';
import type { MealSubmission } from './submission';
import { toldFoods } from './toldFoods';

export interface Recognised {
  foods: MentionedFood[];
  packaged?: PackagedFood;
}

/** What a meal in words or pictures consists of; a text says why nothing can be made of it. */
export function recognise(context: PersonalContext, submission: MealSubmission): Recognised | string {
  const { text_input, task_type, payload } = submission;
  const told = toldFoods(text_input, payload.additional_context);
  if (task_type === 'food_text') return { foods: told };

  const pictures = (submission.image_paths ?? []).map((address) => pictureContent(context, address));
  const oddity = told.length ? undefined : oddityOf(pictures[0]);
  if (oddity === 'dark') return '照片太暗，看不清食物。请在明亮的地方重新拍摄整份餐食。';
  if (oddity === 'no food') return { foods: [] };

  const seen = seenIn(pictures, submission);
  if (pictures.some((picture) => foodsOnOurs(picture).length)) return seen;
  // Where the picture was only guessed at, what was told takes the place of its like.
  const isTold = ({ food }: MentionedFood) =>
    told.some((known) => known.food !== food && food.course && known.food.course === food.course);
  return { ...seen, foods: seen.foods.filter((found) => !isTold(found)) };
}

function seenIn([first, ...others]: (Uint8Array | string)[], { payload }: MealSubmission): Recognised {
  const { foods, packaged } = mealIn(first!, payload.meal_type);
  // Other angles of one table show nothing new; else each further picture adds its lightest dish.
  const added = payload.is_multi_view
    ? []
    : others.flatMap((picture) => {
        const more = mealIn(picture, payload.meal_type).foods.filter(
          ({ food }) => !foods.some((known) => known.food === food),
        );
        return more.sort((a, b) => energyOf(a) - energyOf(b)).slice(0, 1);
      });
  const distinct = [...new Map([...foods, ...added].map((found) => [found.food, found])).values()];
  const quick = payload.execution_mode.startsWith('fast');
  const note = payload.additional_context ?? '';
  const size = /大份|加量/.test(note) ? 1.25 : /小份|半份/.test(note) ? 0.75 : 1;
  return {
    // A quick look tells what it is; how much of it is taken from the usual portion.
    foods: mainFirst(distinct).map(({ food, grams }) => ({
      food,
      name: food.name,
      grams: Math.round((quick ? food.portion.grams : grams * scaleOf(payload, food.name)) * size),
    })),
    packaged,
  };
}

const energyOf = ({ food, grams }: Omit<MentionedFood, 'name'>) => food.per100g.calories * grams;

function mealIn(picture: Uint8Array | string, mealType: MealSubmission['payload']['meal_type']) {
  const foods = foodsOnOurs(picture);
  return foods.length ? { foods, packaged: undefined } : plausibleMeal(picture, mealType);
}

/** Our own pictures show what they show, also when somebody has saved one and chooses it as a photo. */
function foodsOnOurs(picture: Uint8Array | string) {
  const file = typeof picture === 'string' ? picture.replace('/pictures/', '') : knownPicture(picture);
  return file ? foodsOnPicture(file) : [];
}

export const isDark = (picture: Uint8Array | string) => oddityOf(picture) === 'dark';

/** About one photo in thirty is of no use. */
function oddityOf(picture: Uint8Array | string | undefined) {
  if (typeof picture !== 'object') return undefined;
  const [chance] = createHash('sha256').update('oddity').update(picture).digest();
  if (chance! >= 8 || foodsOnOurs(picture).length) return undefined;
  return chance! < 4 ? 'dark' : 'no food';
}
