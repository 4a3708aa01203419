/*
 * Draws one square for a package photo in either of two states. Without an address it shows a
 * faded example with a label and a hint; with one it shows the photo, its label on top and, if
 * wanted, a remove button. The parent owns the photo and decides what removing does.
 */
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { usePalette } from '../../shared/views/ColorScheme';
import { Text } from '../../shared/views/Text';
import { radius } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';

interface PackagePhotoSlotProps {
  label: string;
  /**
   * Decides the state: missing or empty means there is no photo yet.
   */
  uri?: string;
  /** What belongs here, while there is no photo. */
  hint?: string;
  /**
   * A bundled image, used only in the empty state.
   */
  example?: number;
  /**
   * Leave it out for a photo that can't be removed; the empty state ignores it.
   */
  onRemove?: () => void;
}

/** One of three places in a row. */
export function PackagePhotoSlot({ label, uri, hint, example, onRemove }: PackagePhotoSlotProps) {
  const palette = usePalette();
  if (!uri) {
    return (
      <View style={styles.slot}>
        <View style={[styles.square, styles.empty, { borderColor: palette.handle }]}>
          <Image source={example} accessibilityLabel="" style={styles.example} />
        </View>
        <Text size="sm" style={styles.label}>
          {label}
        </Text>
        <Text size="xs" tone="textSecondary" style={styles.hint}>
          {hint}
        </Text>
      </View>
    );
  }
  // The photo fills the square absolutely, and the square's hidden overflow cuts it to the rounded
  // corners. The label moves onto the photo, and the hint is gone.
  return (
    <View style={styles.slot}>
      <View style={[styles.square, { backgroundColor: palette.soft }]}>
        <Image source={{ uri }} contentFit="cover" alt={label} style={StyleSheet.absoluteFill} />
        <View style={styles.word}>
          <Text size="xs" numberOfLines={1} style={styles.onPhoto}>
            {label}
          </Text>
        </View>
      </View>
      {onRemove ? (
        <Touchable label={`移除${label}`} hitSlop={8} onPress={onRemove} style={styles.remove}>
          <Text size="sm" tone="textSecondary">
            移除
          </Text>
        </Touchable>
      ) : null}
    </View>
  );
}

/**
 * Equal flex gives slots in one row the same width, and the aspect ratio makes the squares as high
 * as they are wide. The remove button is 32 high and its hitSlop adds 8 above and below, so 48 can
 * be touched.
 */
const styles = StyleSheet.create({
  slot: { flex: 1 },
  square: { aspectRatio: 1, borderRadius: radius.md, overflow: 'hidden' },
  empty: { borderWidth: 1, borderStyle: 'dashed' },
  example: { flex: 1, opacity: 0.45 },
  label: { textAlign: 'center', marginTop: 6 },
  // Nine characters fit into one line.
  hint: { textAlign: 'center', letterSpacing: -0.3 },
  word: {
    position: 'absolute',
    left: 6,
    bottom: 6,
    maxWidth: '88%',
    height: 20,
    borderRadius: 10,
    paddingHorizontal: 8,
    justifyContent: 'center',
    backgroundColor: 'rgba(71, 82, 78, 0.82)',
  },
  onPhoto: { color: '#ffffff' },
  remove: { height: 32, alignItems: 'center', justifyContent: 'center' },
});
