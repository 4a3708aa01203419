/*
 * Lets the user tag a meal with a diet goal and an activity timing, each as a group of chips of
 * which one is on. The tags belong to the parent: a tap sends a partial change, and the new value
 * returns through the props. Both groups share one generic component, which knows nothing of what
 * the options mean.
 */
import { StyleSheet, View } from 'react-native';
import { ACTIVITY_TIMINGS, DIET_GOALS } from '../shared/food/mealContext';
import { Card } from '../shared/views/Card';
import { Chip } from '../shared/views/Chip';
import { usePalette } from '../shared/views/ColorScheme';
import { Text } from '../shared/views/Text';
import { spacing } from '../shared/views/theme';
import type { MealTags } from './useMealSaving';

interface MealTagsCardProps {
  tags: MealTags;
  /**
   * Gets one tag at a time, so the receiver must keep the other when merging.
   */
  onChange: (changes: Partial<MealTags>) => void;
}

/** What the meal was for, and how it lay to exercise and sleep. */
export function MealTagsCard({ tags, onChange }: MealTagsCardProps) {
  const palette = usePalette();
  return (
    <Card style={styles.card}>
      <OptionGroup
        title="饮食目标"
        options={DIET_GOALS}
        value={tags.dietGoal}
        onChange={(dietGoal) => onChange({ dietGoal })}
      />
      <View style={[styles.divider, { backgroundColor: palette.divider }]} />
      <OptionGroup
        title="运动时机"
        options={ACTIVITY_TIMINGS}
        value={tags.activityTiming}
        onChange={(activityTiming) => onChange({ activityTiming })}
      />
    </Card>
  );
}

/**
 * `Value` binds the options, the current value and the callback to one union, so a diet goal can't
 * be passed where a timing is expected.
 */
interface OptionGroupProps<Value extends string> {
  title: string;
  options: { value: Value; label: string }[];
  value: Value;
  onChange: (value: Value) => void;
}

/**
 * Exactly one option should equal `value`; with a value that is in no option, no chip is on.
 * Tapping the chip that is on reports the same value again, so a group can't be emptied by
 * tapping.
 */
const OptionGroup = <Value extends string>({ title, options, value, onChange }: OptionGroupProps<Value>) => (
  <View role="radiogroup" aria-label={title} style={styles.group}>
    <Text strong>{title}</Text>
    <View style={styles.options}>
      {options.map((option) => (
        <Chip
          radio
          ticked
          key={option.value}
          label={option.label}
          on={option.value === value}
          onPress={() => onChange(option.value)}
        />
      ))}
    </View>
  </View>
);

const styles = StyleSheet.create({
  card: { padding: spacing.xl, marginTop: spacing.md },
  divider: { height: StyleSheet.hairlineWidth, marginVertical: spacing.lg },
  group: { gap: spacing.md },
  options: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
});
