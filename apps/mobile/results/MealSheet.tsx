/*
 * Lets the user pick a meal type in a sheet and confirms it with a button. The selection lives
 * here and reaches the parent only through onConfirm; the parent decides when the sheet closes by
 * changing visible.
 */
import type { MealType } from '@velmora/client';
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { AppButton } from '../shared/AppButton';
import { MealGrid } from '../shared/MealGrid';
import { Sheet } from '../shared/Sheet';
import { SheetButtons } from './SheetButtons';

interface MealSheetProps {
  visible: boolean;
  /** Selected each time it opens. */
  usual: MealType;
  onClose: () => void;
  onConfirm: (mealType: MealType) => void;
}

/** Asks to which meal of the day the foods belong. */
export function MealSheet({ visible, usual, onClose, onConfirm }: MealSheetProps) {
  const [selected, setSelected] = useState(usual);
  // Compared with visible during render to catch the moment of opening. Only then is usual taken
  // over, so a change of it while the sheet is open doesn't overwrite a tap, and closing leaves
  // the selection in view.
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
      <MealGrid selected={selected} onSelect={setSelected} />
    </Sheet>
  );
}

const styles = StyleSheet.create({ confirm: { flex: 1.5 } });
