import type { FriendRequest } from '@velmora/client';
import { keyValueStore } from '../device/keyValueStore';
import { getStoredUserId } from '../device/tokenStorage';
import { readJson } from '../jsonStore';
import { listeners } from '../listeners';
import { pendingRequests } from '../people/friendRequests';
import { expiringFoodNow, friendRequestsNow } from './waitingNow';

const TOTAL = 'mobile_profile_tab_badge_count';
const EXPIRY = 'mobile_profile_tab_badge_expiry_count';
const FRIENDS = 'mobile_profile_tab_badge_friend_count';
const PENDING = 'mobile_profile_tab_badge_friend_pending_ids';
const SEEN = 'mobile_profile_tab_badge_friend_seen_ids';
const EXPIRY_SEEN = 'mobile_food_expiry_last_seen_date';
/** Whose the seen markers are: they outlive a sign-out, but not the next person's sign-in. */
const OWNER = 'mobile_profile_tab_badge_owner';

const watchers = listeners<[total: number]>();
export const onProfileTabBadgeChanged = watchers.add;

export const readProfileTabBadgeCount = () => readCount(TOTAL);

/** Asks the backend what waits for the person; a part that can't be asked keeps its last count. */
export async function refreshProfileTabBadge() {
  const userId = await getStoredUserId();
  if (!userId) return store(0, 0);
  const [expiry, requests] = await Promise.all([
    expiringFoodNow().catch(() => undefined),
    friendRequestsNow().catch(() => undefined),
  ]);
  // Somebody else may have signed in while the backend was thinking.
  if ((await getStoredUserId()) !== userId) return readProfileTabBadgeCount();
  if ((await keyValueStore.get(OWNER)) !== userId) {
    await keyValueStore.removeMany([SEEN, PENDING, EXPIRY_SEEN]);
    await keyValueStore.set(OWNER, userId);
  }

  let [expiryCount, friendCount] = await Promise.all([readCount(EXPIRY), readCount(FRIENDS)]);
  if (expiry) {
    const { expired_count: expired = 0, today_count: today = 0, soon_count: soon = 0 } = expiry;
    expiryCount = (await keyValueStore.get(EXPIRY_SEEN)) === utcDay() ? 0 : expired + today + soon;
  }
  if (requests) {
    const pending = trimmedIds(pendingRequests(requests.received));
    const seen = (await readIds(SEEN)).filter((id) => pending.includes(id));
    friendCount = pending.filter((id) => !seen.includes(id)).length;
    await keyValueStore.setMany([
      [PENDING, JSON.stringify(pending)],
      [SEEN, JSON.stringify(seen)],
    ]);
  }
  return store(expiryCount, friendCount);
}

/** For the rest of the day, food that is about to expire counts as known. */
export async function markFoodExpiryBadgeSeen() {
  await keyValueStore.set(EXPIRY_SEEN, utcDay());
  await store(0, await readCount(FRIENDS));
}

/** Counts as seen: the requests of the last refresh, and those that have come since and are `shown` now. */
export async function markFriendRequestsBadgeSeen(shown: FriendRequest[] = []) {
  const seen = new Set([...(await readIds(PENDING)), ...trimmedIds(shown)]);
  await keyValueStore.set(SEEN, JSON.stringify([...seen]));
  await store(await readCount(EXPIRY), 0);
}

/** Signing out leaves no dot behind. */
export const clearProfileTabBadge = () => store(0, 0);

async function store(expiry: number, friends: number) {
  const total = Math.max(0, expiry) + Math.max(0, friends);
  await keyValueStore.setMany([
    [TOTAL, String(total)],
    [EXPIRY, String(Math.max(0, expiry))],
    [FRIENDS, String(Math.max(0, friends))],
  ]);
  watchers.tell(total);
  return total;
}

async function readCount(key: string) {
  const count = Math.floor(Number(await keyValueStore.get(key)));
  return Number.isFinite(count) ? Math.max(0, count) : 0;
}

async function readIds(key: string) {
  const stored = await readJson(key);
  return Array.isArray(stored) ? stored.map((id) => String(id ?? '').trim()).filter(Boolean) : [];
}

const trimmedIds = (requests: FriendRequest[]) =>
  requests.map(({ id }) => String(id ?? '').trim()).filter(Boolean);

const utcDay = () => new Date().toISOString().slice(0, 10);
