/*
 * Draws a labelled box that looks like an input but acts as a button. It shows the chosen value
 * or, without one, the text of `open`; what a press brings up is left to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';

interface PickerFieldProps {
  label: string;
  /** What is chosen. */
  value?: string;
  /** Stands there while nothing is. */
  open?: string;
  onPress: () => void;
}

/** A field whose value is chosen in a sheet. */
export function PickerField({ label, value, open = '请选择', onPress }: PickerFieldProps) {
  const palette = usePalette();
  // The visible label lies outside the touchable, so the touchable's own label joins both: a label
  // of 楼层 without a value becomes `楼层，请选择`.
  return (
    <View>
      <Text size="sm" tone="textSecondary" style={styles.label}>
        {label}
      </Text>
      <Touchable
        label={`${label}，${value ?? open}`}
        onPress={onPress}
        style={[styles.field, { borderColor: palette.line, backgroundColor: palette.card }]}
      >
        <Text tone={value ? 'text' : 'hint'} numberOfLines={2} style={styles.value}>
          {value ?? open}
        </Text>
        <Icon name="caret-down" size={16} color={palette.hint} />
      </Touchable>
    </View>
  );
}

/**
 * The height is a minimum, which lets the box grow when a long value takes its second line.
 */
const styles = StyleSheet.create({
  label: { marginBottom: 6 },
  field: {
    minHeight: 48,
    borderWidth: 1,
    borderRadius: radius.md,
    paddingHorizontal: 14,
    paddingVertical: 10,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
  },
  value: { flex: 1 },
});
