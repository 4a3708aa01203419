/*
 * Draws one canteen dish as a card: an upper part that opens the dish, and a foot with its author,
 * its like and comment counts and the record button. The phase from dishPhase decides the look:
 * analysing and waiting give a dashed border, failed gives another border colour, and ready shows
 * the calories where the others show a badge. A missing name, price or place is replaced by a
 * fixed text. The card keeps no state, and both presses go to the caller.
 */
import type { PublicFoodItem } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '../../shared/views/AppButton';
import { Badge } from '../../shared/views/Badge';
import { Card } from '../../shared/views/Card';
import { usePalette } from '../../shared/views/ColorScheme';
import { Figure } from '../../shared/views/Figure';
import { Icon, type IconName } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { figureFont, spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { FoodAuthor } from '../FoodAuthor';
import { FoodPhoto } from '../FoodPhoto';
import { publicFoodTotals } from '../publicFoodModel';
import {
  campusDishPlaceText,
  campusDishTags,
  campusPrice,
  campusPriceText,
  dishPhase,
  FAT_LOSS_TAG,
} from './canteenModel';

/**
 * Has no text for ready, since the calories stand there instead. A further phase in dishPhase
 * would need its text here, as both the badge and the spoken label look it up.
 */
const stateLabels = { analysing: '分析中', failed: '分析失败', waiting: '营养待更新' };

interface CampusDishCardProps {
  dish: PublicFoodItem;
  /** Stands where the dish itself doesn't say where it is served. */
  place?: string;
  onPress: () => void;
  onRecord: () => void;
}

/** A canteen dish in a list. Its buttons lie beside the part that opens it, never inside. */
export function CampusDishCard({ dish, place, onPress, onRecord }: CampusDishCardProps) {
  const palette = usePalette();
  const phase = dishPhase(dish);
  // A failed dish doesn't count as pending, so its record button keeps the usual look and words.
  // For a pending dish the button reads 待更新, yet a press still calls onRecord.
  const isPending = phase === 'analysing' || phase === 'waiting';
  // An empty name is replaced too, which ?? would let through.
  const name = dish.food_name || '未命名菜品';
  // Amount and unit are kept apart so that the unit can be set smaller. Without a price the line
  // reads 价格待补充 in the small secondary style.
  const price = campusPrice(dish);
  // Rounded once for both the figure and the spoken label, so that they agree: 412.6 becomes 413
  // in each.
  const calories = Math.round(publicFoodTotals(dish).calories);
  // The dish's own place wins over the one the list passes in, and an empty text falls through to
  // the next.
  const where = campusDishPlaceText(dish) || place || '校园食堂';
  // The tags also serve as React keys, so they must differ from one another. Those that don't fit
  // the single visible row are still named in the spoken text.
  const tags = campusDishTags(dish);
  return (
    <Card
      style={[
        styles.card,
        isPending && [styles.pending, { borderColor: palette.handle }],
        phase === 'failed' && { borderColor: palette.overLine },
      ]}
    >
      <Touchable
        label={`${name}，${campusPriceText(dish)}，${phase === 'ready' ? `${calories} 千卡` : stateLabels[phase]}`}
        spoken={[where, ...tags].join('，')}
        accessibilityHint="打开菜品详情"
        onPress={onPress}
        style={styles.main}
      >
        <FoodPhoto food={dish} width={96} />
        <View style={styles.about}>
          <Text strong numberOfLines={1}>
            {name}
          </Text>
          <View style={styles.place}>
            <Icon name="map-pin" size={14} color={palette.hint} style={styles.pin} />
            <Text size="sm" tone="textSecondary" numberOfLines={2} style={styles.grow}>
              {/* No line begins with a dot. */}
              {where.replaceAll(' · ', '\u00a0· ')}
            </Text>
          </View>
          <View style={styles.figures}>
            <Text
              size={price ? 'md' : 'sm'}
              tone={price ? 'text' : 'textSecondary'}
              numberOfLines={1}
              style={[styles.grow, price && styles.price]}
            >
              {price?.amount ?? '价格待补充'}
              {price?.unit ? (
                <Text size="sm" tone="textSecondary" style={styles.unit}>{` ${price.unit}`}</Text>
              ) : null}
            </Text>
            {phase === 'ready' ? (
              <Figure value={calories} unit="kcal" size={18} />
            ) : (
              <Badge tone={phase === 'failed' ? 'red' : 'amber'} label={stateLabels[phase]} />
            )}
          </View>
          <View style={styles.tags}>
            {tags.map((tag) => (
              <Badge key={tag} tone={tag === FAT_LOSS_TAG ? 'green' : 'grey'} label={tag} />
            ))}
          </View>
        </View>
      </Touchable>
      <View style={[styles.foot, { borderColor: palette.divider }]}>
        <FoodAuthor food={dish} />
        <Count icon="heart" label="点赞" count={dish.like_count} />
        <Count icon="chat" label="评论" count={dish.comment_count} />
        <AppButton
          small
          variant={isPending ? 'plain' : 'secondary'}
          label={isPending ? '待更新' : '一键记录'}
          spoken={`${isPending ? '待更新' : '一键记录'}，${name}`}
          onPress={onRecord}
        />
      </View>
    </Card>
  );
}

/**
 * The label gives the number its meaning, as in 点赞 12. A missing count shows as 0; the default
 * doesn't cover null.
 */
function Count({ icon, label, count = 0 }: { icon: IconName; label: string; count?: number }) {
  const palette = usePalette();
  return (
    <View role="img" aria-label={`${label} ${count}`} style={styles.count}>
      <Icon name={icon} size={18} color={palette.textSecondary} />
      <Text size="sm" tone="textSecondary">
        {count}
      </Text>
    </View>
  );
}

/**
 * The rows for figures and tags have fixed heights, 24 and 20, so a badge in place of the
 * calories, or a dish without tags, leaves them as high as on other cards. Tags that wrap onto a
 * second line are cut off by the hidden overflow.
 */
const styles = StyleSheet.create({
  card: { padding: spacing.md, paddingBottom: 0 },
  pending: { borderWidth: 1, borderStyle: 'dashed' },
  main: { flexDirection: 'row', gap: spacing.md },
  about: { flex: 1, gap: 3 },
  place: { flexDirection: 'row', alignItems: 'flex-start', gap: 4 },
  pin: { marginTop: 3 },
  grow: { flex: 1 },
  figures: { height: 24, flexDirection: 'row', alignItems: 'center', gap: spacing.sm },
  price: { fontFamily: figureFont.strong, fontSize: 18, lineHeight: 24 },
  unit: { fontFamily: figureFont.regular },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, height: 20, overflow: 'hidden' },
  foot: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
    marginTop: spacing.md,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  count: { flexDirection: 'row', alignItems: 'center', gap: 4 },
});
