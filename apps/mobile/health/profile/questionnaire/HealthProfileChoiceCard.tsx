/*
 * Draws one selectable card of a question: a label, an optional description and icon, and a round
 * mark that is ticked when the card is chosen. It keeps no state; the parent passes `active` and
 * learns of a press through `onPress`. `size` and the presence of an icon pick the layout, and
 * `active` picks the colours of disc, icon, border and mark.
 */
import { StyleSheet, View } from 'react-native';
import { useColorScheme, usePalette } from '../../../shared/views/ColorScheme';
import { Icon } from '../../../shared/views/Icon';
import { Text } from '../../../shared/views/Text';
import { radius, shadow, spacing } from '../../../shared/views/theme';
import { Touchable } from '../../../shared/views/Touchable';
import { StepIcon, type StepIconName } from './StepIcon';

interface HealthProfileChoiceCardProps {
  label: string;
  desc?: string;
  icon?: StepIconName;
  active: boolean;
  /**
   * Left out, the card is the middle form: a row with the icon in a 44-point disc and the label
   * cut to one line.
   */
  size?: 'big' | 'small';
  /** Others may hold beside it. */
  multiple?: boolean;
  onPress: () => void;
}

export function HealthProfileChoiceCard({
  label,
  desc,
  icon,
  active,
  size,
  multiple = false,
  onPress,
}: HealthProfileChoiceCardProps) {
  const palette = usePalette();
  const { isDark } = useColorScheme();
  // Big has two shapes: with an icon it is a 172-point column with the mark in the corner, without
  // one it is a low row with the mark at its end.
  const big = size === 'big';
  const ink = active ? palette.brandText : palette.textSecondary;
  const disc = [
    styles.disc,
    big && styles.bigDisc,
    { backgroundColor: active ? palette.card : palette.soft },
  ];
  // The role follows `multiple`, so a screen reader tells a pick of one from a pick of several,
  // and the description is joined to the label to be heard with it. The shadow is left out in the
  // dark theme and on small cards.
  return (
    <Touchable
      role={multiple ? 'checkbox' : 'radio'}
      aria-checked={active}
      label={desc ? `${label}，${desc}` : label}
      onPress={onPress}
      style={[
        styles.card,
        size === 'small' ? styles.small : !isDark && shadow,
        big && (icon ? styles.big : styles.wide),
        active
          ? { backgroundColor: palette.selected, borderColor: palette.brand }
          : { backgroundColor: palette.card, borderColor: palette.line },
      ]}
    >
      {icon && size === 'small' ? <StepIcon name={icon} color={ink} /> : null}
      {icon && size !== 'small' ? (
        <View style={disc}>
          <StepIcon name={icon} size={big ? 36 : 22} color={ink} />
        </View>
      ) : null}
      <View style={big ? null : styles.words}>
        {/* An allergy in somebody's own words is read whole, however narrow the phone. */}
        <Text
          size={big ? 'lg' : 'md'}
          strong={active || size !== 'small'}
          numberOfLines={size === 'small' ? undefined : 1}
        >
          {label}
        </Text>
        {desc ? (
          <Text size="sm" tone="textSecondary" numberOfLines={2}>
            {desc}
          </Text>
        ) : null}
      </View>
      <View
        style={[
          styles.mark,
          big && (icon ? styles.markInCorner : styles.markAtEnd),
          active
            ? { backgroundColor: palette.brand, borderColor: palette.brand }
            : { borderColor: palette.handle },
        ]}
      >
        {active ? <Icon name="check-bold" size={12} color="#ffffff" /> : null}
      </View>
    </Touchable>
  );
}

/**
 * Later entries in a style array win, so `small`, `big` and `wide` only state what differs from
 * `card`: `wide`, for instance, lowers the minimum height from 78 to 64. The two absolute marks
 * take no room in the layout, which lets the words of a big card sit in its true centre.
 */
const styles = StyleSheet.create({
  card: {
    minHeight: 78,
    borderWidth: 1,
    borderRadius: radius.lg,
    paddingHorizontal: spacing.lg,
    paddingVertical: spacing.md,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
  },
  small: { minHeight: 56, paddingHorizontal: 14, gap: 10 },
  big: { height: 172, flexDirection: 'column', justifyContent: 'center', gap: spacing.lg },
  wide: { minHeight: 64, justifyContent: 'center' },
  words: { flex: 1 },
  disc: { width: 44, height: 44, borderRadius: 22, alignItems: 'center', justifyContent: 'center' },
  bigDisc: { width: 72, height: 72, borderRadius: 36 },
  mark: {
    width: 22,
    height: 22,
    borderRadius: 11,
    borderWidth: 1,
    alignItems: 'center',
    justifyContent: 'center',
  },
  markInCorner: { position: 'absolute', right: 12, top: 12 },
  markAtEnd: { position: 'absolute', right: spacing.lg },
});
