/*
 * Looks up who is behind an invitation and accepts it. The card can be fetched by user id or by
 * code, and both lookups ask for optional access; resolving and accepting leave `access` unset.
 * The operations that take a code share one check, so a missing code gives the same message in
 * each.
 */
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
  avatar?: string;
  invite_code?: string;
}

/** The card of somebody who invites. Guests see no relation in it. */
export type InviteProfile = InviteRelation;

export interface InviteRoutes {
  'GET /api/friend/invite/profile/{userId}': { answer: InviteProfile };
  'GET /api/friend/invite/profile-by-code': { query: { code: string }; answer: InviteProfile };
  'GET /api/friend/invite/resolve': { query: { code: string }; answer: InviteRelation };
  'POST /api/friend/invite/accept': { body: { code: string }; answer: InviteRelation };
}

/**
 * Throws before anything is sent. The object it returns serves as query or as body, since the
 * routes name the field alike.
 */
const inviteCode = (code: string) => ({ code: requiredText(code, '请输入邀请码') });

export const inviteOperations = (core: ApiCore) => ({
  getInviteProfile: (userId: string) =>
    core.send('GET /api/friend/invite/profile/{userId}', { access: 'optional', params: { userId } }),

  // Async, so that the throw in `inviteCode` reaches callers as a rejected promise.
  async getInviteProfileByCode(code: string) {
    const query = inviteCode(code);
    return core.send('GET /api/friend/invite/profile-by-code', { access: 'optional', query });
  },

  async resolveInvite(code: string) {
    return core.send('GET /api/friend/invite/resolve', { query: inviteCode(code) });
  },

  async acceptInvite(code: string) {
    return core.send('POST /api/friend/invite/accept', { body: inviteCode(code) });
  },
});
