/*
 * Draws one setting as an icon, a title with explaining text, and whatever the caller puts at the
 * right end. With onPress the whole row becomes one button; without it the row is a plain view,
 * and a control among the children takes the touches itself.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePalette } from '../../shared/views/ColorScheme';
import type { IconName } from '../../shared/views/Icon';
import { IconTile, type TileTone } from '../../shared/views/IconTile';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';

interface DressingRowProps {
  icon: IconName;
  tone: TileTone;
  title: string;
  text: string;
  /** At the right end. */
  children: ReactNode;
  /**
   * Leaves out the hairline that otherwise parts the row from the one above.
   */
  first?: boolean;
  /**
   * Spoken for the whole row and equal to the title unless given. Like hint and disabled, it
   * matters only together with onPress.
   */
  label?: string;
  hint?: string;
  disabled?: boolean;
  /** Without it only what stands at the right end can be pressed. */
  onPress?: () => void;
}

export function DressingRow({
  icon,
  tone,
  title,
  text,
  children,
  first,
  label = title,
  hint,
  disabled,
  onPress,
}: DressingRowProps) {
  const palette = usePalette();
  const content = (
    <>
      <IconTile icon={icon} tone={tone} size={18} style={styles.tile} />
      <View
        style={[
          styles.rest,
          !first && { borderTopColor: palette.divider, borderTopWidth: StyleSheet.hairlineWidth },
        ]}
      >
        <View style={styles.words}>
          <Text>{title}</Text>
          <Text size="sm" tone="textSecondary">
            {text}
          </Text>
        </View>
        {children}
      </View>
    </>
  );
  return onPress ? (
    <Touchable
      label={label}
      accessibilityHint={hint}
      disabled={disabled}
      onPress={onPress}
      style={styles.row}
    >
      {content}
    </Touchable>
  ) : (
    <View style={styles.row}>{content}</View>
  );
}

/**
 * The border belongs to rest and not to row, so the line begins after the icon. The tile's margin
 * of 14 matches the padding of rest and brings icon and words to the same top.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingLeft: spacing.xl, gap: spacing.md },
  tile: { marginTop: 14 },
  rest: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.lg,
    paddingVertical: 14,
    paddingRight: spacing.xl,
  },
  words: { flex: 1, gap: 2 },
});
