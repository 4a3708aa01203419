import { useEffect } from 'react';
import { AppState } from 'react-native';
import { push } from '../device/push';
import { refreshReminderDevice } from './reminders';

/** Keeps this device's binding for reminders in step with the session; failures concern nobody. */
export function useReminderBinding(isAuthenticated: boolean) {
  useEffect(() => {
    if (!isAuthenticated) return;
    const refresh = () => {
      refreshReminderDevice().catch(() => {});
    };
    refresh();
    const foreground = AppState.addEventListener('change', (state) => state === 'active' && refresh());
    const unlisten = push.onTokenChanged(refresh);
    return () => {
      foreground.remove();
      unlisten();
    };
  }, [isAuthenticated]);
}
