/*
 * Draws one food of a list as a card: photo, title, one or two lines about it, and its figures,
 * with a foot of buttons below. The food and its press handler arrive among the foot's own props,
 * so the upper part and the foot work on the same food. A campus food gets its place and protein,
 * while another food gets a subtitle and its merchant. The card keeps no state and leaves each
 * action to its caller.
 */
import type { PublicFoodItem } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { Badge } from '../shared/views/Badge';
import { Card } from '../shared/views/Card';
import { usePalette } from '../shared/views/ColorScheme';
import { Figure } from '../shared/views/Figure';
import { Icon } from '../shared/views/Icon';
import { Text } from '../shared/views/Text';
import { spacing } from '../shared/views/theme';
import { Touchable } from '../shared/views/Touchable';
import { CardFoot, type CardFootProps } from './CardFoot';
import { CardPhoto } from './CardPhoto';
import {
  hasNutrition,
  isCampusPublicFoodItem,
  publicFoodLocationText,
  publicFoodSubtitle,
  publicFoodTitle,
  publicFoodTotals,
} from './publicFoodModel';

/**
 * Whatever the foot needs is required here too, so a new foot prop reaches the callers of the card
 * without being passed on by hand.
 */
interface PublicFoodCardProps extends CardFootProps {
  latest: boolean;
  /** For narrow phones and large system fonts: texts may take a second line. */
  compact: boolean;
}

/** One shared food in a list. Its buttons lie beside the part that opens it, never inside. */
export function PublicFoodCard({ latest, compact, ...foot }: PublicFoodCardProps) {
  // These are read from `foot` without being removed from it, because the whole object is spread
  // into CardFoot further down.
  const { food, onPress } = foot;
  const isCampus = isCampusPublicFoodItem(food);
  const title = publicFoodTitle(food);
  // What isn't known yet is not 0.
  const known = hasNutrition(food);
  const totals = publicFoodTotals(food);
  // Rounded once, so the spoken label and the visible figure agree: 249.6 gives 250 in both. While
  // the nutrition is unknown this number goes unused, and "--" is shown instead.
  const calories = Math.round(totals.calories);
  const place = publicFoodLocationText(food);
  return (
    <Card style={styles.card}>
      <Touchable
        label={`${title}，${known ? `${calories} 千卡` : '营养待更新'}${isCampus ? `，${place}` : ''}`}
        accessibilityHint="打开食物详情"
        onPress={onPress}
        style={styles.main}
      >
        <CardPhoto food={food} latest={latest} size={compact ? 88 : 100} />
        <View style={styles.about}>
          <Text strong numberOfLines={compact ? 2 : 1}>
            {title}
          </Text>
          {isCampus ? (
            <Text size="sm" tone="textSecondary" numberOfLines={2}>
              {place}
            </Text>
          ) : (
            <OrdinaryLines food={food} compact={compact} />
          )}
          <View style={styles.figures}>
            <Figure value={known ? calories : '--'} unit="kcal" size={18} />
            {isCampus && known ? <Badge label={`蛋白 ${Math.round(totals.protein)}g`} /> : null}
            <ReviewBadge food={food} />
          </View>
        </View>
      </Touchable>
      <CardFoot {...foot} />
    </Card>
  );
}

/**
 * Either line is left out when its text is empty, so a food with neither adds nothing between
 * title and figures.
 */
function OrdinaryLines({ food, compact }: { food: PublicFoodItem; compact: boolean }) {
  const palette = usePalette();
  const subtitle = publicFoodSubtitle(food);
  return (
    <>
      {subtitle ? (
        <Text size="sm" tone="textSecondary" numberOfLines={compact ? 2 : 1}>
          {subtitle}
        </Text>
      ) : null}
      {food.merchant_name ? (
        <View style={styles.merchant}>
          <Icon name="storefront" size={15} color={palette.hint} />
          <Text size="sm" tone="textSecondary" numberOfLines={1} style={styles.shrink}>
            {food.merchant_name}
          </Text>
        </View>
      ) : null}
    </>
  );
}

/** Only its sharer ever meets a food that isn't approved. */
function ReviewBadge({ food: { review_status: status } }: { food: PublicFoodItem }) {
  if (status === 'pending') return <Badge tone="amber" label="审核中" />;
  return status === 'rejected' ? <Badge tone="red" label="未通过审核" /> : null;
}

/**
 * The row stretches `about` to at least the photo's height, and the auto margin on `figures` then
 * pushes the figures to its bottom edge, however few lines stand above. `shrink` lets a long
 * merchant name be cut off beside its icon.
 */
const styles = StyleSheet.create({
  card: { padding: spacing.md, paddingBottom: 0 },
  main: { flexDirection: 'row', gap: spacing.md },
  about: { flex: 1, gap: 2 },
  merchant: { flexDirection: 'row', alignItems: 'center', gap: 5 },
  shrink: { flexShrink: 1 },
  figures: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm, marginTop: 'auto' },
});
