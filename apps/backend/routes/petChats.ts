import type { PetChatRoutes } from '@velmora/client';
import { askPet } from '../pets/chat/askPet';
import { conversations, detailOf, latestConversation, listConversations } from '../pets/chat/conversations';
import { streamAnswer } from '../pets/chat/streamAnswer';
import type { Family } from '../server/family';

export const petChats: Family<PetChatRoutes> = {
  routes: {
    'POST /api/pet/chat': ({ body }, context) => askPet(context, body),
    'POST /api/pet/chat/stream': { streams: ({ body }, context) => streamAnswer(context, body) },
    'GET /api/pet/chat/latest': (_, context) => detailOf(latestConversation(context)),
    'GET /api/pet/chat/sessions': (_, context) => ({ sessions: listConversations(context) }),
    'GET /api/pet/chat/sessions/{sessionId}': ({ params }, context) =>
      detailOf(context.own(conversations).need(params.sessionId)),
  },
};
