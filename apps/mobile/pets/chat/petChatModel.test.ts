/*
 * Checks the pure functions behind the chat: turning stored messages into bubbles, choosing the
 * range of records from a question's words, wording a stopped answer and formatting a session's
 * time.
 */
import type { PetChatMessage } from '@velmora/client';
import { conversationOf, rangeOf, sessionTime, stoppedAnswer } from './petChatModel';

/**
 * The fields are spread last, so each test names only what differs from a plain pet message.
 */
const message = (fields: Partial<PetChatMessage>): PetChatMessage => ({
  role: 'pet',
  content: '好',
  ...fields,
});

// Four messages give three bubbles: the blank one goes although it carries dishes. The last has
// dishes in its meta but no matching message_type, so it keeps its clues alone. The role
// 'assistant' comes out as 'pet'.
test('a stored conversation shows what has words, with dishes only where the message is about them', () => {
  const diet_recommendation = { recommendations: [] };
  const stored = conversationOf({
    session: { id: '7', range_type: 'month' },
    messages: [
      message({ role: 'user', content: '吃什么' }),
      message({ content: ' ', message_type: 'diet_recommendation', meta: { diet_recommendation } }),
      message({ role: 'assistant', message_type: 'diet_recommendation', meta: { diet_recommendation } }),
      message({ meta: { diet_recommendation, clues: ['线索'] } }),
    ],
  });
  expect(stored).toMatchObject({
    id: '7',
    range: 'month',
    bubbles: [
      { role: 'user', text: '吃什么' },
      { role: 'pet', recommendation: diet_recommendation },
      { role: 'pet', recommendation: undefined, clues: ['线索'] },
    ],
  });
  expect(conversationOf({ messages: [message({ content: '' })] })).toBeUndefined();
});

// A hint in the question widens a week to a month; without one the usual range stays, and a month
// isn't narrowed.
test.each([
  ['看最近 30 天规律', 'week', 'month'],
  ['长期这样行吗', 'week', 'month'],
  ['今天吃什么', 'week', 'week'],
  ['今天吃什么', 'month', 'month'],
] as const)('"%s" after a %s reads a %s', (question, usual, range) => {
  expect(rangeOf(question, usual)).toBe(range);
});

// The trailing blank goes before the note is added. With no words to keep, a sentence with the
// pet's name takes their place.
test('a stopped answer keeps its words and says that it was stopped', () => {
  const bubble = { id: '1', role: 'pet' as const, text: '先吃 ' };
  expect(stoppedAnswer(bubble, '禾禾').text).toBe('先吃\n\n（已停止生成）');
  expect(stoppedAnswer({ ...bubble, text: '' }, '禾禾').text).toMatch(/^禾禾已停止生成。/);
});

// A full timestamp loses its year and seconds, a bare date stays whole, and a session without a
// time gives an empty text.
test.each([
  [{ last_message_at: '2026-05-20T12:30:45' }, '05-20 12:30'],
  [{ updated_at: '2026-05-20' }, '2026-05-20'],
  [{}, ''],
])('%o was at "%s"', (session, time) => {
  expect(sessionTime({ id: '1', ...session })).toBe(time);
});
