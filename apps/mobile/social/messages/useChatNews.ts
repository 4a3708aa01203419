import { useState } from 'react';
import { userFacingErrorMessage } from '../../shared/errorTexts';
import { useToast } from '../../shared/overlays/useToast';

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
  const { told, tell } = useToast();
  return {
    failure,
    success: told,
    fail: setFailure,
    succeed: tell,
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
