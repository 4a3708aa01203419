import type { UseQueryResult } from '@tanstack/react-query';
import { useEffect, useRef } from 'react';
import { useAppDialog } from '../shared/DialogProvider';
import { userFacingErrorMessage } from '../shared/errorTexts';

/** Tells what went wrong in a dialog titled by what was wanted. */
export function useTellFailure() {
  const { alert } = useAppDialog();
  return (title: string, error: unknown) => alert(title, userFacingErrorMessage(error), 'danger');
}

/** Tells of each load that fails, once. */
export function useFailureAlert(
  title: string,
  { error, errorUpdatedAt, isFetching }: Pick<UseQueryResult, 'error' | 'errorUpdatedAt' | 'isFetching'>,
) {
  const tellFailure = useTellFailure();
  const told = useRef(errorUpdatedAt);
  useEffect(() => {
    if (!error || isFetching || told.current === errorUpdatedAt) return;
    told.current = errorUpdatedAt;
    tellFailure(title, error);
  }, [title, error, errorUpdatedAt, isFetching, tellFailure]);
}
