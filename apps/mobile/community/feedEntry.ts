import type {
  CommunityComment,
  CommunityFeedItem,
  CommunitySearchContentHit,
  FeedTargetType,
} from '@velmora/client';

/** Something shared, as every list and page of the community holds it. */
export interface FeedEntry extends CommunityFeedItem {
  /** Its type and the id within that type; see `getFeedTargetKey`. */
  id: string;
  target_type: FeedTargetType;
  target_id: string;
}

/** So many of the latest comments come with an entry of the feed. */
export const COMMENTS_IN_LISTS = 5;

export const getFeedTargetKey = (targetType: string, targetId: string) => `${targetType}:${targetId}`;

/** What came without its record would be an empty card. */
export const toFeedEntries = (items: CommunityFeedItem[] = []) =>
  items.filter((item) => item?.record).map(toFeedEntry);

/** Checking in an exercise leaves a log. */
const kindOf = (told?: string) => (told === 'exercise_checkin' ? 'exercise_log' : told) as FeedTargetType;

export function toFeedEntry(item: CommunityFeedItem): FeedEntry {
  const target_type = kindOf(item.target_type || item.record.feed_type) || 'food_record';
  const target_id = String(item.target_id || item.record.id || '').trim();
  return { ...item, id: getFeedTargetKey(target_type, target_id), target_type, target_id };
}

/** A search answers with the record's fields beside the counts. */
export const hitAsEntry = (hit: CommunitySearchContentHit) => toFeedEntry({ ...hit, record: hit });

/** The first of each; pages overlap when something new was shared in between. */
export function dedupeFeedItems<Entry extends { id: string }>(entries: Entry[]) {
  const known = new Set<string>();
  return entries.filter(({ id }) => !known.has(id) && known.add(id));
}

/** Whatever else changed meanwhile, it is liked or not. */
export function withLike<Entry extends FeedEntry>(entry: Entry, liked: boolean): Entry {
  if (Boolean(entry.liked) === liked) return entry;
  return { ...entry, liked, like_count: Math.max(0, (entry.like_count ?? 0) + (liked ? 1 : -1)) };
}

/** An entry of a list, after its own page has brought it anew. */
export function withNews(entry: FeedEntry, { comments = [], record, ...post }: FeedEntry): FeedEntry {
  const byTime = [...comments].sort((a, b) => ((a.created_at ?? '') < (b.created_at ?? '') ? -1 : 1));
  return {
    ...entry,
    ...post,
    record: { ...entry.record, ...record, items: entry.record.items },
    comments: entry.comments && byTime.slice(-COMMENTS_IN_LISTS),
  };
}

/** The backend may count more comments than it sent, and old entries carry no count. */
export const commentCount = ({ comment_count, comments }: FeedEntry) =>
  comment_count || (comments?.length ?? 0);

export const withComment = (entry: FeedEntry, comment: CommunityComment): FeedEntry => ({
  ...entry,
  comments: [...(entry.comments ?? []), comment],
  comment_count: Math.max(entry.comment_count ?? 0, entry.comments?.length ?? 0) + 1,
});

/** Puts what the backend made of a comment in its place; without it the comment is taken back. */
export function settleComment(entry: FeedEntry, pendingId: string, comment?: CommunityComment): FeedEntry {
  const comments = entry.comments ?? [];
  // A reload in the meantime has brought the comments as they are.
  if (!comments.some(({ id }) => id === pendingId)) return entry;
  if (comment) return { ...entry, comments: comments.map((old) => (old.id === pendingId ? comment : old)) };
  return {
    ...entry,
    comments: comments.filter(({ id }) => id !== pendingId),
    comment_count: Math.max(0, (entry.comment_count ?? 0) - 1),
  };
}
