import { useState } from 'react';
import { userFacingErrorMessage } from '../shared/errorTexts';

export interface Feedback {
  text: string;
  failed?: boolean;
}

/** What the line above a list tells: what came of the last action, or that the list couldn't be reloaded. */
export function useFeedback(reloadError: Error | null | undefined) {
  const [feedback, setFeedback] = useState<Feedback>();
  const [reload, setReload] = useState<{ error?: Error; told?: Feedback }>({});
  const error = reloadError ?? undefined;
  if (error !== reload.error) {
    const told = error && { text: `刷新失败：${userFacingErrorMessage(error)}`, failed: true };
    setReload({ error, told });
    // A reload that works takes back only what the failed one has said.
    if (told || feedback === reload.told) setFeedback(told);
  }
  return {
    feedback,
    clear: () => setFeedback(undefined),
    tell: (text: string, failed?: boolean) => setFeedback({ text, failed }),
    tellFailure: (what: string, failure: unknown) =>
      setFeedback({ text: `${what}：${userFacingErrorMessage(failure)}`, failed: true }),
  };
}
