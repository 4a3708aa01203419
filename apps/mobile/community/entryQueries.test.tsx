/*
 * Plays a like or a comment against a slow backend while ten loaded pages of the feed are being
 * renewed, and checks that no later render shows the old state. The mocked calls and `load` share
 * `stored`: a change reaches it halfway through its call, and a page reads it halfway through its
 * own. A page can thus arrive after the tap and still carry what was true before. Each render adds
 * what the first entry shows to `seen`, which is emptied at the tap and judged at the end.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, renderHook } from '@testing-library/react-native';
import { apiClient } from '../shared/apiClient';
import { usePages } from '../shared/queries';
import { FEEDS, useLike } from './entryQueries';
import { useQuickComment } from './feed/useQuickComment';
import { type FeedEntry, toFeedEntry } from './feedEntry';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));
jest.mock('../shared/apiClient', () => ({
  apiClient: { communityLike: jest.fn(), communityAddComment: jest.fn() },
}));
// The factory is hoisted above the imports, so it has to `require` the store itself.
jest.mock('../shared/device/keyValueStore', () => ({
  keyValueStore: require('../shared/testing/memoryStore').memoryStore,
}));
jest.mock('../shared/forms/useTellFailure', () => ({ useTellFailure: () => () => {} }));

const PAGES = 10;
const TRIP = 200;

describe.each(['like', 'comment'] as const)('a %s', (kind) => {
  // A page takes 200 ms. At 100 the first page has just read the old state and is still on its way
  // back; the later moments find it already renewed with that state.
  test.each([100, 1000, 1900])(
    'given %i ms after ten pages began to be renewed is never undone on the screen',
    async (moment) => {
      jest.useFakeTimers();
      const trip = () => new Promise((arrived) => setTimeout(arrived, TRIP / 2));
      const pass = (time: number) => act(() => jest.advanceTimersByTimeAsync(time));

      const stored = { liked: false, comments: [] as { id: string; content: string }[] };
      jest.mocked(apiClient.communityLike).mockImplementation(async () => {
        await trip();
        stored.liked = true;
        await trip();
      });
      jest.mocked(apiClient.communityAddComment).mockImplementation(async ({ content }) => {
        await trip();
        const comment = { id: 'c1', content };
        // A new array, not a push: a page that was read earlier still holds the old one.
        stored.comments = [comment];
        await trip();
        return { comment };
      });
      const load = async (page: number | string = 0) => {
        await trip();
        // Only the first page mirrors `stored`; spreading `false` adds nothing to the others.
        const entry = toFeedEntry({ target_id: String(page), record: {}, ...(page === 0 && stored) });
        await trip();
        return { items: [entry], next: Number(page) + 1 };
      };

      const client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
      const seen: string[] = [];
      const { result } = renderHook(
        () => {
          const feed = usePages<FeedEntry>(FEEDS, load);
          const [first = toFeedEntry({ record: {} })] = feed.items ?? [];
          seen.push(
            kind === 'like' ? String(first.liked) : (first.comments ?? []).map((c) => c.content).join(),
          );
          const comment = useQuickComment(
            first,
            'me',
            () => {},
            () => {},
          );
          return { feed, like: useLike(first), comment };
        },
        { wrapper: ({ children }) => <QueryClientProvider client={client}>{children}</QueryClientProvider> },
      );
      await pass(2 * TRIP);
      for (let page = 1; page < PAGES; page += 1) {
        // `void` keeps the promise from `act`, which would otherwise have to be awaited.
        act(() => void result.current.feed.loadMore());
        await pass(2 * TRIP);
      }
      expect(result.current.feed.items).toHaveLength(PAGES);
      act(() => result.current.comment.write('真香'));

      act(() => void client.refetchQueries({ queryKey: FEEDS }));
      await pass(moment);
      act(() => {
        // Emptied in the same `act` as the tap, so renders from before it don't count.
        seen.length = 0;
        if (kind === 'like') result.current.like();
        else result.current.comment.send();
      });
      // 4000 ms, twice what ten pages need one after another, so a renewal begun anew after the
      // change can end as well.
      await pass(2 * PAGES * TRIP);
      expect(result.current.feed.loading).toBe(false);
      // A single render with the old value would add a second member to the set and fail.
      expect(new Set(seen)).toEqual(new Set([kind === 'like' ? 'true' : '真香']));
    },
  );
});
