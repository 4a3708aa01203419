/*
 * Draws the chosen period as a heading that is also the button for changing it. It holds no state:
 * the parent supplies the range, decides when the button is disabled and reacts to the press.
 */
import type { StatsRange } from '@velmora/client';
import { LinearGradient } from 'expo-linear-gradient';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { usePalette } from '../shared/views/ColorScheme';
import { Icon } from '../shared/views/Icon';
import { Text } from '../shared/views/Text';
import { spacing } from '../shared/views/theme';
import { Touchable } from '../shared/views/Touchable';
import { RANGES } from './statsModel';

interface RangeControlProps {
  range: StatsRange;
  disabled: boolean;
  onPress: () => void;
}

/** The page's heading, which stays while the page scrolls away under it. */
export function RangeControl({ range, disabled, onPress }: RangeControlProps) {
  // The fade below appends '00' to this colour to get the same colour at zero opacity, as in
  // '#aabbcc' to '#aabbcc00'. That needs a six-digit hex string; a named or rgb() colour would
  // break the gradient.
  const { tint, hint } = usePalette();
  const insets = useSafeAreaInsets();
  const { label } = RANGES[range];
  return (
    <View style={[styles.head, { paddingTop: Math.max(insets.top, spacing.sm), backgroundColor: tint }]}>
      <Touchable
        label={`统计周期，当前${label}`}
        disabled={disabled}
        onPress={onPress}
        style={styles.control}
      >
        <Text size="xl" role="heading">
          {label}
        </Text>
        <Icon name="caret-down" size={18} color={hint} />
      </Touchable>
      <LinearGradient colors={[tint, `${tint}00`]} style={styles.edge} />
    </View>
  );
}

/**
 * The edge hangs just below the head through top '100%' and takes no space in the layout. The
 * zIndex keeps it above the page that scrolls beneath, and pointerEvents 'none' lets touches
 * through to that page.
 */
const styles = StyleSheet.create({
  head: { zIndex: 1 },
  control: {
    alignSelf: 'flex-start',
    height: 44,
    paddingHorizontal: spacing.lg,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
  },
  edge: { position: 'absolute', left: 0, right: 0, top: '100%', height: 12, pointerEvents: 'none' },
});
