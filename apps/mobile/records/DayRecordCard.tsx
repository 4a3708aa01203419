/*
 * Draws one record of a day as a card: photo, meal, time and calories on top, and a row for each
 * food below. The card keeps no state of its own; it reports taps through callbacks and is told
 * what is being deleted and whether deleting is locked. Photos decide what a tap on the picture
 * does, while the rest of the card opens the record or deletes from it.
 */
import type { FoodRecord } from '@velmora/client';
import { getMealTypeLabel, UNNAMED_FOOD } from '@velmora/domain';
import { StyleSheet, View } from 'react-native';
import { amountText } from '../shared/amountTexts';
import { FoodPicture } from '../shared/food/FoodPicture';
import { photosOf } from '../shared/photos/photosOf';
import { Card } from '../shared/views/Card';
import { usePalette } from '../shared/views/ColorScheme';
import { Figure } from '../shared/views/Figure';
import { Icon } from '../shared/views/Icon';
import { IconButton } from '../shared/views/IconButton';
import { Text } from '../shared/views/Text';
import { radius, spacing } from '../shared/views/theme';
import { Touchable } from '../shared/views/Touchable';
import { DayFoodRow } from './DayFoodRow';
import { MealBadge, useMealColors } from './MealBadge';
import { clockOf } from './recordModel';

/**
 * The busy mark and the lock are separate: deleting picks the one button that shows progress,
 * while locked disables all delete buttons of the card.
 */
interface DayRecordCardProps {
  record: FoodRecord;
  /** What of it is being deleted: a food by its place, or all of it. */
  deleting?: number | 'all';
  /** Something is being deleted, here or in another record. */
  locked: boolean;
  onOpen: () => void;
  /**
   * Called only for a record with photos; without any, the tile opens the record instead.
   */
  onPreview: () => void;
  onDelete: () => void;
  /**
   * The index is the food's place in record.items. The card therefore has to draw the items in
   * their stored order, unfiltered, or another food would be deleted.
   */
  onDeleteFood: (index: number) => void;
}

/**
 * The remaining callbacks are gathered in one object and read as on.onDelete and so on; onOpen is
 * taken out by itself because several places use it.
 */
export function DayRecordCard({ record, deleting, locked, onOpen, ...on }: DayRecordCardProps) {
  const palette = usePalette();
  const meal = getMealTypeLabel(record.meal_type);
  // A record without a usable time still gets a placeholder, so the line below the meal is never
  // blank.
  const clock = clockOf(record) ?? '--:--';
  // Worked out once, because the tile's label, its tap and its picture must agree on whether there
  // are photos.
  const photos = photosOf(record);
  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <Touchable
          label={photos.length ? `预览${meal}餐食照片，共${photos.length}张` : `打开${meal}记录详情`}
          onPress={photos.length ? on.onPreview : onOpen}
        >
          <PhotoTile photos={photos} meal={meal} mealType={record.meal_type} />
        </Touchable>
        <Touchable label={`${meal}，${clock}，查看记录详情`} onPress={onOpen} style={styles.identity}>
          <View style={styles.meal}>
            <MealBadge mealType={record.meal_type} size={24} />
            <Text strong numberOfLines={1}>
              {meal}
            </Text>
          </View>
          <Text size="sm" tone="textSecondary">
            {clock}
          </Text>
        </Touchable>
        <Figure value={amountText(record.total_calories)} unit="kcal" />
        <IconButton
          icon="trash"
          style={styles.delete}
          label={`删除${meal}记录`}
          busy={deleting === 'all'}
          disabled={locked}
          onPress={on.onDelete}
        />
      </View>
      {record.items?.map((item, index) => (
        <View key={index} style={[styles.food, { borderColor: palette.divider }]}>
          <DayFoodRow item={item} onOpen={onOpen} />
          <IconButton
            icon="trash"
            style={styles.delete}
            label={`删除食物${item.name || UNNAMED_FOOD}`}
            busy={deleting === index}
            disabled={locked}
            onPress={() => on.onDeleteFood(index)}
          />
        </View>
      ))}
    </Card>
  );
}

interface PhotoTileProps {
  photos: string[];
  meal: string;
  mealType: FoodRecord['meal_type'];
}

/**
 * Shows the first photo, or a tile of the same role in the meal's colours when there is none.
 */
function PhotoTile({ photos, meal, mealType }: PhotoTileProps) {
  // Has to stay above the early return, since hooks must run in the same order on each render,
  // also when photos come or go.
  const { ink, fill } = useMealColors(mealType);
  const [first] = photos;
  if (!first) {
    return (
      <View style={[styles.tile, { backgroundColor: fill }]}>
        <Icon name="image" size={20} color={ink} />
        <Text size="xs" tone="textSecondary">
          无照片
        </Text>
      </View>
    );
  }
  // The count appears from two photos on: three give '3 张', while a single one stands without a
  // badge.
  return (
    <View>
      <FoodPicture uri={first} name={meal} />
      {photos.length > 1 ? (
        <View style={styles.count}>
          <Text size="xs" style={styles.countText}>{`${photos.length} 张`}</Text>
        </View>
      ) : null}
    </View>
  );
}

/**
 * The badge lies on top of a photo, so its dark veil and white text are fixed colours and don't
 * follow the palette.
 */
const styles = StyleSheet.create({
  card: { padding: spacing.md, paddingBottom: spacing.xs },
  head: { flexDirection: 'row', alignItems: 'center', paddingBottom: spacing.md },
  tile: {
    width: 56,
    height: 56,
    borderRadius: radius.md,
    alignItems: 'center',
    justifyContent: 'center',
  },
  count: {
    position: 'absolute',
    right: 4,
    bottom: 4,
    borderRadius: 8,
    paddingHorizontal: 5,
    backgroundColor: 'rgba(31, 41, 55, 0.6)',
  },
  countText: { color: '#ffffff' },
  identity: { flex: 1, minHeight: 48, marginLeft: spacing.md, justifyContent: 'center', gap: 4 },
  meal: { flexDirection: 'row', alignItems: 'center', gap: 6 },
  food: { flexDirection: 'row', alignItems: 'center', borderTopWidth: StyleSheet.hairlineWidth },
  // Its middle stands where the card's text would end.
  delete: { marginRight: -10 },
});
