/*
 * Draws the switch for recording this analysis under a meal once it is done; the parent holds `on`
 * and `busy`, and a change is only passed up through `onChange`.
 */
import type { MealType } from '@velmora/client';
import { ActivityIndicator, Animated, StyleSheet, View } from 'react-native';
import { Toggle } from '../../shared/forms/Toggle';
import { Text } from '../../shared/views/Text';
import { useAppear } from '../../shared/views/useAppear';
import { GlassCard } from './GlassCard';
import { mealTypeLabel } from './waitingModel';

interface AutoRecordCardProps {
  /** Until then it only keeps its place, so that nothing below moves when it comes. */
  shown: boolean;
  mealType: MealType;
  on: boolean;
  /**
   * While true, a spinner shows and the toggle is disabled.
   */
  busy: boolean;
  onChange: (on: boolean) => void;
}

/**
 * Opacity alone would leave an unseen card open to taps and screen readers, so `pointerEvents`,
 * `aria-hidden` and the disabled toggle follow `shown` as well. They switch at once, while
 * `progress` drives the opacity.
 */
export function AutoRecordCard({ shown, mealType, on, busy, onChange }: AutoRecordCardProps) {
  const meal = mealTypeLabel(mealType);
  const { progress } = useAppear(shown);
  return (
    <Animated.View aria-hidden={!shown} style={{ opacity: progress, pointerEvents: shown ? 'auto' : 'none' }}>
      <GlassCard style={styles.card}>
        <View style={styles.words}>
          <Text>{`完成后${on ? '将' : ''}自动记入${meal}`}</Text>
          <Text size="xs" tone="textSecondary" style={styles.description}>
            {on ? '本次已开启，离开页面也会继续' : '仅对本次生效；长期默认可到“我的－记录设置”设置'}
          </Text>
        </View>
        {busy ? <ActivityIndicator size="small" color="#ffffff" /> : null}
        <Toggle label={`完成后自动记入${meal}`} on={on} disabled={busy || !shown} onChange={onChange} />
      </GlassCard>
    </Animated.View>
  );
}

const styles = StyleSheet.create({
  // As high as its longest text, so that nothing below jumps when it is switched.
  card: { minHeight: 80, flexDirection: 'row', alignItems: 'center', gap: 12 },
  words: { flex: 1 },
  description: { lineHeight: 18 },
});
