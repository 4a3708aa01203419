import type { InviteRoutes } from '@velmora/client';
import { befriendInviter } from '../social/friendships';
import type { Family } from '../server/family';
import { text } from '../server/readers';
import { refuse } from '../server/refusal';

export const invites: Family<Pick<InviteRoutes, 'POST /api/friend/invite/accept'>> = {
  enveloped: true,
  routes: {
    'POST /api/friend/invite/accept'({ body }, context) {
      const inviter = befriendInviter(context, text(body.code, '请输入邀请码', 64));
      if (!inviter) throw refuse(400, '邀请码无效，请向好友重新索取');
      return { is_friend: true, status: 'already_friend', user_id: inviter.id, nickname: inviter.nickname };
    },
  },
};
