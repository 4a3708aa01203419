/*
 * Lists facts of a stored campus dish as plain text that can't be edited. Each fact is first
 * brought down to a string or to something empty, and the rendering then skips the empty ones, so
 * missing data leaves no bare label.
 */
import type { PublicFoodItem } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { FormCard } from './FormCard';

/** What belongs to a canteen dish but not to a correction. */
export function FixedCard({ food }: { food: PublicFoodItem }) {
  // `filter(Boolean)` drops a missing name before joining: a school without a campus gets no stray
  // dot, and with neither the row vanishes. Fat loss appears only when it is true.
  const facts = [
    { label: '学校', value: [food.school_name, food.campus_name].filter(Boolean).join(' · ') },
    { label: '食堂', value: food.canteen_name },
    { label: '适合减脂', value: food.suitable_for_fat_loss ? '是' : '' },
    { label: '标签', value: food.user_tags?.join('、') },
    { label: '补充说明', value: food.user_notes },
  ];
  return (
    <FormCard title="其他资料" meta="这里不能修改">
      {facts.map(({ label, value }) =>
        value ? (
          <View key={label} style={styles.row}>
            <Text size="sm" tone="textSecondary" style={styles.label}>
              {label}
            </Text>
            <Text style={styles.value}>{value}</Text>
          </View>
        ) : null,
      )}
    </FormCard>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'baseline', gap: spacing.md },
  label: { width: 60 },
  value: { flex: 1 },
});
