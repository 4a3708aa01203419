/*
 * Checks how messages are told apart, read, assigned to the reader and merged. The merge relies on
 * the keys, so the cases for privateMessageKey also show when two copies count as one message.
 */
import type { PrivateMessage } from '@velmora/client';
import { isSelfMessage, mergePrivateMessages, messageContent, privateMessageKey } from './privateMessages';

const at = (minute: number, fields: PrivateMessage = {}) => ({
  id: `m${minute}`,
  created_at: `2026-05-07T08:${String(minute).padStart(2, '0')}:00Z`,
  ...fields,
});

// An id wins and is trimmed. Without one the key is made of sender, time, type and content, and a
// missing time leaves its place between the bars empty.
test.each<[string, PrivateMessage]>([
  ['m1', { id: ' m1 ', sender_id: 'u1' }],
  ['u1|2026-05-07|text|在吗', { sender_id: ' u1 ', created_at: '2026-05-07', content: '在吗' }],
  ['u1||image|/a.jpg', { sender_id: 'u1', content_type: 'image', image_url: '/a.jpg' }],
])('%s tells a message from others', (key, message) => {
  expect(privateMessageKey(message)).toBe(key);
});

test('only an image that has a picture reads as one', () => {
  expect(messageContent({ content_type: 'image', image_url: '/a.jpg', content: '看' })).toBe('[图片]');
  expect(messageContent({ content_type: 'image', image_url: ' ', content: ' 看' })).toBe(' 看');
});

// An empty sender would equal an empty reader, so the reader has to be known first.
test('a message is nobody’s own while the reader isn’t known, and one of the system never', () => {
  expect(isSelfMessage({ sender_id: 'u1 ' }, 'u1')).toBe(true);
  expect(isSelfMessage({ sender_id: '' }, '')).toBe(false);
  expect(isSelfMessage({ sender_id: 'u1', content_type: 'system' }, 'u1')).toBe(false);
});

test('lists merge in the order of time, and the later copy of a message counts', () => {
  const changed = at(2, { content: '改' });
  expect(mergePrivateMessages([at(2), at(3)], [at(1), changed])).toEqual([at(1), changed, at(3)]);
});

// The timeless message takes the time of m3, which it follows. The sort is stable, so it stays
// right behind m3 even when m1 and m2 move to the front.
test('a message without a readable time stays behind its neighbour and upsets nobody else', () => {
  const timeless = { id: 'x', created_at: '昨天' };
  const merged = mergePrivateMessages([at(3), timeless, at(4)], [at(1), at(2)]);
  expect(merged.map(({ id }) => id)).toEqual(['m1', 'm2', 'm3', 'x', 'm4']);
});
