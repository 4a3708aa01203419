import type { MealType } from '@velmora/client';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Text } from '../../shared/Text';
import { Toggle } from '../../shared/Toggle';
import { GlassCard } from './GlassCard';
import { mealTypeLabel } from './waitingModel';

interface AutoRecordCardProps {
  mealType: MealType;
  on: boolean;
  busy: boolean;
  onChange: (on: boolean) => void;
}

export function AutoRecordCard({ mealType, on, busy, onChange }: AutoRecordCardProps) {
  const meal = mealTypeLabel(mealType);
  return (
    <GlassCard style={styles.card}>
      <View style={styles.words}>
        <Text>{`完成后${on ? '将' : ''}自动记入${meal}`}</Text>
        <Text size="xs" tone="textSecondary" style={styles.description}>
          {on ? '本次已开启，离开页面也会继续' : '仅对本次生效；长期默认可到“我的－记录设置”设置'}
        </Text>
      </View>
      {busy ? <ActivityIndicator size="small" color="#ffffff" /> : null}
      <Toggle label={`完成后自动记入${meal}`} on={on} disabled={busy} onChange={onChange} />
    </GlassCard>
  );
}

const styles = StyleSheet.create({
  // As high as its longest text, so that nothing below jumps when it is switched.
  card: { minHeight: 80, flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1 },
  description: { lineHeight: 18 },
});
