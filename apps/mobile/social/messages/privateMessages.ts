import type { PrivateMessage, PrivateMessagePage } from '@velmora/client';
import { readTime } from '../../shared/dateTexts';

/** Stands for the backend itself, which writes notices. */
export const SYSTEM_MESSAGE_USER_ID = '00000000-0000-0000-0000-000000000000';

/** Of messages and of conversations. */
export const PRIVATE_MESSAGE_PAGE_SIZE = 20;

export const messageType = ({ content_type }: PrivateMessage) => content_type?.trim() || 'text';

export const messageImageUrl = ({ image_url }: PrivateMessage) => image_url?.trim() ?? '';

export const messageContent = (message: PrivateMessage) =>
  messageType(message) === 'image' && messageImageUrl(message) ? '[图片]' : (message.content ?? '');

export const isSelfMessage = (message: PrivateMessage, userId?: string) =>
  Boolean(userId) && messageType(message) !== 'system' && message.sender_id?.trim() === userId;

/** Tells messages apart, also those that came without an id. */
export function privateMessageKey(message: PrivateMessage) {
  const { id, sender_id = '', created_at = '' } = message;
  const said = messageImageUrl(message) || messageContent(message);
  return id?.trim() || [sender_id.trim(), created_at, messageType(message), said].join('|');
}

/** A page as it is read: the oldest message first. */
export const normalizePrivateMessages = ({ list }: PrivateMessagePage) => [...(list ?? [])].reverse();

/** One list in the order of time, in which the later copy of a message counts. */
export function mergePrivateMessages(...lists: PrivateMessage[][]) {
  const filed = new Map<string, PrivateMessage>();
  for (const message of lists.flat()) filed.set(privateMessageKey(message), message);
  let time = 0;
  const timed = [...filed.values()].map((message) => {
    // One that has no time stays behind the one that it came after.
    time = readTime(message.created_at)?.getTime() ?? time;
    return { message, time };
  });
  return timed.sort((a, b) => a.time - b.time).map(({ message }) => message);
}
