import type { BlockedUser, FriendRequest, Person } from '@velmora/client';
import { todayKey } from '@velmora/domain';
import { formatShortDate, readTime, recentAge } from '../../shared/dateTexts';
import { pendingRequests, requestStatus } from '../../shared/people/friendRequests';

export interface FriendLists {
  friends: Person[];
  received: FriendRequest[];
  sent: FriendRequest[];
  blocks: BlockedUser[];
}

export type FriendTab = keyof FriendLists;

export const friendTabs = [
  { key: 'friends', label: '好友列表' },
  { key: 'received', label: '收到请求' },
  { key: 'sent', label: '我发起的' },
  { key: 'blocks', label: '黑名单' },
] as const satisfies { key: FriendTab; label: string }[];

/** The tab a link or another page asks for. */
export const tabNamed = (name?: string): FriendTab =>
  friendTabs.find(({ key }) => key === name)?.key ?? 'friends';

/** Somebody in one of the lists, with what their row needs of them. */
interface Known {
  userId: string;
  name: string;
  picture?: string;
}

export type FriendRow = Known & { key: string } & (
    | { kind: 'friend' }
    | { kind: 'received' | 'sent'; request: FriendRequest; status: string }
    | { kind: 'block'; block: BlockedUser }
  );

const nameOf = (nickname?: string) => nickname?.trim() || '用户';

export const friendId = ({ id }: Person) => String(id ?? '').trim();

export const blockUserId = ({ blocked_user_id, id }: BlockedUser) =>
  blocked_user_id?.trim() || String(id ?? '').trim();

/** The other side of a request. One's own has gone to somebody, even when nobody says so but the address. */
const requestUserId = (request: FriendRequest, kind: 'received' | 'sent') =>
  (request.counterpart_user_id || (kind === 'sent' ? request.to_user_id : request.from_user_id) || '').trim();

const friendRow = (friend: Person): FriendRow => ({
  kind: 'friend',
  key: `friend:${friendId(friend)}`,
  userId: friendId(friend),
  name: nameOf(friend.nickname),
  picture: friend.avatar,
});

const requestRow =
  (kind: 'received' | 'sent') =>
  (request: FriendRequest): FriendRow => ({
    kind,
    key: `${kind}:${request.id}`,
    userId: requestUserId(request, kind),
    // The sender of one's own request is oneself.
    name: nameOf(request.counterpart_nickname || (kind === 'received' ? request.from_nickname : undefined)),
    picture: request.counterpart_avatar || (kind === 'received' ? request.from_avatar : undefined),
    request,
    status: requestStatus(request),
  });

const blockRow = (block: BlockedUser): FriendRow => ({
  kind: 'block',
  key: `block:${blockUserId(block)}`,
  userId: blockUserId(block),
  name: nameOf(block.nickname),
  picture: block.avatar,
  block,
});

/** Friends can be searched by name; the other lists are shown whole. */
export function rowsOf(tab: FriendTab, lists: FriendLists, query = ''): FriendRow[] {
  if (tab === 'blocks') return lists.blocks.map(blockRow);
  if (tab !== 'friends') return lists[tab].map(requestRow(tab));
  const wanted = query.trim().toLocaleLowerCase();
  return lists.friends.map(friendRow).filter(({ name }) => name.toLocaleLowerCase().includes(wanted));
}

/** What a tab's badge tells: of requests, those that wait for an answer. */
export const countOf = (tab: FriendTab, lists: FriendLists) =>
  tab === 'received' || tab === 'sent' ? pendingRequests(lists[tab]).length : lists[tab].length;

const DAY_MS = 24 * 60 * 60 * 1000;

export function requestAge(created_at: string | undefined, now: Date) {
  const time = readTime(created_at);
  if (!time) return '好友申请';
  const isYesterday = now.getTime() - time.getTime() < 2 * DAY_MS;
  return recentAge(time, now) ?? (isYesterday ? '昨天' : dateOf(time, now));
}

export function blockDate({ blocked_at, created_at }: BlockedUser, now: Date) {
  const told = blocked_at || created_at;
  if (!told) return '已加入黑名单';
  const time = readTime(told);
  return `拉黑于 ${time ? dateOf(time, now) : '近期'}`;
}

function dateOf(time: Date, now: Date) {
  const year = time.getFullYear();
  return `${year === now.getFullYear() ? '' : `${year}年`}${formatShortDate(todayKey(time))}`;
}
