import type { PushReminderRoutes } from '@velmora/client';
import { bindDevice, pushDevices, unbindDevice } from '../reminders/pushDevices';
import { changePushPreferences, pushPreferences } from '../reminders/pushPreferences';
import { isPushAvailable, switchPush } from '../reminders/pushService';
import type { Family } from '../server/family';
import { flag } from '../server/readers';

export const pushReminders: Family<PushReminderRoutes> = {
  routes: {
    'GET /api/push/preferences': (_, context) => ({
      push_available: isPushAvailable(context),
      preferences: pushPreferences(context),
    }),

    'PUT /api/push/preferences': ({ body }, context) => ({
      push_available: isPushAvailable(context),
      preferences: changePushPreferences(context, body),
    }),

    'PUT /api/push/devices/{installationId}': ({ params, body }, context) =>
      bindDevice(context, params.installationId, body),

    'DELETE /api/push/devices/{installationId}': ({ params }, context) =>
      unbindDevice(context, params.installationId),
  },

  dev: {
    /** Every device that reminders would go to. */
    'GET /dev/push-devices': (_, context) => context.all(pushDevices).list(),

    /** Whether reminders are sent at all: { "available": false }. */
    'PUT /dev/push': ({ body }, context) => switchPush(context, flag(body.available)),
  },
};
