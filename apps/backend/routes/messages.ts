import type { MessageRoutes } from '@velmora/client';
import type { Family } from '../server/family';
import {
  conversationPage,
  conversationWith,
  forgetMessages,
  markRead,
  needMessage,
  recallMessage,
  sendMessage,
  unreadMessages,
} from '../social/messages';
import { report } from '../social/reports';

export const messages: Family<MessageRoutes> = {
  enveloped: true,

  routes: {
    'GET /api/messages/conversations': ({ query }, context) => conversationPage(context, query),

    'GET /api/messages/conversation/{userId}': ({ params, query }, context) =>
      conversationWith(context, params.userId, query),

    'GET /api/messages/unread-count': (_, context) => ({ count: unreadMessages(context) }),

    'POST /api/messages/send'({ body }, context) {
      context.services.attempts.spendWords(context.user);
      return sendMessage(context, body);
    },

    'PUT /api/messages/read/{userId}': ({ params }, context) => markRead(context, params.userId),

    'DELETE /api/messages/message/{messageId}': ({ params }, context) =>
      recallMessage(context, params.messageId),

    'POST /api/messages/message/{messageId}/report': ({ params, body }, context) =>
      report(context, 'private_message', needMessage(context, params.messageId).id, body),
  },

  forget: ({ id }, context) => forgetMessages(context, id),
};
