/*
 * Tests the query for a person's own foods together with the hook that adds one, against a fake
 * backend and a store in memory. Each request hangs until a test calls `respond`, so an addition
 * or a change of user can fall between question and answer. The user, the store, the client and
 * `respond` are shared by the tests: the first two are reset before each, the others are set by
 * `open` and its requests.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, cleanup, renderHook, waitFor } from '@testing-library/react-native';
import type { ManualFoodItem } from '@velmora/client';
import { apiClient } from '../shared/apiClient';
import { memory } from '../shared/testing/memoryStore';
import { useAddCustomFood, useCustomFoods } from './customFoodQueries';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));
// Jest hoists this call above the imports, so the factory fetches the store with `require`.
jest.mock('../shared/device/keyValueStore', () => ({
  keyValueStore: require('../shared/testing/memoryStore').memoryStore,
}));
/**
 * Jest lets a hoisted factory use an outer variable like this one because its name begins with
 * `mock`. It is read at each call, so a test can change the user midway.
 */
let mockUser = 'ming';
jest.mock('../shared/device/tokenStorage', () => ({ getStoredUserId: async () => mockUser }));
jest.mock('../shared/apiClient', () => ({ apiClient: { getCustomFoods: jest.fn() } }));

const food = (id: string, title = id): ManualFoodItem => ({ id, title, source: 'custom' });
const titles = (foods?: ManualFoodItem[]) => foods?.map(({ title }) => title).join(' ');
/**
 * Undefined where nothing is stored for the user.
 */
const storedFor = (user: string) =>
  titles(JSON.parse(memory.get(`mobile_manual_custom_foods_v2:${user}`) ?? 'null') ?? undefined);

let client: QueryClient;
/**
 * Answers the latest request only, as each new one replaces it.
 */
let respond: (items: ManualFoodItem[]) => void;

/** The backend's answer is on its way. */
function open() {
  jest
    .mocked(apiClient.getCustomFoods)
    .mockImplementation(() => new Promise((resolve) => (respond = (items) => resolve({ items }))));
  client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  // Both hooks share one client, so an addition changes the very data that the query shows.
  const { result } = renderHook(() => ({ foods: useCustomFoods(), add: useAddCustomFood() }), {
    wrapper: ({ children }) => <QueryClientProvider client={client}>{children}</QueryClientProvider>,
  });
  return result;
}
/** Lets what follows from it reach the page. */
const settle = (action: () => unknown) =>
  act(async () => {
    action();
    // A short wait for the chained promises of store and cache, inside `act` so that the renders
    // they cause are applied.
    await new Promise((resolve) => setTimeout(resolve, 10));
  });
const asked = (times: number) => waitFor(() => expect(apiClient.getCustomFoods).toHaveBeenCalledTimes(times));

beforeEach(() => {
  memory.clear();
  mockUser = 'ming';
  jest.mocked(apiClient.getCustomFoods).mockReset();
});

// What is kept for an hour would keep the tests from ending.
afterEach(() => {
  cleanup();
  client.clear();
});

// Adding the newer 饼 cancels the hanging load and, as no foods were shown yet, asks again. The
// late answer to the first request must then change nothing. The second answer brings 粥, which
// goes ahead of the food that only the device knows.
test('a food added while the list loads stays, and replaces the older one of its name', async () => {
  memory.set('mobile_manual_custom_foods_v2:ming', JSON.stringify([food('custom:1:饼', '饼')]));
  const page = open();
  await asked(1);
  // Kept now, because the second request will replace `respond`.
  const late = respond;
  await settle(() => page.current.add(food('custom:2:饼', '饼')));
  await asked(2);
  await settle(() => late([food('old', '饼')]));
  expect(page.current.foods.data).toMatchObject([{ id: 'custom:2:饼' }]);

  await settle(() => respond([food('7', '粥')]));
  await waitFor(() => expect(titles(page.current.foods.data)).toBe('粥 饼'));
  expect(storedFor('ming')).toBe('粥 饼');
});

// The storage key differs before and after the request, so the answer is dropped and neither
// person's store is written.
test('foods are stored for the person for whom they were read', async () => {
  open();
  await asked(1);
  mockUser = 'hong';
  await settle(() => respond([food('7', '粥')]));
  expect([storedFor('ming'), storedFor('hong')]).toEqual([undefined, undefined]);
});

// 130 foods from the backend and one from the device make 131 on the page. The store holds 120:
// the backend's first 119, ending in '118', and the device's own.
test('of too many foods the device keeps those that nobody else knows', async () => {
  memory.set('mobile_manual_custom_foods_v2:ming', JSON.stringify([food('custom:1:饼', '饼')]));
  const page = open();
  await asked(1);
  await settle(() => respond(Array.from({ length: 130 }, (_, index) => food(`${index}`))));
  await waitFor(() => expect(page.current.foods.data).toHaveLength(131));
  const stored = storedFor('ming')!.split(' ');
  expect([stored.length, stored.at(-2), stored.at(-1)]).toEqual([120, '118', '饼']);
});
