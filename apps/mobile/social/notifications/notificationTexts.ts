import type { CommunityNotification } from '@velmora/client';
import { clockTime, todayKey } from '@velmora/domain';
import { formatShortDate, readTime, recentAge } from '../../shared/dateTexts';

export type NotificationTab = 'all' | 'like' | 'comment';

/** How the backend calls the kinds of a tab. */
export const notificationTabApiType = (tab: NotificationTab) =>
  ({ all: undefined, like: 'like_received', comment: 'comment' })[tab];

const kindOf = ({ notification_type }: CommunityNotification) =>
  notification_type?.trim().toLowerCase() ?? '';

const commentKinds = ['comment_received', 'reply_received', 'comment_rejected'];

export const isLike = (notification: CommunityNotification) => kindOf(notification).includes('like');
export const isComment = (notification: CommunityNotification) => commentKinds.includes(kindOf(notification));

/** What it is about: a post or anything else that was shared. Nothing when it can't be opened. */
export function notificationTarget({ target_id, record_id, target_type }: CommunityNotification) {
  const targetId = String(target_id || record_id || '').trim();
  return targetId ? { targetId, targetType: target_type?.trim() || 'food_record' } : undefined;
}

/** After a longer name there would be no room for what its owner did. */
const LONGEST_NAME = 16;

function shortened(name: string) {
  const letters = [...name];
  return letters.length > LONGEST_NAME ? `${letters.slice(0, LONGEST_NAME - 1).join('')}…` : name;
}

export function notificationWords(notification: CommunityNotification) {
  const kind = kindOf(notification);
  const name = shortened(notification.actor?.nickname || '有人');
  const rejected = kind === 'comment_rejected';
  const titles: Record<string, string> = {
    comment_received: `${name}评论了你的动态`,
    reply_received: `${name}回复了你的评论`,
    comment_rejected: '你的评论未通过审核',
  };
  const title = isLike(notification) ? `${name}赞了你的动态` : titles[kind];
  return {
    title: title ?? '你收到一条互动消息',
    body: notification.content_preview || (rejected ? '系统拦截了一条评论，点击查看详情' : '点击查看详情'),
    /** Stands in for a picture of nobody in particular. */
    letter: rejected ? '审' : '信',
  };
}

export function notificationTimeLabel(value: string | undefined, now: Date) {
  const time = readTime(value);
  if (!time) return value ?? '';
  return recentAge(time, now) ?? `${formatShortDate(todayKey(time))} ${clockTime(time)}`;
}
