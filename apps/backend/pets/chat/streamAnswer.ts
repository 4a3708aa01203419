/*
 * Turns one question into the timed events of a streamed reply. The answer is worked out whole
 * before anything goes out, then split into words with a pause for each. Progress labels come
 * before them; a dish result, if there is one, and the ids of the stored messages come after. A
 * planned outcome can put an error in place of the ending, or break off after a few words, and
 * only that break leaves `ends` false.
 */
import type { PetChatEvent, PetQuestion } from '@velmora/client';
import { rangeLabel } from '@velmora/domain/petAnswer';
import { plannedFailure, takePlan } from '../../analysis/plannedOutcome';
import { periodOf } from '../../insights/period';
import type { PersonalContext } from '../../server/context';
import type { Paced, Streamed } from '../../server/eventStream';
import type { Unchecked } from '../../server/readers';
import { fullAnswer, lostAnswer, readQuestion } from './askPet';
import { storeExchange, type Answer } from './conversations';
import type { Question } from './reading';

const THINKING_MS = 700;
const WORD_MS = 45;
/** A browser sends a question again by itself if the connection breaks before anything was answered. */
const SENT_AGAIN_MS = 5000;
/** A planned failure lets so many words out first. */
const WORDS_BEFORE_FAILURE = 6;

/** The answer word by word. Question and answer are stored before the first one goes out. */
export function streamAnswer(context: PersonalContext, body: Unchecked<PetQuestion>): Streamed<PetChatEvent> {
  const { question, before } = readQuestion(context, body);
  const answer = fullAnswer(context, question);
  // Without a plan `seconds` and `outcome` are undefined, so the usual pause holds and nothing is
  // cut.
  const plan = takePlan(context, 'pet_chat') ?? {};
  const thinking = thinkingEvents(question, plan.seconds);
  const words = wordEvents(answer.content);

  const failure = plannedFailure(plan);
  if (failure) {
    // An answer that the person was told had failed isn't kept.
    const error: PetChatEvent = { type: 'error', error: failure.error_message };
    return { pieces: [...thinking, ...words.slice(0, WORDS_BEFORE_FAILURE), { event: error }], ends: true };
  }
  const known = lostAnswer(context, question, answer, before?.id);
  // An exchange stored 4.9 seconds ago is used again, one stored 5 seconds ago isn't. Without this
  // a repeated request would store the same question twice.
  const isSentAgain = known && context.now.getTime() - Date.parse(known.created_at) < SENT_AGAIN_MS;
  const stored = isSentAgain
    ? known
    : storeExchange(context, {
        before,
        question: question.text,
        range: question.range,
        answer,
        streamed: true,
      });
  // Stands below the storing, unlike the failure above: the exchange is kept although no `done`
  // event goes out, so a repeated question can find it.
  if (plan.outcome === 'cut') {
    return { pieces: [...thinking, ...words.slice(0, WORDS_BEFORE_FAILURE)], ends: false };
  }
  // Relies on the question and its answer being the last two messages, in this order; otherwise
  // the ids below would be swapped or belong to an older exchange.
  const [asked, answered] = stored.messages.slice(-2);
  const done: PetChatEvent = {
    type: 'done',
    meta: {
      session_id: stored.id,
      user_message_id: asked!.id,
      assistant_message_id: answered!.id,
      range: question.range,
      range_label: rangeLabel(question.range),
      recorded_days: periodOf(context, question.range).recordedDays,
    },
  };
  return { pieces: [...thinking, ...words, ...dishEvents(answer), { event: done }], ends: true };
}

function thinkingEvents({ range, closely }: Question, seconds?: number): Paced<PetChatEvent>[] {
  const read = `正在读${rangeLabel(range)}的饮食记录…`;
  const labels = closely ? [read, '正在逐天对照你的目标…', '正在核对结论…'] : [read];
  // `seconds` replaces only the pause behind the last label. A close reading with 3 seconds waits
  // 700 + 700 + 3000 ms before the words start, and 3 × 700 ms without a plan.
  const last = seconds === undefined ? THINKING_MS : seconds * 1000;
  return [
    { event: { type: 'start' } },
    ...labels.map((label, index) => ({
      event: { type: 'progress', progress: { label } } as const,
      after: index ? THINKING_MS : 0,
    })),
    // Says nothing, but keeps the last label for a while.
    { event: { type: 'chunk', text: '' }, after: last },
  ];
}

const segmenter = new Intl.Segmenter('zh', { granularity: 'word' });

/**
 * Punctuation and spaces are segments too, so the chunks joined together give back the content
 * unchanged. A hundred segments take 4.5 seconds.
 */
const wordEvents = (content: string): Paced<PetChatEvent>[] =>
  [...segmenter.segment(content)].map(({ segment }) => ({
    event: { type: 'chunk', text: segment },
    after: WORD_MS,
  }));

const dishEvents = ({ content, meta }: Answer): Paced<PetChatEvent>[] =>
  meta?.diet_recommendation
    ? [
        {
          event: {
            type: 'diet_result',
            diet_result: { answer: content, recommendation: meta.diet_recommendation },
          },
        },
      ]
    : [];
