/*
 * Draws the foods of a record in one card, a row per food, with a line of text in place of the
 * rows when the list is empty. Each row works out its own figures from its item through the domain
 * helpers and turns them into text with amountText just before drawing. Whether the further
 * nutrients are unfolded is state of the row itself, so rows open independently and forget it when
 * unmounted. Data only flows down from the items; nothing here changes a record.
 */
import type { FoodRecordItem } from '@velmora/client';
import { UNNAMED_FOOD } from '@velmora/domain';
import { eatenAmount, eatenGrams, eatenPercent, waterOf } from '@velmora/domain/eatenFood';
import { useState } from 'react';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { amountText } from '../shared/amountTexts';
import { FoodPicture } from '../shared/food/FoodPicture';
import { Card } from '../shared/views/Card';
import { usePalette } from '../shared/views/ColorScheme';
import { Figure } from '../shared/views/Figure';
import { Icon } from '../shared/views/Icon';
import { Text } from '../shared/views/Text';
import { figureFont, radius, spacing } from '../shared/views/theme';
import { Touchable } from '../shared/views/Touchable';
import { moreNutrients, sourceOf } from './recordModel';

/**
 * Rows are keyed by place, so the unfolded state belongs to a place and not to a food. If row 1 is
 * open and the first item goes, the food that moves from 2 to 1 appears open in its stead.
 */
export function RecordFoods({ items }: { items: FoodRecordItem[] }) {
  const palette = usePalette();
  return (
    <Card style={styles.card}>
      {items.length ? null : (
        <Text tone="textSecondary" style={styles.none}>
          暂无食物明细
        </Text>
      )}
      {items.map((item, index) => (
        <View key={index} style={index > 0 && [styles.next, { borderColor: palette.divider }]}>
          <Food item={item} />
        </View>
      ))}
    </Card>
  );
}

function Food({ item }: { item: FoodRecordItem }) {
  const palette = usePalette();
  const [open, setOpen] = useState(false);
  // Four amounts at 25% each share one line from 375 points up. Below that each takes 50%, so at
  // 360 they stand two by two. The hook renders the row again when the window changes.
  const narrow = useWindowDimensions().width < 375;
  // `||` lets an empty name fall back too, not just a missing one. The toggle's label reads
  // item.name again because it has its own wording for an unnamed food.
  const name = item.name || UNNAMED_FOOD;
  const percent = eatenPercent(item.ratio);
  const source = sourceOf(item);
  // The water is scaled by the eaten share here and rounded to whole millilitres: 150 ml at 50%
  // gives 75ml. The labels double as React keys below, so they must stay distinct, and `as const`
  // keeps each pair a tuple that can be destructured.
  const amounts = [
    ['蛋白', `${amountText(eatenAmount(item, 'protein'))}g`],
    ['碳水', `${amountText(eatenAmount(item, 'carbs'))}g`],
    ['脂肪', `${amountText(eatenAmount(item, 'fat'))}g`],
    ['含水', `${Math.round((waterOf(item) * percent) / 100)}ml`],
  ] as const;
  // The picture falls back to the first of image_paths only when image_path is null or undefined.
  // Without a source its text stays in place, empty, because its flexGrow is what pushes the share
  // to the right edge.
  return (
    <View style={styles.food}>
      <View style={styles.head}>
        <FoodPicture uri={item.image_path ?? item.image_paths?.[0]} name={name} size={44} />
        <View style={styles.about}>
          <View style={styles.line}>
            <Text strong role="heading" style={styles.name}>
              {name}
            </Text>
            <Figure value={amountText(eatenAmount(item, 'calories'))} unit="kcal" size={18} />
          </View>
          <View style={styles.origin}>
            <Text size="sm" tone="textSecondary">
              {`摄入 ${amountText(eatenGrams(item))}g`}
            </Text>
            <Text size="sm" tone="textSecondary" numberOfLines={2} style={styles.source}>
              {source && `来源 ${source}`}
            </Text>
            <View style={[styles.share, { backgroundColor: palette.soft }]}>
              <Text size="xs" tone="textSecondary">{`摄入比例 ${amountText(percent)}%`}</Text>
            </View>
          </View>
        </View>
      </View>
      <View style={styles.amounts}>
        {amounts.map(([label, amount]) => (
          <Text
            key={label}
            size="sm"
            tone="textSecondary"
            numberOfLines={1}
            style={[styles.amount, narrow && styles.half]}
          >
            {`${label} `}
            <Text size="sm" style={styles.figure}>
              {amount}
            </Text>
          </Text>
        ))}
      </View>
      <Touchable
        label={`${open ? '收起' : '展开'}${item.name || '这项食物'}的更多营养`}
        aria-expanded={open}
        onPress={() => setOpen(!open)}
        style={styles.toggle}
      >
        <Text size="sm" tone="textSecondary">
          {open ? '收起更多营养' : '展开更多营养'}
        </Text>
        <Icon name={open ? 'caret-up-bold' : 'caret-down-bold'} size={12} color={palette.textSecondary} />
      </Touchable>
      {open ? <MoreNutrients item={item} /> : null}
    </View>
  );
}

/**
 * Mounted only while its row is open, so the list of further nutrients isn't computed for folded
 * rows.
 */
function MoreNutrients({ item }: { item: FoodRecordItem }) {
  const palette = usePalette();
  // Two columns below 390 points, three from there on. Three times 33.3% is 99.9%; a width rounded
  // up would exceed the line and wrap the third cell.
  const width = useWindowDimensions().width < 390 ? '50%' : '33.3%';
  return (
    <View style={[styles.more, { backgroundColor: palette.soft }]}>
      {moreNutrients(item).map(({ key, label, unit, amount }) => (
        <View key={key} style={{ width }}>
          <Text size="xs" tone="textSecondary">
            {label}
          </Text>
          <Figure value={amountText(amount)} unit={unit} size={13} style={styles.nutrient} />
        </View>
      ))}
    </View>
  );
}

/**
 * The name takes what the calories leave over and may shrink to nothing, so a long name wraps
 * instead of pushing the figure out. The toggle is 44 high to be easy to hit, yet only as wide as
 * its content.
 */
const styles = StyleSheet.create({
  card: { paddingHorizontal: spacing.xl },
  none: { paddingVertical: spacing.xl },
  next: { borderTopWidth: StyleSheet.hairlineWidth },
  food: { paddingTop: spacing.lg, paddingBottom: spacing.xs },
  head: { flexDirection: 'row', gap: spacing.md },
  about: { flex: 1 },
  line: { flexDirection: 'row', alignItems: 'center' },
  name: { flex: 1, minWidth: 0, marginRight: spacing.md },
  // On narrow phones the share goes below.
  origin: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: spacing.sm, rowGap: 2 },
  source: { flexGrow: 1, maxWidth: '100%' },
  share: { height: 20, borderRadius: 10, paddingHorizontal: 8, justifyContent: 'center' },
  amounts: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 4, marginTop: spacing.sm },
  amount: { width: '25%' },
  half: { width: '50%' },
  figure: { fontFamily: figureFont.strong },
  toggle: { height: 44, alignSelf: 'flex-start', flexDirection: 'row', alignItems: 'center', gap: 4 },
  more: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: 8,
    borderRadius: radius.md,
    padding: spacing.md,
    marginBottom: spacing.md,
  },
  nutrient: { fontSize: 15, lineHeight: 22 },
});
