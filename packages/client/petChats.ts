/*
 * Asks the pet chat questions and reads its stored conversations. `generatePetChat` waits for the
 * whole answer, while `streamGeneratePetChat` leaves the exchange to a module that is loaded on
 * first use. Single conversations pass through `withPlainSession`, which respells the session and
 * leaves the messages alone; the list passes through `inSnakeCase` as a whole.
 */
import type { PetChatRange, PetChatSession, PetChatSessionDetail } from '@velmora/domain/records/petChat';
import type { ApiCore } from './core';
import { inSnakeCase } from './inSnakeCase';
import type { PetChatEvent, PetChatStreamHandlers, PetChatStreamOptions } from './petChatStream';
import { requiredText } from './values';

export interface PetQuestion {
  question: string;
  range: PetChatRange;
  /** Empty for a new conversation. */
  session_id: string;
  new_session: boolean;
  enable_thinking: boolean;
}

export interface PetChatAnswer {
  session_id?: string;
  answer?: string;
}

export interface PetChatRoutes {
  'POST /api/pet/chat': { body: PetQuestion; answer: PetChatAnswer };
  'POST /api/pet/chat/stream': { body: PetQuestion; events: PetChatEvent; answer: never };
  'GET /api/pet/chat/latest': { answer: PetChatSessionDetail };
  'GET /api/pet/chat/sessions': { answer: { sessions?: PetChatSession[] } };
  'GET /api/pet/chat/sessions/{sessionId}': { answer: PetChatSessionDetail };
}

export const petChatOperations = (core: ApiCore) => ({
  async generatePetChat(
    question: string,
    range: PetChatRange = 'week',
    sessionId = '',
    newSession = false,
    enableThinking = false,
  ) {
    // The question must not be blank, but the session ID may be, since an empty one stands for a
    // new conversation. The limit of 90 seconds is half of what a streamed answer gets by default.
    return core.send('POST /api/pet/chat', {
      body: {
        question: requiredText(question, '请输入想问伙伴的问题'),
        range,
        session_id: sessionId.trim(),
        new_session: newSession,
        enable_thinking: enableThinking,
      },
      timeoutMs: 90_000,
    });
  },

  /** The same question, whose answer is handed out while it is being written. */
  async streamGeneratePetChat(
    question: string,
    range: PetChatRange = 'week',
    sessionId = '',
    newSession = false,
    handlers: PetChatStreamHandlers,
    options: PetChatStreamOptions = {},
  ) {
    // Only the chat reads a stream, so the app's start doesn't load it.
    const { streamPetChat } = await import('./petChatStream');
    // Handed over untouched, because `streamPetChat` checks the question and trims the session ID
    // itself. Thinking is switched on through `options` here, not through an argument of its own.
    return streamPetChat(core, question, range, sessionId, newSession, handlers, options);
  },

  getLatestPetChatSession: async () => withPlainSession(await core.send('GET /api/pet/chat/latest')),

  async listPetChatSessions() {
    return inSnakeCase(await core.send('GET /api/pet/chat/sessions'));
  },

  async getPetChatSession(sessionId: string) {
    // Unlike in a question, an empty ID has no meaning here and is refused before the send.
    const params = { sessionId: requiredText(sessionId, '缺少对话 ID') };
    return withPlainSession(await core.send('GET /api/pet/chat/sessions/{sessionId}', { params }));
  },
});

/** The messages have one spelling already, and what they carry keeps its own. */
const withPlainSession = (detail: PetChatSessionDetail): PetChatSessionDetail => ({
  ...detail,
  session: inSnakeCase(detail.session),
});
