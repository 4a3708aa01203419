type Push = typeof import('./push').push;

/** A browser page gets no reminders, and says so when somebody wants to switch them on. */
export const push: Push = {
  obstacle: () => '浏览器里不能接收提醒，请在手机 App 中开启',
  hasPermission: async () => false,
  askPermission: async () => {},
  prepareChannel: async () => {},
  projectId: () => undefined,
  token: async () => '',
  dropToken: async () => {},
  onTokenChanged: () => () => {},
  showInForeground: () => {},
  lastTap: () => undefined,
  forgetLastTap: () => {},
  onTap: () => () => {},
  dismissAll: async () => {},
};
