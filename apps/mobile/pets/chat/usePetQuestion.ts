/*
 * Takes a question from the input to a finished answer in the conversation. Asking adds the user's
 * bubble and an empty pet bubble, and everything that arrives later is merged into the latter by
 * its id. An AbortController in a ref marks the question in progress, while the answering state
 * tells the page which bubble is growing. Clues and follow-up hints come last, once the text is
 * complete.
 */
import { useQueryClient } from '@tanstack/react-query';
import { buildClues, followUpSuggestions, sendsToHelp } from '@velmora/domain/petAnswer';
import { useEffect, useRef, useState } from 'react';
import { useTellFailure } from '../../shared/forms/useTellFailure';
import { answerQuestion, type PetAnswer } from './answerQuestion';
import { failedAnswer, nextId, rangeOf, stoppedAnswer, withBubble, type PetChatBubble } from './petChatModel';
import { statsOptions } from './petChatQueries';
import type { PetConversation } from './usePetConversation';

/** Asks one question at a time and lets its answer grow on the page. */
export function usePetQuestion({ conversation, change, stay }: PetConversation, name: string) {
  const client = useQueryClient();
  const tellFailure = useTellFailure();
  // Once it is aborted, nothing of its question reaches the page any more.
  const running = useRef<AbortController>(undefined);
  const [answering, setAnswering] = useState<string>();

  useEffect(() => () => running.current?.abort(), []);

  async function ask(question: string, closely: boolean) {
    const text = question.trim();
    // The ref is checked and not the state, because it changes at once: a second tap before the
    // next render is turned away too.
    if (!text || running.current) return;
    const { signal } = (running.current = new AbortController());
    stay();
    const range = rangeOf(text, conversation.range);
    const id = nextId('pet-stream');
    change((before) => ({
      ...before,
      range,
      bubbles: [...before.bubbles, { id: nextId('user'), role: 'user', text }, { id, role: 'pet', text: '' }],
    }));
    setAnswering(id);
    const show = (part: Partial<PetChatBubble>) => {
      if (!signal.aborted) change(withBubble(id, () => part));
    };

    // Started before the answer so that both load side by side. The catch is attached right away,
    // so failed stats become undefined and don't spoil the answer.
    const stats = client.fetchQuery(statsOptions(range)).catch(() => undefined);
    let answer: PetAnswer | undefined;
    try {
      answer = await answerQuestion({ text, range, sessionId: conversation.id, closely }, signal, show);
    } catch (error) {
      if (signal.aborted) return;
      tellFailure(`${name}分析失败`, error);
      show(failedAnswer(name));
    }
    // A stopped question must leave here, since running may by now hold the controller of a later
    // one, which the next line would clear.
    if (signal.aborted) return;
    running.current = undefined;
    setAnswering(undefined);
    if (!answer) return;
    const { text: said, recommendation, sessionId } = answer;
    if (sessionId) change((before) => ({ ...before, id: sessionId }));
    show({ text: said, recommendation });
    if (recommendation || sendsToHelp(said)) return;
    // The next question may already be asked during this wait; the clues still find their own
    // bubble by its id.
    const summary = await stats;
    show({ clues: buildClues(summary, said), actions: followUpSuggestions(text) });
  }

  function stop() {
    running.current?.abort();
    running.current = undefined;
    // Changed directly and not through show, which drops everything once the signal is aborted.
    // Text that has already arrived is kept by stoppedAnswer.
    if (answering) change(withBubble(answering, (bubble) => stoppedAnswer(bubble, name)));
    setAnswering(undefined);
  }

  return { answering, ask, stop };
}
