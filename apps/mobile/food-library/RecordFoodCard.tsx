/*
 * Draws the form for entering one food into a meal: a choice of meal, a date and a weight. It
 * holds no state. The three values come in as props, and each touch or keystroke leaves through
 * `onChange` as a change to one field, which the caller has to merge and pass back for it to show.
 * The date goes through `dayText` on the way out, while the weight is handed on as typed.
 */
import type { MealType } from '@velmora/client';
import { dayText } from '@velmora/domain';
import { StyleSheet, View } from 'react-native';
import { FieldGrid } from '../shared/forms/FieldGrid';
import { NumberField } from '../shared/forms/NumberField';
import { TextField } from '../shared/forms/TextField';
import { Card } from '../shared/views/Card';
import { CardTitle } from '../shared/views/CardTitle';
import { Chip } from '../shared/views/Chip';
import { Text } from '../shared/views/Text';
import { spacing } from '../shared/views/theme';
import { DETAIL_MEALS } from './foodDetail';

interface RecordedMeal {
  mealType: MealType;
  date: string;
  weight: string;
}

interface RecordFoodCardProps extends RecordedMeal {
  /** Grams that are meant when no weight is typed. */
  portion: number;
  /** '150g · 174 kcal' */
  summary: string;
  /**
   * Gets just the field that changed, so the receiver merges it into what it holds instead of
   * replacing the whole.
   */
  onChange: (changes: Partial<RecordedMeal>) => void;
}

/**
 * The meals stand in two rows, the first three and then the rest. An empty weight shows `portion`
 * as its placeholder; that number is never written into the value.
 */
export const RecordFoodCard = ({
  mealType,
  date,
  weight,
  portion,
  summary,
  onChange,
}: RecordFoodCardProps) => (
  <Card style={styles.card}>
    <CardTitle title="记录到今天">
      <Text size="sm" tone="textSecondary">
        {summary}
      </Text>
    </CardTitle>
    <View role="radiogroup" aria-label="餐次" style={styles.meals}>
      {[DETAIL_MEALS.slice(0, 3), DETAIL_MEALS.slice(3)].map((row, index) => (
        <View key={index} style={styles.row}>
          {row.map(({ key, label }) => (
            <Chip
              key={key}
              radio
              grow
              label={label}
              on={key === mealType}
              onPress={() => onChange({ mealType: key })}
            />
          ))}
        </View>
      ))}
    </View>
    <FieldGrid>
      <TextField
        label="日期"
        placeholder="YYYY-MM-DD"
        keyboardType="numbers-and-punctuation"
        value={date}
        onChangeText={(text) => onChange({ date: dayText(text) })}
      />
      <NumberField
        label="重量 g"
        placeholder={String(portion)}
        value={weight}
        onChangeText={(text) => onChange({ weight: text })}
      />
    </FieldGrid>
  </Card>
);

const styles = StyleSheet.create({
  card: { padding: spacing.xl },
  meals: { gap: spacing.md, marginBottom: spacing.lg },
  row: { flexDirection: 'row', gap: spacing.sm },
});
