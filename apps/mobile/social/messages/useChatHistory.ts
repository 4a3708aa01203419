import { useIsFocused } from '@react-navigation/native';
import { useMutation, useQueryClient } from '@tanstack/react-query';
import type { PrivateMessage } from '@velmora/client';
import { useEffect } from 'react';
import { apiClient } from '../../shared/apiClient';
import { useRecount } from '../../shared/people/waitingCounts';
import { useScreenQuery } from '../../shared/queries';
import { type ChatHistory, withNewestPage, withOlderPage } from './chatHistory';
import { CONVERSATIONS } from './conversationQueries';
import { mergePrivateMessages, PRIVATE_MESSAGE_PAGE_SIZE, privateMessageKey } from './privateMessages';
import { useBlockTold } from './useBlockStatus';

export const PRIVATE_CHAT_POLL_MS = 3000;

/** What was said with one person. While it is in view, it is kept up to date and counts as read. */
export function useChatHistory(userId: string) {
  const client = useQueryClient();
  const queryKey = ['messages', 'with', userId];
  const known = () => client.getQueryData<ChatHistory>(queryKey);
  const tellBlocked = useBlockTold(userId);

  const { data, error, refetch } = useScreenQuery({
    queryKey,
    // The signal also lets go of what arrives after the chat was left.
    queryFn: async ({ signal }) => {
      const page = await apiClient.getConversation(userId, 0, PRIVATE_MESSAGE_PAGE_SIZE);
      if (!signal.aborted) tellBlocked(page.blocked);
      return withNewestPage(known(), page);
    },
    // What couldn't be loaded at all is tried again by hand.
    refetchInterval: ({ state }) => state.data && PRIVATE_CHAT_POLL_MS,
  });
  useReadMark(userId, data?.messages.at(-1));

  async function change(next: (messages: PrivateMessage[]) => PrivateMessage[]) {
    // A poll that is on its way may be older than the change.
    await client.cancelQueries({ queryKey });
    client.setQueryData<ChatHistory>(
      queryKey,
      (history) => history && { ...history, messages: next(history.messages) },
    );
    refetch();
  }

  async function loadOlder(): Promise<void> {
    const asked = known();
    if (!asked) return;
    const offset = asked.messages.length;
    const page = await apiClient.getConversation(userId, offset, PRIVATE_MESSAGE_PAGE_SIZE);
    const history = known();
    const joined = history && withOlderPage(history, asked, page);
    // It was counted from a list that is no more.
    if (joined === history) return loadOlder();
    client.setQueryData<ChatHistory>(queryKey, joined);
  }

  return {
    history: data,
    error,
    reload: refetch,
    add: (message: PrivateMessage) => change((messages) => mergePrivateMessages(messages, [message])),
    remove: (id: string) => change((messages) => messages.filter((message) => message.id !== id)),
    loadOlder,
  };
}

function useReadMark(userId: string, newest?: PrivateMessage) {
  const client = useQueryClient();
  const inView = useIsFocused();
  const recount = useRecount('messages');
  const upTo = newest && privateMessageKey(newest);

  const { mutate: mark } = useMutation({
    mutationFn: () => apiClient.markConversationRead(userId),
    // Else what was read would stay unread until something new is said.
    retry: 5,
    retryDelay: PRIVATE_CHAT_POLL_MS,
    onSuccess: () => {
      recount();
      client.invalidateQueries({ queryKey: CONVERSATIONS });
    },
  });
  useEffect(() => {
    if (inView && upTo) mark();
  }, [inView, userId, upTo, mark]);
}
