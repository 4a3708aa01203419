/*
 * Keeps at most one dialog open and turns its outcome into a promise. `dialogService` holds the
 * current dialog in a closure and hands each change to `setOpen`; `DialogView` draws it and passes
 * presses back through `settle`. Alerts from outside the screens reach the same service by way of
 * `serveAlerts`, so both routes share that one dialog.
 */
import { createContext, use, useEffect, useState, type ReactNode } from 'react';
import { useLast } from '../useLast';
import { AppButton } from '../views/AppButton';
import { useAppear } from '../views/useAppear';
import { DialogFrame } from './DialogFrame';
import { serveAlerts, type AppDialogKind, type AppDialogOptions, type AppDialogResult } from './dialogs';
import { Overlay } from './OverlayHost';
import { TapShield } from './TapShield';

interface DialogService {
  showDialog: (options: AppDialogOptions) => Promise<AppDialogResult>;
  alert: (title: string, message?: string, kind?: AppDialogKind) => Promise<AppDialogResult>;
  confirm: (options: AppDialogOptions) => Promise<boolean>;
}

interface OpenDialog {
  number: number;
  options: AppDialogOptions;
  settle: (result: AppDialogResult) => void;
}

const DialogContext = createContext<DialogService | null>(null);

export function DialogProvider({ children }: { children: ReactNode }) {
  const [open, setOpen] = useState<OpenDialog | null>(null);
  // Made once and kept: the context value stays the same, so opening a dialog doesn't render the
  // callers of `useAppDialog` again.
  const [service] = useState(() => dialogService(setOpen));

  // What `serveAlerts` returns is the clean-up, so alerts asked for after an unmount wait for the
  // next provider.
  useEffect(() => serveAlerts(service.showDialog), [service]);

  return (
    <DialogContext value={service}>
      {children}
      <DialogView open={open} />
    </DialogContext>
  );
}

export function useAppDialog(): DialogService {
  const service = use(DialogContext);
  if (!service) throw new Error('useAppDialog must be used inside DialogProvider');
  return service;
}

function dialogService(draw: (dialog: OpenDialog | null) => void): DialogService {
  let current: OpenDialog | null = null;
  let count = 0;

  const showDialog = (options: AppDialogOptions) =>
    new Promise<AppDialogResult>((resolve) => {
      // A new dialog takes the place of an open one, whose promise then resolves to 'dismiss' with
      // neither callback run.
      current?.settle('dismiss');
      count += 1;
      const dialog: OpenDialog = {
        number: count,
        options,
        settle: (result) => {
          // A second tap while the dialog fades finds it settled.
          if (current !== dialog) return;
          // Cleared before the action runs, so a dialog opened by the action doesn't find this one
          // still current and settle it again.
          current = null;
          draw(null);
          const action = { confirm: options.onConfirm, cancel: options.onCancel, dismiss: undefined }[result];
          // The action starts inside the chain, so a throw or a rejection ends in the empty
          // `catch` and the caller still gets the result. A promise returned by the action is
          // waited for first.
          Promise.resolve()
            .then(action)
            .catch(() => {})
            .then(() => resolve(result));
        },
      };
      current = dialog;
      draw(dialog);
    });

  return {
    showDialog,
    alert: (title, message, kind = 'info') => showDialog({ title, message, kind, confirmText: '知道了' }),
    // Cancel and dismiss both give false. `options` is spread last and overrides the defaults: `{
    // title, kind: 'danger' }` keeps both button texts but changes the kind.
    confirm: async (options) =>
      (await showDialog({ kind: 'warning', confirmText: '确认', cancelText: '取消', ...options })) ===
      'confirm',
  };
}

function DialogView({ open }: { open: OpenDialog | null }) {
  const { progress, gone } = useAppear(open !== null, 160);
  // `open` is null as soon as the dialog is settled, while its words are still needed until the
  // fade has ended.
  const last = useLast(open ?? undefined);
  if (gone || !last) return null;

  const { number, options, settle } = last;
  return (
    <Overlay kind="dialog" label={options.title} onDismiss={() => settle('dismiss')}>
      <DialogFrame
        progress={progress}
        kind={options.kind ?? 'info'}
        title={options.title}
        message={options.message}
        onDismiss={() => settle('dismiss')}
        buttons={
          <>
            {options.cancelText ? (
              <AppButton
                label={options.cancelText}
                variant="secondary"
                onPress={() => settle('cancel')}
                style={styles.button}
              />
            ) : null}
            <AppButton
              label={options.confirmText || '知道了'}
              variant={options.kind === 'danger' ? 'danger' : 'primary'}
              onPress={() => settle('confirm')}
              style={styles.button}
            />
          </>
        }
      />
      {/* One dialog may follow on another in the same place: "delete?", then "deleted". */}
      <TapShield key={number} />
    </Overlay>
  );
}

const styles = { button: { flex: 1 } } as const;
