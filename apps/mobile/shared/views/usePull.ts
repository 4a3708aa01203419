import { useState } from 'react';

/** For a `Refresh`: its spinner is for whoever pulled. A reload that nobody asked for moves nothing. */
export function usePull(load: () => Promise<unknown>) {
  const [refreshing, setRefreshing] = useState(false);
  const onRefresh = async () => {
    setRefreshing(true);
    await load();
    setRefreshing(false);
  };
  return { refreshing, onRefresh };
}
