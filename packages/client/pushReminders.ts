/*
 * Loads and saves the reminder preferences and registers or removes a device for push messages,
 * each with a single request through ApiCore.
 */
import type { ApiCore } from './core';

/** Times are 'HH:mm' in `timezone`. */
export interface PushPreferences {
  enabled: boolean;
  meal_enabled: boolean;
  log_enabled: boolean;
  expiry_enabled: boolean;
  breakfast_time: string;
  lunch_time: string;
  dinner_time: string;
  log_time: string;
  expiry_time: string;
  quiet_start: string;
  quiet_end: string;
  timezone: string;
}

export interface ReminderSettings {
  push_available: boolean;
  preferences: PushPreferences;
}

export interface PushDevice {
  token: string;
  project_id: string;
  platform: string;
}

export interface PushReminderRoutes {
  'GET /api/push/preferences': { answer: ReminderSettings };
  'PUT /api/push/preferences': { body: PushPreferences; answer: ReminderSettings };
  'PUT /api/push/devices/{installationId}': { body: PushDevice; answer: unknown };
  'DELETE /api/push/devices/{installationId}': { answer: unknown };
}

export const pushReminderOperations = (core: ApiCore) => ({
  getReminderSettings: () => core.send('GET /api/push/preferences'),

  // The body is a full PushPreferences, with no optional fields. To change one time, start from
  // the loaded preferences and send them all back; the answer holds the settings after saving.
  saveReminderSettings: (preferences: PushPreferences) =>
    core.send('PUT /api/push/preferences', { body: preferences }),

  // The installation id is the key in the path, while the token is part of the body. Keep the id,
  // as unregisterPushDevice needs the same one to remove the device.
  registerPushDevice: (installationId: string, device: PushDevice) =>
    core.send('PUT /api/push/devices/{installationId}', {
      params: { installationId },
      body: device,
      timeoutMs: 15_000,
    }),

  unregisterPushDevice: (installationId: string) =>
    core.send('DELETE /api/push/devices/{installationId}', { params: { installationId } }),
});
