/*
 * Pins down the pure functions of the invite model: the shared text, the reading of route params,
 * and the wording for each relation. The latter two run from tables, one test per row.
 */
import type { InviteRelation } from '@velmora/client';
import {
  acceptLabels,
  buildInviteShareText,
  invitationIn,
  inviteRelationText,
  standingOf,
} from './inviteModel';

// Empty parts must vanish together with their line break, not leave blank lines.
test('a message has no line for what is missing', () => {
  expect(buildInviteShareText('小满', 'HY7', 'velmora://invite?fi=HY7')).toBe(
    '小满 邀请你加入禾屿\n邀请码：HY7\n打开链接自动带入：velmora://invite?fi=HY7',
  );
  expect(buildInviteShareText('', '', '')).toBe('邀请你加入禾屿');
});

// The rows cover absent params, trimming, and precedence: inviteCode 'B' wins over fi 'A'.
test.each([
  [undefined, { code: '', inviterId: '' }],
  [
    { fi: ' A ', from_user_id: ' u1 ' },
    { code: 'A', inviterId: 'u1' },
  ],
  [
    { inviteCode: 'B', fi: 'A', fromUserId: 'u2' },
    { code: 'B', inviterId: 'u2' },
  ],
])('%o invites with %o', (params, invitation) => {
  expect(invitationIn(params)).toEqual(invitation);
});

/**
 * Shared by three rows, since friendship may be stated by the flag, by request_status, or by
 * relation even when status is 'none'.
 */
const friend = ['已是好友', '你们已经是好友，可以直接开始互相关注打卡。'] as const;

test.each<[InviteRelation | undefined, string, string]>([
  [undefined, '直接加好友并开始使用', '确认后会发送好友申请'],
  [{ is_self: true, status: 'self' }, '这是我的邀请', '这是你的邀请页，把邀请码或链接分享给新朋友即可。'],
  [{ request_status: 'request_sent' }, '已发送申请', '好友申请已发送，等待对方处理。'],
  [{ is_friend: true }, ...friend],
  [{ request_status: 'already_friend' }, ...friend],
  [{ status: 'none', relation: 'already_friend' }, ...friend],
])('%o is told the same in the button and in the text', (relation, label, text) => {
  expect([acceptLabels[standingOf(relation)], inviteRelationText(relation)]).toEqual([label, text]);
});
