/*
 * Offers what can be done with one message: recall or report it, or copy its content. The message
 * is both the subject and the switch, as the sheet is open while there is one.
 */
import type { PrivateMessage } from '@velmora/client';
import { ActionSheetButton } from '../../shared/overlays/ActionSheetButton';
import { Sheet } from '../../shared/overlays/Sheet';
import { useLast } from '../../shared/useLast';
import { AppButton } from '../../shared/views/AppButton';
import { messageType } from './privateMessages';

interface MessageActionSheetProps {
  /** Whose actions are offered; closed without it. */
  message?: PrivateMessage;
  /**
   * Decides between the two: the viewer's own message can be recalled, another's reported.
   */
  isMine: (message: PrivateMessage) => boolean;
  onClose: () => void;
  onRecall: (message: PrivateMessage) => void;
  onReport: (message: PrivateMessage) => void;
  onCopy: (message: PrivateMessage) => void;
}

export function MessageActionSheet({ message, isMine, onClose, ...actions }: MessageActionSheetProps) {
  // The labels go by last, so they needn't change while the sheet closes and message is already
  // gone.
  const last = useLast(message);
  // A second tap finds the sheet on its way out.
  const then = (action: (message: PrivateMessage) => void) => () => {
    if (!message) return;
    // Closing may clear the prop, but the action still gets the message this render was given.
    onClose();
    action(message);
  };
  return (
    <Sheet
      visible={Boolean(message)}
      title="消息操作"
      closeLabel="关闭消息操作"
      onClose={onClose}
      footer={<AppButton tall variant="plain" label="取消" onPress={onClose} />}
    >
      {last && isMine(last) ? (
        <ActionSheetButton danger icon="trash" label="撤回消息" onPress={then(actions.onRecall)} />
      ) : (
        <ActionSheetButton danger icon="flag" label="举报消息" onPress={then(actions.onReport)} />
      )}
      <ActionSheetButton
        icon="copy"
        label={last && messageType(last) === 'image' ? '复制图片链接' : '复制文字'}
        onPress={then(actions.onCopy)}
      />
    </Sheet>
  );
}
