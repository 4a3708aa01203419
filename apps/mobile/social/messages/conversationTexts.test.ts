/*
 * Checks the preview line of a conversation and its count of unread messages, with the reader
 * known as me.
 */
import type { Conversation } from '@velmora/client';
import { conversationPreview, unreadCount } from './conversationTexts';
import { SYSTEM_MESSAGE_USER_ID } from './privateMessages';

// Each case is laid over a conversation with u2. In the last one the sender is me, but the
// conversation is the system's, so no 我 stands in front.
test.each<[string, Partial<Conversation>]>([
  ['暂无消息', {}],
  ['暂无消息', { last_message: { sender_id: 'u2', content: '' } }],
  ['我：在吗', { last_message: { sender_id: 'me', content: '在吗' } }],
  ['我：[图片]', { last_message: { sender_id: 'me', content_type: 'image' } }],
  ['在', { last_message: { sender_id: 'u2', content: '在' } }],
  ['欢迎', { user_id: SYSTEM_MESSAGE_USER_ID, last_message: { sender_id: 'me', content: '欢迎' } }],
])('%s is the last that was said in %j', (preview, conversation) => {
  expect(conversationPreview({ user_id: 'u2', ...conversation }, 'me')).toBe(preview);
});

// Fractions are cut off, and what is negative or no number counts as zero.
test.each([
  [2, 2.7],
  [0, -1],
  [0, 'x'],
  [0, undefined],
])('%s unread messages for %j', (count, unread_count) => {
  expect(unreadCount({ user_id: 'u2', unread_count: unread_count as number })).toBe(count);
});
