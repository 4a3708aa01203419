/*
 * Loads the name, picture and invite code for a poster, preferring the invite card and filling its
 * gaps from the profile.
 */
import { useQuery } from '@tanstack/react-query';
import { apiClient } from '../../shared/apiClient';

const trimmed = (text: unknown) => String(text ?? '').trim();

/** Who signs a poster; it also does without. */
export const usePosterIdentity = () =>
  useQuery({
    queryKey: ['poster-identity'],
    refetchOnWindowFocus: false,
    queryFn: async () => {
      const profile = await apiClient.getUserProfile();
      // A failing card is passed over and leaves the code empty; a failing profile fails the whole
      // query.
      const card = profile.id
        ? await apiClient.getInviteProfile(profile.id).catch(() => undefined)
        : undefined;
      return {
        nickname: trimmed(card?.nickname || profile.nickname),
        avatar: trimmed(card?.avatar || profile.avatar),
        inviteCode: trimmed(card?.invite_code),
      };
    },
  });
