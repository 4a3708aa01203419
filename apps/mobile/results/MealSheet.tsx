import type { MealType } from '@velmora/client';
import { MEAL_TYPE_LABELS, MEAL_TYPES } from '@velmora/domain';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '../shared/AppButton';
import { usePalette } from '../shared/ColorScheme';
import { Icon, type IconName } from '../shared/Icon';
import { Sheet } from '../shared/Sheet';
import { Text } from '../shared/Text';
import { Touchable } from '../shared/Touchable';
import { radius, spacing } from '../shared/theme';
import { SheetButtons } from './SheetButtons';

const icons: Record<MealType, IconName> = {
  breakfast: 'sun-horizon',
  morning_snack: 'apple',
  lunch: 'sun',
  afternoon_snack: 'cookie',
  dinner: 'bowl-steam',
  evening_snack: 'moon-stars',
};

interface MealSheetProps {
  visible: boolean;
  /** Selected each time it opens. */
  usual: MealType;
  onClose: () => void;
  onConfirm: (mealType: MealType) => void;
}

/** Asks to which meal of the day the foods belong. */
export function MealSheet({ visible, usual, onClose, onConfirm }: MealSheetProps) {
  const palette = usePalette();
  const [selected, setSelected] = useState(usual);
  const [wasVisible, setWasVisible] = useState(visible);
  if (visible !== wasVisible) {
    setWasVisible(visible);
    if (visible) setSelected(usual);
  }
  return (
    <Sheet
      visible={visible}
      title="选择餐次"
      onClose={onClose}
      footer={
        <SheetButtons onCancel={onClose}>
          <AppButton
            tall
            label="保存记录"
            // A second tap finds the sheet on its way out.
            onPress={() => visible && onConfirm(selected)}
            style={styles.confirm}
          />
        </SheetButtons>
      }
    >
      <View role="radiogroup" aria-label="餐次" style={styles.grid}>
        {MEAL_TYPES.map((mealType) => {
          const on = mealType === selected;
          return (
            <Touchable
              key={mealType}
              role="radio"
              label={MEAL_TYPE_LABELS[mealType]}
              aria-checked={on}
              onPress={() => setSelected(mealType)}
              style={[
                styles.meal,
                on
                  ? { backgroundColor: palette.selected, borderColor: palette.brand }
                  : { backgroundColor: palette.card, borderColor: palette.line },
              ]}
            >
              <Icon name={icons[mealType]} size={24} color={on ? palette.brandText : palette.textSecondary} />
              <Text size="sm" strong={on} tone={on ? 'brandText' : 'text'}>
                {MEAL_TYPE_LABELS[mealType]}
              </Text>
            </Touchable>
          );
        })}
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  grid: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm, paddingTop: 4 },
  meal: {
    flexGrow: 1,
    flexBasis: '30%',
    height: 76,
    borderWidth: 1,
    borderRadius: radius.md,
    alignItems: 'center',
    justifyContent: 'center',
    gap: 6,
  },
  confirm: { flex: 1.5 },
});
