/*
 * Checks the words, the target and the time label derived from a notification, with tables of
 * partial notifications that are completed only by an id.
 */
import type { CommunityNotification } from '@velmora/client';
import { notificationTarget, notificationTimeLabel, notificationWords } from './notificationTexts';

// The kind is trimmed and lower-cased before it is matched, and 'like' anywhere in it is enough,
// which is why 'comment_like' reads as a like. The name of 50 characters is cut to 15 and an
// ellipsis, 16 in all.
test.each<[Partial<CommunityNotification>, title: string, body: string, letter: string]>([
  [{ notification_type: ' Like_Received ' }, '有人赞了你的动态', '点击查看详情', '信'],
  [{ notification_type: 'comment_like' }, '有人赞了你的动态', '点击查看详情', '信'],
  [
    { notification_type: 'reply_received', actor: { nickname: '小满' }, content_preview: '好' },
    '小满回复了你的评论',
    '好',
    '信',
  ],
  [
    { notification_type: 'like_received', actor: { nickname: '很长的名字'.repeat(10) } },
    '很长的名字很长的名字很长的名字…赞了你的动态',
    '点击查看详情',
    '信',
  ],
  [{ notification_type: 'comment_rejected' }, '你的评论未通过审核', '系统拦截了一条评论，点击查看详情', '审'],
  [{}, '你收到一条互动消息', '点击查看详情', '信'],
])('%j reads %s', (fields, title, body, letter) => {
  expect(notificationWords({ id: 'n1', ...fields })).toEqual({ title, body, letter });
});

// An empty target id gives way to the trimmed record id, and a missing type becomes 'food_record'.
// A type without any id opens nothing.
test.each<[Partial<CommunityNotification>, object | undefined]>([
  [
    { target_id: '', record_id: ' r1 ' },
    { targetId: 'r1', targetType: 'food_record' },
  ],
  [
    { target_id: 'p1', record_id: 'r1', target_type: 'circle_post' },
    { targetId: 'p1', targetType: 'circle_post' },
  ],
  [{ target_type: 'circle_post' }, undefined],
])('%j opens %j', (fields, target) => {
  expect(notificationTarget({ id: 'n1', ...fields })).toEqual(target);
});

test('a notification of an earlier day has its date and time; what is no time stays as it is', () => {
  // Months count from 0, so this is 4 March. The times below lie 23 hours 59 minutes and exactly
  // 24 hours earlier, one on each side of the switch from age to date.
  const now = new Date(2026, 2, 4, 9, 5);
  expect(notificationTimeLabel(new Date(2026, 2, 3, 9, 6).toISOString(), now)).toBe('23小时前');
  expect(notificationTimeLabel(new Date(2026, 2, 3, 9, 5).toISOString(), now)).toBe('3月3日 09:05');
  expect(notificationTimeLabel('上周', now)).toBe('上周');
  expect(notificationTimeLabel(undefined, now)).toBe('');
});
