/*
 * Draws a warm panel with the given foods as tiles, up to two in a row, each of which opens its
 * item. The choice, the order and the number of foods are the caller's: nothing is filtered,
 * sorted or cut off here. An empty list would still draw the panel with its heading.
 */
import type { FoodExpiryItem } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { useColorScheme, usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { CategoryPicture } from './CategoryPicture';
import { useExpiryColors } from './expiryColors';
import { hintText, nameText } from './expiryModel';

interface ExpiryPreviewProps {
  items: FoodExpiryItem[];
  onOpen: (item: FoodExpiryItem) => void;
}

/** What should be eaten or thrown out before anything else. */
export function ExpiryPreview({ items, onOpen }: ExpiryPreviewProps) {
  const palette = usePalette();
  // Hints take the warning colour whatever the urgency of the single item, unlike the badges on
  // the item cards.
  const { ink } = useExpiryColors().warning;
  const line = useColorScheme().isDark ? '#4a3c20' : '#f8dfc0';
  // A single food gets `alone`, which lifts the limit of 50% so that its tile can fill the row.
  return (
    <View style={[styles.panel, { backgroundColor: palette.warm, borderColor: line }]}>
      <Text strong role="heading" style={styles.title}>
        最需要先处理
      </Text>
      <View style={styles.grid}>
        {items.map((item) => (
          <Touchable
            key={item.id}
            label={`${nameText(item)}，${hintText(item)}`}
            accessibilityHint="打开编辑保质期"
            onPress={() => onOpen(item)}
            style={[styles.food, items.length === 1 && styles.alone]}
          >
            <CategoryPicture category={item.category} size={40} />
            <View style={styles.words}>
              <Text numberOfLines={2}>{nameText(item)}</Text>
              <Text size="sm" numberOfLines={2} style={{ color: ink }}>
                {hintText(item)}
              </Text>
            </View>
            <Icon name="caret-right-bold" size={12} color={ink} />
          </Touchable>
        ))}
      </View>
    </View>
  );
}

/**
 * In a grid 300 wide a tile starts at 135. Two leave 30 for the gap, a third would need 405 and
 * wraps, and there it grows to 150 at most.
 */
const styles = StyleSheet.create({
  panel: {
    marginTop: spacing.md,
    borderRadius: radius.lg,
    borderWidth: StyleSheet.hairlineWidth,
    paddingHorizontal: spacing.lg,
    paddingTop: spacing.md,
    paddingBottom: spacing.sm,
  },
  title: { marginBottom: spacing.xs },
  grid: { flexDirection: 'row', flexWrap: 'wrap', columnGap: spacing.lg },
  food: {
    // Two beside each other, whatever their names need; the last of three stays in its column.
    width: '45%',
    flexGrow: 1,
    maxWidth: '50%',
    minHeight: 56,
    paddingVertical: spacing.sm,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
  },
  alone: { maxWidth: '100%' },
  words: { flex: 1 },
});
