/*
 * Draws one or two pills in a row: the first names the mode and the engine and links to the
 * profile where the default is set, the second leads to contributing the food. Texts and
 * permission come from the parent; the only thing done here is navigating and tightening the
 * layout on narrow windows.
 */
import { useNavigation } from '@react-navigation/native';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { usePalette } from '../shared/views/ColorScheme';
import { Icon } from '../shared/views/Icon';
import { Text } from '../shared/views/Text';
import { spacing } from '../shared/views/theme';
import { Touchable } from '../shared/views/Touchable';

interface ModeRowProps {
  mode: string;
  engine: string;
  /** Without a photo there is nothing to share. */
  canShare: boolean;
}

/** Lies over the photo: how the meal was looked at, and where the photo could go. */
export function ModeRow({ mode, engine, canShare }: ModeRowProps) {
  const palette = usePalette();
  const navigation = useNavigation();
  // Below 375 the pills lose padding and gaps, and the share pill its caret, to leave both more
  // room in one row.
  const narrow = useWindowDimensions().width < 375;
  // Later styles win, so narrow must follow pill for its padding of 10 to replace 12. A false
  // entry is ignored.
  const pill = [styles.pill, narrow && styles.narrow, { backgroundColor: palette.card }];
  // One element used in both places, which is fine as it has no state.
  const divider = (
    <View style={[styles.divider, narrow && styles.close, { backgroundColor: palette.line }]} />
  );
  return (
    <View style={styles.row}>
      <View style={pill}>
        <Text size="sm">{mode}</Text>
        {divider}
        <Text size="sm">{engine}</Text>
        {divider}
        <Touchable
          label="设置默认识别模式"
          hitSlop={{ top: 12, bottom: 8, right: 8 }}
          onPress={() => navigation.navigate('HealthProfileView')}
        >
          <Text size="sm" tone="textSecondary">
            设为默认
          </Text>
        </Touchable>
      </View>
      {canShare ? (
        <Touchable
          label="上传公共食物库"
          hitSlop={{ top: 12, bottom: 8 }}
          onPress={() => navigation.navigate('FoodContribution', { focus: 'public' })}
          style={pill}
        >
          <Icon name="upload" size={14} color={palette.text} />
          <Text size="sm">上传公共库</Text>
          {narrow ? null : <Icon name="caret-right-bold" size={11} color={palette.hint} />}
        </Touchable>
      ) : null}
    </View>
  );
}

/**
 * The pill is 28 high, and the hitSlop of the share pill adds 12 above and 8 below, which makes a
 * touch height of 48. Change one and the other has to follow.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', justifyContent: 'space-between', gap: spacing.sm },
  pill: {
    height: 28,
    paddingHorizontal: 12,
    borderRadius: 14,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
  },
  narrow: { paddingHorizontal: 10, gap: 4 },
  divider: { width: 1, height: 12, marginHorizontal: 3 },
  close: { marginHorizontal: 1 },
});
