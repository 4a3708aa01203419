import type { UseQueryResult } from '@tanstack/react-query';
import { useFailureAlert } from '../shared/forms/useFailureAlert';
import { isSignInRefused } from '../shared/session/signInAgain';

/** Tells that a reload failed. What was loaded before stays; a first load has its own place on the page. */
export function useRefreshFailure(title: string, query: UseQueryResult) {
  const { data, error } = query;
  useFailureAlert(title, { ...query, error: data === undefined || isSignInRefused(error) ? null : error });
}
