/*
 * Turns the private-message calls into requests on the shared `ApiCore`, with the route map giving
 * the types of each path's query, body and answer. Message content and message IDs are checked
 * before the send, so a refusal costs no request. Conversation lists, single conversations and the
 * answer to a sent message pass through `inSnakeCase`; the other answers are returned as
 * `core.send` gives them.
 */
import type { Conversation, PrivateMessage } from '@velmora/domain/records/privateMessage';
import type { ApiCore } from './core';
import { inSnakeCase } from './inSnakeCase';
import { optionalText, pageOf, type PageQuery, requiredText } from './values';

export interface ConversationPage {
  list?: Conversation[];
  has_more?: boolean;
}

export interface PrivateMessagePage {
  /** Newest first. */
  list?: PrivateMessage[];
  has_more?: boolean;
  /** One of the two has blocked the other. */
  blocked?: boolean;
}

export interface PrivateMessageInput {
  content?: string;
  contentType?: 'text' | 'image';
  imageUrl?: string;
}

export interface MessageRoutes {
  'GET /api/messages/conversations': { query: PageQuery; answer: ConversationPage };
  'GET /api/messages/conversation/{userId}': { query: PageQuery; answer: PrivateMessagePage };
  'GET /api/messages/unread-count': { answer: { count: number } };
  'POST /api/messages/send': {
    body: { receiver_id: string; content: string; content_type: string; image_url?: string };
    answer: PrivateMessage;
  };
  'PUT /api/messages/read/{userId}': { answer: unknown };
  'DELETE /api/messages/message/{messageId}': { answer: unknown };
  'POST /api/messages/message/{messageId}/report': {
    body: { reason: string; extra_content: string };
    answer: unknown;
  };
}

const ID_MISSING = '消息 ID 不能为空';

export const messageOperations = (core: ApiCore) => ({
  /** A plain number is the limit. */
  async listConversations(page: number | PageQuery = {}) {
    // A bare 20 becomes `{ limit: 20 }`, so the offset falls back to 0; without an argument the
    // query is offset 0, limit 50.
    const { offset = 0, limit = 50 } = typeof page === 'number' ? { limit: page } : page;
    return inSnakeCase(await core.send('GET /api/messages/conversations', { query: pageOf(offset, limit) }));
  },

  async getConversation(userId: string, offset = 0, limit = 40) {
    return inSnakeCase(
      await core.send('GET /api/messages/conversation/{userId}', {
        params: { userId },
        query: pageOf(offset, limit),
      }),
    );
  },

  getUnreadPrivateMessageCount: () => core.send('GET /api/messages/unread-count'),

  async sendPrivateMessage(receiverId: string, message: string | PrivateMessageInput) {
    const input: PrivateMessageInput = typeof message === 'string' ? { content: message } : message;
    // Missing content becomes '' and not undefined, because the body's `content` is mandatory even
    // for an image without a caption.
    const content = input.content?.trim() ?? '';
    // An absent type means text, so an input with nothing but an `imageUrl` is refused for its
    // missing content instead of being taken for an image.
    const content_type = optionalText(input.contentType) ?? 'text';
    const image_url = optionalText(input.imageUrl);
    // Just one of the two is required: an image may go with an empty caption, and a text may carry
    // an image address along.
    if (content_type === 'image') requiredText(image_url, '请选择要发送的图片');
    else requiredText(content, '请输入消息内容');
    const body = { receiver_id: receiverId, content, content_type, image_url };
    return inSnakeCase(await core.send('POST /api/messages/send', { body }));
  },

  markConversationRead: (userId: string) =>
    core.send('PUT /api/messages/read/{userId}', { params: { userId } }),

  async deletePrivateMessage(messageId: string) {
    // Checked inside an async method, so a missing ID reaches the caller as a rejected promise and
    // not as a synchronous throw.
    const params = { messageId: requiredText(messageId, ID_MISSING) };
    return core.send('DELETE /api/messages/message/{messageId}', { params });
  },

  // An empty or missing reason is sent as 'other' and missing extra text as '', so both body
  // fields are strings.
  async reportPrivateMessage(messageId: string, report: { reason?: string; extraContent?: string } = {}) {
    return core.send('POST /api/messages/message/{messageId}/report', {
      params: { messageId: requiredText(messageId, ID_MISSING) },
      body: { reason: report.reason || 'other', extra_content: report.extraContent?.trim() ?? '' },
    });
  },
});
