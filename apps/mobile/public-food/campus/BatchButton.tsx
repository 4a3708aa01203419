/*
 * A floating pill that opens batch collecting. It places itself absolutely, so its parent decides
 * what it floats over, and it takes its colours from the palette to follow the colour scheme.
 */
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';

/** Floats beside the round button that adds a single dish. */
export function BatchButton({ onPress }: { onPress: () => void }) {
  const palette = usePalette();
  const insets = useSafeAreaInsets();
  // The bottom inset is added at render time because it differs by device; it keeps the button
  // above the system's home area.
  return (
    <Touchable
      label="打开校园代理批量采集"
      onPress={onPress}
      style={[
        styles.button,
        { bottom: insets.bottom + spacing.lg + 4, backgroundColor: palette.card, borderColor: palette.line },
      ]}
    >
      <Icon name="images" size={18} color={palette.text} />
      <Text size="sm">批量采集</Text>
    </Touchable>
  );
}

/**
 * The right offset leaves a width of 52 plus two spacings free for the neighbouring button.
 */
const styles = StyleSheet.create({
  button: {
    position: 'absolute',
    right: spacing.lg + 52 + spacing.md,
    height: 44,
    paddingHorizontal: spacing.lg,
    borderRadius: 22,
    borderWidth: StyleSheet.hairlineWidth,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    boxShadow: '0 4px 12px rgba(15, 23, 42, 0.10)',
  },
});
