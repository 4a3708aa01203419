import type { ApiCore } from './core';
import { requiredText } from './values';

/** How the signed-in person stands to the one who invited them. */
export interface InviteRelation {
  is_self?: boolean;
  is_friend?: boolean;
  /** 'already_friend', 'request_sent', … */
  status?: string;
  request_status?: string;
  relation?: string;
  /** The inviter. */
  id?: string;
  user_id?: string;
  nickname?: string;
}

export interface InviteRoutes {
  'POST /api/friend/invite/accept': { body: { code: string }; answer: InviteRelation };
}

export const inviteOperations = (core: ApiCore) => ({
  async acceptInvite(code: string) {
    const body = { code: requiredText(code, '请输入邀请码') };
    return core.send('POST /api/friend/invite/accept', { body });
  },
});
