/*
 * Shows a food's photo in a rounded frame, or a placeholder when there is none or it can't be
 * loaded. Children are drawn after either one and so lie on top.
 */
import type { PublicFoodItem } from '@velmora/client';
import { Image } from 'expo-image';
import { useState, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { usePalette } from '../shared/views/ColorScheme';
import { Icon } from '../shared/views/Icon';
import { Text } from '../shared/views/Text';
import { radius } from '../shared/views/theme';
import { publicFoodTitle } from './publicFoodModel';

interface FoodPhotoProps {
  food: PublicFoodItem;
  width: number;
  height?: number;
  /** Lies over the photo, such as badges. */
  children?: ReactNode;
}

/** The first photo of a food, or a word that there is none. */
export function FoodPhoto({ food, width, height = width, children }: FoodPhotoProps) {
  const palette = usePalette();
  // Holds the address that failed, not a plain flag. When the same view gets a food with another
  // photo, the addresses differ and the new one is tried.
  const [failed, setFailed] = useState<string>();
  // An empty first path falls through to the single path as well, which ?? would not do.
  const photo = food.image_paths?.[0] || food.image_path;
  return (
    <View style={[styles.frame, { width, height, backgroundColor: palette.soft }]}>
      {photo && photo !== failed ? (
        <Image
          source={{ uri: photo }}
          contentFit="cover"
          recyclingKey={photo}
          onError={() => setFailed(photo)}
          accessibilityLabel={`${publicFoodTitle(food)}食物图片`}
          style={StyleSheet.absoluteFill}
        />
      ) : (
        <View style={styles.missing}>
          <Icon name="fork-knife" size={22} color={palette.hint} />
          <Text size="xs" tone="textSecondary">
            暂无图片
          </Text>
        </View>
      )}
      {children}
    </View>
  );
}

/**
 * The padding insets the badges only; the photo is absolute and fills the frame to its edges,
 * where the hidden overflow rounds its corners.
 */
const styles = StyleSheet.create({
  frame: { borderRadius: radius.md, overflow: 'hidden', padding: 6, alignItems: 'flex-start' },
  missing: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', gap: 4 },
});
