import type { FoodRecordItem, FoodRecordTotals } from './foodRecord';
import type { StoredMealType } from './mealType';
import type { Person } from './person';

export type FeedTargetType = 'food_record' | 'exercise_log' | 'campus_food' | 'circle_post';

/** One entry of the community. */
export interface CommunityFeedItem {
  /** What is liked and commented on; `record.feed_type` and `record.id` count when they are missing. */
  target_type?: FeedTargetType;
  target_id?: string;
  record: CommunityFeedRecord;
  author?: Partial<Person>;
  is_mine?: boolean;
  liked?: boolean;
  like_count?: number;
  comment_count?: number;
  /** The latest ones. */
  comments?: CommunityComment[];
}

/** What a circle post says about a meal. */
export interface CirclePostNutrition extends Partial<FoodRecordTotals> {
  fiber?: number;
  sugar?: number;
  sodium_mg?: number;
}

/** What was shared. Which fields are filled depends on its kind. */
export interface CommunityFeedRecord extends CirclePostNutrition {
  id?: string;
  feed_type?: FeedTargetType;
  title?: string;
  description?: string;
  record_time?: string;
  created_at?: string;
  image_path?: string;
  image_paths?: string[];

  /** Of a meal. */
  meal_type?: StoredMealType;
  diet_goal?: string;
  insight?: string;
  items?: CommunityFeedFood[];
  entry_type?: string;
  source_task_id?: string;
  recipe_id?: string;

  /** Of a circle post. */
  body?: string;
  image_urls?: string[];
  nutrition?: CirclePostNutrition;

  /** Of an exercise. */
  exercise_desc?: string;
  exercise_type?: string;
  ai_reasoning?: string;
  duration_min?: number;
  calories_burned?: number;

  /** Of a campus dish. */
  school?: string;
  canteen?: string;
  price?: number;
}

export interface CommunityFeedFood extends FoodRecordItem {
  source_label?: string;
}

export interface CommunityComment {
  id: string;
  user_id?: string;
  nickname?: string;
  avatar?: string;
  content?: string;
  created_at?: string;
  target_type?: FeedTargetType;
  target_id?: string;
  /** The target, when that is a food record. */
  record_id?: string;
  /** The comment below which a reply stands. */
  parent_comment_id?: string;
  reply_to_user_id?: string;
  reply_to_nickname?: string;
}

/** A found entry: its record and its counts side by side. */
export type CommunitySearchContentHit = Partial<Omit<CommunityFeedItem, 'record' | 'comments'>> &
  Pick<
    CommunityFeedRecord,
    | 'title'
    | 'description'
    | 'body'
    | 'exercise_desc'
    | 'image_path'
    | 'image_paths'
    | 'record_time'
    | 'created_at'
  >;

export interface CommunitySearchUserHit extends Person {
  is_self?: boolean;
  is_friend?: boolean;
}
