/*
 * Serves the community feed, the page of a single entry and the likes of a target. For a list,
 * wantedEntries turns the query into filters, visibleEntries merges the kinds and drops what the
 * viewer may not see, inOrder passes the stream on or ranks it, and pageOf takes the page from it.
 * What is left goes through feedItem, which adds author, likes and comments, and is then cut down
 * to a card. One Viewer is made per request and handed down, so entries, comments and people are
 * judged for the same person.
 */
import type {
  CommunityComment,
  CommunityFeedItem,
  CommunityFeedPage,
  CommunityFeedQueryFields,
  FeedTargetType,
} from '@velmora/client';
import { strengthsOf } from '../nutrition/strengths';
import type { Context, PersonalContext } from '../server/context';
import { pageOf } from '../server/page';
import { day, flag, number, oneOf, optional, text, type Unchecked } from '../server/readers';
import { refuse } from '../server/refusal';
import { asShown, visibleComments } from './comments';
import { entriesOf, FEED_TYPES, type FeedEntry, findEntry, type Wanted } from './feedKinds';
import { inOrder, RANKED, SORTS } from './feedOrder';
import { friendIds } from './friendships';
import { likesByTarget } from './likes';
import { newestFirst } from './newestFirst';
import { Viewer } from './viewer';

type Query = Unchecked<CommunityFeedQueryFields>;

export function feedPage(context: Context, query: Query): CommunityFeedPage {
  const viewer = new Viewer(context);
  const sort = optional(query.sort_by, (value) => oneOf(value, SORTS)) ?? 'latest';
  // A ranked sort reads up to RANKED entries before it can answer, so the store is told to expect
  // as many. Undefined lets entriesOf fall back to its 30.
  const expected = sort === 'latest' ? undefined : RANKED;
  // wantedEntries is a generator: in the latest order nothing is read here, and its query fields
  // are not even checked until the first entry is drawn.
  const entries = inOrder(context, sort, wantedEntries(context, viewer, query, expected));
  const { list, has_more } = pageOf(entries, query);
  const withComments = optional(query.include_comments, flag) ?? true;
  // The cut is made from the end: of 8 comments the default keeps the last 5, while comment_count
  // still says 8.
  const most = optional(query.comments_limit, (value) => number(value, { least: 0, most: 50 })) ?? 5;
  return {
    list: list.map((entry) => {
      const { comments = [], ...item } = feedItem(context, viewer, entry);
      return {
        ...item,
        record: asCard(item.record),
        ...(withComments && { comments: comments.slice(-most) }),
      };
    }),
    has_more,
  };
}

/** One entry whole, for its own page. */
export function entryOnItsPage(context: PersonalContext, type: unknown, id: string) {
  const viewer = new Viewer(context);
  const item = feedItem(context, viewer, needEntry(context, viewer, type, id));
  // Comments a, b and c, where c answers a, come out as a, c, b.
  return { ...item, comments: inThreads(item.comments) };
}

/** Replies stand below the comment that began their conversation. */
const inThreads = (comments: CommunityComment[] = []) =>
  comments
    .filter((comment) => !comment.parent_comment_id)
    .flatMap((first) => [first, ...comments.filter((reply) => reply.parent_comment_id === first.id)]);

/** For ids from outside: what somebody may not see is as good as missing. */
export function needEntry(context: Context, viewer: Viewer, type: unknown, id: string) {
  // findEntry applies the kind's open condition but not its listed one: a dish that is not
  // approved is missing even for its owner, while an approved one that is not of the campus can
  // still be opened by its id.
  const entry = findEntry(context, oneOf(type, FEED_TARGETS), id);
  if (!entry || !viewer.seesEntriesOf(entry.target.target_owner_id))
    throw refuse(404, '动态不存在或已被删除');
  return entry;
}

const FEED_TARGETS: FeedTargetType[] = ['food_record', 'exercise_log', 'campus_food', 'circle_post'];

/** Everything that this person may see, the latest first. */
export function* visibleEntries(
  context: Context,
  viewer: Viewer,
  { types = FEED_TYPES, ...wanted }: { types?: FeedTargetType[] } & Wanted = {},
) {
  for (const entry of newestFirst(types.map((type) => entriesOf(context, type, wanted)))) {
    // Checked after the merge, so hidden entries are read and dropped; more may be read than the
    // page shows.
    if (viewer.seesEntriesOf(entry.target.target_owner_id)) yield entry;
  }
}

