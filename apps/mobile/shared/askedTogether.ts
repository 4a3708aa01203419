const TOGETHER_MS = 500;

/** Whoever asks right after somebody else, as a tab's badge and its page do, gets the same answer. */
export function askedTogether<Answer>(ask: () => Promise<Answer>) {
  let asked: Promise<Answer> | undefined;
  return () => {
    if (!asked) {
      asked = ask();
      setTimeout(() => {
        asked = undefined;
      }, TOGETHER_MS);
    }
    return asked;
  };
}
