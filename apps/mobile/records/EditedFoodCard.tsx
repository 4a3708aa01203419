/*
 * Edits one food of a record: its name, weight, eaten share and nutrients. The card holds no
 * state. Each letter goes out through `onChange` with the food's index and the field, and comes
 * back in `food`. From the same food it works out, at every render, which share chip is on and the
 * line with the amount really eaten.
 */
import { decimalText } from '@velmora/domain';
import { eatenAmount, eatenPercent } from '@velmora/domain/eatenFood';
import { StyleSheet, View } from 'react-native';
import { amountText } from '../shared/amountTexts';
import { TextField } from '../shared/forms/TextField';
import { Chip } from '../shared/views/Chip';
import { usePalette } from '../shared/views/ColorScheme';
import { Icon } from '../shared/views/Icon';
import { Text } from '../shared/views/Text';
import { radius, spacing } from '../shared/views/theme';
import { Touchable } from '../shared/views/Touchable';
import { foodPayload, type EditedField, type EditedFood } from './foodItemModel';

/**
 * Percentages that can be set with one tap; a chip writes the same `ratio` field as the text field
 * above it, as text such as '75'.
 */
const SHARES = [25, 50, 75, 100];

/**
 * The order here is the order on the card, two to a row.
 */
const nutrients: [field: EditedField, label: string][] = [
  ['calories', '热量 kcal'],
  ['protein', '蛋白质 g'],
  ['carbs', '碳水 g'],
  ['fat', '脂肪 g'],
  ['fiber', '膳食纤维 g'],
  ['sugar', '糖 g'],
  ['waterMl', '饮水 ml'],
  ['sodiumMg', '钠 mg'],
];

interface EditedFoodCardProps {
  food: EditedFood;
  /** Its place among the record's foods. */
  index: number;
  /**
   * Takes the index, so that one function can serve the cards of all foods; `onRemove` takes
   * nothing, so the parent has to bind the food itself.
   */
  onChange: (index: number, field: EditedField, text: string) => void;
  onRemove: () => void;
}

export function EditedFoodCard({ food, index, onChange, onRemove }: EditedFoodCardProps) {
  const palette = usePalette();
  const number = index + 1;
  // The fields hold text, so the eaten line is computed from what `foodPayload` makes of them.
  const saved = foodPayload(food);
  // Rounded because a chip is on only when it equals the share exactly: 49.6 becomes 50 and lights
  // the 50% chip, while 60 lights none.
  const share = Math.round(eatenPercent(food.ratio));
  // The name is passed on as typed and takes the full width. The other fields go through
  // `decimalText` first and are 48.2% wide, so two take 96.4% of a row and the rest is the space
  // between them.
  const field = (name: EditedField, label: string) => (
    <TextField
      key={name}
      label={label}
      value={food[name]}
      onChangeText={(text) => onChange(index, name, name === 'name' ? text : decimalText(text))}
      keyboardType={name === 'name' ? 'default' : 'decimal-pad'}
      style={name === 'name' ? undefined : styles.half}
    />
  );
  return (
    <View role="group" aria-label={`食物 ${number}`} style={[styles.card, { borderColor: palette.line }]}>
      <View style={styles.head}>
        <Text strong role="heading">{`食物 ${number}`}</Text>
        <Touchable label={`移除食物 ${number}`} onPress={onRemove} style={styles.remove}>
          <Icon name="trash" size={16} color={palette.danger} />
          <Text size="sm" tone="danger">
            移除
          </Text>
        </Touchable>
      </View>
      {field('name', '名称')}
      <View style={styles.grid}>
        {field('weight', '估算重量 g')}
        {field('ratio', '摄入比例 %')}
      </View>
      <View role="radiogroup" aria-label="摄入比例" style={styles.shares}>
        {SHARES.map((percent) => (
          <Chip
            key={percent}
            radio
            grow
            label={`${percent}%`}
            on={percent === share}
            onPress={() => onChange(index, 'ratio', String(percent))}
          />
        ))}
      </View>
      <Text size="sm" tone="textSecondary" style={styles.eaten}>
        {`实际摄入 ${amountText(saved.intake)}g · 热量 ${amountText(eatenAmount(saved, 'calories'))} kcal`}
      </Text>
      <View style={styles.grid}>{nutrients.map(([name, label]) => field(name, label))}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: {
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: radius.lg,
    padding: spacing.md,
    paddingTop: 0,
  },
  head: { height: 44, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  remove: { height: 44, paddingLeft: spacing.md, flexDirection: 'row', alignItems: 'center', gap: 6 },
  grid: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    justifyContent: 'space-between',
    rowGap: spacing.sm,
    marginTop: spacing.sm,
  },
  half: { width: '48.2%' },
  shares: { flexDirection: 'row', gap: 6, marginTop: spacing.sm },
  eaten: { marginTop: spacing.sm, marginBottom: spacing.xs },
});
