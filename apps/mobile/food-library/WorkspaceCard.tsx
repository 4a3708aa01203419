/*
 * Draws the card from which a meal is put together: its total calories, the choice of meal and
 * day, the search field and the way to describe a food by hand. Values come in as props and
 * changes leave through the callbacks. `form.open` alone decides whether the last part is a button
 * or the fields of the form, so a press on the button shows nothing new until the caller's form
 * reports itself open.
 */
import type { MealType } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { MealGrid } from '../shared/food/MealGrid';
import { SearchField } from '../shared/forms/SearchField';
import { Card } from '../shared/views/Card';
import { usePalette } from '../shared/views/ColorScheme';
import { Figure } from '../shared/views/Figure';
import { Text } from '../shared/views/Text';
import { radius, spacing } from '../shared/views/theme';
import { Touchable } from '../shared/views/Touchable';
import { DateRow } from './DateRow';
import { LabelFoodFields } from './LabelFoodFields';
import type { LabelFoodForm } from './useLabelFood';

interface WorkspaceCardProps {
  summary: string;
  /**
   * May have decimals; it is rounded for display.
   */
  calories: number;
  mealType: MealType;
  onMealType: (mealType: MealType) => void;
  date: string;
  onDate: (date: string) => void;
  search: string;
  searching: boolean;
  onSearch: (text: string) => void;
  /**
   * Handed on whole to the fields; the card itself reads only `open`.
   */
  form: LabelFoodForm;
  /**
   * Comes without the search text, although the button may offer to start from it, so the receiver
   * takes the words from its own state.
   */
  onDescribe: () => void;
}

/** To which meal the foods belong, and how to find them. */
export function WorkspaceCard({ summary, calories, search, form, ...props }: WorkspaceCardProps) {
  const palette = usePalette();
  // Rounded once, so that the number seen and the one read aloud agree: 512.6 gives 513 in both.
  const kcal = Math.round(calories);
  // The total is a single accessible element, so a screen reader speaks its label as one phrase
  // and not the number and the unit apart. A search of nothing but blanks counts as none: the
  // button then keeps its short text.
  return (
    <Card style={styles.card}>
      <View style={styles.row}>
        <View style={styles.grow}>
          <Text size="lg" role="heading">
            单餐工作台
          </Text>
          <Text size="sm" tone="textSecondary" numberOfLines={1}>
            {summary}
          </Text>
        </View>
        <View
          accessible
          role="group"
          aria-label={`当前总热量 ${kcal} 千卡`}
          style={[styles.total, { backgroundColor: palette.selected }]}
        >
          <Figure value={kcal} size={22} tone="brandText" style={styles.kcal} />
          <Text size="xs" tone="brandText">
            kcal
          </Text>
        </View>
      </View>
      <MealGrid low selected={props.mealType} onSelect={props.onMealType} />
      <DateRow date={props.date} onChange={props.onDate} />
      <SearchField
        soft
        label="搜索食物"
        placeholder="搜索食物，找不到可自定义"
        value={search}
        busy={props.searching}
        onChange={props.onSearch}
      />
      {form.open ? (
        <View style={[styles.form, { borderColor: palette.divider }]}>
          <LabelFoodFields form={form} />
        </View>
      ) : (
        <Touchable label="新建自定义食物" onPress={props.onDescribe} style={styles.row}>
          <View style={styles.grow}>
            <Text strong>没有找到？直接自定义</Text>
            <Text size="sm" tone="textSecondary">
              不拍照，不走 AI，填一次后下次可复用
            </Text>
          </View>
          <View style={[styles.begin, { backgroundColor: palette.selected }]}>
            <Text size="sm" strong tone="brandText">
              {search.trim() ? '按搜索词新建' : '新建'}
            </Text>
          </View>
        </Touchable>
      )}
    </Card>
  );
}

/**
 * `row` serves both the heading and the button that begins a food, so a change to its height or
 * padding moves both.
 */
const styles = StyleSheet.create({
  card: { padding: spacing.lg, gap: spacing.md },
  row: { minHeight: 46, flexDirection: 'row', alignItems: 'center', gap: spacing.md, paddingHorizontal: 4 },
  grow: { flex: 1 },
  total: {
    minWidth: 66,
    paddingHorizontal: 10,
    paddingVertical: 2,
    borderRadius: radius.md,
    alignItems: 'center',
  },
  kcal: { lineHeight: 26 },
  begin: { height: 32, borderRadius: 16, paddingHorizontal: 16, justifyContent: 'center' },
  form: { borderTopWidth: StyleSheet.hairlineWidth, paddingTop: spacing.md },
});
