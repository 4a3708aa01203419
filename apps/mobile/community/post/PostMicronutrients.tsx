/*
 * Shows a post's micronutrients folded into one line, or opened as a grid of coloured cells.
 * postMicronutrientValues picks and rounds the values from the post, and both views draw from that
 * one list, so they agree in order and amounts. Whether it is open is remembered here and starts
 * as closed.
 */
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { micronutrientColors } from '../../shared/food/micronutrientColors';
import { usePalette } from '../../shared/views/ColorScheme';
import { Figure } from '../../shared/views/Figure';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import type { FeedEntry } from '../feedEntry';
import { readableColor } from '../readableColor';
import { type PostMicronutrient, postMicronutrientValues } from './postMicronutrients';

/**
 * How many values the folded line spells out. Only a longer list gets the total added.
 */
const NAMED = 3;

export function PostMicronutrients({ post }: { post: FeedEntry }) {
  const { textSecondary } = usePalette();
  const [open, setOpen] = useState(false);
  // Narrow windows get two cells in a row, others three. Three times 33.33% stays just below the
  // full width, so the third cell isn't wrapped.
  const width = useWindowDimensions().width < 340 ? '50%' : '33.33%';
  const values = postMicronutrientValues(post);
  // A post without values shows no heading either.
  if (!values.length) return null;
  // With five values the folded line names three, joined by dots, and ends in 等 5 项. With two it
  // names both and adds nothing.
  const few = values.slice(0, NAMED).map(({ label, amount, unit }) => `${label} ${amount}${unit}`);
  return (
    <View>
      <Touchable
        label={open ? '收起微量元素' : `展开 ${values.length} 项微量元素`}
        aria-expanded={open}
        onPress={() => setOpen(!open)}
        style={styles.head}
      >
        <Text strong style={styles.title}>
          微量元素
        </Text>
        <Text size="sm" tone="textSecondary">
          {open ? '收起' : '展开'}
        </Text>
        <Icon name={open ? 'caret-up-bold' : 'caret-down-bold'} size={12} color={textSecondary} />
      </Touchable>
      {open ? (
        <View style={styles.cells}>
          {values.map((value) => (
            <View key={value.key} style={[styles.place, { width }]}>
              <Cell nutrient={value} />
            </View>
          ))}
        </View>
      ) : (
        <Text size="sm" tone="textSecondary">
          {few.join(' · ') + (values.length > NAMED ? ` 等 ${values.length} 项` : '')}
        </Text>
      )}
    </View>
  );
}

function Cell({ nutrient }: { nutrient: PostMicronutrient }) {
  const { text } = usePalette();
  const { key, label, amount, unit } = nutrient;
  // The colour has to be a six-digit hex string, because two digits of opacity are appended below:
  // 14 is 20 of 255, about 8%, for the fill, and 33 is 51 of 255, or 20%, for the border.
  const color = micronutrientColors[key];
  return (
    <View
      aria-label={`${label} ${amount} ${unit}`}
      style={[styles.cell, { backgroundColor: `${color}14`, borderColor: `${color}33` }]}
    >
      <Text size="xs" numberOfLines={1}>
        {label}
      </Text>
      <Figure value={amount} unit={unit} size={18} style={{ color: readableColor(color, text) }} />
    </View>
  );
}

/**
 * The negative margin of cells cancels the outer padding of each place, so the grid lines up with
 * the heading while neighbours stay two spacing.xs apart.
 */
const styles = StyleSheet.create({
  head: { height: 44, flexDirection: 'row', alignItems: 'center', gap: 5 },
  title: { flex: 1 },
  cells: { flexDirection: 'row', flexWrap: 'wrap', margin: -spacing.xs },
  place: { padding: spacing.xs },
  cell: { borderWidth: 1, borderRadius: radius.md, paddingHorizontal: 9, paddingVertical: 7 },
});
