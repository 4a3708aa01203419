import { useQueryClient, type QueryClient } from '@tanstack/react-query';

/** What the community tab counts for somebody, as badges. */
export type Waiting = 'interactions' | 'messages' | 'friend requests';

/** Begins the keys of these counts. */
export const WAITING = ['waiting'];

/** Has a badge counted anew, after what it counts was read or answered on another page. */
export function useRecount(what: Waiting) {
  const client = useQueryClient();
  return () => client.invalidateQueries({ queryKey: [...WAITING, what] });
}

/** For a page that knows the new count itself: the badge is right before anybody sees it again. */
export const tellCount = (client: QueryClient, what: Waiting, count: number) =>
  client.setQueryData([...WAITING, what], count);
