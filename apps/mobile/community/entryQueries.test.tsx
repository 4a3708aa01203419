import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import { apiClient } from '../shared/apiClient';
import { usePages } from '../shared/queries';
import { FEEDS, useLike } from './entryQueries';
import { type FeedEntry, toFeedEntry } from './feedEntry';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));
jest.mock('../shared/apiClient', () => ({ apiClient: { communityLike: jest.fn() } }));
jest.mock('../shared/forms/useTellFailure', () => ({ useTellFailure: () => () => {} }));

const PAGES = 10;
const TRIP = 200;

test.each([100, 1000, 1900])(
  'a like given %i ms after ten pages began to be renewed is never undone on the screen',
  async (moment) => {
    jest.useFakeTimers();
    const trip = () => new Promise((arrived) => setTimeout(arrived, TRIP / 2));
    const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

    let liked = false;
    jest.mocked(apiClient.communityLike).mockImplementation(async () => {
      await trip();
      liked = true;
      await trip();
    });
    const load = async (page: number | string = 0) => {
      await trip();
      const entry = toFeedEntry({ target_id: String(page), liked: page === 0 && liked, record: {} });
      await trip();
      return { items: [entry], next: Number(page) + 1 };
    };

    const client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
    const seen: (boolean | undefined)[] = [];
    const { result } = renderHook(
      () => {
        const feed = usePages<FeedEntry>(FEEDS, load);
        const [first = toFeedEntry({ record: {} })] = feed.items ?? [];
        seen.push(first.liked);
        return { feed, like: useLike(first) };
      },
      { wrapper: ({ children }) => <QueryClientProvider client={client}>{children}</QueryClientProvider> },
    );
    await pass(2 * TRIP);
    for (let page = 1; page < PAGES; page += 1) {
      act(() => void result.current.feed.loadMore());
      await pass(2 * TRIP);
    }
    expect(result.current.feed.items).toHaveLength(PAGES);

    act(() => void client.refetchQueries({ queryKey: FEEDS }));
    await pass(moment);
    seen.length = 0;
    act(() => void result.current.like());
    await pass(2 * PAGES * TRIP);
    expect(result.current.feed.loading).toBe(false);
    expect(new Set(seen)).toEqual(new Set([true]));
  },
);
