/*
 * Loads the reminder settings together with the phone's notification permission, and saves edits
 * to them. The form keeps only changed fields and lays them over the loaded ones. A save sends the
 * merged whole, writes the answer into the cache under the query's key and then drops the changes.
 */
import { useNavigation } from '@react-navigation/native';
import { useQueryClient } from '@tanstack/react-query';
import type { PushPreferences, ReminderSettings } from '@velmora/client';
import { useState } from 'react';
import { apiClient } from '../../shared/apiClient';
import { useSaving } from '../../shared/forms/useSaving';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { useScreenQuery } from '../../shared/queries';
import { enableReminderDevice, hasNotificationPermission } from '../../shared/session/reminders';

const REMINDERS = ['settings', 'reminders'];

interface Loaded extends ReminderSettings {
  /** The phone lets this app show notifications. */
  allowed: boolean;
}

export const useReminderSettings = () =>
  useScreenQuery<Loaded>({
    queryKey: REMINDERS,
    queryFn: async () => {
      // Both are asked at once, and if either fails the whole load fails.
      const [settings, allowed] = await Promise.all([
        apiClient.getReminderSettings(),
        hasNotificationPermission(),
      ]);
      return { ...settings, allowed };
    },
  });

/** What the backend keeps, with the changes that are being made on top: a reload leaves these alone. */
export function useReminderForm(loaded: Loaded) {
  const client = useQueryClient();
  const navigation = useNavigation();
  const { alert } = useAppDialog();
  const { busy: saving, run } = useSaving('未保存');
  const [changes, setChanges] = useState<Partial<PushPreferences>>({});
  const preferences = { ...loaded.preferences, ...changes };

  const save = () =>
    run(async () => {
      const { enabled } = preferences;
      if (enabled && !loaded.push_available) {
        alert('暂未启用', '后端提醒服务尚未启用，请稍后再试。');
        return;
      }
      // Comes before the request, so a throw here ends the save with nothing sent.
      if (enabled) await enableReminderDevice();
      await client.cancelQueries({ queryKey: REMINDERS });
      const saved = await apiClient.saveReminderSettings(preferences);
      const allowed = await hasNotificationPermission();
      // Cancelled a second time because a load begun during the save could put older values over
      // those written next.
      await client.cancelQueries({ queryKey: REMINDERS });
      client.setQueryData<Loaded>(REMINDERS, { ...loaded, preferences: saved.preferences, allowed });
      // Reached only after a successful save; a failed one keeps the edits.
      setChanges({});
      if (!navigation.isFocused()) return;
      alert(
        '已保存',
        enabled ? '将按所选时间提醒。已记录的餐次不会重复提醒。' : '业务提醒已关闭。',
        'success',
      );
    });

  return {
    preferences,
    saving,
    save,
    // Builds on the state before it, so two edits in one render both stay.
    change: (change: Partial<PushPreferences>) => setChanges((before) => ({ ...before, ...change })),
  };
}
