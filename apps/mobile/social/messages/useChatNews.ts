import { useEffect, useState } from 'react';
import { userFacingErrorMessage } from '../../shared/errorTexts';

/** What a chat says about what was done in it. */
export interface ChatNews {
  /** Stays until it is closed or something else is tried. */
  failure?: string;
  /** Shown for a moment. */
  success?: string;
  fail: (text: string) => void;
  succeed: (text: string) => void;
  close: () => void;
  /** Does something, or tells under the title why it couldn't be done. */
  attempt: (failed: string, action: () => Promise<unknown>) => Promise<void>;
}

export function useChatNews(): ChatNews {
  const [failure, setFailure] = useState<string>();
  const [success, setSuccess] = useState<{ text: string }>();

  useEffect(() => {
    if (!success) return;
    const timer = setTimeout(() => setSuccess(undefined), 2200);
    return () => clearTimeout(timer);
  }, [success]);

  return {
    failure,
    success: success?.text,
    fail: setFailure,
    succeed: (text) => setSuccess({ text }),
    close: () => setFailure(undefined),
    async attempt(failed, action) {
      setFailure(undefined);
      try {
        await action();
      } catch (error) {
        setFailure(`${failed}：${userFacingErrorMessage(error)}`);
      }
    },
  };
}
