/*
 * Defines the choices for filtering the feed and turns them into a query and a short summary.
 * Stored preferences enter through `toFeedFilters`, which replaces unknown values with defaults,
 * so the other functions can rely on valid ones. Two rules run through query and summary alike: a
 * chosen friend overrides the scope, and meal and goal count only for content that has them.
 */
import type { CommunityFeedFilters } from '@velmora/client';

/**
 * The order matters here and in the lists below: the first option is the default that `known`
 * falls back to.
 */
export const FEED_SORT_OPTIONS = [
  { value: 'latest', label: '最新' },
  { value: 'recommended', label: '推荐' },
  { value: 'hot', label: '高赞' },
  { value: 'balanced', label: '均衡' },
] as const;

export const FEED_CONTENT_TYPE_OPTIONS = [
  { value: 'all', label: '全部内容' },
  { value: 'food_record', label: '饮食' },
  { value: 'exercise_log', label: '运动' },
  { value: 'campus_food', label: '校园食堂' },
  { value: 'circle_post', label: '自定义' },
] as const;

export const FEED_MEAL_OPTIONS = [
  { value: 'all', label: '全部餐次' },
  { value: 'breakfast', label: '早餐' },
  { value: 'lunch', label: '午餐' },
  { value: 'dinner', label: '晚餐' },
  { value: 'afternoon_snack', label: '加餐' },
] as const;

export const FEED_DIET_GOAL_OPTIONS = [
  { value: 'all', label: '全部目标' },
  { value: 'fat_loss', label: '减脂' },
  { value: 'muscle_gain', label: '增肌' },
  { value: 'maintain', label: '维持' },
] as const;

/** The backend calls the entries of friends "all". */
export const FEED_AUTHOR_SCOPE_OPTIONS = [
  { value: 'public', label: '全部公开' },
  { value: 'all', label: '仅好友' },
  { value: 'priority', label: '特别关注' },
] as const;

/**
 * Works because the lists are declared `as const`; each value stays a literal, so a new option
 * widens the type by itself.
 */
type ValueOf<Options extends readonly { value: string }[]> = Options[number]['value'];

export interface FeedFilterPreferences {
  sortBy: ValueOf<typeof FEED_SORT_OPTIONS>;
  contentType: ValueOf<typeof FEED_CONTENT_TYPE_OPTIONS>;
  mealType: ValueOf<typeof FEED_MEAL_OPTIONS>;
  dietGoal: ValueOf<typeof FEED_DIET_GOAL_OPTIONS>;
  authorScope: ValueOf<typeof FEED_AUTHOR_SCOPE_OPTIONS>;
  /** A friend whose entries alone are shown, whatever the scope; empty for none. */
  authorId: string;
  /**
   * Stored beside the id so that the summary can name the friend without a request; it is not part
   * of the query.
   */
  authorName: string;
}

/** What was stored, as far as it still means something. */
export function toFeedFilters(stored: unknown): FeedFilterPreferences {
  // `Object` turns null or undefined into an empty object, so with nothing stored each field gets
  // its default instead of throwing.
  const given = Object(stored) as Record<string, unknown>;
  const text = (value: unknown) => String(value ?? '').trim();
  return {
    sortBy: known(FEED_SORT_OPTIONS, given.sortBy),
    contentType: known(FEED_CONTENT_TYPE_OPTIONS, given.contentType),
    mealType: known(FEED_MEAL_OPTIONS, given.mealType),
    dietGoal: known(FEED_DIET_GOAL_OPTIONS, given.dietGoal),
    authorScope: known(FEED_AUTHOR_SCOPE_OPTIONS, given.authorScope),
    authorId: text(given.authorId),
    authorName: text(given.authorName),
  };
}

function known<Value extends string>(options: readonly { value: Value }[], given: unknown) {
  // "by luck" as a sort order matches no option and becomes "latest". The comparison is strict, so
  // a value of another type falls back too.
  return (options.find(({ value }) => value === given) ?? options[0]!).value;
}

/**
 * The author fields that lift every limit on whose entries are shown. All three belong together,
 * because a leftover `authorId` would outweigh the public scope.
 */
export const EVERYBODY = { authorScope: 'public', authorId: '', authorName: '' } as const;

/** Only meals and posts belong to a meal of the day and to a goal. */
export const hasMeals = ({ contentType }: FeedFilterPreferences) =>
  contentType !== 'exercise_log' && contentType !== 'campus_food';

export function feedQueryParams(filters: FeedFilterPreferences, priorityIds: string[]): CommunityFeedFilters {
  const { sortBy, contentType, mealType, dietGoal, authorScope, authorId } = filters;
  // A meal chosen earlier stays in the preferences but is left out of the query while the content
  // is exercise or campus food, and counts again once the content is changed back.
  const withMeals = hasMeals(filters);
  return {
    sort_by: sortBy,
    content_type: contentType,
    meal_type: withMeals && mealType !== 'all' ? mealType : undefined,
    diet_goal: withMeals && dietGoal !== 'all' ? dietGoal : undefined,
    author_scope: authorId ? 'all' : authorScope,
    author_id: authorId || undefined,
    priority_author_ids: !authorId && authorScope === 'priority' ? priorityIds : undefined,
  };
}

/** What narrows the feed, in at most two words; nothing when nothing does. */
export function filterSummary(filters: FeedFilterPreferences) {
  const { sortBy, contentType, mealType, dietGoal, authorScope, authorId, authorName } = filters;
  // Compares with the defaults of the option lists by hand, so changing which option comes first
  // there means changing this too.
  const isOpen =
    [contentType, mealType, dietGoal].every((value) => value === 'all') &&
    sortBy === 'latest' &&
    authorScope === 'public' &&
    !authorId;
  if (isOpen) return undefined;

  const withMeals = hasMeals(filters);
  // The order is the ranking, since only the first two that apply are kept. Hot meals for lunch
  // give "高赞 · 饮食" and drop the lunch, while lunch alone gives "午餐 · 全部公开", because the author
  // part is there in every case.
  const parts = [
    sortBy !== 'latest' && labelOf(FEED_SORT_OPTIONS, sortBy),
    contentType !== 'all' && labelOf(FEED_CONTENT_TYPE_OPTIONS, contentType),
    withMeals && mealType !== 'all' && labelOf(FEED_MEAL_OPTIONS, mealType),
    withMeals && dietGoal !== 'all' && labelOf(FEED_DIET_GOAL_OPTIONS, dietGoal),
    authorId ? authorName || '指定作者' : labelOf(FEED_AUTHOR_SCOPE_OPTIONS, authorScope),
  ];
  return parts.filter(Boolean).slice(0, 2).join(' · ');
}

const labelOf = (options: readonly { value: string; label: string }[], wanted: string) =>
  options.find(({ value }) => value === wanted)?.label;
