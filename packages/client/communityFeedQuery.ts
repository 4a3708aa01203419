import type { FeedTargetType } from '@velmora/domain/records/communityFeed';
import type { MealType } from '@velmora/domain/records/mealType';

/** Which entries the feed shows; what is left out doesn't narrow it. */
export interface CommunityFeedFilters {
  meal_type?: MealType;
  diet_goal?: 'fat_loss' | 'muscle_gain' | 'maintain';
  sort_by?: 'latest' | 'recommended' | 'hot' | 'balanced';
  content_type?: 'all' | FeedTargetType;
  /** Everybody's public entries, those of friends, or those of specially followed people. */
  author_scope?: 'public' | 'all' | 'priority';
  author_id?: string;
  priority_author_ids?: string[];
}

export interface CommunityFeedQuery {
  offset?: number;
  limit?: number;
  includeComments?: boolean;
  commentsLimit?: number;
  date?: string;
  params?: CommunityFeedFilters;
}

export interface CommunityFeedQueryFields extends Omit<CommunityFeedFilters, 'priority_author_ids'> {
  offset: number;
  limit: number;
  include_comments: boolean;
  comments_limit: number;
  date?: string;
  priority_author_ids?: string;
}

/** The query of both feeds, for members and for guests. */
export function buildCommunityFeedQuery(query: CommunityFeedQuery = {}): CommunityFeedQueryFields {
  const { priority_author_ids, ...filters } = query.params ?? {};
  return {
    offset: query.offset ?? 0,
    limit: query.limit ?? 20,
    include_comments: query.includeComments ?? true,
    comments_limit: query.commentsLimit ?? 5,
    date: query.date,
    ...filters,
    priority_author_ids: priority_author_ids?.join(','),
  };
}
