/*
 * Searches shared entries and people for one keyword and answers with a page of either. Both
 * searches run whatever the tab, because the answer carries both counts. Entries come from the
 * feed and people from the accounts, each limited to what the viewer may see or find, and likes
 * and comments are added at the end.
 */
import type {
  CommunityRoutes,
  CommunitySearchContentHit,
  CommunitySearchPage,
  CommunitySearchUserHit,
} from '@velmora/client';
import { accounts } from '../accounts/accounts';
import type { PersonalContext } from '../server/context';
import { firstOf, pageOf } from '../server/page';
import { oneOf, optional, text, type Unchecked } from '../server/readers';
import { visibleComments } from './comments';
import { likesOf, visibleEntries } from './feed';
import type { FeedEntry } from './feedKinds';
import { friendIds } from './friendships';
import { Viewer } from './viewer';

type Query = Unchecked<CommunityRoutes['GET /api/community/search']['query']>;

/** Nobody leafs further, and a word like "rice" stands in half of all meals. */
const MOST_HITS = 500;

export function searchCommunity(context: PersonalContext, query: Query): CommunitySearchPage {
  // Put into lower case once; `mentions` and `peopleNamed` lower only the other side and rely on
  // this.
  const keyword = text(query.keyword, '请输入 50 字以内的关键词', 50).toLowerCase();
  const viewer = new Viewer(context);
  // The feed is told the keyword and how many entries to expect, but `mentions` has the last word
  // on what counts as a hit.
  const candidates = visibleEntries(context, viewer, { mentioning: keyword, expected: MOST_HITS });
  const entries = firstOf(candidates, (entry) => mentions(entry, keyword), MOST_HITS);
  const people = peopleNamed(context, viewer, keyword);
  // `content_count` stops at `MOST_HITS`: with 800 matching entries it says 500. The count of
  // people has no such limit.
  const counts = { content_count: entries.length, user_count: people.length };
  // Without a tab, the content is shown.
  if (optional(query.tab, (tab) => oneOf(tab, ['content', 'users'])) === 'users') {
    return { ...counts, ...pageOf(people, query) };
  }
  const { list, has_more } = pageOf(entries, query);
  // Entries become hits after paging, so likes and comments are looked up just for those on the
  // page.
  return { ...counts, list: list.map((entry) => asHit(context, viewer, entry)), has_more };
}

/**
 * The keyword has to stand within a single field: "rice" finds the title "Fried Rice", but words
 * spread over title and description don't match. Missing fields are passed over.
 */
function mentions({ record }: FeedEntry, keyword: string) {
  const { title, description, body, exercise_desc, school, canteen } = record;
  return [title, description, body, exercise_desc, school, canteen].some((words) =>
    words?.toLowerCase().includes(keyword),
  );
}

function asHit(
  context: PersonalContext,
  viewer: Viewer,
  { target, record }: FeedEntry,
): CommunitySearchContentHit {
  // The author is the owner of the target, so `is_mine` is judged by that id too.
  const { target_type, target_id, target_owner_id } = target;
  const { title, description, body, exercise_desc, image_path, image_paths, record_time, created_at } =
    record;
  return {
    target_type,
    target_id,
    author: viewer.person(target_owner_id),
    is_mine: viewer.isMe(target_owner_id),
    ...likesOf(context, viewer, target_id),
    comment_count: visibleComments(context, viewer, target_id).length,
    ...{ title, description, body, exercise_desc, image_path, image_paths, record_time, created_at },
  };
}

/** People who may be found, by a part of their name. */
function peopleNamed(context: PersonalContext, viewer: Viewer, keyword: string): CommunitySearchUserHit[] {
  // Loaded once as a set, so that marking friends needs no query for each account.
  const friends = new Set(friendIds(context));
  // The name is compared first, so the viewer is asked just about accounts that match.
  return context
    .all(accounts)
    .list()
    .filter(({ id, nickname }) => nickname.toLowerCase().includes(keyword) && viewer.finds(id))
    .map(({ id }) => ({ ...viewer.person(id)!, is_self: viewer.isMe(id), is_friend: friends.has(id) }));
}
