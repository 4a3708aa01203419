import { useNavigation } from '@react-navigation/native';
import { useQuery } from '@tanstack/react-query';
import { useEffect } from 'react';
import { apiClient } from '../../shared/apiClient';
import { SYSTEM_MESSAGE_USER_ID } from './privateMessages';

/** The other one, by the name that is known until the backend tells more. The page is titled by it. */
export function useOtherPerson(userId: string, nickname?: string) {
  const navigation = useNavigation();
  const isSystem = userId === SYSTEM_MESSAGE_USER_ID;
  const { data } = useQuery({
    queryKey: ['messages', 'person', userId],
    queryFn: () => apiClient.getPublicProfile(userId),
    enabled: !isSystem,
  });
  const name = data?.nickname?.trim() || nickname?.trim() || (isSystem ? '系统消息' : '用户');

  useEffect(() => navigation.setOptions({ title: name }), [navigation, name]);
  return { name, avatar: data?.avatar };
}

export function useOwnAvatar() {
  const { data } = useQuery({
    queryKey: ['messages', 'own avatar'],
    queryFn: async () => (await apiClient.getUserProfile()).avatar ?? null,
  });
  return data ?? undefined;
}
