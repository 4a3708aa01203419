/*
 * Answers a question to the pet in one piece and keeps the exchange. The request is read first,
 * then answerTo supplies the text and fullAnswer adds what is shown with it. Before storing,
 * lostAnswer looks whether a streamed conversation already ends in the same exchange; if so, its
 * id is returned and nothing is stored twice.
 */
import type { PetChatAnswer, PetQuestion } from '@velmora/client';
import { buildClues, followUpSuggestions, sendsToHelp } from '@velmora/domain/petAnswer';
import { recogniseAtOnce } from '../../analysis/plannedOutcome';
import { statsSummary } from '../../nutrition/statsSummary';
import type { PersonalContext } from '../../server/context';
import { flag, oneOf, optional, text, type Unchecked } from '../../server/readers';
import { answerTo } from './answerTo';
import { conversations, latestConversation, storeExchange, type Answer } from './conversations';
import type { Question } from './reading';

export function readQuestion(context: PersonalContext, body: Unchecked<PetQuestion>) {
  const sessionId = optional(body.session_id, (id) => text(id));
  return {
    question: {
      text: text(body.question, '请输入想问伙伴的问题，最多 500 字', 500),
      range: oneOf(body.range, ['week', 'month']),
      closely: optional(body.enable_thinking, flag) ?? false,
    } satisfies Question,
    before: sessionId ? context.own(conversations).need(sessionId) : undefined,
  };
}

/** With all that stands below it, so that it reads the same whenever it is opened again. */
export function fullAnswer(context: PersonalContext, question: Question): Answer {
  const { text: content, recommendation } = answerTo(context, question);
  // This comes before the recommendation and the clues, so that an answer that sends to help
  // stands alone, without meta.
  if (sendsToHelp(content)) return { content };
  if (recommendation) {
    return { content, message_type: 'diet_recommendation', meta: { diet_recommendation: recommendation } };
  }
  const clues = buildClues(statsSummary(context, question.range), content);
  return { content, meta: { clues, actions: followUpSuggestions(question.text) } };
}

/** The answer in one piece. */
export function askPet(context: PersonalContext, body: Unchecked<PetQuestion>): PetChatAnswer {
  const { question, before } = readQuestion(context, body);
  const answer = recogniseAtOnce(context, 'pet_chat', () => fullAnswer(context, question));
  // The answer has to be made before this, as it is compared with the stored one.
  const known = lostAnswer(context, question, answer, before?.id);
  const { id } =
    known ??
    storeExchange(context, {
      before,
      question: question.text,
      range: question.range,
      answer,
      streamed: false,
    });
  return { session_id: id, answer: answer.content };
}

/**
 * Whoever asks again in one piece after a stream has most likely lost its answer. It stands there once,
 * unless the records say something else by now.
 */
export function lostAnswer(context: PersonalContext, question: Question, answer: Answer, sessionId?: string) {
  const conversation = sessionId ? context.own(conversations).get(sessionId) : latestConversation(context);
  // Without a session id only a conversation of a single exchange, two messages, can be the lost
  // one. With an id it may be longer, and its last two messages are compared.
  if (!conversation?.streamed || (!sessionId && conversation.messages.length > 2)) return undefined;
  const [asked, answered] = conversation.messages.slice(-2);
  // An Answer has no id or role, so they are taken off before comparing. JSON.stringify keeps the
  // order of keys: the same fields stored in another order would count as a different answer, and
  // the exchange would be stored again.
  const { id, role, ...said } = answered!;
  const isSame = asked!.content === question.text && JSON.stringify(said) === JSON.stringify(answer);
  return isSame ? conversation : undefined;
}
