import type { CommunityFeedRecord, FeedTargetType, FoodRecordItemPayload } from '@velmora/client';
import { toTenth } from '@velmora/domain';
import { eatenAmount } from '@velmora/domain/eatenFood';
import { exerciseLogs } from '../body/exerciseLogs';
import { mainFirst, picturesOf, titleOf } from '../nutrition/meals';
import { publicFoods } from '../publicFood/publicFoods';
import { foodRecords } from '../records/foodRecords';
import { localTime } from '../server/clock';
import type { Context } from '../server/context';
import type { Collection, Stored } from '../server/store';
import { circlePosts } from './circlePosts';
import type { Target } from './targets';

/** One kind of thing that people share: where it is stored, and what the community reads of it. */
interface FeedKind<T extends object> {
  documents: Collection<T>;
  /** Which of them are for others at all. */
  open?: Partial<T>;
  /** Which of those the feed shows. */
  listed?: Partial<T>;
  /** Only what belongs on a card or a page for everybody. */
  record(document: Stored<T>): CommunityFeedRecord;
}

const eaten = (items: FoodRecordItemPayload[], nutrient: string) =>
  toTenth(items.reduce((sum, item) => sum + eatenAmount(item, nutrient), 0));

const kind = <T extends { created_at: string }>(fields: FeedKind<T>): FeedKind<any> => fields;

const kinds: Partial<Record<FeedTargetType, FeedKind<any>>> = {
  food_record: kind({
    documents: foodRecords,
    record: (meal) => ({
      title: titleOf(meal),
      description: meal.description,
      meal_type: meal.meal_type,
      diet_goal: meal.diet_goal,
      record_time: meal.record_time,
      image_path: picturesOf(meal)[0],
      image_paths: picturesOf(meal),
      total_calories: meal.total_calories,
      total_protein: meal.total_protein,
      total_carbs: meal.total_carbs,
      total_fat: meal.total_fat,
      total_weight_grams: meal.total_weight_grams,
      fiber: eaten(meal.items, 'fiber'),
      sugar: eaten(meal.items, 'sugar'),
      sodium_mg: eaten(meal.items, 'sodiumMg'),
      items: mainFirst(meal.items),
      entry_type: meal.entry_type,
    }),
  }),

  exercise_log: kind({
    documents: exerciseLogs,
    record: (log) => ({
      exercise_desc: log.exercise_desc,
      exercise_type: log.exercise_type,
      ai_reasoning: log.ai_reasoning,
      duration_min: log.duration_min,
      calories_burned: log.calories_burned,
      // The day that it counts to, at the time at which it was written down.
      record_time: `${log.recorded_on}${localTime(new Date(log.created_at)).slice(10)}+08:00`,
    }),
  }),

  circle_post: kind({
    documents: circlePosts,
    record: ({ title, body, image_urls, nutrition, meal_type, created_at }) => ({
      title,
      body,
      image_path: image_urls[0],
      image_paths: image_urls,
      image_urls,
      nutrition,
      ...nutrition,
      meal_type,
      record_time: created_at,
    }),
  }),

  campus_food: kind({
    documents: publicFoods,
    open: { review_status: 'approved' },
    listed: { type: 'campus' },
    record: (dish) => ({
      title: dish.food_name,
      description: dish.description ?? dish.user_notes,
      image_path: dish.image_path,
      image_paths: dish.image_paths,
      total_calories: dish.total_calories,
      total_protein: dish.total_protein,
      total_carbs: dish.total_carbs,
      total_fat: dish.total_fat,
      items: dish.items,
      school: dish.school_name,
      canteen: dish.canteen_name,
      price: dish.price,
      record_time: dish.created_at,
    }),
  }),
};

/** Something shared, with what the community reads of it. */
export interface FeedEntry {
  target: Target;
  created_at: string;
  record: CommunityFeedRecord;
}

export const FEED_TYPES = Object.keys(kinds) as FeedTargetType[];

export function findEntry(context: Context, type: FeedTargetType, id: string): FeedEntry | undefined {
  const found = kinds[type] && context.all(kinds[type].documents).find({ ...kinds[type].open, id });
  return found && asEntry(type, found);
}

export interface Wanted {
  authors?: string[];
  date?: string;
  /** Only those in which these words stand somewhere, be it where nobody reads them. */
  mentioning?: string;
  /** About how many will be read: asking for more again and again takes longer. */
  expected?: number;
}

/** All entries of a kind, the latest first; reads on only as far as somebody wants them. */
export function* entriesOf(
  context: Context,
  type: FeedTargetType,
  { authors, date, mentioning, expected = 30 }: Wanted,
) {
  const { documents, open, listed } = kinds[type]!;
  const wanted = { day: date, where: { ...open, ...listed }, owners: authors, mentioning };
  for (const document of context.all(documents).eachNewest(wanted, expected)) {
    yield asEntry(type, document);
  }
}

function asEntry(type: FeedTargetType, document: Stored<{ created_at: string }>): FeedEntry {
  const { id, user_id, created_at } = document;
  return {
    target: { target_type: type, target_id: id, target_owner_id: user_id },
    created_at,
    record: { id, feed_type: type, created_at, ...kinds[type]!.record(document) },
  };
}

export const titleOfEntry = ({ record }: FeedEntry) => record.title || record.body || record.exercise_desc;
