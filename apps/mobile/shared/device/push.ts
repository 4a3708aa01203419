import Constants, { ExecutionEnvironment } from 'expo-constants';
import * as Notifications from 'expo-notifications';

/** A tap on a notification. */
export interface NotificationTap {
  id: string;
  data: Record<string, unknown>;
}

const tapOf = ({ notification }: Notifications.NotificationResponse): NotificationTap => ({
  id: notification.request.identifier,
  data: notification.request.content.data ?? {},
});

/** The phone's own notification service; what it is used for is decided in `reminders`. */
export const push = {
  /** Why this app can't receive reminders at all, if it can't. */
  obstacle(): string | undefined {
    const shared = Constants.executionEnvironment === ExecutionEnvironment.StoreClient;
    return shared ? '远程提醒需要独立安装包，暂不支持开发客户端' : undefined;
  },

  async hasPermission(): Promise<boolean> {
    const { granted, ios } = await Notifications.getPermissionsAsync();
    return granted || ios?.status === Notifications.IosAuthorizationStatus.PROVISIONAL;
  },

  async askPermission(): Promise<void> {
    await Notifications.requestPermissionsAsync();
  },

  async prepareChannel(id: string, name: string): Promise<void> {
    const importance = Notifications.AndroidImportance.DEFAULT;
    await Notifications.setNotificationChannelAsync(id, { name, importance });
  },

  projectId(): unknown {
    return Constants.expoConfig?.extra?.eas?.projectId || Constants.easConfig?.projectId;
  },

  async token(projectId: string): Promise<string> {
    return (await Notifications.getExpoPushTokenAsync({ projectId })).data;
  },

  /** Whoever still has the token reaches this device no more. The next `token` is another one. */
  async dropToken(): Promise<void> {
    if (!push.obstacle()) await Notifications.unregisterForNotificationsAsync().catch(() => {});
  },

  onTokenChanged(listener: () => void): () => void {
    // There the library throws instead.
    if (push.obstacle()) return () => {};
    let known: unknown;
    const subscription = Notifications.addPushTokenListener(({ data }) => {
      // It is told each time that somebody asks for it, as the listener may do.
      const changed = known !== undefined && data !== known;
      known = data;
      if (changed) listener();
    });
    return () => subscription.remove();
  },

  /** Decides about notifications that arrive while the app is in front. */
  showInForeground(wanted: (data: Record<string, unknown>) => Promise<boolean>): void {
    Notifications.setNotificationHandler({
      async handleNotification({ request }) {
        const shown = await wanted(request.content.data ?? {}).catch(() => false);
        return {
          shouldShowBanner: shown,
          shouldShowList: shown,
          shouldPlaySound: shown,
          shouldSetBadge: false,
        };
      },
    });
  },

  lastTap(): NotificationTap | undefined {
    const response = Notifications.getLastNotificationResponse();
    return response ? tapOf(response) : undefined;
  },

  forgetLastTap(): void {
    Notifications.clearLastNotificationResponse();
  },

  onTap(listener: (tap: NotificationTap) => void): () => void {
    const subscription = Notifications.addNotificationResponseReceivedListener((response) =>
      listener(tapOf(response)),
    );
    return () => subscription.remove();
  },

  async dismissAll(): Promise<void> {
    await Notifications.dismissAllNotificationsAsync();
  },
};
