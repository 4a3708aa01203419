/*
 * Shows the featured food of one spot and hands that food to the parent's callbacks. Tapping the
 * upper row opens its details, and the two buttons below start a delivery search or navigation. It
 * keeps no state, so a new spot simply redraws it.
 */
import type { PublicFoodItem } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import Svg, { Path } from 'react-native-svg';
import { FoodPicture } from '../../shared/food/FoodPicture';
import { AppButton } from '../../shared/views/AppButton';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { figureFont, spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import type { FoodMapSpot } from '../foodMap';
import {
  hasNutrition,
  publicFoodImageList,
  publicFoodMapPlace,
  publicFoodTitle,
  publicFoodTotals,
} from '../publicFoodModel';

interface SpotSheetProps {
  /**
   * Its items are just counted here, for the badge on the picture, which appears from two foods
   * on.
   */
  spot: FoodMapSpot;
  /**
   * This and the two callbacks below receive the featured food, not the spot.
   */
  onOpen: (food: PublicFoodItem) => void;
  onSearchDelivery: (food: PublicFoodItem) => void;
  onNavigate: (food: PublicFoodItem) => void;
}

/** The best food of the chosen place, and the ways to it. */
export function SpotSheet({ spot, onOpen, onSearchDelivery, onNavigate }: SpotSheetProps) {
  const palette = usePalette();
  const { featuredItem: food, items } = spot;
  // Serves three ends: the visible title, the name given to the picture and the spoken label of
  // the row.
  const title = publicFoodTitle(food);
  const place = publicFoodMapPlace(food);
  // `||` rather than `??`, so that an empty string is passed over too. A food without any address
  // ends with the place, which then stands in both lines.
  const address = food.detail_address || food.merchant_address || food.campus_location_text || place;
  // hasNutrition is asked before the totals because publicFoodTotals answers 0 for a food of which
  // nothing is known; that case shows dashes instead. A total of 519.6 is shown as 520.
  return (
    <>
      <Touchable label={`查看${title}详情`} onPress={() => onOpen(food)} style={styles.food}>
        <View>
          <FoodPicture uri={publicFoodImageList(food)[0]} name={title} size={76} />
          {items.length > 1 ? (
            <View style={styles.count}>
              <Text size="xs" style={styles.white}>{`${items.length} 道`}</Text>
            </View>
          ) : null}
        </View>
        <View style={styles.about}>
          <Text strong numberOfLines={1}>
            {title}
          </Text>
          <Text size="sm" tone="textSecondary" numberOfLines={1}>
            {place}
          </Text>
          <Text size="sm" tone="textSecondary" numberOfLines={1}>
            <Text size="sm" style={{ fontFamily: figureFont.strong }}>
              {hasNutrition(food) ? Math.round(publicFoodTotals(food).calories) : '--'}
            </Text>
            {` kcal · ${address.trim()}`}
          </Text>
        </View>
        <Icon name="caret-right" size={18} color={palette.hint} />
      </Touchable>
      <View style={styles.ways}>
        <AppButton
          label="搜外卖"
          spoken="搜索这道美食的外卖"
          variant="secondary"
          icon={(color) => <Icon name="magnifier" size={18} color={color} />}
          onPress={() => onSearchDelivery(food)}
          style={styles.way}
        />
        <AppButton
          label="导航去吃"
          spoken="使用系统地图导航去吃"
          icon={(color) => (
            <Svg width={16} height={16} viewBox="0 0 16 16" aria-hidden>
              <Path d="M1.5 1.5 14.5 6.6 8.7 8.7 6.6 14.5Z" fill={color} />
            </Svg>
          )}
          onPress={() => onNavigate(food)}
          style={styles.way}
        />
      </View>
    </>
  );
}

/**
 * `about` takes the width left between picture and caret, which is what cuts its one-line texts.
 * Both buttons have flex 1 and share their row equally.
 */
const styles = StyleSheet.create({
  food: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  about: { flex: 1, gap: 1 },
  count: {
    position: 'absolute',
    right: 6,
    bottom: 6,
    height: 20,
    borderRadius: 10,
    paddingHorizontal: 7,
    justifyContent: 'center',
    backgroundColor: 'rgba(31, 41, 55, 0.72)',
  },
  white: { color: '#ffffff' },
  ways: { flexDirection: 'row', gap: spacing.sm, marginTop: spacing.md },
  way: { flex: 1 },
});
