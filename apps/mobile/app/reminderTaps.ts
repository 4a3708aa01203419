import { useEffect } from 'react';
import { push, type NotificationTap } from '../shared/device/push';
import { navigationRef } from '../shared/navigation/navigation';
import { reminderDestination } from '../shared/session/reminders';

/** The system tells of the same tap twice: as the last one, and to the listener. */
let lastOpened: string | undefined;

/** Opens what a tapped reminder names. The system keeps the tap until then, so an early one is tried again. */
async function openReminder(tap: NotificationTap | undefined, isWanted: () => boolean) {
  if (!tap || tap.id === lastOpened || !navigationRef.isReady()) return;
  const destination = await reminderDestination(tap).catch(() => undefined);
  if (!isWanted() || tap.id === lastOpened || !navigationRef.isReady()) return;
  lastOpened = tap.id;
  if (!destination) return;
  if (destination.route === 'Expiry') navigationRef.navigate('Expiry');
  else if (destination.route === 'DayRecord') navigationRef.navigate('DayRecord', destination.params);
  else navigationRef.navigate('MealSuggestions', destination.params);
  push.forgetLastTap();
}

/** `ready` tells whether there is a first screen to open the others on. */
export function useReminderTaps(isAuthenticated: boolean, ready: boolean) {
  useEffect(() => {
    if (!isAuthenticated || !ready) return;
    let current = true;
    const open = (tap: NotificationTap | undefined) => openReminder(tap, () => current);
    open(push.lastTap());
    const unlisten = push.onTap(open);
    return () => {
      current = false;
      unlisten();
    };
  }, [isAuthenticated, ready]);
}
