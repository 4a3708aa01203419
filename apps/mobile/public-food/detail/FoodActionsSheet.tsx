/*
 * A menu of actions for one food: anybody may forward it, while editing and deleting appear for
 * its owner. It only reports presses, and the parent does the work and closes the sheet.
 */
import { StyleSheet, View } from 'react-native';
import { Sheet } from '../../shared/overlays/Sheet';
import { AppButton } from '../../shared/views/AppButton';
import { spacing } from '../../shared/views/theme';

interface FoodActionsSheetProps {
  visible: boolean;
  /**
   * Governs what is shown, nothing more; it doesn't check any right.
   */
  isOwner: boolean;
  /**
   * Shows progress on the delete button; the other actions and closing stay available meanwhile.
   */
  deleting: boolean;
  onClose: () => void;
  onShare: () => void;
  onEdit: () => void;
  onDelete: () => void;
}

export const FoodActionsSheet = ({ visible, isOwner, deleting, ...on }: FoodActionsSheetProps) => (
  <Sheet visible={visible} title="食物操作" closeLabel="关闭更多操作" onClose={on.onClose}>
    <View style={styles.list}>
      <AppButton tall label="转发给朋友" variant="plain" onPress={on.onShare} />
      {isOwner ? (
        <>
          <AppButton tall label="编辑" spoken="编辑食物" variant="plain" onPress={on.onEdit} />
          <AppButton
            tall
            label="删除"
            spoken="删除食物"
            variant="plainDanger"
            busy={deleting}
            onPress={on.onDelete}
          />
        </>
      ) : null}
      <AppButton tall label="取消" variant="ghost" onPress={on.onClose} />
    </View>
  </Sheet>
);

const styles = StyleSheet.create({ list: { gap: spacing.sm } });
