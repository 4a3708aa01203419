/**
 * Turns a title, a message and buttons into dialog options, and lets code without React's context
 * show them. `AppAlert.alert` hands the options to the service in `show` or, while there is none,
 * keeps them in `waiting` until `serveAlerts` passes them on.
 */
export type AppDialogKind = 'info' | 'success' | 'warning' | 'danger';
export type AppDialogResult = 'confirm' | 'cancel' | 'dismiss';

export interface AppDialogOptions {
  title: string;
  message?: string;
  kind?: AppDialogKind;
  confirmText?: string;
  cancelText?: string;
  onConfirm?: () => unknown;
  onCancel?: () => unknown;
}

interface AppAlertButton {
  text: string;
  style?: 'cancel' | 'destructive' | 'default';
  onPress?: () => unknown;
}

type ShowDialog = (options: AppDialogOptions) => unknown;

let show: ShowDialog | undefined;
let waiting: AppDialogOptions[] = [];

/** Called by the mounted dialog service; what was asked for before it stood is shown now. */
export function serveAlerts(service: ShowDialog) {
  show = service;
  const late = waiting;
  waiting = [];
  for (const options of late) service(options);
  return () => {
    // Another service may have taken over by now, and the clean-up of this one must not withdraw
    // it.
    if (show === service) show = undefined;
  };
}

export function alertDialog(
  title: string,
  message?: string,
  buttons: AppAlertButton[] = [],
): AppDialogOptions {
  const [first = { text: '知道了' }, ...others] = buttons;
  // One button or none leaves out `cancelText`, so a single button is drawn, and its `onPress`
  // confirms whatever its style.
  if (!others.length) {
    return {
      title,
      message,
      kind: first.style === 'destructive' ? 'danger' : 'info',
      confirmText: first.text || '知道了',
      onConfirm: first.onPress,
    };
  }
  // Two buttons remain: of 一, 保留 (cancel) and 三, the last one not styled as cancel confirms, here
  // 三, and 一 is left out. With no cancel style the first button cancels.
  const cancel = buttons.find(({ style }) => style === 'cancel') ?? first;
  const confirm = buttons.filter(({ style }) => style !== 'cancel').at(-1) ?? buttons.at(-1)!;
  return {
    title,
    message,
    kind: confirm.style === 'destructive' ? 'danger' : 'warning',
    confirmText: confirm.text || '确认',
    cancelText: cancel.text || '取消',
    onConfirm: confirm.onPress,
    onCancel: cancel.onPress,
  };
}

/** For code outside screens: the app's dialog, told as a title, a message and buttons. */
export const AppAlert = {
  alert(title: string, message?: string, buttons?: AppAlertButton[]) {
    const options = alertDialog(title, message, buttons);
    if (show) show(options);
    else waiting.push(options);
  },
};
