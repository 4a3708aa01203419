/*
 * Shows the moods of EATING_MOODS as one sideways scrolling row of radio chips. The component
 * holds no state: the chosen mood comes in as value, a tap goes out through onChange, and a chip
 * only turns on once the parent passes the new value back.
 */
import type { EatingMood } from '@velmora/client';
import { ScrollView, StyleSheet, View } from 'react-native';
import { EATING_MOODS } from '../shared/food/mealContext';
import { Card } from '../shared/views/Card';
import { Chip } from '../shared/views/Chip';
import { usePalette } from '../shared/views/ColorScheme';
import { Icon } from '../shared/views/Icon';
import { Text } from '../shared/views/Text';
import { spacing } from '../shared/views/theme';

interface EatingMoodPickerProps {
  /**
   * Undefined while nothing is chosen, which leaves the chips off.
   */
  value?: EatingMood;
  /** Nothing when the choice is taken back. */
  onChange: (mood?: EatingMood) => void;
}

export function EatingMoodPicker({ value, onChange }: EatingMoodPickerProps) {
  const palette = usePalette();
  return (
    <Card style={styles.card}>
      <View style={styles.head}>
        <Text strong role="heading">
          此刻心情
        </Text>
        <Text size="sm" tone="textSecondary">
          可选
        </Text>
      </View>
      <ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        role="radiogroup"
        contentContainerStyle={styles.moods}
      >
        {EATING_MOODS.map((mood) => {
          // Decides the look, the hint and the tap together. The chip that is on sends undefined
          // and another sends its own mood, so tapping a chosen chip takes the choice back. The
          // three must keep agreeing, or the spoken hint would promise something else than the tap
          // does.
          const on = mood.value === value;
          return (
            <Chip
              key={mood.value}
              radio
              on={on}
              label={mood.label}
              spoken={`此刻心情：${mood.label}`}
              hint={on ? '双击取消选择' : '双击选择'}
              icon={
                <Icon name={mood.icon} size={18} color={on ? palette.brandText : palette.textSecondary} />
              }
              onPress={() => onChange(on ? undefined : mood.value)}
            />
          );
        })}
      </ScrollView>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { paddingVertical: spacing.lg },
  head: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: spacing.xl,
  },
  moods: { gap: spacing.sm, paddingHorizontal: spacing.xl, paddingTop: spacing.md },
});
