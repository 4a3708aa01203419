/*
 * Draws one food as a pressable row with its picture, source, default serving and a plus or tick.
 * Calories and protein are worked out for the default weight of the serving profile, so they match
 * the portion named beside them. The amount and hint are shown and also given as spoken text.
 */
import type { ManualFoodItem } from '@velmora/client';
import { toTenth } from '@velmora/domain';
import { StyleSheet, View } from 'react-native';
import { FoodPicture } from '../shared/food/FoodPicture';
import { Badge } from '../shared/views/Badge';
import { usePalette } from '../shared/views/ColorScheme';
import { Icon } from '../shared/views/Icon';
import { Text } from '../shared/views/Text';
import { spacing } from '../shared/views/theme';
import { Touchable } from '../shared/views/Touchable';
import { wholeParts } from '../shared/wholeParts';
import { manualFoodImageUri, manualFoodSourceLabel, manualFoodTitle, scaledNutrition } from './manualFood';
import { portionText, servingProfile } from './servingProfile';

interface FoodChoiceRowProps {
  item: ManualFoodItem;
  /**
   * A selected row can still be pressed; its label then speaks of adding one more serving.
   */
  selected: boolean;
  /**
   * Leaves out the top line, so dividers fall only between rows.
   */
  first: boolean;
  onPress: () => void;
}

export function FoodChoiceRow({ item, selected, first, onPress }: FoodChoiceRowProps) {
  const palette = usePalette();
  const title = manualFoodTitle(item);
  const profile = servingProfile(item);
  const { calories, protein } = scaledNutrition(item, profile.defaultWeight, profile.defaultWeight);
  // An empty highlights list joins to an empty string, which || passes over in favour of the
  // reason. With neither, the hint line is not drawn and filter(Boolean) drops it from the spoken
  // text, so no stray comma is left.
  const hint = item.nutrition_highlights?.join(' · ') || item.recommend_reason;
  // Calories are shown whole, so 182.6 becomes 183, while protein goes through toTenth.
  const amount = `${Math.round(calories)} kcal / ${portionText(profile)} · 蛋白 ${toTenth(protein)}g`;
  return (
    <Touchable
      label={`${selected ? '再添加一份' : '添加'}${title}`}
      spoken={[amount, hint].filter(Boolean).join('，')}
      onPress={onPress}
      style={styles.row}
    >
      <FoodPicture uri={manualFoodImageUri(item)} name={title} />
      <View style={[styles.rest, !first && styles.divided, { borderColor: palette.divider }]}>
        <View style={styles.about}>
          <View style={styles.name}>
            <Text strong numberOfLines={2} style={styles.title}>
              {title}
            </Text>
            <Badge label={manualFoodSourceLabel(item)} />
          </View>
          <Text size="sm" tone="textSecondary">
            {wholeParts(amount)}
          </Text>
          {hint ? (
            <Text size="xs" tone="brandText" numberOfLines={2}>
              {hint}
            </Text>
          ) : null}
        </View>
        <View style={[styles.mark, { backgroundColor: selected ? palette.brand : palette.selected }]}>
          <Icon
            name={selected ? 'check-bold' : 'plus-bold'}
            size={16}
            color={selected ? '#ffffff' : palette.brandText}
          />
        </View>
      </View>
    </Touchable>
  );
}

/**
 * The divider belongs to rest, not to row, so it starts to the right of the picture.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md, paddingLeft: spacing.md },
  rest: {
    flex: 1,
    minHeight: 80,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
    paddingVertical: spacing.md,
    paddingRight: spacing.md,
  },
  divided: { borderTopWidth: StyleSheet.hairlineWidth },
  about: { flex: 1, gap: 2 },
  name: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  title: { flexShrink: 1 },
  mark: { width: 32, height: 32, borderRadius: 16, alignItems: 'center', justifyContent: 'center' },
});
