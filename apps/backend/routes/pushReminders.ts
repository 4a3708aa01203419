import type { PushPreferences, PushReminderRoutes } from '@velmora/client';
import type { Family } from '../server/family';
import { flag, optional, text } from '../server/readers';
import { refuse } from '../server/refusal';
import { collection } from '../server/store';

const preferences = collection<PushPreferences>('push_preferences');
const devices = collection<{ installation_id: string; token: string; project_id: string; platform: string }>(
  'push_devices',
);

const unchosen: PushPreferences = {
  enabled: false,
  meal_enabled: true,
  log_enabled: true,
  expiry_enabled: true,
  breakfast_time: '08:00',
  lunch_time: '12:00',
  dinner_time: '18:30',
  log_time: '20:30',
  expiry_time: '09:00',
  quiet_start: '22:30',
  quiet_end: '07:00',
  timezone: 'Asia/Shanghai',
};

const time = (value: unknown) => {
  const read = text(value, '请选择提醒时间');
  if (!/^([01]\d|2[0-3]):[0-5]\d$/.test(read)) throw refuse(400, '提醒时间有误，请重新选择');
  return read;
};

const timezone = (value: unknown) => {
  const read = text(value, undefined, 64);
  try {
    new Intl.DateTimeFormat('zh-CN', { timeZone: read });
  } catch {
    throw refuse(400, '时区有误，请重新选择');
  }
  return read;
};

export const pushReminders: Family<PushReminderRoutes> = {
  routes: {
    'GET /api/push/preferences': (_, context) => ({
      push_available: true,
      preferences: { ...unchosen, ...context.own(preferences).list()[0] },
    }),

    'PUT /api/push/preferences'({ body }, context) {
      const known = context.own(preferences).list()[0];
      const before = { ...unchosen, ...known };
      const flags = ['enabled', 'meal_enabled', 'log_enabled', 'expiry_enabled'] as const;
      const times = [
        'breakfast_time',
        'lunch_time',
        'dinner_time',
        'log_time',
        'expiry_time',
        'quiet_start',
        'quiet_end',
      ] as const;
      const changed: PushPreferences = {
        ...before,
        timezone: optional(body.timezone, timezone) ?? before.timezone,
      };
      for (const key of flags) changed[key] = optional(body[key], flag) ?? before[key];
      for (const key of times) changed[key] = optional(body[key], time) ?? before[key];
      return {
        push_available: true,
        preferences: context.own(preferences).put({ ...changed, id: known?.id }),
      };
    },

    'PUT /api/push/devices/{installationId}'({ params, body }, context) {
      const installation = text(params.installationId, undefined, 64);
      context.own(devices).put({
        id: context.own(devices).find({ installation_id: installation })?.id,
        installation_id: installation,
        token: text(body.token),
        project_id: text(body.project_id),
        platform: text(body.platform),
      });
      return { bound: true };
    },

    'DELETE /api/push/devices/{installationId}'({ params }, context) {
      const bound = context.own(devices).find({ installation_id: params.installationId });
      if (!bound) throw refuse(404, '这台设备没有开启提醒');
      context.own(devices).remove(bound.id);
      return { bound: false };
    },
  },

  dev: {
    /** Every device that reminders would go to. */
    'GET /dev/push-devices': (_, context) => context.all(devices).list(),
  },
};
