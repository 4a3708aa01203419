import type { UseQueryResult } from '@tanstack/react-query';
import { useEffect, useRef } from 'react';
import { useTellFailure } from './useTellFailure';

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
