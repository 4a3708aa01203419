/*
 * Runs the badge counting against an in-memory store and mocked backend answers. Before each test
 * the store holds only the user u1, the food counts add up to 6 and two requests wait, so a first
 * refresh gives 8. Counts and seen markers build up within a test, so the order of its steps
 * matters.
 */
import { apiClient } from '../apiClient';
import { memory } from '../testing/memoryStore';
import {
  clearProfileTabBadge,
  markFoodExpiryBadgeSeen,
  markFriendRequestsBadgeSeen,
  onProfileTabBadgeChanged,
  readProfileTabBadgeCount,
  refreshProfileTabBadge,
} from './profileBadge';

// Jest lifts these mocks above the imports, so the factories use require instead of the imported
// memory.
jest.mock('../device/keyValueStore', () => ({
  keyValueStore: require('../testing/memoryStore').memoryStore,
}));
jest.mock('../device/tokenStorage', () => ({
  getStoredUserId: async () => require('../testing/memoryStore').memory.get('user') ?? null,
}));
jest.mock('../askedTogether', () => ({ askedTogether: (ask: unknown) => ask }));
jest.mock('../apiClient', () => ({
  apiClient: { getFoodExpiryDashboard: jest.fn(), getFriendRequestsOverview: jest.fn() },
}));

const expiry = jest.mocked(apiClient.getFoodExpiryDashboard);
const friends = jest.mocked(apiClient.getFriendRequestsOverview);
const requests = (...ids: string[]) => ({ received: ids.map((id) => ({ id, status: 'Pending' })) }) as never;

beforeEach(() => {
  jest.useFakeTimers({ now: new Date('2026-03-01T14:00:00Z') });
  memory.clear();
  memory.set('user', 'u1');
  expiry.mockReset().mockResolvedValue({ expired_count: 2, today_count: 1, soon_count: 3 } as never);
  friends.mockReset().mockResolvedValue(requests('a', 'b'));
});
afterEach(() => jest.useRealTimers());

test('what is seen no longer counts: food until the next UTC day, requests for good', async () => {
  const told = jest.fn();
  const unsubscribe = onProfileTabBadgeChanged(told);
  expect(await refreshProfileTabBadge()).toBe(8);
  await markFoodExpiryBadgeSeen();
  await markFriendRequestsBadgeSeen();
  // 8 is 6 + 2; food once seen leaves 2, requests once seen leave 0.
  expect(told.mock.calls).toEqual([[8], [2], [0]]);
  unsubscribe();

  // a is gone and b was seen, so c alone counts; food stays at 0 until midnight UTC brings its 6
  // back.
  friends.mockResolvedValue(requests('b', 'c'));
  expect(await refreshProfileTabBadge()).toBe(1);
  // The next one is met on the friends page before it was ever counted.
  await markFriendRequestsBadgeSeen([{ id: 'd' }]);
  friends.mockResolvedValue(requests('c', 'd'));
  expect(await refreshProfileTabBadge()).toBe(0);
  jest.setSystemTime(new Date('2026-03-02T00:00:00Z'));
  expect(await refreshProfileTabBadge()).toBe(6);
  expect(told).toHaveBeenCalledTimes(3);
});

test('a part that the backend does not answer keeps its last count', async () => {
  await refreshProfileTabBadge();
  expiry.mockRejectedValue(new Error('offline'));
  friends.mockResolvedValue(requests('a'));
  // Food fails and keeps its 6, and one request makes 7; when both fail, 6 + 1 come from the
  // store.
  expect(await refreshProfileTabBadge()).toBe(7);
  friends.mockRejectedValue(new Error('offline'));
  expect(await refreshProfileTabBadge()).toBe(7);
});

test('signing out clears the dot; what one person has seen still counts for the next', async () => {
  await refreshProfileTabBadge();
  await markFriendRequestsBadgeSeen();
  memory.delete('user');
  await clearProfileTabBadge();
  expect(await readProfileTabBadgeCount()).toBe(0);

  memory.set('user', 'u1');
  // The markers still belong to u1, so a and b stay seen. For u2, another owner, they are removed
  // and all 8 count.
  expect(await refreshProfileTabBadge()).toBe(6);
  memory.set('user', 'u2');
  expect(await refreshProfileTabBadge()).toBe(8);
});

test('an answer for somebody who has left is dropped', async () => {
  // The person leaves while the request runs; the second look at the user id then differs, and the
  // 8 is not stored.
  friends.mockImplementation(async () => {
    memory.delete('user');
    await clearProfileTabBadge();
    return requests('a', 'b');
  });
  await refreshProfileTabBadge();
  expect(await readProfileTabBadgeCount()).toBe(0);
});

// What isn't a number gives 0, a negative count is raised to 0, a fraction is rounded down.
test.each([
  ['abc', 0],
  ['-3', 0],
  ['2.9', 2],
])('a stored count "%s" reads as %i', async (stored, count) => {
  memory.set('mobile_profile_tab_badge_count', stored);
  expect(await readProfileTabBadgeCount()).toBe(count);
});
