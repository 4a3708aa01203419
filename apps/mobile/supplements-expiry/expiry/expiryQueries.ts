import { apiClient } from '../../shared/apiClient';
import { useScreenQuery } from '../../shared/queries';
import type { ExpiryLists } from './expiryModel';

const EXPIRY = ['expiry'];

/** Counts and foods come together, or they would contradict each other. */
export const useExpiryLists = () =>
  useScreenQuery({
    queryKey: [...EXPIRY, 'lists'],
    queryFn: async (): Promise<ExpiryLists> => {
      const [dashboard, list] = await Promise.all([
        apiClient.getFoodExpiryDashboard(),
        apiClient.listFoodExpiryItems(),
      ]);
      return { dashboard, items: list.items ?? [] };
    },
  });

/** For a form, which must not save back what was loaded for an earlier visit. */
export const storedExpiryItem = (id: string) => ({
  queryKey: [...EXPIRY, 'one', id],
  queryFn: async () => (await apiClient.getFoodExpiryItem(id)).item,
  staleTime: Infinity,
  gcTime: 0,
});

export const UNREACHABLE = '网络或服务暂时不可用，请稍后重试';
