import { useQueryClient } from '@tanstack/react-query';
import { useState } from 'react';
import { apiClient } from '../shared/apiClient';
import { useSaving } from '../shared/forms/useSaving';
import { useTellFailure } from '../shared/forms/useTellFailure';
import { useScreenQuery } from '../shared/queries';
import { useCustomFoods } from './customFoodQueries';
import { foodSearch, recommendedFoods } from './manualFoodQueries';

/** The foods of the library's three lists; each is missing until it is known. */
export function useLibraryLists() {
  const client = useQueryClient();
  const tellFailure = useTellFailure();
  const { busy: searching, run } = useSaving('搜索失败');
  const [searched, setSearched] = useState('');
  const browsed = useScreenQuery({
    queryKey: ['manual-food', 'browse'],
    queryFn: async () => recommendedFoods(await apiClient.getManualFoodBrowse(24)),
  });
  const own = useCustomFoods();
  const results = useScreenQuery(foodSearch(searched));

  return {
    all: browsed.data,
    custom: own.data,
    results: results.data?.foods,
    errors: { all: browsed.error, custom: own.error, results: results.error },
    searched,
    searching,
    /** A search that fails leaves the last one as it is. */
    search: (text: string, onFound: () => void) =>
      run(async () => {
        await client.fetchQuery(foodSearch(text));
        setSearched(text);
        onFound();
      }),
    reload: async () => {
      const [answer] = await Promise.all([browsed.refetch(), own.refetch()]);
      // What was loaded before stays, so that nothing on the page tells of it.
      if (answer.error && answer.data) tellFailure('获取食物库失败', answer.error);
    },
  };
}
