import type { PrivateMessage, PrivateMessagePage } from '@velmora/client';
import {
  mergePrivateMessages,
  normalizePrivateMessages,
  PRIVATE_MESSAGE_PAGE_SIZE,
  privateMessageKey,
} from './privateMessages';

/** The end of a conversation as far back as it has been read, without a gap. */
export interface ChatHistory {
  /** The oldest first. */
  messages: PrivateMessage[];
  hasOlder: boolean;
}

const hasMore = ({ list, has_more }: PrivateMessagePage) =>
  has_more ?? (list ?? []).length >= PRIVATE_MESSAGE_PAGE_SIZE;

const indexOf = (messages: PrivateMessage[], wanted?: PrivateMessage) =>
  wanted ? messages.findIndex((message) => privateMessageKey(message) === privateMessageKey(wanted)) : -1;

/**
 * Joins the newest page to what was read before, where the page begins. It holds all that was said
 * since: what is missing from it was recalled. When its beginning isn't known, more than a page was
 * written in the meantime, and the history begins anew.
 */
export function withNewestPage(history: ChatHistory | undefined, page: PrivateMessagePage): ChatHistory {
  const newest = normalizePrivateMessages(page);
  const hasOlder = hasMore(page);
  const joint = history && hasOlder ? indexOf(history.messages, newest[0]) : -1;
  if (!history || joint < 0) return { messages: mergePrivateMessages(newest), hasOlder };
  return {
    messages: mergePrivateMessages(history.messages.slice(0, joint), newest),
    hasOlder: history.hasOlder,
  };
}

/**
 * Puts an older page in front. It was counted from the messages that were there when it was asked
 * for; if one of them has gone, there could be a gap, and the page is dropped.
 */
export function withOlderPage(history: ChatHistory, asked: ChatHistory, page: PrivateMessagePage) {
  const shown = new Set(history.messages.map(privateMessageKey));
  if (!asked.messages.every((message) => shown.has(privateMessageKey(message)))) return history;
  return {
    messages: mergePrivateMessages(normalizePrivateMessages(page), history.messages),
    hasOlder: hasMore(page),
  };
}
