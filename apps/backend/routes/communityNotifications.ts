/*
 * Pages through the caller's notifications and marks them read. The ids are passed on as they
 * came, so checking them is left to `markNotificationsRead`.
 */
import type { CommunityNotificationRoutes } from '@velmora/client';
import type { Family } from '../server/family';
import { markNotificationsRead, notificationPage } from '../social/notificationPage';

export const communityNotifications: Family<CommunityNotificationRoutes> = {
  enveloped: true,

  routes: {
    'GET /api/community/notifications': ({ query }, context) => notificationPage(context, query),

    'POST /api/community/notifications/read': ({ body }, context) =>
      markNotificationsRead(context, body.notification_ids),
  },
};
