/*
 * Turns the text of a link into the screens to open, without navigating itself. Five checks run
 * one after another, and each adds at most one destination, so the result holds no kind twice.
 * openLinks relies on the kind as the key of its waiting list and opens the entries in the order
 * given here. A link that matches nothing gives an empty list.
 */
import { decode, inviteCodeIn, queryPairs, splitOnce } from '../shared/navigation/linkQuery';
import type { Routes } from '../shared/navigation/routes';

type LinkRoute =
  | 'About'
  | 'Recipes'
  | 'AnalyzeHistory'
  | 'HealthProfileView'
  | 'Expiry'
  | 'InviteFriends'
  | 'PrivateChat'
  | 'ProfileSettings'
  | 'RecordDetail';

export interface LinkDestination {
  /** A newer link of the same kind takes the place of one that still waits. */
  kind: 'page' | 'invite' | 'chat' | 'profile' | 'record';
  route: LinkRoute;
  /**
   * The type doesn't tie these to the route beside them, so each push below has to pair them
   * correctly.
   */
  params?: Routes[LinkRoute];
}

/**
 * The first row with a matching mark wins. Marks are written in lower case because they are
 * compared with the lower-cased link.
 */
const pages: [route: LinkRoute, marks: string[]][] = [
  ['About', ['about']],
  ['Recipes', ['/recipes', 'favorite-recipes']],
  ['AnalyzeHistory', ['analyze-history', 'analyze_history', 'analysis-history', 'analysis_history']],
  ['HealthProfileView', ['health-profile-view', 'health_profile_view', '/health-profile']],
  ['Expiry', ['food-expiry', '/expiry']],
];

/** What a link opens, in this order. Links are known by what they contain, so one may open several screens. */
export function linkDestinations(link: string): LinkDestination[] {
  const text = link.toLowerCase();
  // Cut from the link as it came, since ids and invite codes would lose their capitals in the
  // lower-cased text.
  const query = splitOnce(link, '?')[1] ?? '';
  const found: LinkDestination[] = [];

  const page = pages.find(([, marks]) => marks.some((mark) => text.includes(mark)));
  if (page) found.push({ kind: 'page', route: page[0] });

  const fi = extractInviteCodeFromUrl(link);
  if (fi) found.push({ kind: 'invite', route: 'InviteFriends', params: { fi } });

  const friend = /private[-_]chat/.test(text) && firstOf(query, 'user_id', 'userId', 'uid');
  if (friend) {
    const nickname = firstOf(query, 'nickname', 'name');
    found.push({
      kind: 'chat',
      route: 'PrivateChat',
      params: { userId: friend, ...(nickname && { nickname }) },
    });
  }

  const userId = text.includes('profile') && firstOf(query, 'pf', 'user_id', 'userId', 'uid');
  if (userId) found.push({ kind: 'profile', route: 'ProfileSettings', params: { userId } });

  const recordId = extractFoodRecordIdFromUrl(link);
  if (recordId) found.push({ kind: 'record', route: 'RecordDetail', params: { recordId } });
  return found;
}

function extractInviteCodeFromUrl(link: string) {
  const query = splitOnce(link, '?')[1];
  return query !== undefined && link.toLowerCase().includes('/invite') ? inviteCodeIn(query) : '';
}

function extractFoodRecordIdFromUrl(link: string) {
  if (!/food-record|record-detail/i.test(link)) return '';
  const [path, query = ''] = splitOnce(link, '?');
  // For /food-record/R%202 this takes "R%202", which decodes to "R 2". An id in the query goes
  // before it.
  const [, inPath = ''] = /(?:food-record|record-detail)\/([^/?#]+)/i.exec(path) ?? [];
  return firstOf(query, 'record_id', 'recordId', 'rid') || decode(inPath);
}

/** The first of these keys that has a value; of a repeated key the last one counts. */
function firstOf(query: string, ...keys: string[]) {
  const values = new Map(queryPairs(query).map(({ key, value }) => [key, value]));
  // An empty value counts as absent, so record_id=&rid=R1 gives R1.
  return keys.map((key) => values.get(key)).find(Boolean);
}
