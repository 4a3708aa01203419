import { VelmoraApiError } from '@velmora/client';
import { useRef } from 'react';
import { useAuth } from './AuthProvider';
import { wantSignIn } from './pendingDestination';

/** The backend no longer knows the sign-in that a request came with. */
export const isSignInRefused = (error: unknown) => error instanceof VelmoraApiError && error.status === 401;

/** The way out for somebody whose sign-in is refused; trying again can't help them. */
export function useSignInAgain() {
  const { forgetSignIn } = useAuth();
  return () => {
    wantSignIn();
    return forgetSignIn();
  };
}

/**
 * For requests that end the sign-in they come with. Without an answer to the first one it may have been done;
 * then the next is refused as nobody's. Says whether that was so.
 */
export function useLastRequest() {
  const unanswered = useRef(false);
  return async (send: () => Promise<unknown>) => {
    try {
      await send();
      return false;
    } catch (error) {
      if (unanswered.current && isSignInRefused(error)) return true;
      unanswered.current ||= !(error instanceof VelmoraApiError);
      throw error;
    }
  };
}
