/*
 * Runs the friend search and the sending of requests for the add-friend sheet. Typing alone
 * fetches nothing: start records the type and words asked for, and results and errors show as long
 * as these still match the input. A sent request marks the person as pending in the cached
 * results, then has the list fetched again.
 */
import { useMutation, useQuery, useQueryClient } from '@tanstack/react-query';
import type { FoundPerson } from '@velmora/client';
import { useState } from 'react';
import { AccessibilityInfo } from 'react-native';
import { apiClient } from '../../shared/apiClient';
import { userFacingErrorMessage } from '../../shared/errorTexts';
import { useRecount } from '../../shared/people/waitingCounts';

export type FriendSearchType = 'nickname' | 'telephone';

const SENDING = ['community', 'friend request'];

/** Looks for people when told to, and forgets them as soon as the words change. */
export function useFriendSearch(type: FriendSearchType, typed: string) {
  const client = useQueryClient();
  const recountRequests = useRecount('friend requests');
  const keyword = typed.trim();
  const [asked, setAsked] = useState<{ type: FriendSearchType; typed: string }>();
  // Compares the untrimmed text, so after asking for 'Li', typing 'Li ' already hides the results
  // although the keyword is the same.
  const isAsked = asked?.type === type && asked.typed === typed;
  const queryKey = ['community', 'found people', type, keyword];
  const search = useQuery({
    queryKey,
    queryFn: async () => (await apiClient.searchFriends({ [type]: keyword })).list ?? [],
    enabled: isAsked && Boolean(keyword),
    gcTime: 0,
  });

  const request = useMutation({
    mutationKey: SENDING,
    mutationFn: (userId: string) => apiClient.sendFriendRequest(userId),
    // The cached row is changed first, so the badge appears without waiting for the new answer
    // from the server.
    onSuccess: (_answer, userId) => {
      client.setQueryData<FoundPerson[]>(queryKey, (people) =>
        people?.map((person) => (person.id === userId ? { ...person, is_pending: true } : person)),
      );
      // Whoever had asked first is a friend from now on.
      client.invalidateQueries({ queryKey });
      recountRequests();
      AccessibilityInfo.announceForAccessibility('好友申请已发送');
    },
  });

  const missing = type === 'nickname' ? '请输入昵称' : '请输入手机号';
  // One message at a time: a missing keyword comes before a failed search, and that before a
  // failed request.
  const error = () => {
    if (!isAsked) return undefined;
    if (!keyword) return missing;
    if (search.error) return `搜索失败：${userFacingErrorMessage(search.error)}`;
    return request.error ? `发送失败：${userFacingErrorMessage(request.error)}` : undefined;
  };
  return {
    people: isAsked && !search.isError ? search.data : undefined,
    searching: search.isFetching,
    error: error(),
    start: () => {
      request.reset();
      setAsked({ type, typed });
      // Asking anew for the same words changes nothing the query watches, so it has to be fetched
      // by hand; otherwise setAsked enables it.
      if (isAsked && keyword) search.refetch();
    },
    sendingId: request.isPending ? request.variables : undefined,
    sendRequest: (userId: string) => {
      // A second tap may come before the button is off.
      if (!client.isMutating({ mutationKey: SENDING })) request.mutate(userId);
    },
  };
}
