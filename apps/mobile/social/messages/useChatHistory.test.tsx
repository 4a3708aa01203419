/*
 * Checks useChatHistory against a server whose answers the test gives by hand, so a reply can
 * arrive after a recall or after the chat has left the view. Requests line up in waiting, pass
 * moves the fake clock, and answer settles the oldest request. Each test therefore has to answer
 * in the order in which the hook asks.
 */
import { QueryClient, QueryClientProvider } from '@tanstack/react-query';
import { act, cleanup, renderHook } from '@testing-library/react-native';
import type { PrivateMessagePage } from '@velmora/client';
import { apiClient } from '../../shared/apiClient';
import { PRIVATE_CHAT_POLL_MS, useChatHistory } from './useChatHistory';

/**
 * Jest lifts its mocks above the imports and lets their factories use outer variables only when
 * the name begins with mock. The value is read at each render, so a change needs a rerender to
 * take effect.
 */
let mockInView = true;
jest.mock('@react-navigation/native', () => ({ useIsFocused: () => mockInView }));
jest.mock('../../shared/apiClient', () => ({
  apiClient: { getConversation: jest.fn(), markConversationRead: jest.fn(async () => {}) },
}));

/** Requests for messages that wait for their answer, the oldest first. */
const waiting: ((page: PrivateMessagePage) => void)[] = [];
const client = new QueryClient();

function openChat() {
  const chat = renderHook(() => useChatHistory('u2'), {
    wrapper: ({ children }) => <QueryClientProvider client={client}>{children}</QueryClientProvider>,
  });
  return { ...chat, ids: () => chat.result.current.history?.messages.map(({ id }) => id) };
}

/**
 * Timers and promises run inside act, so state has settled when it returns. With 0 it only lets
 * pending work finish.
 */
const pass = (ms = 0) => act(() => jest.advanceTimersByTimeAsync(ms));
/**
 * The id becomes the last digit of the minute, so only single digits work. Pages this short would
 * count as the whole chat without has_more, and nothing would be joined to them.
 */
const page = (...ids: string[]): PrivateMessagePage => ({
  list: ids.map((id) => ({ id, created_at: `2026-05-07T08:0${id}:00Z` })).reverse(),
  has_more: true,
});
/**
 * Throws when no request is waiting, so each call also proves that the hook has asked.
 */
const answer = async (...ids: string[]) => {
  waiting.shift()!(page(...ids));
  await pass();
};

beforeEach(() => {
  jest.useFakeTimers();
  mockInView = true;
  waiting.length = 0;
  jest.mocked(apiClient.markConversationRead).mockClear();
  jest
    .mocked(apiClient.getConversation)
    .mockImplementation(() => new Promise((resolve) => waiting.push(resolve)));
});

// The hook is unmounted before the shared client is emptied, and the real clock comes back last.
afterEach(() => {
  cleanup();
  client.clear();
  jest.useRealTimers();
});

// The poll was sent before the recall, so its answer still holds 3 and must not bring it back. The
// answer after it belongs to a newer request and counts.
test('a recalled message stays away when a late poll still brings it', async () => {
  const chat = openChat();
  await answer('1', '2', '3');
  await pass(PRIVATE_CHAT_POLL_MS);
  expect(waiting).toHaveLength(1);
  await act(async () => void chat.result.current.remove('3'));
  await answer('1', '2', '3');
  expect(chat.ids()).toEqual(['1', '2']);
  await answer('1', '2', '4');
  expect(chat.ids()).toEqual(['1', '2', '4']);
});

// The first mark fails and the poll repeats it; once that has worked, the next poll sends no
// third.
test('a chat whose mark got lost is marked as read with the next look', async () => {
  jest.mocked(apiClient.markConversationRead).mockRejectedValueOnce(new Error('offline'));
  openChat();
  await answer('1');
  await pass(PRIVATE_CHAT_POLL_MS);
  expect(apiClient.markConversationRead).toHaveBeenCalledTimes(2);
  await pass(PRIVATE_CHAT_POLL_MS);
  expect(apiClient.markConversationRead).toHaveBeenCalledTimes(2);
});

// The poll sent while in view is answered out of view and changes nothing, and three more
// intervals bring no request. Back in view, the chat asks again without waiting for an interval.
test('only a chat in view asks for messages and marks them as read', async () => {
  const chat = openChat();
  await answer('1');
  expect(apiClient.markConversationRead).toHaveBeenCalledTimes(1);
  await pass(PRIVATE_CHAT_POLL_MS);
  mockInView = false;
  chat.rerender({});
  await answer('1', '2');
  await pass(3 * PRIVATE_CHAT_POLL_MS);
  expect(waiting).toHaveLength(0);
  expect(chat.ids()).toEqual(['1']);
  expect(apiClient.markConversationRead).toHaveBeenCalledTimes(1);

  mockInView = true;
  chat.rerender({});
  await answer('1', '2');
  expect(chat.ids()).toEqual(['1', '2']);
  expect(apiClient.markConversationRead).toHaveBeenLastCalledWith('u2');
});

// Behind 4, 5 and 6 the older page begins at offset 3. Once 6 is gone, 3 has moved to offset 2, so
// the late answer lacks it and would leave a gap. It is dropped, and the last request starts at 2.
test('an older page that was counted before a recall is asked for once more', async () => {
  const chat = openChat();
  await answer('4', '5', '6');
  await act(async () => void chat.result.current.loadOlder());
  await act(async () => void chat.result.current.remove('6'));
  // The recall has moved all that was said before it.
  await answer('1', '2');
  expect(chat.ids()).toEqual(['4', '5']);
  await answer('4', '5');
  await answer('1', '2', '3');
  expect(chat.ids()).toEqual(['1', '2', '3', '4', '5']);
  expect(apiClient.getConversation).toHaveBeenLastCalledWith('u2', 2, 20);
});
