/*
 * One direction in the focus sheet, drawn as a button that is pressed when the direction is shown.
 * A tap reports a toggle and a long press a removal, the latter for custom directions alone. The
 * chip changes nothing itself: on and removing come from the parent.
 */
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { radius } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { AiBadge } from '../AiBadge';
import type { FocusOption } from './focusCards';

/**
 * While removing is true the chip is disabled and a spinner takes the place of the check mark, so
 * the same removal can't be started twice from here.
 */
interface FocusChipProps {
  option: FocusOption;
  on: boolean;
  removing: boolean;
  onPress: () => void;
  onLongPress: () => void;
}

export function FocusChip({ option, on, removing, onPress, onLongPress }: FocusChipProps) {
  const palette = usePalette();
  const { title, is_custom } = option;
  // Serves both as visible text and as accessibility hint. A custom direction that is shown gives
  // '点按隐藏 · 长按移除', a hidden one '点按显示 · 长按移除'. Others give '显示中' or '点按添加'.
  const hint = is_custom ? `点按${on ? '隐藏' : '显示'} · 长按移除` : on ? '显示中' : '点按添加';
  return (
    <Touchable
      label={`${title}${is_custom ? '，AI 自定义关注' : ''}，${on ? '已显示' : '未显示'}`}
      accessibilityHint={hint}
      aria-pressed={on}
      disabled={removing}
      onPress={onPress}
      onLongPress={is_custom ? onLongPress : undefined}
      delayLongPress={450}
      style={[
        styles.chip,
        on
          ? { backgroundColor: palette.selected, borderColor: palette.brand }
          : { backgroundColor: palette.card, borderColor: palette.line },
      ]}
    >
      <View style={styles.title}>
        <Text strong={on} numberOfLines={2} style={styles.name}>
          {title}
        </Text>
        {is_custom ? <AiBadge /> : null}
      </View>
      <View style={styles.sign}>
        {removing ? (
          <ActivityIndicator size="small" color={palette.brand} />
        ) : on ? (
          <Icon name="check" size={16} color={palette.brand} />
        ) : null}
      </View>
      <Text size="xs" tone="textSecondary">
        {hint}
      </Text>
    </Touchable>
  );
}

/**
 * A basis of 40% puts two chips in a row, as a third would not fit. They grow to at most 48.6%, so
 * a single chip in the last row keeps its column width. The title's right margin leaves room for
 * the sign, which is placed absolutely.
 */
const styles = StyleSheet.create({
  chip: {
    flexGrow: 1,
    flexBasis: '40%',
    maxWidth: '48.6%',
    minHeight: 60,
    paddingHorizontal: 13,
    paddingVertical: 10,
    borderRadius: radius.md,
    borderWidth: 1,
  },
  title: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 6, marginRight: 18 },
  name: { maxWidth: '100%' },
  sign: { position: 'absolute', top: 13, right: 12 },
});
