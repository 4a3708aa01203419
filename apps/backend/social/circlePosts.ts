/*
 * Creates and changes the posts people write for the feed. Both ways in pass the untrusted body
 * through read, which checks lengths, pictures and nutrition and builds a new object, so unknown
 * fields never reach the store. Publishing adds the meal and the time; changing leaves those as
 * they were.
 */
import type { CirclePostNutrition, CirclePostRoutes, MealType } from '@velmora/client';
import { mealAt } from '../records/mealTime';
import { picture } from '../server/addresses';
import type { PersonalContext } from '../server/context';
import { list, number, optional, text, type Unchecked } from '../server/readers';
import { refuse } from '../server/refusal';
import { collection } from '../server/store';

type Given = Unchecked<CirclePostRoutes['POST /api/community/posts']['body']>;

interface CirclePost {
  title: string;
  body: string;
  image_urls: string[];
  nutrition: CirclePostNutrition;
  /** The meal at whose time it was written: by this the feed is filtered. */
  meal_type: MealType;
  created_at: string;
}

export const circlePosts = collection<CirclePost>('circle_posts', { missing: '动态不存在或已被删除' });

export function publishPost(context: PersonalContext, given: Given) {
  return context.own(circlePosts).put({
    ...read(given),
    meal_type: mealAt(context.now),
    created_at: context.now.toISOString(),
  });
}

export function changePost(context: PersonalContext, id: string, given: Given) {
  // need looks among one's own posts only, so somebody else's id is refused as not found. The
  // checked fields are spread last and replace the old ones as a whole: a body that leaves out the
  // title empties it.
  return context.own(circlePosts).put({ ...context.own(circlePosts).need(id), ...read(given) });
}

/**
 * Serves as upper limits and as the list of accepted keys at once. Required makes the compiler ask
 * for a limit when the type gains a field.
 */
const MOST: Required<CirclePostNutrition> = {
  total_calories: 20_000,
  total_protein: 2000,
  total_carbs: 5000,
  total_fat: 2000,
  fiber: 2000,
  sugar: 2000,
  sodium_mg: 50_000,
  total_weight_grams: 50_000,
};

function read(given: Given) {
  const post = {
    title: words(given.title, 120, '标题最多 120 字'),
    body: words(given.body, 2000, '正文最多 2000 字'),
    image_urls: list(given.image_urls ?? [], picture, 3),
  };
  // Nutrition alone doesn't make a post.
  if (!post.title && !post.body && !post.image_urls.length) throw refuse(400, '请输入动态内容');
  return { ...post, nutrition: readNutrition(given.nutrition) };
}

const words = (value: unknown, longest: number, refusal: string) =>
  optional(value, (given) => text(given, refusal, longest)) ?? '';

function readNutrition(value: unknown): CirclePostNutrition {
  // Object() turns null or undefined into an empty object, so a post without nutrition can be read
  // like any other.
  const given = Object(value) as Record<string, unknown>;
  const read = Object.entries(MOST).map(([key, most]) => [
    key,
    optional(given[key], (amount) =>
      number(amount, { least: 0, most, refusal: '营养数值有误，请检查后重试' }),
    ),
  ]);
  // Drops what wasn't given but keeps 0, which is a real value.
  return Object.fromEntries(read.filter(([, amount]) => amount !== undefined));
}
