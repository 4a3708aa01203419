import { getStoredUserId } from './device/tokenStorage';

/** Whoever asks while the same person waits for the same, as a tab's badge and its page do, gets that answer. */
export function askedTogether<Answer>(ask: () => Promise<Answer>) {
  let last: { userId: string | null; answer: Promise<Answer> } | undefined;
  return async () => {
    const userId = await getStoredUserId();
    if (last?.userId === userId) return last.answer;
    const asked = { userId, answer: ask() };
    const forget = () => {
      if (last === asked) last = undefined;
    };
    asked.answer.then(forget, forget);
    last = asked;
    return asked.answer;
  };
}
