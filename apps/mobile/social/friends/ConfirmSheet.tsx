/*
 * Asks for a confirmation before a step with a friend or a request is taken. `actions.asked` opens
 * and closes it; the dialog stays mounted until it has faded out, and a failure is told inside it.
 * The wording and the danger colours come from `confirmations`, looked up by the step's action.
 */
import { userFacingErrorMessage } from '../../shared/errorTexts';
import { DialogFrame } from '../../shared/overlays/DialogFrame';
import { Overlay } from '../../shared/overlays/OverlayHost';
import { useLast } from '../../shared/useLast';
import { AppButton } from '../../shared/views/AppButton';
import { Text } from '../../shared/views/Text';
import { useAppear } from '../../shared/views/useAppear';
import { confirmations } from './friendActions';
import type { AskedStep, FriendActions } from './useFriendActions';

/** Unlike other questions, this one stays until it is done or taken back. */
export function ConfirmSheet({ actions }: { actions: FriendActions }) {
  // Closing clears `asked` at once, but `gone` turns true only after the way back, 160 * 0.75 =
  // 120 ms. `shown` keeps the step for that time, so the title and the name don't vanish during
  // the fade.
  const { progress, gone } = useAppear(actions.asked !== undefined, 160);
  const shown = useLast(actions.asked);
  if (gone || !shown) return null;
  return <Question step={shown} progress={progress} actions={actions} />;
}

interface QuestionProps {
  actions: FriendActions;
  /**
   * Passed apart from `actions`, whose `asked` is already undefined while the dialog fades out.
   */
  step: AskedStep;
  progress: ReturnType<typeof useAppear>['progress'];
}

function Question({ step, progress, actions }: QuestionProps) {
  const { title, message, confirmText, danger } = confirmations[step.action];
  const { busy, busyWith, confirm, failure } = actions;
  // While a request runs, dismissing does nothing, whether by the frame, the overlay or the cancel
  // button. The question thus stays to tell a failure.
  const close = busy ? () => {} : actions.forget;
  return (
    <Overlay kind="dialog" label={title} onDismiss={close}>
      <DialogFrame
        progress={progress}
        kind={danger ? 'danger' : 'info'}
        title={title}
        message={message(step.row.name)}
        onDismiss={close}
        buttons={
          <>
            <AppButton
              label="取消"
              variant="secondary"
              disabled={busy}
              onPress={close}
              style={styles.button}
            />
            <AppButton
              label={confirmText}
              variant={danger ? 'danger' : 'primary'}
              busy={busyWith(step.row) !== undefined}
              disabled={busy}
              onPress={confirm}
              style={styles.button}
            />
          </>
        }
      >
        {failure ? (
          // The line that tells it too lies under the dialog.
          <Text size="sm" tone="dangerText" style={styles.failure}>
            {`操作失败：${userFacingErrorMessage(failure)}`}
          </Text>
        ) : null}
      </DialogFrame>
    </Overlay>
  );
}

/**
 * Without `as const`, 'center' would widen to a plain string and no longer fit the style's type.
 */
const styles = {
  button: { flex: 1 },
  failure: { marginTop: 12, textAlign: 'center' },
} as const;
