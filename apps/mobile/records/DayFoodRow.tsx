/*
 * Draws one food of a record as a row that opens the record: name, grams and share eaten, macros
 * and calories. The amounts come from the eaten-food helpers, are turned into text once, and then
 * serve both the visible row and the spoken label.
 */
import type { FoodRecordItem } from '@velmora/client';
import { UNNAMED_FOOD } from '@velmora/domain';
import { eatenAmount, eatenGrams, eatenPercent } from '@velmora/domain/eatenFood';
import { StyleSheet, View } from 'react-native';
import { amountText } from '../shared/amountTexts';
import { MacroLine, type MacroTexts } from '../shared/food/MacroLine';
import { usePalette } from '../shared/views/ColorScheme';
import { Figure } from '../shared/views/Figure';
import { Text } from '../shared/views/Text';
import { spacing } from '../shared/views/theme';
import { Touchable } from '../shared/views/Touchable';

/** A food of a record, with what was eaten of it. */
export function DayFoodRow({ item, onOpen }: { item: FoodRecordItem; onOpen: () => void }) {
  // An empty name falls back too, not just a missing one.
  const name = item.name || UNNAMED_FOOD;
  const grams = amountText(eatenGrams(item));
  const calories = amountText(eatenAmount(item, 'calories'));
  // Macros are rounded to whole grams, so 12.6 reads '13g'; grams, calories and the share go
  // through amountText instead.
  const whole = (nutrient: string) => `${Math.round(eatenAmount(item, nutrient))}g`;
  const share = `${amountText(eatenPercent(item.ratio))}%`;
  // Both drawn and read aloud after the share, so a change of wording here alters both.
  const macros: MacroTexts = [`蛋白质 ${whole('protein')}`, `碳水 ${whole('carbs')}`, `脂肪 ${whole('fat')}`];
  return (
    <Touchable
      label={`${name}，${grams}克，${calories}千卡，查看记录详情`}
      spoken={[`摄入比例 ${share}`, ...macros].join('，')}
      onPress={onOpen}
      style={styles.row}
    >
      <View style={styles.about}>
        <View style={styles.line}>
          <Text numberOfLines={2}>{name}</Text>
          <View style={styles.tags}>
            <Tag text={`${grams}g`} />
            <Tag text={share} />
          </View>
        </View>
        <MacroLine texts={macros} />
      </View>
      <Figure value={calories} unit="kcal" size={13} style={styles.calories} />
    </Touchable>
  );
}

/**
 * A small pill for a short amount. Its fixed height is twice its corner radius, which makes the
 * ends round.
 */
function Tag({ text }: { text: string }) {
  const palette = usePalette();
  return (
    <View style={[styles.tag, { backgroundColor: palette.soft }]}>
      <Text size="xs" tone="textSecondary">
        {text}
      </Text>
    </View>
  );
}

/**
 * The row stretches because a delete button may stand beside it, and the text column stretches
 * within it, which pushes the calories to the end.
 */
const styles = StyleSheet.create({
  row: { flex: 1, flexDirection: 'row', alignItems: 'center', gap: spacing.sm, paddingVertical: 8 },
  about: { flex: 1 },
  // The amounts go below a name that takes the whole width.
  line: { flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', columnGap: 8, rowGap: 2 },
  tags: { flexDirection: 'row', gap: 4 },
  tag: { height: 20, borderRadius: 10, paddingHorizontal: 8, justifyContent: 'center' },
  calories: { fontSize: 15, lineHeight: 22 },
});
