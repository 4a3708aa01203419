/*
 * Fetches the revisions of a dish when its history is first opened, and holds whether it is open.
 */
import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { apiClient } from '../../shared/apiClient';
import { revisionsKey } from '../publicFoodQueries';

/** What was changed of a canteen dish, loaded once somebody wants to see it. */
export function useDishRevisions(dishId: string) {
  const [open, setOpen] = useState(false);
  const { data, error, isFetching, refetch } = useQuery({
    queryKey: revisionsKey(dishId),
    queryFn: () => apiClient.getCampusFoodRevisions(dishId),
    enabled: open,
  });
  // Revisions are undefined until loaded and [] when there are none. The error is hidden during a
  // fetch, so a retry doesn't show the old one.
  return {
    open,
    toggle: () => setOpen(!open),
    revisions: data && (data.items ?? []),
    total: data?.total ?? 0,
    error: isFetching ? null : error,
    retry: refetch,
  };
}

export type DishHistory = ReturnType<typeof useDishRevisions>;
