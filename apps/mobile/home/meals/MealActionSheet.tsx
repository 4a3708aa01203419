/*
 * Offers the things that can be done with one saved record and reports the choice through `onAct`.
 * A row neither navigates nor closes the sheet itself; `MealSheets` does both when it hears the
 * action.
 */
import { StyleSheet } from 'react-native';
import { Sheet } from '../../shared/overlays/Sheet';
import { AppButton } from '../../shared/views/AppButton';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon, type IconName } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';

/**
 * `undefined` is a choice of its own, the plain look at the record, not a missing value.
 */
type Action = 'edit' | 'share' | 'delete' | undefined;
/**
 * The order here is the order on screen. Labels double as React keys, so they must stay unique.
 */
const actions: { label: string; icon: IconName; action: Action }[] = [
  { label: '查看详情', icon: 'bowl-food', action: undefined },
  { label: '修改记录', icon: 'pencil', action: 'edit' },
  { label: '分享这餐', icon: 'share', action: 'share' },
  { label: '删除记录', icon: 'trash', action: 'delete' },
];

interface MealActionSheetProps {
  visible: boolean;
  onClose: () => void;
  /** Looks at the record, when there is no action. */
  onAct: (action: Action) => void;
}

/**
 * The danger colour follows `action`, not the position, so rows can be moved freely. A divider is
 * drawn above each row but the first.
 */
export function MealActionSheet({ visible, onClose, onAct }: MealActionSheetProps) {
  const palette = usePalette();
  return (
    <Sheet
      visible={visible}
      label="这餐的操作"
      onClose={onClose}
      footer={<AppButton tall label="取消" variant="plain" onPress={onClose} />}
    >
      {actions.map(({ label, icon, action }, index) => (
        <Touchable
          key={label}
          label={label}
          onPress={() => onAct(action)}
          style={[styles.row, index > 0 && [styles.line, { borderColor: palette.divider }]]}
        >
          <Icon name={icon} size={20} color={action === 'delete' ? palette.danger : palette.brandText} />
          <Text tone={action === 'delete' ? 'danger' : 'text'}>{label}</Text>
        </Touchable>
      ))}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  row: { height: 56, flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  line: { borderTopWidth: StyleSheet.hairlineWidth },
});
