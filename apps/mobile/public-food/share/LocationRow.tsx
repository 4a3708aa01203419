/*
 * Draws one search result as a radio row with its number, title, address and coordinates. The list
 * decides on number and selection and handles the press. Coordinates are read with
 * locationSelectionFromItem, the helper that LocationSearchScreen also uses when a row is pressed;
 * '--' marks a result that lacks one of them.
 */
import type { LocationPoi } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { usePalette } from '../../shared/views/ColorScheme';
import { Text } from '../../shared/views/Text';
import { figureFont, spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { locationSelectionFromItem } from './locationModel';

interface LocationRowProps {
  poi: LocationPoi;
  /**
   * Counted from 1; the first row has no divider above it.
   */
  number: number;
  selected: boolean;
  onPress: () => void;
}

export function LocationRow({ poi, number, selected, onPress }: LocationRowProps) {
  const palette = usePalette();
  const { latitude, longitude } = locationSelectionFromItem(poi);
  // `||` lets empty strings fall through as well as missing ones: a title of '' with the name 'A'
  // gives 'A'. The same holds for the address below.
  const title = poi.title || poi.name || '未命名位置';
  const address = poi.address || poi.category || '无地址信息';
  // Compared with undefined, so that a coordinate of 0 still counts as placed.
  const isPlaced = latitude !== undefined && longitude !== undefined;
  return (
    <Touchable
      role="radio"
      aria-checked={selected}
      label={`${title}，${address}`}
      onPress={onPress}
      style={styles.row}
    >
      <Text size="sm" strong tone={selected ? 'brandText' : 'hint'} style={styles.number}>
        {number}
      </Text>
      <View style={[styles.rest, number > 1 && [styles.line, { borderColor: palette.divider }]]}>
        <View style={styles.words}>
          <Text numberOfLines={1}>{title}</Text>
          <Text size="sm" tone="textSecondary" numberOfLines={3}>
            {address}
          </Text>
          <Text size="xs" tone="textSecondary" style={styles.position}>
            {isPlaced ? `${latitude}, ${longitude}` : '--'}
          </Text>
        </View>
        <Text size="sm" strong={selected} tone={selected ? 'brandText' : 'textSecondary'}>
          {selected ? '已选' : '选这里'}
        </Text>
      </View>
    </Touchable>
  );
}

/**
 * The number's fixed width keeps the titles of all rows in line, whether it has one digit or two.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', paddingHorizontal: spacing.lg },
  number: { width: 20, marginTop: 13, fontFamily: figureFont.strong },
  rest: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
    paddingVertical: spacing.md,
  },
  line: { borderTopWidth: StyleSheet.hairlineWidth },
  words: { flex: 1 },
  position: { fontFamily: figureFont.regular },
});
