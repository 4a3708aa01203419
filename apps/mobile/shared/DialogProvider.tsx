/*
 * Shows one dialog at a time and answers each request with a promise. A service made once per
 * provider holds the current dialog outside React and draws it through a state setter;
 * `DialogView` renders it and reports the tapped answer through `settle`. Settling closes the
 * dialog, runs the matching callback, and only then resolves the promise. Components reach the
 * service through `useAppDialog`, and `serveAlerts` is handed the same `showDialog`.
 */
import { createContext, use, useEffect, useState, type ReactNode } from 'react';
import { Animated, Pressable, StyleSheet, View } from 'react-native';
import { AppButton } from './AppButton';
import { PaletteProvider } from './ColorScheme';
import { KindSign } from './KindSign';
import { Overlay } from './OverlayHost';
import { Text } from './Text';
import { TapShield } from './TapShield';
import { serveAlerts, type AppDialogKind, type AppDialogOptions, type AppDialogResult } from './dialogs';
import { colors, palettes, radius, shadow } from './theme';
import { useAppear } from './useAppear';
import { useLast } from './useLast';

interface DialogService {
  showDialog: (options: AppDialogOptions) => Promise<AppDialogResult>;
  alert: (title: string, message?: string, kind?: AppDialogKind) => Promise<AppDialogResult>;
  confirm: (options: AppDialogOptions) => Promise<boolean>;
}

/**
 * `settle` belongs to this one dialog, so a late tap can't answer the one that came after it.
 */
interface OpenDialog {
  number: number;
  options: AppDialogOptions;
  settle: (result: AppDialogResult) => void;
}

const DialogContext = createContext<DialogService | null>(null);

export function DialogProvider({ children }: { children: ReactNode }) {
  const [open, setOpen] = useState<OpenDialog | null>(null);
  // Made once, so `current` and `count` outlive renders, and opening a dialog doesn't change the
  // context value for its users.
  const [service] = useState(() => dialogService(setOpen));

  // What `serveAlerts` returns becomes the cleanup of the effect.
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
      // A new dialog doesn't wait for the open one: that is dismissed, so its promise still
      // resolves, and neither of its callbacks runs.
      current?.settle('dismiss');
      count += 1;
      const dialog: OpenDialog = {
        number: count,
        options,
        settle: (result) => {
          // A second tap while the dialog fades finds it settled.
          if (current !== dialog) return;
          // Cleared before the callback runs, so that the callback may itself open a dialog
          // without dismissing this one again.
          current = null;
          draw(null);
          // A dismissal has no callback; `then(undefined)` simply passes on. Starting the chain
          // from a resolved promise also catches a callback that throws at once. Either way the
          // caller gets its result, but not before an asynchronous callback has finished.
          const action = { confirm: options.onConfirm, cancel: options.onCancel, dismiss: undefined }[result];
          Promise.resolve()
            .then(action)
            .catch(() => {})
            .then(() => resolve(result));
        },
      };
      // Comes after the old dialog was settled, which set `current` and the drawing to null; the
      // other way round the new dialog would be wiped out.
      current = dialog;
      draw(dialog);
    });

  return {
    showDialog,
    // Without a `cancelText` there is only one button.
    alert: (title, message, kind = 'info') => showDialog({ title, message, kind, confirmText: '知道了' }),
    // The caller's options are spread last and win over the defaults, so an explicit `cancelText:
    // undefined` takes the cancel button away. Dismissing counts as no, just like cancelling.
    confirm: async (options) =>
      (await showDialog({ kind: 'warning', confirmText: '确认', cancelText: '取消', ...options })) ===
      'confirm',
  };
}

function DialogView({ open }: { open: OpenDialog | null }) {
  // On closing, `open` is null at once while the fade still runs, so the content is drawn from the
  // last dialog until `gone`.
  const { progress, gone } = useAppear(open !== null, 160);
  const last = useLast(open ?? undefined);
  if (gone || !last) return null;

  // The number serves as the key of the `TapShield`. When dialog 2 replaces dialog 1 the key
  // changes and the shield is mounted anew, though the overlay around it stays.
  const { number, options, settle } = last;
  return (
    <Overlay kind="dialog" onDismiss={() => settle('dismiss')}>
      <Animated.View style={[styles.mask, { opacity: progress }]}>
        <Pressable
          style={StyleSheet.absoluteFill}
          onPress={() => settle('dismiss')}
          aria-label="关闭对话框"
          tabIndex={-1}
        />
        {/* A dialog looks the same in both schemes. */}
        <PaletteProvider value={palettes.light}>
          <View style={styles.card}>
            <KindSign kind={options.kind ?? 'info'} />
            <Text role="heading" style={styles.title}>
              {options.title}
            </Text>
            {options.message ? <Text style={styles.message}>{options.message}</Text> : null}
            <View style={styles.footer}>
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
            </View>
          </View>
        </PaletteProvider>
      </Animated.View>
      {/* One dialog may follow on another in the same place: "delete?", then "deleted". */}
      <TapShield key={number} />
    </Overlay>
  );
}

const styles = StyleSheet.create({
  mask: {
    ...StyleSheet.absoluteFill,
    backgroundColor: 'rgba(15, 23, 42, 0.46)',
    alignItems: 'center',
    justifyContent: 'center',
    padding: 20,
  },
  card: {
    ...shadow,
    width: '100%',
    maxWidth: 380,
    alignItems: 'center',
    borderRadius: radius.lg,
    paddingTop: 24,
    paddingHorizontal: 20,
    paddingBottom: 20,
    backgroundColor: colors.surface,
  },
  title: {
    marginTop: 12,
    fontSize: 20,
    lineHeight: 28,
    fontWeight: '700',
    color: colors.text,
    textAlign: 'center',
  },
  message: { marginTop: 6, color: colors.textSecondary, textAlign: 'center' },
  footer: { marginTop: 20, flexDirection: 'row', gap: 12, alignSelf: 'stretch' },
  button: { flex: 1 },
});
