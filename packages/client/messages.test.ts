/*
 * Checks the private-message calls against a recording client: what a message becomes in the
 * request body, which inputs are refused, and how a conversation list is respelt on the way back.
 * Each test makes its own client, so its recorded requests start empty.
 */
import type { PrivateMessageInput } from './messages';
import { recordedClient } from './testing/recordedClient';

test.each<[string | PrivateMessageInput, object]>([
  [' 在吗 ', { content: '在吗', content_type: 'text' }],
  [
    { contentType: 'image', imageUrl: ' /a.jpg ' },
    { content: '', content_type: 'image', image_url: '/a.jpg' },
  ],
])('%j is sent as %j', async (message, body) => {
  const { client, requests } = recordedClient();
  await client.sendPrivateMessage('u2', message);
  expect(requests[0]?.body).toEqual({ receiver_id: 'u2', ...body });
});

test.each<[string | PrivateMessageInput, string]>([
  [' ', '请输入消息内容'],
  [{ imageUrl: '/a.jpg' }, '请输入消息内容'],
  [{ contentType: 'image', content: '看' }, '请选择要发送的图片'],
])('%j is no message: %s', async (message, refusal) => {
  const { client, requests } = recordedClient();
  await expect(client.sendPrivateMessage('u2', message)).rejects.toThrow(refusal);
  // The refusal has to come before the send, so not even a failed request may be recorded.
  expect(requests).toEqual([]);
});

test('conversations read the same in either spelling, the first of which counts unless it is empty', async () => {
  // In the first entry UnreadCount 0 wins over unread_count 5, because 0 is a value, whereas the
  // null ID counts as empty and gives way to 'm1'.
  const list = [
    {
      UserID: ' 7 ',
      UnreadCount: 0,
      unread_count: 5,
      LastMessage: { ID: null, id: 'm1', ImageURL: '/a.jpg' },
    },
    { user_id: 'u2', nickname: '小满', last_message: { sender_id: 'u2', content: ' 好 ' } },
  ];
  const { client, requests } = recordedClient({ answer: { list, has_more: false } });
  expect(await client.listConversations()).toEqual({
    list: [{ user_id: '7', unread_count: 0, last_message: { id: 'm1', image_url: '/a.jpg' } }, list[1]],
    has_more: false,
  });
  expect(requests[0]?.url).toBe('/api/messages/conversations?offset=0&limit=50');
});
