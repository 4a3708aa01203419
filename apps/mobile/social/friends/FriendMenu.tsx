/*
 * Offers blocking or deleting for one friend in a sheet from below. It carries out neither itself:
 * a choice closes the sheet and goes to `onSelect` with the friend.
 */
import { ActionSheetButton } from '../../shared/overlays/ActionSheetButton';
import { Sheet } from '../../shared/overlays/Sheet';
import { useLast } from '../../shared/useLast';
import { AppButton } from '../../shared/views/AppButton';
import type { FriendRow } from './friendsModel';

interface FriendMenuProps {
  /** Closed without one. */
  friend?: FriendRow;
  onClose: () => void;
  onSelect: (action: 'block' | 'delete', friend: FriendRow) => void;
}

export function FriendMenu({ friend, onClose, onSelect }: FriendMenuProps) {
  // `friend` is undefined as soon as the sheet closes; the last one still fills the title and
  // labels while it slides away. Before a first friend there is nothing to draw.
  const shown = useLast(friend);
  if (!shown) return null;
  // `friend` belongs to the render in which the button was drawn, so it still holds after
  // `onClose` has cleared it in the parent. Somebody without a user id can't be acted upon: the
  // sheet just closes.
  const select = (action: 'block' | 'delete') => () => {
    onClose();
    // A second tap finds the sheet on its way out.
    if (friend?.userId) onSelect(action, friend);
  };
  return (
    <Sheet
      visible={friend !== undefined}
      title={shown.name}
      hint="管理好友"
      closeLabel="关闭好友操作"
      onClose={onClose}
      footer={<AppButton tall variant="plain" label="取消" onPress={onClose} />}
    >
      <ActionSheetButton
        danger
        icon="prohibit"
        label="拉黑用户"
        spoken={`拉黑${shown.name}`}
        hint="解除好友关系并停止互动"
        onPress={select('block')}
      />
      <ActionSheetButton
        danger
        icon="trash"
        label="删除好友"
        spoken={`删除好友${shown.name}`}
        hint="之后仍可重新申请添加"
        onPress={select('delete')}
      />
    </Sheet>
  );
}
