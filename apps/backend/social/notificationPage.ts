/*
 * Shows a person their notifications by page and marks them as read. Both ways end in
 * `visibleNotifications`, which drops news of people the viewer doesn't meet, so the unread count
 * follows the same rule in either answer. The page adds the person behind each notification,
 * looked up through the viewer.
 */
import type {
  CommunityNotification,
  CommunityNotificationPage,
  CommunityNotificationRoutes,
} from '@velmora/client';
import type { PersonalContext } from '../server/context';
import { pageOf } from '../server/page';
import { list, optional, text, type Unchecked } from '../server/readers';
import { notifications } from './notifications';
import { Viewer } from './viewer';

type Query = Unchecked<CommunityNotificationRoutes['GET /api/community/notifications']['query']>;

export function notificationPage(context: PersonalContext, query: Query): CommunityNotificationPage {
  const type = optional(query.type, (value) => text(value));
  const viewer = new Viewer(context);
  // The counts come from this whole list, not from the chosen type or page, so they stay the same
  // while somebody filters or leafs.
  const all = visibleNotifications(context, viewer);
  const likes = all.filter(isLike);
  const comments = all.filter((notification) => !isLike(notification));
  // Likes are one group and everything else is the other, so 'comment' also covers replies and
  // rejected comments. A missing or unknown type gives all.
  const wanted = type === 'like_received' ? likes : type === 'comment' ? comments : all;
  const { list: page, has_more } = pageOf(wanted, query, 50);
  return {
    list: page.map((notification): CommunityNotification => {
      // Names the fields that go out one by one, so `comment_id` and the ids of actor and owner
      // aren't passed on as such.
      const { id, notification_type, actor_id, target_type, target_id, ...rest } = notification;
      return {
        id,
        notification_type,
        actor: actor_id ? viewer.person(actor_id) : undefined,
        content_preview: rest.content_preview,
        created_at: rest.created_at,
        is_read: rest.is_read,
        target_type,
        target_id,
      };
    }),
    has_more,
    unread_count: unread(all),
    like_count: likes.length,
    comment_count: comments.length,
  };
}

export function markNotificationsRead(context: PersonalContext, notification_ids: unknown) {
  // Missing ids become an empty list, and an empty list marks every unread notification below.
  const ids = list(notification_ids ?? [], (id) => text(id));
  // Goes through this person's own notifications, so an id that belongs to somebody else has no
  // effect.
  for (const notification of context.own(notifications).list({ where: { is_read: false } })) {
    if (ids.length && !ids.includes(notification.id)) continue;
    context.own(notifications).put({ ...notification, is_read: true });
  }
  // Counts after the writes, so the answer already reflects them.
  return { unread_count: unread(visibleNotifications(context, new Viewer(context))) };
}

type Notification = ReturnType<typeof visibleNotifications>[number];

const isLike = ({ notification_type }: Notification) => notification_type === 'like_received';

const unread = (some: Notification[]) => some.filter(({ is_read }) => !is_read).length;

/** The latest first; nobody hears of somebody with whom they have broken. */
function visibleNotifications(context: PersonalContext, viewer: Viewer) {
  // Notifications without an actor come from the system and stay in, as there is nobody to have
  // broken with.
  return context
    .own(notifications)
    .list()
    .filter(({ actor_id }) => !actor_id || viewer.meets(actor_id))
    .sort((a, b) => b.created_at.localeCompare(a.created_at));
}
