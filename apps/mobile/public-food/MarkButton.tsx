/*
 * Draws the like or collect button of a food with its count. The mark picks icon, colour, words
 * and count field from one table, and the state is read from the food itself, so the button
 * changes only when the parent passes a changed food.
 */
import type { PublicFoodItem } from '@velmora/client';
import { ActivityIndicator, StyleSheet } from 'react-native';
import { usePalette } from '../shared/views/ColorScheme';
import { Icon } from '../shared/views/Icon';
import { Text } from '../shared/views/Text';
import { Touchable } from '../shared/views/Touchable';
import type { Mark } from './libraryChanges';

/**
 * Each key is also the name of the flag on the food: liked goes with like_count. The icon needs a
 * twin ending in -fill for the marked state.
 */
const kinds = {
  liked: { icon: 'heart', name: '点赞', unit: '个赞', color: '#e57373', count: 'like_count' },
  collected: {
    icon: 'bookmark',
    name: '收藏',
    unit: '个收藏',
    color: '#f59e0b',
    count: 'collection_count',
  },
} as const;

interface MarkButtonProps {
  food: PublicFoodItem;
  mark: Mark;
  busy: boolean;
  disabled: boolean;
  /** The tap that keeps it busy was made on another food. */
  faded?: boolean;
  /** Larger, and without a 0, at the foot of the food's own page. */
  large?: boolean;
  onPress: () => void;
}

/** Likes or collects a food, and tells how many people do. */
export function MarkButton({ food, mark, busy, disabled, faded, large, onPress }: MarkButtonProps) {
  const palette = usePalette();
  const { icon, name, unit, color, count: field } = kinds[mark];
  const on = Boolean(food[mark]);
  // A missing count is taken as 0, which the small button shows and the large one hides.
  const count = food[field] ?? 0;
  // The spinner gets the icon's size, so the number beside it doesn't move when a tap starts.
  const size = large ? 24 : 19;
  // The label names what a tap will do: a collected food with 3 collections reads "取消收藏，当前 3 个收藏".
  return (
    <Touchable
      label={`${on ? '取消' : ''}${name}，当前 ${count} ${unit}`}
      aria-selected={on}
      aria-busy={busy}
      disabled={disabled}
      onPress={onPress}
      style={[styles.button, large && styles.large, disabled && { opacity: faded ? 0.45 : 1 }]}
    >
      {busy ? (
        <ActivityIndicator size="small" color={color} style={{ width: size, height: size }} />
      ) : (
        <Icon
          name={on ? `${icon}-fill` : icon}
          size={size}
          color={on ? color : large ? palette.text : palette.textSecondary}
        />
      )}
      {large && !count ? null : (
        <Text size="sm" numberOfLines={1} style={on ? { color } : { color: palette.textSecondary }}>
          {count}
        </Text>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  button: {
    height: 44,
    minWidth: 40,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 5,
  },
  large: { flexGrow: 1, height: 48 },
});
