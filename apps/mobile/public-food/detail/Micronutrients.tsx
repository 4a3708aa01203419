/*
 * Draws a header that unfolds into a grid of micronutrient figures. The figures come from
 * micronutrientSums; while it gives none, the header is disabled and reads as pending. Whether the
 * grid is open is known only to this component, so it starts closed on each mount.
 */
import type { PublicFoodItem } from '@velmora/client';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { figureFont, spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { micronutrientSums } from '../publicFoodModel';

export function Micronutrients({ food }: { food: PublicFoodItem }) {
  const palette = usePalette();
  const { width, fontScale } = useWindowDimensions();
  const [open, setOpen] = useState(false);
  const sums = micronutrientSums(food);
  // Joins both conditions, so that the grid and aria-expanded can't disagree: an open section
  // without figures counts as closed.
  const shown = open && sums;
  // Three columns need a window at least 390 wide and a font scale of at most 1.15; otherwise
  // there are two. So 390 at scale 1 gives three, and 390 at 1.3 gives two. Three times 33.3% is
  // 99.9%, which just fits in one line.
  const cell = { width: width >= 390 && fontScale <= 1.15 ? '33.3%' : '50%' } as const;
  return (
    <View>
      <Touchable
        label={sums ? `${open ? '收起' : '查看'} ${sums.length} 项精确微量营养` : '精确微量营养待分析'}
        aria-expanded={Boolean(shown)}
        disabled={!sums}
        onPress={() => setOpen(!open)}
        style={styles.head}
      >
        <View style={styles.words}>
          <Text strong>AI 精确微量营养</Text>
          <Text size="sm" tone="textSecondary">
            {sums ? `已完成 ${sums.length} 项` : '待精确分析'}
          </Text>
        </View>
        {sums ? (
          <>
            <Text size="sm" tone="textSecondary">
              {open ? '收起' : '查看全部'}
            </Text>
            <Icon name={open ? 'caret-up' : 'caret-down'} size={14} color={palette.textSecondary} />
          </>
        ) : null}
      </Touchable>
      {shown ? (
        <View style={styles.grid}>
          {shown.map(({ key, label, text }) => (
            <View key={key} style={[styles.cell, cell]}>
              <Text size="xs" tone="textSecondary">
                {label}
              </Text>
              <Text size="sm" style={{ fontFamily: figureFont.strong }}>
                {text}
              </Text>
            </View>
          ))}
        </View>
      ) : null}
    </View>
  );
}

/**
 * Columns are kept apart by padding inside the cells. A column gap would come on top of the
 * percentages and push the last cell to the next line.
 */
const styles = StyleSheet.create({
  head: { minHeight: 44, flexDirection: 'row', alignItems: 'center', gap: 4 },
  words: { flex: 1 },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: spacing.md, marginTop: spacing.md },
  cell: { paddingRight: spacing.sm },
});
