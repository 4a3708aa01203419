/*
 * Supplies a chat with the other person's name and picture and with the user's own picture, both
 * read through cached queries. The name is settled from whatever is known at the moment and
 * written to the navigation header whenever it changes.
 */
import { useNavigation } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { VelmoraApiError } from '@velmora/client';
import { useEffect } from 'react';
import { apiClient } from '../../shared/apiClient';
import { SYSTEM_MESSAGE_USER_ID } from './privateMessages';

export interface ChatPerson {
  name: string;
  avatar?: string;
  isSystem?: boolean;
  /** Their account was closed. */
  isGone?: boolean;
}

/** The other one, by the name that is known until the backend tells more. The page is titled by it. */
export function useOtherPerson(userId: string, nickname?: string): ChatPerson {
  const navigation = useNavigation();
  const isSystem = userId === SYSTEM_MESSAGE_USER_ID;
  const { data, error } = useQuery({
    queryKey: ['messages', 'person', userId],
    queryFn: () => apiClient.getPublicProfile(userId),
    enabled: !isSystem,
  });
  // Each name is trimmed before the fallback, so one made of spaces counts as missing: '  ' from
  // the backend and 'Ann' from the caller give 'Ann'.
  const name = data?.nickname?.trim() || nickname?.trim() || (isSystem ? '系统消息' : '用户');

  useEffect(() => navigation.setOptions({ title: name }), [navigation, name]);
  // Only 404 and 410 count as a closed account; a lost connection, for one, doesn't.
  const isGone = error instanceof VelmoraApiError && [404, 410].includes(error.status);
  return { name, avatar: data?.avatar, isSystem, isGone };
}

export function useOwnAvatar() {
  const { data } = useQuery({
    queryKey: ['messages', 'own avatar'],
    // A query function may not resolve to undefined, so a missing avatar is cached as null and
    // turned back below.
    queryFn: async () => (await apiClient.getUserProfile()).avatar ?? null,
  });
  return data ?? undefined;
}
