/*
 * Shows a recipe's photo as a touchable picture and the same photo full screen. One flag joins the
 * two: a press sets it, the preview's start index is derived from it, and the preview's close
 * callback clears it.
 */
import { Image } from 'expo-image';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { PhotoPreview } from '../shared/photos/PhotoPreview';
import { usePalette } from '../shared/views/ColorScheme';
import { Icon } from '../shared/views/Icon';
import { Text } from '../shared/views/Text';
import { radius, spacing } from '../shared/views/theme';
import { Touchable } from '../shared/views/Touchable';

export function RecipePhoto({ uri, name }: { uri: string; name: string }) {
  const palette = usePalette();
  // The preview takes a start index, so an open state becomes 0, the index of the one photo in the
  // list, and a closed state becomes undefined. Index 0 is falsy, so it must not be tested for
  // truth.
  const [open, setOpen] = useState(false);
  return (
    <>
      <Touchable label={`${name}图片，点按全屏查看`} onPress={() => setOpen(true)} style={styles.photo}>
        <Image
          source={{ uri }}
          contentFit="cover"
          accessibilityLabel={`${name}食物图片`}
          style={[styles.picture, { backgroundColor: palette.soft }]}
        />
        <View style={styles.hint}>
          <Icon name="image" size={16} color="#ffffff" />
          <Text size="sm" style={styles.hintText}>
            查看大图
          </Text>
        </View>
      </Touchable>
      <PhotoPreview
        photos={[uri]}
        start={open ? 0 : undefined}
        onClose={() => setOpen(false)}
        label={() => `${name}全屏图片`}
      />
    </>
  );
}

/**
 * The radius of 14 is half the hint's height of 28, which makes its ends round.
 */
const styles = StyleSheet.create({
  photo: { marginTop: spacing.lg },
  picture: { width: '100%', aspectRatio: 1.6, borderRadius: radius.lg },
  hint: {
    position: 'absolute',
    right: spacing.md,
    bottom: spacing.md,
    height: 28,
    borderRadius: 14,
    paddingHorizontal: spacing.md,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    backgroundColor: 'rgba(31, 41, 55, 0.6)',
  },
  hintText: { color: '#ffffff' },
});
