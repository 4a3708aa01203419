import { useQueryClient } from '@tanstack/react-query';
import { apiClient } from '../../shared/apiClient';
import { tellCount } from '../../shared/people/waitingCounts';
import { useScreenQuery } from '../../shared/queries';
import { countOf, type FriendLists } from './friendsModel';

const FRIENDS = ['friends'];

/** All four lists or none: with one missing, the others would say something wrong. */
export function useFriendLists() {
  const client = useQueryClient();
  return useScreenQuery({
    queryKey: FRIENDS,
    queryFn: async (): Promise<FriendLists> => {
      const [{ list: friends = [] }, { received = [], sent = [] }, { list: blocks = [] }] = await Promise.all(
        [apiClient.listFriends(), apiClient.getFriendRequestsOverview(), apiClient.listBlockedUsers()],
      );
      const lists = { friends, received, sent, blocks };
      tellCount(client, 'friend requests', countOf('received', lists));
      return lists;
    },
  });
}

export function useFriendListsChange() {
  const client = useQueryClient();
  return async (change: (lists: FriendLists) => FriendLists) => {
    // An answer that is on its way may be older than the change.
    await client.cancelQueries({ queryKey: FRIENDS });
    const lists = client.setQueryData<FriendLists>(FRIENDS, (known) => known && change(known));
    if (lists) tellCount(client, 'friend requests', countOf('received', lists));
  };
}
