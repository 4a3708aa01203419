/*
 * Joins the inviter's card, the relation and the act of accepting into one object for the invite
 * page. The card supplies name, code and ownership; the relation query, once answered, overrides
 * the card on how the two stand. Accepting writes its answer into the query cache, from which the
 * standing is then derived again.
 */
import { useNavigation } from '@react-navigation/native';
import { useEffect } from 'react';
import { apiClient } from '../../shared/apiClient';
import { copyText } from '../../shared/device/clipboard';
import { useSaving } from '../../shared/forms/useSaving';
import { useTellFailure } from '../../shared/forms/useTellFailure';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { useAuth } from '../../shared/session/AuthProvider';
import { writePendingFriendInviteCode } from '../../shared/session/pendingInvite';
import { useUserId } from '../../shared/session/useUserId';
import {
  type Invitation,
  inviteRelationText,
  normalizeInviteCode,
  profileUserId,
  standingOf,
} from './inviteModel';
import { useAcceptedInvite, useInviteProfile, useInviteRelation } from './inviteQueries';

/** Somebody's invitation, or one's own, with what can be done about it. */
export function useInvite(invitation: Invitation) {
  const navigation = useNavigation();
  const { isAuthenticated } = useAuth();
  const { alert } = useAppDialog();
  const tellFailure = useTellFailure();
  const userId = useUserId();
  const card = useInviteProfile(invitation);
  const relation = useInviteRelation(invitation);
  const keepAnswer = useAcceptedInvite(invitation);
  const { busy, run } = useSaving('接受邀请失败');

  const profile = card.data ?? undefined;
  // The card's code goes before the route's here, so a page opened by inviterId alone still gets
  // one.
  const code = normalizeInviteCode(profile?.invite_code || invitation.code);
  const isInvited = Boolean(invitation.code || invitation.inviterId);
  // A page is one's own when opened without an invitation, or when the invitation leads back to
  // the viewer's own card. The check on userId keeps an empty id from matching the '' that
  // profileUserId gives without a profile.
  const isOwn = isAuthenticated && (!isInvited || (Boolean(userId) && profileUserId(profile) === userId));
  const known = relation.data ?? profile;

  useEffect(() => {
    // Whoever signs in later, by another way, still comes by this invitation.
    if (!isAuthenticated) writePendingFriendInviteCode(code, 'invite_page');
  }, [isAuthenticated, code]);

  // Signed out, the code is stored before navigating, so it is in place when the login opens. The
  // route's code is preferred to the card's, the reverse of what is displayed.
  const accept = async () => {
    const accepted = invitation.code || code;
    if (!isAuthenticated) {
      await writePendingFriendInviteCode(accepted, 'invite_login_handoff');
      navigation.navigate('Login', { inviteCode: accepted, redirectTo: 'InviteFriends' });
      return;
    }
    // The cache is updated before the dialog opens, so the button behind it already shows the new
    // standing. A rejected request skips both steps.
    await run(async () => {
      const answer = await apiClient.acceptInvite(accepted);
      await keepAnswer(answer);
      await alert('邀请已处理', inviteRelationText(answer), 'success');
    });
  };

  const copyCode = async () => {
    try {
      await copyText(code);
      alert('邀请码已复制', '可以直接发送给新朋友。', 'success');
    } catch (failure) {
      tellFailure('复制失败', failure);
    }
  };

  return {
    isOwn,
    profile,
    nickname: profile?.nickname?.trim() ?? '',
    code,
    relationText: profile && inviteRelationText(known),
    standing: isAuthenticated ? standingOf(known) : undefined,
    loading: card.isPending,
    error: card.error,
    // refetch runs even on a disabled query, so the conditions that enable the relation query are
    // repeated here. Promise.all accepts the plain falsy value left when they don't hold.
    reload: () => Promise.all([card.refetch(), invitation.code && isAuthenticated && relation.refetch()]),
    accepting: busy,
    accept,
    copyCode,
  };
}
