/*
 * Asks which sort of public meal is to be shared and hands the chosen mode to the caller. The
 * caller owns the visibility, and the sheet reports closing and choosing through separate
 * callbacks.
 */
import { StyleSheet, View } from 'react-native';
import { Sheet } from '../../shared/overlays/Sheet';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';

/**
 * The modes are passed on unchanged and become a route parameter on the contribution screen. The
 * order here is the order of the rows, with a divider above each but the first.
 */
const MEAL_TYPES = [
  { mode: 'public', title: '普通公共餐食', description: '餐馆、外卖或自制餐食' },
  { mode: 'campus', title: '校园餐食', description: '学校、校区、食堂和档口菜品' },
];

interface MealTypeSheetProps {
  visible: boolean;
  onClose: () => void;
  onChoose: (mode: string) => void;
}

export function MealTypeSheet({ visible, onClose, onChoose }: MealTypeSheetProps) {
  const palette = usePalette();
  return (
    <Sheet visible={visible} title="选择公共餐食类型" hint="根据餐食来源进入对应的补充流程" onClose={onClose}>
      {MEAL_TYPES.map(({ mode, title, description }, index) => (
        <Touchable
          key={mode}
          label={`${title}，${description}`}
          onPress={() => {
            // A second tap finds the sheet on its way out.
            if (!visible) return;
            // Closing comes before choosing, so the caller has cleared its open state by the time
            // it navigates. Otherwise the sheet would still be open on coming back.
            onClose();
            onChoose(mode);
          }}
          style={[
            styles.row,
            index > 0 && { borderTopWidth: StyleSheet.hairlineWidth, borderColor: palette.divider },
          ]}
        >
          <View style={styles.words}>
            <Text strong>{title}</Text>
            <Text size="sm" tone="textSecondary">
              {description}
            </Text>
          </View>
          <Icon name="caret-right-bold" size={14} color={palette.hint} />
        </Touchable>
      ))}
    </Sheet>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 68, flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  words: { flex: 1 },
});
