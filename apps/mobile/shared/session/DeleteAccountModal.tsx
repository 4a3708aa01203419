/*
 * Asks for the confirming words, then closes the account, clears up on the device, ends the
 * sign-in and tells the person, in that order. The outer component decides whether the dialog is
 * mounted and holds the request helper; the inner one holds the typed text and the busy state,
 * which start afresh with each mounting.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { apiClient } from '../apiClient';
import { TextField } from '../forms/TextField';
import { useSaving } from '../forms/useSaving';
import { DialogFrame } from '../overlays/DialogFrame';
import { useAppDialog } from '../overlays/DialogProvider';
import { Overlay } from '../overlays/OverlayHost';
import { AppButton } from '../views/AppButton';
import { useAppear } from '../views/useAppear';
import { useAuth } from './AuthProvider';
import { useLastRequest } from './signInAgain';

interface DeleteAccountModalProps {
  visible: boolean;
  onClose: () => void;
  /** What else this device should forget. Comes once the account is gone, before its sign-in ends. */
  cleanUp?: () => Promise<unknown>;
  /** Told to the guest that the person is by then. */
  done?: { title: string; message: string };
}

/** Closes the account for good, after its own name for that has been typed. */
export function DeleteAccountModal({ visible, ...props }: DeleteAccountModalProps) {
  const { progress, gone } = useAppear(visible, 160);
  const ask = useLastRequest();
  return gone ? null : <Confirmation progress={progress} ask={ask} {...props} />;
}

const WORDS = '注销账号';

interface ConfirmationProps extends Omit<DeleteAccountModalProps, 'visible'> {
  progress: ReturnType<typeof useAppear>['progress'];
  /** Outlives the dialog, which may be closed between two tries. */
  ask: ReturnType<typeof useLastRequest>;
}

function Confirmation({
  progress,
  ask,
  onClose,
  cleanUp,
  done = { title: '已注销', message: '账号已注销，请重新登录。' },
}: ConfirmationProps) {
  const { forgetSignIn } = useAuth();
  const { alert } = useAppDialog();
  const { busy, run } = useSaving('注销失败', '请稍后重试');
  const [text, setText] = useState('');
  // Spaces around the words don't count: ' 注销账号 ' passes, while '注销' shows the error and an empty
  // field merely keeps the button disabled.
  const typed = text.trim();
  // While the request runs, neither the cancel button nor a dismissal closes the dialog.
  const close = busy ? () => {} : onClose;

  const confirm = () =>
    run(async () => {
      // A failure thrown here skips all that follows, so the device keeps its data and its sign-in
      // while the account may still exist.
      await ask(apiClient.deleteAccount);
      // The account is gone, whatever the device may still hold of it.
      await cleanUp?.().catch((failure) => console.warn('[mobile] clean-up failed', failure));
      // Reached even when the promise of cleanUp rejects, as that is merely logged. It isn't
      // logout, which calls revokeReminderDevice first: the backend knows this account no more.
      await forgetSignIn();
      // Comes last, so that success is told only after the sign-in has ended.
      alert(done.title, done.message, 'success');
    });

  return (
    <Overlay kind="dialog" label="确认注销账号" onDismiss={close}>
      <DialogFrame
        progress={progress}
        kind="danger"
        title="确认注销账号"
        message={`这是不可恢复的操作。请输入“${WORDS}”后继续。`}
        onDismiss={close}
        buttons={
          <>
            <AppButton
              label="取消"
              spoken="取消注销"
              variant="secondary"
              disabled={busy}
              onPress={close}
              style={styles.button}
            />
            <AppButton
              label="确认注销"
              spoken="确认注销账号"
              variant="danger"
              loading={busy}
              disabled={typed !== WORDS}
              onPress={confirm}
              style={styles.button}
            />
          </>
        }
      >
        <TextField
          autoFocus
          label="确认文案"
          aria-label="输入注销账号确认文案"
          placeholder={WORDS}
          short
          maxLength={8}
          editable={!busy}
          value={text}
          onChangeText={setText}
          error={typed && typed !== WORDS ? `请输入完整的“${WORDS}”` : undefined}
          style={styles.field}
        />
      </DialogFrame>
    </Overlay>
  );
}

const styles = StyleSheet.create({
  field: { alignSelf: 'stretch', marginTop: 16 },
  button: { flex: 1 },
});
