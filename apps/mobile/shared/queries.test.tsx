/*
 * Checks how a paged list copes with changes and reloads that cross an answer still on its way.
 * Every load hangs until the test answers it, which lets a test set the order. The client, the
 * queue of answers and the load mock are shared and emptied after each test.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, cleanup, renderHook, waitFor } from '@testing-library/react-native';
import { changeItem, type Page, usePageChange, usePages } from './queries';

jest.mock('@react-navigation/native', () => ({ useIsFocused: () => true }));

interface Post {
  id: string;
  liked?: boolean;
}

const client = new QueryClient({ defaultOptions: { queries: { retry: false } } });
/**
 * The resolvers in the order of the loads. A cancelled load keeps its place, so it is answered
 * before the one that replaced it.
 */
const answers: ((page: Page<Post>) => void)[] = [];
const load = jest.fn((_from?: number | string) => new Promise<Page<Post>>((done) => answers.push(done)));

const settle = (action: () => unknown) =>
  act(async () => {
    action();
    await new Promise((resolve) => setTimeout(resolve, 10));
  });
async function answer(ids: string, next?: number) {
  await waitFor(() => expect(answers).not.toHaveLength(0));
  await settle(() => answers.shift()!({ items: ids.split('').map((id) => ({ id })), next }));
}

function open() {
  const { result } = renderHook(
    () => ({ ...usePages(['posts'], load), change: usePageChange<Post>(['posts']) }),
    { wrapper: ({ children }) => <QueryClientProvider client={client}>{children}</QueryClientProvider> },
  );
  return result;
}
/** A list whose second page is on its way. */
async function openGrowing() {
  const list = open();
  await answer('abc', 3);
  await settle(() => list.current.loadMore());
  return list;
}
const shown = (items?: Post[]) => items?.map(({ id, liked }) => id + (liked ? '♥' : '')).join('');

afterEach(() => {
  cleanup();
  client.clear();
  answers.length = 0;
  load.mockClear();
});

test('a like given while the next page is on its way stays', async () => {
  const list = await openGrowing();
  // This doesn't stop the running load, which still carries b without its like: the held first
  // page must win, and only 'de' is appended.
  await settle(() => changeItem<Post>(client, ['posts'], 'b', (post) => ({ ...post, liked: true })));
  await answer('de');
  await waitFor(() => expect(shown(list.current.items)).toBe('ab♥cde'));
});

test('when what is shown moves up, the next page is asked for anew from there', async () => {
  const list = await openGrowing();
  await settle(() =>
    list.current.change(({ items }) => ({ items: items.filter(({ id }) => id !== 'a'), next: 2 })),
  );
  // Goes to the cancelled load from 3, whose answer must not show; 'de' then answers the new one
  // from 2.
  await answer('late');
  await answer('de');
  await waitFor(() => expect(shown(list.current.items)).toBe('bcde'));
  expect(load).toHaveBeenLastCalledWith(2);
});

test('who comes to the end while the list is being renewed gets the next page after that', async () => {
  const list = open();
  await answer('ab', 2);
  await settle(() => void client.refetchQueries({ queryKey: ['posts'] }));
  await settle(() => list.current.loadMore());
  // The first load and the renewal; the page from 2 waits until the renewal is answered.
  expect(load).toHaveBeenCalledTimes(2);
  await answer('ab', 2);
  await answer('cd');
  await waitFor(() => expect(shown(list.current.items)).toBe('abcd'));
});

test('a list that changes before it is there still comes', async () => {
  const list = open();
  // Nothing is held yet, so the change itself isn't called, but the first load is still cancelled
  // and asked for anew.
  await settle(() => list.current.change((page) => page));
  await answer('late');
  await answer('ab');
  await waitFor(() => expect(shown(list.current.items)).toBe('ab'));
});
