/** Whoever asks while somebody else waits for the same, as a tab's badge and its page do, gets that answer. */
export function askedTogether<Answer>(ask: () => Promise<Answer>) {
  let asked: Promise<Answer> | undefined;
  const forget = () => {
    asked = undefined;
  };
  return () => {
    if (!asked) {
      asked = ask();
      asked.then(forget, forget);
    }
    return asked;
  };
}
