/*
 * Turns a conversation into the texts of its row in the list: name, unread count, last message and
 * its age.
 */
import type { Conversation } from '@velmora/client';
import { todayKey } from '@velmora/domain';
import { formatShortDate, readTime, recentAge } from '../../shared/dateTexts';
import { isSelfMessage, messageContent, messageType, SYSTEM_MESSAGE_USER_ID } from './privateMessages';

export const isSystemConversation = ({ user_id }: Conversation) => user_id === SYSTEM_MESSAGE_USER_ID;

export const conversationName = ({ nickname }: Conversation) => nickname?.trim() || '用户';

/**
 * Text or a missing count gives NaN, which becomes 0 before Math.max, as that would pass NaN on.
 */
export const unreadCount = ({ unread_count }: Conversation) =>
  Math.max(0, Math.floor(Number(unread_count)) || 0);

/** What was said last, and whether it was the reader. */
export function conversationPreview(conversation: Conversation, userId?: string) {
  const { last_message: last } = conversation;
  if (!last) return '暂无消息';
  // Only the type is asked here, so an image reads as one even when it came without an address,
  // unlike in messageContent.
  const said = messageType(last) === 'image' ? '[图片]' : messageContent(last);
  const mine = !isSystemConversation(conversation) && isSelfMessage(last, userId);
  return `${mine ? '我：' : ''}${said}` || '暂无消息';
}

/** How long ago that was. */
export function conversationAge({ last_message }: Conversation, now: Date) {
  const time = readTime(last_message?.created_at);
  return time && (recentAge(time, now) ?? formatShortDate(todayKey(time)));
}
