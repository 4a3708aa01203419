/*
 * Loads the list of conversations page by page, each page starting at the offset that nextOffset
 * gave for the one before, and removes people who appear twice.
 */
import type { Conversation } from '@velmora/client';
import { apiClient } from '../../shared/apiClient';
import { nextOffset } from '../../shared/nextOffset';
import { usePages } from '../../shared/queries';
import { PRIVATE_MESSAGE_PAGE_SIZE } from './privateMessages';

export const CONVERSATIONS = ['messages', 'conversations'];

export function useConversations() {
  const pages = usePages<Conversation>(CONVERSATIONS, async (from) => {
    const offset = Number(from ?? 0);
    const page = await apiClient.listConversations({ offset, limit: PRIVATE_MESSAGE_PAGE_SIZE });
    return { items: page.list ?? [], next: nextOffset(offset, page, PRIVATE_MESSAGE_PAGE_SIZE) };
  });
  return { ...pages, items: pages.items && withoutRepeats(pages.items) };
}

/** Who writes in the meantime moves up, and somebody else comes once more with the next page. */
function withoutRepeats(conversations: Conversation[]) {
  // A Map keeps the place of a key's first entry but takes the value of the last, so a repeated
  // person stays higher up with the later data. A conversation without a user_id is its own key
  // and is never merged.
  const rows = new Map<string | Conversation, Conversation>();
  for (const conversation of conversations) rows.set(conversation.user_id || conversation, conversation);
  return [...rows.values()];
}
