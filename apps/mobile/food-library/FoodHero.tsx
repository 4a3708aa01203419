/*
 * Draws the top card of a food's page: its picture, or a flame where there is none, then badges,
 * the name and one line about it. The texts fall back in turn, with the base weight as the last
 * resort for both the portion badge and the line.
 */
import type { ManualFoodItem } from '@velmora/client';
import { Image } from 'expo-image';
import { StyleSheet, View } from 'react-native';
import { manualFoodLibrarySourceLabel } from '../shared/food/foodSources';
import { Badge } from '../shared/views/Badge';
import { Card } from '../shared/views/Card';
import { usePalette } from '../shared/views/ColorScheme';
import { Icon } from '../shared/views/Icon';
import { Text } from '../shared/views/Text';
import { radius, spacing } from '../shared/views/theme';
import { baseWeight } from './foodDetail';
import { manualFoodImageUri, manualFoodTitle } from './manualFood';

export function FoodHero({ food }: { food: ManualFoodItem }) {
  const palette = usePalette();
  const uri = manualFoodImageUri(food);
  // With a base weight of 150 and no portion label the badge reads 150g; with no subtitle or
  // reason either, the line begins 默认 150g.
  const weight = `${baseWeight(food)}g`;
  return (
    <Card>
      <View style={[styles.picture, !uri && styles.missing, { backgroundColor: palette.selected }]}>
        {uri ? (
          <Image
            source={{ uri }}
            contentFit="cover"
            contentPosition={{ left: '50%', top: '45%' }}
            accessibilityLabel=""
            style={StyleSheet.absoluteFill}
          />
        ) : (
          <Icon name="flame" size={40} color={palette.brand} />
        )}
      </View>
      <View style={styles.about}>
        <View style={styles.badges}>
          <Badge tone="green" label={manualFoodLibrarySourceLabel(food)} />
          <Badge label={food.portion_label || weight} />
        </View>
        <Text size="xl" role="heading" numberOfLines={2}>
          {manualFoodTitle(food)}
        </Text>
        <Text size="sm" tone="textSecondary" numberOfLines={2}>
          {food.subtitle || food.recommend_reason || `默认 ${weight} · 可直接记录到本餐`}
        </Text>
      </View>
    </Card>
  );
}

/**
 * missing comes after picture in the style list, so its height of 120 wins over 236. The image
 * fills the frame absolutely, and overflow hidden cuts it to the rounded top corners.
 */
const styles = StyleSheet.create({
  picture: {
    height: 236,
    overflow: 'hidden',
    borderTopLeftRadius: radius.lg,
    borderTopRightRadius: radius.lg,
  },
  missing: { height: 120, alignItems: 'center', justifyContent: 'center' },
  about: { padding: spacing.xl, paddingTop: spacing.lg, gap: 4 },
  badges: { flexDirection: 'row', gap: 6, marginBottom: 4 },
});
