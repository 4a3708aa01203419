/*
 * Shows a food's picture in a square, or a tile of the same size with one character when there is
 * no address or loading failed.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePalette } from '../views/ColorScheme';
import { Text } from '../views/Text';
import { radius } from '../views/theme';

interface FoodPictureProps {
  uri?: string | null;
  /** Its first character stands in for a missing picture. */
  name?: string | null;
  size?: number;
}

export function FoodPicture({ uri, name, size = 56 }: FoodPictureProps) {
  const palette = usePalette();
  // Holds the address that failed rather than a flag, so a new uri is tried at once without a
  // reset.
  const [failed, setFailed] = useState<string>();
  const square = { width: size, height: size };
  if (uri && uri !== failed) {
    return (
      <Image
        source={{ uri }}
        contentFit="cover"
        recyclingKey={uri}
        onError={() => setFailed(uri)}
        accessibilityLabel=""
        style={[styles.picture, square, { backgroundColor: palette.soft }]}
      />
    );
  }
  // Spreading the name splits it by code points, so an emoji made of two code units isn't cut in
  // half. A blank name gives 餐.
  return (
    <View aria-hidden style={[styles.picture, styles.missing, square, { backgroundColor: palette.soft }]}>
      <Text strong tone="brandText">
        {[...(name ?? '').trim()][0] ?? '餐'}
      </Text>
    </View>
  );
}

const styles = StyleSheet.create({
  picture: { borderRadius: radius.md },
  missing: { alignItems: 'center', justifyContent: 'center' },
});
