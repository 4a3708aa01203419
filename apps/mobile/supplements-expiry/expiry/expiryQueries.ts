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
  queryFn: async () => {
    const { item } = await apiClient.getFoodExpiryItem(id);
    // Otherwise a food that is gone would be an empty one to be filled in.
    if (!item?.id) throw new Error('这条保质期记录不存在或已被删除');
    return item;
  },
  staleTime: Infinity,
  gcTime: 0,
});

export const UNREACHABLE = '网络或服务暂时不可用，请稍后重试';
