import type { FeedTargetType } from '@velmora/domain/records/communityFeed';
import type { Person } from '@velmora/domain/records/person';
import type { ApiCore } from './core';
import { optionalText, pageOf, type PageQuery } from './values';

export interface CommunityNotification {
  id: string;
  /** 'like_received', 'comment_received', 'reply_received', 'comment_rejected', … */
  notification_type?: string;
  /** Who liked or wrote. */
  actor?: Partial<Person>;
  content_preview?: string;
  created_at?: string;
  is_read?: boolean;
  /** What was liked or commented on. */
  target_id?: string;
  target_type?: FeedTargetType;
  /** Counts when `target_id` is missing. */
  record_id?: string;
}

export interface CommunityNotificationPage {
  list?: CommunityNotification[];
  has_more?: boolean;
  unread_count?: number;
  like_count?: number;
  comment_count?: number;
}

export interface CommunityNotificationQuery extends PageQuery {
  /** 'like_received' or 'comment'; all kinds when left out. */
  type?: string;
}

export interface CommunityNotificationRoutes {
  'GET /api/community/notifications': {
    query: CommunityNotificationQuery;
    answer: CommunityNotificationPage;
  };
  /** No ids stand for all notifications. */
  'POST /api/community/notifications/read': {
    body: { notification_ids: string[] };
    answer: { unread_count?: number };
  };
}

export const communityNotificationOperations = (core: ApiCore) => ({
  /** A plain number is the limit. */
  async listCommunityNotifications(wanted: number | CommunityNotificationQuery = {}) {
    const {
      offset,
      limit = 50,
      type,
    }: CommunityNotificationQuery = typeof wanted === 'number' ? { limit: wanted } : wanted;
    return core.send('GET /api/community/notifications', {
      query: { ...pageOf(offset, limit), type: optionalText(type) },
    });
  },

  /** Marks all of them when no ids are given. */
  markCommunityNotificationsRead: (notificationIds: string[] = []) =>
    core.send('POST /api/community/notifications/read', { body: { notification_ids: notificationIds } }),
});
