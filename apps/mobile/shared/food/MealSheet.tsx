import type { MealType } from '@velmora/client';
import { useState } from 'react';
import { Sheet } from '../overlays/Sheet';
import { SheetButtons } from '../overlays/SheetButtons';
import { MealGrid } from './MealGrid';

interface MealSheetProps {
  visible: boolean;
  title: string;
  hint?: string;
  /** Selected each time it opens. */
  usual: MealType;
  cancelSpoken?: string;
  confirm: { label: string; spoken?: (mealType: MealType) => string };
  /** For a sheet that stays open until what it asked for is saved. */
  busy?: boolean;
  onClose: () => void;
  onConfirm: (mealType: MealType) => void;
}

/** Asks to which meal of the day something belongs. */
export function MealSheet({
  visible,
  usual,
  cancelSpoken,
  confirm,
  busy,
  onConfirm,
  ...sheet
}: MealSheetProps) {
  const [selected, setSelected] = useState(usual);
  const [wasVisible, setWasVisible] = useState(visible);
  if (visible !== wasVisible) {
    setWasVisible(visible);
    if (visible) setSelected(usual);
  }
  return (
    <Sheet
      {...sheet}
      visible={visible}
      busy={busy}
      footer={
        <SheetButtons
          onCancel={sheet.onClose}
          cancelSpoken={cancelSpoken}
          // A second tap finds the sheet on its way out.
          confirm={{
            label: confirm.label,
            spoken: confirm.spoken?.(selected),
            busy,
            onPress: () => visible && onConfirm(selected),
          }}
        />
      }
    >
      <MealGrid selected={selected} onSelect={setSelected} disabled={busy} />
    </Sheet>
  );
}
