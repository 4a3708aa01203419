/*
 * Supplies the titled card and the pressable row that health details are laid out with. InfoBlock
 * only frames its children, while EditableRow draws a label with its value and reports a press,
 * leaving the editing to onPress. A row knows nothing of its neighbours, so the caller must mark
 * the first one.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '../../../shared/views/Card';
import { usePalette } from '../../../shared/views/ColorScheme';
import { Icon } from '../../../shared/views/Icon';
import { Text } from '../../../shared/views/Text';
import { spacing } from '../../../shared/views/theme';
import { Touchable } from '../../../shared/views/Touchable';

interface InfoBlockProps {
  title: string;
  children: ReactNode;
}

export const InfoBlock = ({ title, children }: InfoBlockProps) => (
  <Card style={styles.block}>
    <Text size="lg" role="heading" style={styles.title}>
      {title}
    </Text>
    {children}
  </Card>
);

interface EditableRowProps {
  label: string;
  value: string;
  /**
   * Leaves out the line that separates a row from the one above.
   */
  first?: boolean;
  /**
   * Sets the value strong and in the brand colour; pressing works the same.
   */
  highlighted?: boolean;
  /** The value stands below the label and may be long. */
  stacked?: boolean;
  onPress: () => void;
}

/**
 * Beside its label the value is right-aligned and cut after 3 lines; stacked, it starts below the
 * label and gets 5. Assistive technology gets label and value as one phrase either way.
 */
export function EditableRow({ label, value, first, highlighted, stacked, onPress }: EditableRowProps) {
  const palette = usePalette();
  return (
    <Touchable
      label={`${label}，${value}`}
      accessibilityHint="双击编辑"
      onPress={onPress}
      style={[styles.row, !first && [styles.line, { borderTopColor: palette.divider }]]}
    >
      <View style={stacked ? styles.below : styles.beside}>
        <Text tone="textSecondary" style={styles.label}>
          {label}
        </Text>
        <Text
          strong={highlighted}
          tone={highlighted ? 'brandText' : 'text'}
          numberOfLines={stacked ? 5 : 3}
          style={stacked ? null : styles.value}
        >
          {value}
        </Text>
      </View>
      <Icon name="caret-right-bold" size={12} color={palette.hint} />
    </Touchable>
  );
}

/**
 * minWidth 0 lets a long value shrink and wrap instead of pushing the caret out of the row; the
 * label, with flexShrink 0, keeps its width.
 */
const styles = StyleSheet.create({
  block: { paddingHorizontal: spacing.xl, paddingTop: spacing.xl, paddingBottom: spacing.sm },
  title: { marginBottom: spacing.xs },
  row: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: spacing.md, paddingVertical: 10 },
  line: { borderTopWidth: StyleSheet.hairlineWidth },
  label: { flexShrink: 0 },
  beside: { flex: 1, minWidth: 0, flexDirection: 'row', gap: spacing.lg },
  below: { flex: 1, minWidth: 0, gap: 2 },
  value: { flex: 1, minWidth: 0, textAlign: 'right' },
});
