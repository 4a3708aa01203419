import type { Context, PersonalContext } from '../server/context';
import { collection } from '../server/store';
import type { Target } from './targets';

interface NotificationFields extends Target {
  notification_type: 'like_received' | 'comment_received' | 'reply_received' | 'comment_rejected';
  /** Who liked or wrote; missing when it is the system that tells something. */
  actor_id?: string;
  comment_id?: string;
  content_preview?: string;
  created_at: string;
  is_read: boolean;
}

/** Belongs to the one who is told. */
export const notifications = collection<NotificationFields>('notifications');

type News = Omit<NotificationFields, 'actor_id' | 'created_at' | 'is_read'> & { id: string };

/** Tells somebody what this person did. Nobody is told what they did themselves. */
export function notify(context: PersonalContext, recipientId: string, news: News) {
  // What was left behind by somebody who is gone belongs to nobody.
  if (!recipientId || recipientId === context.user.id) return;
  context.all(notifications).put({
    ...news,
    user_id: recipientId,
    actor_id: context.user.id,
    created_at: context.now.toISOString(),
    is_read: false,
  });
}

export function withdrawNotification(context: Context, id: string) {
  context.all(notifications).remove(id);
}
