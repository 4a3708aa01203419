/*
 * Answers the queries on the food library: one food, the searchable list, a person's own foods and
 * the collected ones. A list starts from the foods the viewer may see, passes the filters built
 * from the query, is sorted and cut to a page, and is then dressed by presenter with sharer,
 * opinions and insight. Opinions are gathered late, since they cost a look at likes, collections
 * and comments.
 */
import type { PublicFoodItem, PublicFoodQueryFields } from '@velmora/client';
import { normalizeNumber } from '@velmora/domain';
import { strengthsOf } from '../nutrition/strengths';
import type { Context, PersonalContext } from '../server/context';
import { pageOf } from '../server/page';
import { flag, number, oneOf, optional, text, type Unchecked } from '../server/readers';
import { Viewer } from '../social/viewer';
import { collected } from './collected';
import { opinions } from './opinions';
import { isCampusDish, isVisible, needFood, publicFoods, type StoredFood } from './publicFoods';

type Query = Unchecked<PublicFoodQueryFields>;

/** A food with its sharer and what people think of it. */
function presenter(context: Context, viewer: Viewer, foodId?: string) {
  // Gathered once, when the presenter is made: for one food if its id is given, otherwise for all.
  // Lists that present many foods should share one presenter.
  const opinionsOf = opinions(context, viewer, foodId);
  // revisions is taken out here so that the history doesn't travel with the food.
  return ({ revisions, ...food }: StoredFood): PublicFoodItem => ({
    ...food,
    ...opinionsOf(food.id),
    author: viewer.person(food.user_id),
    insight: strengthsOf(food.items),
    is_campus_food: isCampusDish(food),
    ...(isCampusDish(food) && { campus_location_text: placeText(food) }),
    published_at: food.created_at,
  });
}

/**
 * Missing parts leave no gap: a school, a canteen and a window give two separators.
 */
export const placeText = (food: StoredFood) =>
  [food.school_name, food.campus_name, food.canteen_name, food.floor, food.window_name]
    .filter(Boolean)
    .join(' · ');

export function oneFood(context: PersonalContext, id: string) {
  const viewer = new Viewer(context);
  return presenter(context, viewer, id)(needFood(context, viewer, id));
}

/** What everybody may find, as far as this person sees it. */
export const visibleFoods = (context: Context, viewer: Viewer) =>
  context
    .all(publicFoods)
    .list({ where: { review_status: 'approved' } })
    .filter((food) => isVisible(viewer, food));

export function foodsOfLibrary(context: PersonalContext, query: Query) {
  const viewer = new Viewer(context);
  // Each filter reads its part of the query once, before any food is looked at.
  const isWanted = [kindFilter(query), placeFilter(query), wordFilter(query), figureFilter(query)];
  // filter made a new array, so sorting it in place below leaves the store's list alone.
  const wanted = visibleFoods(context, viewer).filter((food) => isWanted.every((filter) => filter(food)));
  const sort = optional(query.sort_by, (value) => oneOf(value, SORTS)) ?? 'latest';
  const { list, has_more } = pageOf(inOrder(context, viewer, sort, wanted.sort(latestFirst)), query);
  // Just the foods of this page are presented, each with opinions gathered for it alone.
  return { list: list.map((food) => presenter(context, viewer, food.id)(food)), has_more };
}

/** Only an order that follows what people think needs to know it of every food. */
function inOrder(context: Context, viewer: Viewer, sort: (typeof SORTS)[number], foods: StoredFood[]) {
  if (sort === 'latest') return foods;
  const opinionsOf = sort === 'hot' || sort === 'rating' ? opinions(context, viewer) : () => ({});
  const ranked = foods.map((food) => ({ food, rank: ranks[sort]({ ...food, ...opinionsOf(food.id) }) }));
  // Two dishes without calories both rank -Infinity, and their difference is NaN. `|| 0` makes
  // that a tie, and as the sort is stable, ties stay latest first.
  return ranked.sort((a, b) => b.rank - a.rank || 0).map(({ food }) => food);
}

/**
 * No check of review_status here: sharers also see what is pending or rejected.
 */
export function ownFoods(context: PersonalContext) {
  const foods = context.own(publicFoods).list();
  return { list: foods.map(presenter(context, new Viewer(context))).sort(latestFirst) };
}

