import { VelmoraApiError } from '@velmora/client';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { apiClient } from '../apiClient';
import { getStoredUserId } from '../device/tokenStorage';
import { TextField } from '../forms/TextField';
import { useSaving } from '../forms/useSaving';
import { DialogFrame } from '../overlays/DialogFrame';
import { useAppDialog } from '../overlays/DialogProvider';
import { Overlay } from '../overlays/OverlayHost';
import { AppButton } from '../views/AppButton';
import { useAppear } from '../views/useAppear';
import { useAuth } from './AuthProvider';
import { orDoneBefore } from './signInRefused';

interface DeleteAccountDialogProps {
  visible: boolean;
  onClose: () => void;
  /** What else this device should forget. Comes once the account is gone and its sign-in has ended. */
  cleanUp?: () => Promise<unknown>;
  /** Told to the guest that the person is by then. */
  done?: { title: string; message: string };
}

/** Closes the account for good, after its own name for that has been typed. */
export function DeleteAccountDialog({ visible, ...props }: DeleteAccountDialogProps) {
  const { progress, gone } = useAppear(visible, 160);
  return gone ? null : <Confirmation progress={progress} {...props} />;
}

const WORDS = '注销账号';

interface ConfirmationProps extends Omit<DeleteAccountDialogProps, 'visible'> {
  progress: ReturnType<typeof useAppear>['progress'];
}

function Confirmation({
  progress,
  onClose,
  cleanUp,
  done = { title: '已注销', message: '账号已注销，请重新登录。' },
}: ConfirmationProps) {
  const { forgetSignIn } = useAuth();
  const { alert } = useAppDialog();
  const { busy, run } = useSaving('注销失败', '请稍后重试');
  const [text, setText] = useState('');
  const typed = text.trim();
  const close = busy ? () => {} : onClose;

  const confirm = () =>
    run(async () => {
      const id = await getStoredUserId();
      await orDoneBefore(apiClient.deleteAccount(), async () => !id || (await isGone(id)));
      // Dropping the push token needs what the device still holds.
      await forgetSignIn();
      // The account is gone, whatever may stay of it here.
      await cleanUp?.().catch((failure) => console.warn('[mobile] clean-up failed', failure));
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
              busy={busy}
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

/** The card by which people invite others is open to everybody, as long as they have an account. */
const isGone = (userId: string) =>
  apiClient.getInviteProfile(userId).then(
    () => false,
    (error) => error instanceof VelmoraApiError && error.status === 404,
  );

const styles = StyleSheet.create({
  field: { alignSelf: 'stretch', marginTop: 16 },
  button: { flex: 1 },
});
