/*
 * Keeps the chats of one person with the pet and shapes them for the client. storeExchange appends
 * a question with its answer, and the listing functions read the stored conversations back newest
 * first through the person's own context. Messages are stored in pairs, which sessionOf relies on.
 */
import { randomUUID } from 'node:crypto';
import type { PetChatMessage, PetChatRange, PetChatSession, PetChatSessionDetail } from '@velmora/client';
import { localTime } from '../../server/clock';
import type { PersonalContext } from '../../server/context';
import { collection, type Stored } from '../../server/store';

export interface Conversation {
  range_type: PetChatRange;
  /** Question and answer by turns, oldest first. */
  messages: PetChatMessage[];
  /** The last answer went out word by word, so that it may not have arrived. */
  streamed: boolean;
  /** Of the last question: lists are ordered by it. */
  created_at: string;
}

export const conversations = collection<Conversation>('pet_conversations', {
  missing: '这个对话不存在或已被删除',
});

const MOST_LISTED = 30;

export const listConversations = (context: PersonalContext) =>
  context.own(conversations).newest({ limit: MOST_LISTED }).map(sessionOf);

export const latestConversation = (context: PersonalContext) =>
  context.own(conversations).newest({ limit: 1 })[0];

/**
 * Without a conversation this is an empty chat with no session, not an error.
 */
export const detailOf = (conversation?: Stored<Conversation>): PetChatSessionDetail =>
  conversation ? { session: sessionOf(conversation), messages: conversation.messages } : { messages: [] };

/**
 * Needs at least one full exchange, as the last two messages are taken for question and answer.
 * The title stays the first question, however long the chat grows.
 */
function sessionOf({ id, range_type, messages, created_at }: Stored<Conversation>): PetChatSession {
  const last_message_at = localTime(new Date(created_at));
  return {
    id,
    title: messages[0]!.content,
    range_type,
    last_question: messages.at(-2)!.content,
    last_answer: messages.at(-1)!.content,
    last_message_at,
    updated_at: last_message_at,
  };
}

export type Answer = Pick<PetChatMessage, 'message_type' | 'meta'> & { content: string };

export interface Exchange {
  /** Missing for a new conversation. */
  before?: Stored<Conversation>;
  question: string;
  range: PetChatRange;
  answer: Answer;
  streamed: boolean;
}

export function storeExchange(
  context: PersonalContext,
  { before, question, range, answer, streamed }: Exchange,
) {
  // Writes the whole conversation anew under its old id: range and time become those of this
  // exchange, while earlier messages are carried over unchanged. Leaving them out of the list
  // would lose them.
  return context.own(conversations).put({
    id: before?.id,
    range_type: range,
    messages: [
      ...(before?.messages ?? []),
      { id: randomUUID(), role: 'user', content: question },
      { id: randomUUID(), role: 'assistant', ...answer },
    ],
    streamed,
    created_at: context.now.toISOString(),
  });
}