/** The last collected first. */
export function collectedFoods(context: PersonalContext) {
  const viewer = new Viewer(context);
  // Collections whose food is gone are dropped by the flatMap, and those the viewer may no longer
  // see by the filter.
  const foods = context
    .own(collected)
    .newest({ limit: 1000 })
    .flatMap(({ target_id }) => context.all(publicFoods).get(target_id) ?? [])
    .filter((food) => isVisible(viewer, food));
  return { list: foods.map(presenter(context, viewer)) };
}

type Filter = (food: StoredFood) => boolean;

function kindFilter(query: Query): Filter {
  // is_campus_food decides if sent, even as false. Otherwise a type other than campus asks for the
  // rest, and neither means both kinds.
  const campus =
    optional(query.is_campus_food, flag) ?? optional(query.type, (value) => text(value) === 'campus');
  // false here filters nothing, whereas false for suitable_for_fat_loss asks for the foods not
  // marked so.
  const highlight = optional(query.is_campus_highlight, flag);
  const forFatLoss = optional(query.suitable_for_fat_loss, flag);
  return (food) =>
    (campus === undefined || isCampusDish(food) === campus) &&
    (!highlight || Boolean(food.user_tags?.includes('招牌菜'))) &&
    (forFatLoss === undefined || Boolean(food.suitable_for_fat_loss) === forFatLoss);
}

const PLACES = [
  'city',
  'school_name',
  'canteen_name',
  'school_id',
  'campus_id',
  'canteen_id',
  'window_id',
] as const;

function placeFilter(query: Query): Filter {
  // Fields left empty drop out; the others must equal the stored value exactly, and all of them
  // must match.
  const wanted = PLACES.flatMap((field) => {
    const place = optional(query[field], (value) => text(value));
    return place ? [[field, place] as const] : [];
  });
  // false finds the foods without a position, undefined finds both.
  const located = optional(query.has_location, flag);
  return (food) =>
    wanted.every(([field, place]) => food[field] === place) &&
    (located === undefined || (food.latitude !== undefined) === located);
}

/** The field is named after merchants, but people type dishes and windows just as well. */
function wordFilter({ merchant_name }: Query): Filter {
  const words = optional(merchant_name, (value) => text(value, '搜索词过长', 100))
    ?.toLowerCase()
    .split(/\s+/);
  return (food) => {
    // Each word may match in a different field, so "葱油 老巷" finds 葱油拌面 at 老巷小馆. The line breaks
    // between the names keep a word from matching across two of them.
    const names = [food.food_name, food.merchant_name, food.school_name, food.canteen_name, food.window_name];
    const searched = names.join('\n').toLowerCase();
    return !words || words.every((word) => searched.includes(word));
  };
}

function figureFilter(query: Query): Filter {
  const least = optional(query.min_calories, (value) => number(value)) ?? -Infinity;
  const most = optional(query.max_calories, (value) => number(value)) ?? Infinity;
  // Both bounds are inclusive. Missing calories count as 0, so such a food passes an upper limit
  // but fails a lower one above 0.
  return ({ total_calories = 0 }) => total_calories >= least && total_calories <= most;
}

type Rank = (food: PublicFoodItem) => number;

const ranks = {
  // 2 likes, 1 collection and 3 comments give 6 + 4 + 6 = 16.
  hot: (food) =>
    3 * normalizeNumber(food.like_count) +
    4 * normalizeNumber(food.collection_count) +
    2 * normalizeNumber(food.comment_count),
  rating: (food) => normalizeNumber(food.avg_rating),
  high_protein: (food) => normalizeNumber(food.total_protein),
  // Without figures a dish is not light, only unknown.
  low_calorie: (food) => -(food.total_calories || Infinity),
  // Protein for the money: 30 at a price of 15 gives 2. Without a price the rank is 0, which also
  // avoids dividing by zero.
  value: (food) => (food.price ? normalizeNumber(food.total_protein) / food.price : 0),
} satisfies Record<string, Rank>;

/**
 * Apart from latest, which inOrder returns early, each name needs its entry in ranks.
 */
const SORTS = ['latest', 'hot', 'rating', 'high_protein', 'low_calorie', 'value'] as const;

type Dated = Pick<PublicFoodItem, 'created_at'>;

/**
 * ISO timestamps of the same form sort as text in the order of time.
 */
const latestFirst = (a: Dated, b: Dated) => b.created_at!.localeCompare(a.created_at!);
