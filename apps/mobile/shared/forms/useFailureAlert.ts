import type { UseQueryResult } from '@tanstack/react-query';
import { useEffect, useRef } from 'react';
import { useTellFailure } from './useTellFailure';

type Load = Pick<UseQueryResult, 'data' | 'error' | 'errorUpdatedAt' | 'isFetching'>;

/** Tells of each reload that fails, once. Where nothing is shown yet, the page tells it itself. */
export function useFailureAlert(
  title: string,
  { data, error, errorUpdatedAt, isFetching }: Load,
  /** The page has no place of its own for a first load that fails. */
  { firstToo = false } = {},
) {
  const tellFailure = useTellFailure();
  const told = useRef(errorUpdatedAt);
  const silent = !error || isFetching || (data === undefined && !firstToo);
  useEffect(() => {
    if (silent || told.current === errorUpdatedAt) return;
    told.current = errorUpdatedAt;
    tellFailure(title, error);
  }, [silent, title, error, errorUpdatedAt, tellFailure]);
}
