/*
 * Mounts the home's day, pet, week and body hooks together over a real query client, then checks
 * which requests go out and which figures show. The answer functions note each request in asked,
 * take the day's figure from eaten at the time of the call, and can be held back through held.
 * beforeEach resets these along with the store and the client, so a test starts with an empty
 * query cache. Visits are played by changing what the focus mock returns and then rerendering, as
 * the mock alone redraws nothing.
 */
import { useIsFocused } from '@react-navigation/native';
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, cleanup, renderHook, waitFor } from '@testing-library/react-native';
import { todayKey, addDays } from '@velmora/domain';
import { apiClient } from '../shared/apiClient';
import { emitHomeIntakeDataChangedEvent } from '../shared/dashboard/homeEvents';
import { refreshHomeDashboardLocalSnapshotFromCloud } from '../shared/dashboard/homeSnapshots';
import { memory } from '../shared/testing/memoryStore';
import { useHomeBody } from './body/useHomeBody';
import { useWeek } from './dates/useWeek';
import { usePetSummary } from './greeting/usePetSummary';
import { useHomeDay } from './homeQueries';

jest.mock('@react-navigation/native', () => ({ useIsFocused: jest.fn() }));
jest.mock('../shared/session/AuthProvider', () => ({ useAuth: () => ({ isAuthenticated: true }) }));
jest.mock('../shared/device/keyValueStore', () => ({
  keyValueStore: require('../shared/testing/memoryStore').memoryStore,
}));
// The stored days and the stored pet below belong to this same id.
jest.mock('../shared/device/tokenStorage', () => ({ getStoredUserId: async () => 'ming' }));

const asked: string[] = [];
/** What the backend would say now; a test changes it as a save would. */
let eaten = 0;
/** Answers that are held back until a test lets them go. */
let held: (() => void)[] | undefined;

// Jest lifts this call above the imports, before asked and held exist. The methods are therefore
// put into the same object later, in beforeAll.
jest.mock('../shared/apiClient', () => ({ apiClient: {} }));
beforeAll(() => {
  const answer =
    (name: string, say: (date?: string) => object) => async (query?: string | { date?: string }) => {
      // A plain string is noted as it stands, so 'month' and 'week' can appear in asked as well as
      // dates.
      const date = typeof query === 'string' ? query : query?.date;
      asked.push(date ? `${name} ${date}` : name);
      // Worked out before any waiting, so a held answer keeps the figure from when it was asked
      // for, as a slow backend's would.
      const said = say(date);
      if (held && name === 'day') await new Promise<void>((resolve) => held!.push(resolve));
      return said;
    };
  Object.assign(apiClient, {
    getHomeDashboard: answer('day', () => ({ intakeData: { current: eaten, target: 1850 }, meals: [] })),
    getExerciseLogs: answer('exercise', () => ({})),
    getPetSummary: answer('pet', () => ({})),
    getStatsSummary: answer('stats', () => ({})),
    getBodyMetricsSummary: answer('body', () => ({})),
  });
});

const today = todayKey();
const yesterday = addDays(today, -1);
/**
 * Seven days are enough for the home to prefetch none. Their dates lie far from today and
 * yesterday, the days the tests look at.
 */
const weekStored = Array.from({ length: 7 }, (_, ago) => ({
  date: `2020-01-0${ago + 1}`,
  updatedAt: 1,
  userId: 'ming',
  meals: [],
  intakeData: {},
  expirySummary: {},
}));

let client: QueryClient;
const focus = (focused: boolean) => jest.mocked(useIsFocused).mockReturnValue(focused);
const openHome = () =>
  renderHook(
    ({ date }: { date: string }) => ({
      ...useHomeDay(date),
      pet: usePetSummary(date),
      week: useWeek(),
      body: useHomeBody(),
    }),
    {
      initialProps: { date: today },
      wrapper: ({ children }) => <QueryClientProvider client={client}>{children}</QueryClientProvider>,
    },
  );
const shown = (home: ReturnType<typeof openHome>) => home.result.current.day?.intakeData.current;
/**
 * Waits 300 ms of real time, so that a request that ought not to come has had its chance to show
 * up.
 */
const settled = () => act(() => new Promise((resolve) => setTimeout(resolve, 300)));

beforeEach(() => {
  memory.clear();
  // Otherwise the last week would be fetched too.
  memory.set('home_dashboard_local_cache', JSON.stringify(weekStored));
  // Retries would put off the error that the offline test waits for.
  client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
  asked.length = 0;
  eaten = 500;
  held = undefined;
  focus(true);
});
afterEach(() => {
  // In this order, or the queries that were in use leave their timers behind.
  cleanup();
  client.clear();
});

test('each visit asks for the day and the pet; what stands around them only when it is old', async () => {
  const home = openHome();
  await waitFor(() => expect(shown(home)).toBe(500));
  await settled();
  const visit = [`day ${today}`, `exercise ${today}`, `pet ${today}`];
  // Requests run side by side in no fixed order, so they are sorted; the expected names stand in
  // alphabetical order.
  expect(asked.sort()).toEqual(['body month', ...visit, 'stats week']);

  asked.length = 0;
  focus(false);
  home.rerender({ date: today });
  await settled();
  expect(asked).toEqual([]);
  focus(true);
  home.rerender({ date: today });
  await settled();
  // Body and stats are missing this time because they were loaded moments ago.
  expect(asked.sort()).toEqual(visit);
});

