import { useQueryClient } from '@tanstack/react-query';
import type { InviteProfile, InviteRelation } from '@velmora/client';
import { apiClient } from '../../shared/apiClient';
import { getStoredUserId } from '../../shared/device/tokenStorage';
import { useScreenQuery } from '../../shared/queries';
import { useAuth } from '../../shared/session/AuthProvider';
import type { Invitation } from './inviteModel';

const profileKey = ({ inviterId, code }: Invitation) => ['invite', 'profile', inviterId, code];
const relationKey = ({ code }: Invitation) => ['invite', 'relation', code];

/** The inviter's card, or one's own. */
export const useInviteProfile = (invitation: Invitation) =>
  useScreenQuery<InviteProfile | null>({
    queryKey: profileKey(invitation),
    queryFn: async () => {
      const { inviterId, code } = invitation;
      if (inviterId) return apiClient.getInviteProfile(inviterId);
      if (code) return apiClient.getInviteProfileByCode(code);
      const userId = await getStoredUserId();
      // A guest without an invitation has nobody's card to see.
      return userId ? apiClient.getInviteProfile(userId) : null;
    },
  });

/** When it can't be told, the card says how the two stand. */
export function useInviteRelation(invitation: Invitation) {
  const { isAuthenticated } = useAuth();
  return useScreenQuery<InviteRelation>({
    queryKey: relationKey(invitation),
    queryFn: () => apiClient.resolveInvite(invitation.code),
    enabled: isAuthenticated && Boolean(invitation.code),
  });
}

/** Keeps what accepting has answered: how the two stand now and, if it came along, the inviter's card. */
export function useAcceptedInvite(invitation: Invitation) {
  const client = useQueryClient();
  return async (answer: InviteRelation) => {
    await client.cancelQueries({ queryKey: ['invite'] });
    client.setQueryData(relationKey(invitation), answer);
    if (answer.nickname || answer.user_id || answer.id) {
      client.setQueryData<InviteProfile>(profileKey(invitation), (known) => ({ ...known, ...answer }));
    }
  };
}
