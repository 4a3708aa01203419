/*
 * Holds the parts that the forms for a custom food share: a head with a collapse button, a fold
 * for vitamins and minerals, and the closing buttons with a problem line above them. None of them
 * keeps state; the form passes in what is open, busy or wrong and hears of presses through
 * callbacks.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '../shared/views/AppButton';
import { usePalette } from '../shared/views/ColorScheme';
import { Icon } from '../shared/views/Icon';
import { Text } from '../shared/views/Text';
import { spacing } from '../shared/views/theme';
import { TitleAndHint } from '../shared/views/TitleAndHint';
import { Touchable } from '../shared/views/Touchable';

/** Both forms for a food of one's own begin and end alike. */
export function FoodFormHead({ line, onClose }: { line: string; onClose: () => void }) {
  const palette = usePalette();
  return (
    <View style={styles.head}>
      <View style={styles.title}>
        <TitleAndHint title="自定义食物" hint={line} />
      </View>
      <Touchable label="收起自定义食物" onPress={onClose} style={styles.close}>
        <Text size="sm" tone="textSecondary">
          收起
        </Text>
        <Icon name="caret-up-bold" size={12} color={palette.textSecondary} />
      </Touchable>
    </View>
  );
}

interface MoreFieldsProps {
  open: boolean;
  onToggle: () => void;
  /**
   * Mounted only while open. Closing the fold unmounts these fields, so typed values must live in
   * the form's state to outlast it.
   */
  children: ReactNode;
}

export function MoreFields({ open, onToggle, children }: MoreFieldsProps) {
  const palette = usePalette();
  return (
    <View>
      <Touchable label="维生素 / 矿物质" aria-expanded={open} onPress={onToggle} style={styles.more}>
        <Text>维生素 / 矿物质</Text>
        <Icon name={open ? 'caret-up-bold' : 'caret-down-bold'} size={14} color={palette.hint} />
      </Touchable>
      {open ? children : null}
    </View>
  );
}

interface FoodFormButtonsProps {
  /** The field that it is about may be out of sight. */
  problem?: string;
  /**
   * Goes to the done button and also disables the clear button, so the fields cannot be emptied
   * while the form is at work.
   */
  busy: boolean;
  /** A picture is on its way. */
  disabled?: boolean;
  /**
   * Still works while disabled is set, since that reaches only the done button; busy is what shuts
   * this one.
   */
  onClear: () => void;
  onDone: () => void;
}

export const FoodFormButtons = ({ problem, busy, disabled, onClear, onDone }: FoodFormButtonsProps) => (
  <View style={styles.end}>
    {problem ? (
      <Text size="sm" tone="over">
        {problem}
      </Text>
    ) : null}
    <View style={styles.buttons}>
      <AppButton
        tall
        label="清空"
        variant="plain"
        disabled={busy}
        icon={(color) => <Icon name="refresh" size={16} color={color} />}
        onPress={onClear}
        style={styles.clear}
      />
      <AppButton
        tall
        label="完成自定义"
        busy={busy}
        disabled={disabled}
        icon={(color) => <Icon name="check-bold" size={16} color={color} />}
        onPress={onDone}
        style={styles.done}
      />
    </View>
  </View>
);

/**
 * The two buttons share the row one to two: of 312 points left after the gap, clear gets about 104
 * and done about 208.
 */
const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center' },
  title: { flex: 1 },
  close: { height: 44, paddingLeft: spacing.md, flexDirection: 'row', alignItems: 'center', gap: 4 },
  more: { height: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  end: { gap: spacing.sm },
  buttons: { flexDirection: 'row', gap: spacing.md },
  clear: { flex: 1 },
  done: { flex: 2 },
});