test('a meal saved on another screen costs one request for its day', async () => {
  const home = openHome();
  await waitFor(() => expect(shown(home)).toBe(500));
  await settled();
  focus(false);
  home.rerender({ date: today });
  asked.length = 0;
  eaten = 800;
  // The event and the refresh stand for what another screen does after saving. Both want the day,
  // and so does the return to the home, yet the count at the end allows one request.
  act(() => emitHomeIntakeDataChangedEvent({ date: today }));
  await act(() => refreshHomeDashboardLocalSnapshotFromCloud(today));
  await settled();
  focus(true);
  home.rerender({ date: today });
  // Checked before anything can settle, so 800 must already be in the cache when the home comes
  // back.
  expect(shown(home)).toBe(800);
  await settled();
  expect(asked.filter((request) => request.startsWith('day'))).toEqual([`day ${today}`]);
});

test('a pull asks for nothing that was loaded a moment ago', async () => {
  const home = openHome();
  await waitFor(() => expect(shown(home)).toBe(500));
  await settled();
  asked.length = 0;
  // A pull asks for meal suggestions whatever their age, but no hook mounted here has them active.
  await act(() => home.result.current.refresh());
  expect(asked).toEqual([]);
});

test('a meal saved while the day is still loading is not missed', async () => {
  held = [];
  const home = openHome();
  // The first request must have taken its 500 before eaten changes, or there would be no outdated
  // answer to guard against.
  await waitFor(() => expect(held).toHaveLength(1));
  eaten = 800;
  act(() => emitHomeIntakeDataChangedEvent({ date: today }));
  // The change cancels the query on its way and asks again, so two answers are now held: 500 and
  // 800.
  await waitFor(() => expect(held).toHaveLength(2));
  // The answers arrive in the wrong order.
  await act(async () => held!.reverse().forEach((release) => release()));
  await waitFor(() => expect(shown(home)).toBe(800));
  await settled();
  expect(shown(home)).toBe(800);
  // The outdated 500 must not replace the stored day either, as the next start draws from it.
  expect(memory.get('home_dashboard_local_cache')).toContain('"current":800');
});

test('a change made while another screen lies over the home is there when it is seen again', async () => {
  const home = openHome();
  await waitFor(() => expect(shown(home)).toBe(500));
  focus(false);
  home.rerender({ date: today });
  eaten = 900;
  act(() => emitHomeIntakeDataChangedEvent({ date: today }));
  await act(() => refreshHomeDashboardLocalSnapshotFromCloud(today));
  // From here no day request can finish, so the 900 can only come from what was loaded while the
  // home was covered.
  held = [];
  focus(true);
  home.rerender({ date: today });
  expect(shown(home)).toBe(900);
});

test('a change of another day marks the week, and is fetched when that day is looked at', async () => {
  const home = openHome();
  await waitFor(() => expect(shown(home)).toBe(500));
  await settled();
  asked.length = 0;
  // Yesterday isn't the shown day, so only queries in use are fetched again. That includes the
  // week, but not yesterday's own figures.
  act(() => emitHomeIntakeDataChangedEvent({ date: yesterday }));
  await settled();
  expect(asked).toContain('stats week');
  expect(asked.join()).not.toContain('day');
  home.rerender({ date: yesterday });
  await settled();
  expect(asked).toContain(`day ${yesterday}`);
});

test('a change asks for the pet of no other day', async () => {
  const home = openHome();
  // Visiting both days leaves a pet entry for each in the cache, so asking for all of them would
  // show up as a second request.
  home.rerender({ date: yesterday });
  await waitFor(() => expect(shown(home)).toBe(500));
  home.rerender({ date: today });
  await settled();
  asked.length = 0;
  // A change without a date counts as one of today.
  act(() => emitHomeIntakeDataChangedEvent());
  await waitFor(() => expect(asked).toContain(`pet ${today}`));
  await settled();
  expect(asked.filter((request) => request.startsWith('pet'))).toEqual([`pet ${today}`]);
});

test('what could not be loaded is unknown, not empty, and comes when asked for again', async () => {
  const offline = () => Promise.reject(new Error('offline'));
  const requests = [
    jest.spyOn(apiClient, 'getHomeDashboard').mockImplementation(offline),
    jest.spyOn(apiClient, 'getBodyMetricsSummary').mockImplementation(offline),
    jest.spyOn(apiClient, 'getStatsSummary').mockImplementation(offline),
  ];
  const home = openHome();
  await waitFor(() => expect(home.result.current.error).toBeTruthy());
  const { day, week, body } = home.result.current;
  // toEqual skips undefined properties, so this demands that day, week and body are all undefined,
  // not empty objects or zeros.
  expect({ day, week, body: body.body, failed: body.failed }).toEqual({ failed: true });

  requests.forEach((request) => request.mockRestore());
  // The reload announces the change as well as fetching the day, which is why the body recovers
  // too.
  await act(() => home.result.current.reload());
  await waitFor(() => expect(home.result.current).toMatchObject({ error: null, body: { failed: false } }));
  expect(shown(home)).toBe(500);
});

test('no day is ever shown under another', async () => {
  const home = openHome();
  await waitFor(() => expect(shown(home)).toBe(500));
  // Holding yesterday's answer keeps the moment open in which today's 500 could wrongly stay on
  // screen.
  held = [];
  eaten = 1200;
  home.rerender({ date: yesterday });
  expect(shown(home)).toBeUndefined();
  home.rerender({ date: today });
  // Still 500 although the backend would now say 1200: today is drawn from the cache while its new
  // answer is held.
  expect(shown(home)).toBe(500);
  await act(async () => held!.forEach((release) => release()));
});

test('without the backend the companion stays who it is', async () => {
  // The request below fails, so the name can only come from this stored pet.
  memory.set('home_pet_v1:ming', JSON.stringify({ name: '团团' }));
  const request = jest.spyOn(apiClient, 'getPetSummary').mockRejectedValue(new Error('offline'));
  const home = openHome();
  await waitFor(() => expect(home.result.current.pet?.pet?.name).toBe('团团'));
  request.mockRestore();
});