function* wantedEntries(context: Context, viewer: Viewer, query: Query, expected?: number) {
  const type = optional(query.content_type, (value) => oneOf(value, ['all', ...FEED_TARGETS] as const));
  const types = FEED_TYPES.filter((known) => !type || type === 'all' || type === known);
  const authors = wantedAuthors(context, query);
  const isWanted = [mealFilter(query), goalFilter(query)];
  const date = optional(query.date, day);
  // What few people eat or aim at is far apart, and the store passes over the others faster.
  const mentioning = optional(query.diet_goal, (value) => text(value));
  for (const entry of visibleEntries(context, viewer, { types, authors, date, mentioning, expected })) {
    // The goal's words may stand anywhere in a document that the store returns for them, so
    // goalFilter still compares the field itself.
    if (isWanted.every((filter) => filter(entry))) yield entry;
  }
}

function wantedAuthors(context: Context, query: Query) {
  const scope = optional(query.author_scope, (value) => oneOf(value, ['public', 'all', 'priority'] as const));
  // A chosen author needs no scope.
  const chosen = optional(query.author_id, (value) => text(value));
  if (chosen) return [chosen];
  // Undefined sets no limit on authors. A guest gets this for any scope, having no account whose
  // friends could be looked up.
  if (!context.user || !scope || scope === 'public') return undefined;
  if (scope === 'all') return friendIds(context.as(context.user));
  // These ids come from the client and only narrow the choice; visibleEntries still asks the
  // viewer about the owner.
  return optional(query.priority_author_ids, (value) => text(value).split(',')) ?? [];
}

type Filter = (entry: FeedEntry) => boolean;

const SNACKS = ['morning_snack', 'afternoon_snack', 'evening_snack'];

function mealFilter({ meal_type }: Query): Filter {
  const wanted = optional(meal_type, (value) => text(value));
  if (!wanted) return () => true;
  // The app offers one choice for all snacks.
  const meals = SNACKS.includes(wanted) ? SNACKS : [wanted];
  // Exercise and campus dishes carry no meal_type, so choosing a meal leaves them out.
  return ({ record }) => meals.includes(record.meal_type ?? '');
}

function goalFilter({ diet_goal }: Query): Filter {
  const wanted = optional(diet_goal, (value) => text(value));
  return ({ record }) => !wanted || record.diet_goal === wanted;
}

function feedItem(context: Context, viewer: Viewer, entry: FeedEntry): CommunityFeedItem {
  const { target_type, target_id, target_owner_id } = entry.target;
  // Read once for both the count and the list, so comment_count covers just what this viewer sees
  // and may differ between two people.
  const comments = visibleComments(context, viewer, target_id);
  const is_mine = viewer.isMe(target_owner_id);
  return {
    target_type,
    target_id,
    record: {
      ...entry.record,
      // What the diary says below a meal rests on its owner's health profile.
      insight: strengthsOf(entry.record.items),
      // How an exercise was estimated tells its owner's weight and pulse.
      ai_reasoning: is_mine ? entry.record.ai_reasoning : undefined,
    },
    author: viewer.person(target_owner_id),
    is_mine,
    ...likesOf(context, viewer, target_id),
    comment_count: comments.length,
    comments: comments.map((comment) => asShown(viewer, comment)),
  };
}

export function likesOf(context: Context, viewer: Viewer, target_id: string) {
  const people = likesByTarget(context, { target_id }).get(target_id);
  return { liked: people?.has(viewer.id ?? '') ?? false, like_count: people?.size ?? 0 };
}

/** Lists need the name, picture and energy of a food; all its nutrients would make them ten times longer. */
function asCard(record: CommunityFeedItem['record']) {
  // A record without items stays without them, and a food of unknown energy shows 0.
  const items = record.items?.map(({ name, image_path, nutrients }) => ({
    name,
    image_path,
    nutrients: { calories: nutrients?.calories ?? 0 },
  }));
  return { ...record, items };
}
