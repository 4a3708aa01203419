import type { EatingMood } from '@velmora/client';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Card } from '../shared/Card';
import { Chip } from '../shared/Chip';
import { usePalette } from '../shared/ColorScheme';
import { Icon, type IconName } from '../shared/Icon';
import { Text } from '../shared/Text';
import { spacing } from '../shared/theme';

const moods: { value: EatingMood; label: string; icon: IconName }[] = [
  { value: 'happy', label: '开心', icon: 'smiley' },
  { value: 'calm', label: '平静', icon: 'cloud-sun' },
  { value: 'stressed', label: '压力大', icon: 'cloud-lightning' },
  { value: 'tired', label: '疲惫', icon: 'battery-low' },
  { value: 'bored', label: '无聊', icon: 'smiley-meh' },
  { value: 'treat', label: '犒劳自己', icon: 'sparkle' },
];

interface EatingMoodPickerProps {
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
        {moods.map((mood) => {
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
