import type { UseQueryResult } from '@tanstack/react-query';
import { useFailureAlert } from '../shared/forms/useFailureAlert';
import { isSignInRefused } from '../shared/session/signInRefused';

/** Tells that a reload failed, unless the page itself leads to the sign-in. */
export function useRefreshFailure(title: string, query: UseQueryResult) {
  useFailureAlert(title, { ...query, error: isSignInRefused(query.error) ? null : query.error });
}
