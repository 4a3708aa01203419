import type { InviteProfile, InviteRelation } from '@velmora/client';
import type { Routes } from '../../shared/navigation/routes';

/** What the page was opened with; both are empty on one's own page. */
export interface Invitation {
  code: string;
  inviterId: string;
}

export const normalizeInviteCode = (value?: unknown) => String(value ?? '').trim();

export function invitationIn(params: NonNullable<Routes['InviteFriends']> = {}): Invitation {
  return {
    code: normalizeInviteCode(params.inviteCode || params.invite_code || params.fi),
    inviterId: (params.fromUserId || params.from_user_id || '').trim(),
  };
}

export const profileUserId = (profile?: InviteProfile) => (profile?.user_id || profile?.id || '').trim();

export const buildInviteShareText = (nickname: string, code: string, link: string) =>
  [
    nickname ? `${nickname} 邀请你加入禾屿` : '邀请你加入禾屿',
    code && `邀请码：${code}`,
    link && `打开链接自动带入：${link}`,
  ]
    .filter(Boolean)
    .join('\n');

type Standing = 'self' | 'friend' | 'asked' | 'open';

/** How the viewer stands to the inviter, whichever field says so. */
export function standingOf(relation: InviteRelation = {}): Standing {
  const { is_self, is_friend, status, request_status, relation: stated } = relation;
  const said = [status, request_status, stated];
  if (is_self) return 'self';
  if (is_friend || said.includes('already_friend')) return 'friend';
  return said.includes('request_sent') ? 'asked' : 'open';
}

const relationTexts: Record<Standing, string> = {
  self: '这是你的邀请页，把邀请码或链接分享给新朋友即可。',
  friend: '你们已经是好友，可以直接开始互相关注打卡。',
  asked: '好友申请已发送，等待对方处理。',
  open: '确认后会发送好友申请',
};

export const inviteRelationText = (relation?: InviteRelation) => relationTexts[standingOf(relation)];

/** What the button of an invitation says to somebody who is signed in. */
export const acceptLabels: Record<Standing, string> = {
  self: '这是我的邀请',
  friend: '已是好友',
  asked: '已发送申请',
  open: '直接加好友并开始使用',
};
