import { useQueryClient } from '@tanstack/react-query';
import { apiClient } from '../apiClient';
import { changeHeld } from '../queries';
import { withoutItems } from '../withoutItems';

/** Blocks somebody, who is gone from every list at once. */
export function useBlock() {
  const client = useQueryClient();
  return async (userId: string) => {
    await apiClient.blockUser(userId);
    await changeHeld(client, [], (data) => withoutItems(data, isOf(userId)));
  };
}

/** The person themselves, in whatever list, and all that they wrote, shared or did. */
const isOf = (userId: string) => (item: Record<string, unknown>) =>
  [item, item.author, item.actor].some((person) => (person as { id?: string } | undefined)?.id === userId) ||
  ['user_id', 'counterpart_user_id', 'from_user_id', 'to_user_id'].some((field) => item[field] === userId);
