/*
 * Shows up to two daily energy figures of a profile side by side, rounded to whole kcal. A missing
 * one is filtered out before drawing, and the other then takes the full width. Each figure is a
 * single element for screen readers, with label, number and unit in one phrase.
 */
import type { HealthProfile } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { usePalette } from '../../../shared/views/ColorScheme';
import { Figure } from '../../../shared/views/Figure';
import { Text } from '../../../shared/views/Text';
import { spacing } from '../../../shared/views/theme';
import { InfoBlock } from './InfoBlock';

/** What the body needs; missing until enough is known of it. */
export function EnergyBlock({ bmr, tdee }: Pick<HealthProfile, 'bmr' | 'tdee'>) {
  const palette = usePalette();
  const figures = [
    { label: 'BMR（基础代谢率）', value: bmr },
    { label: '日常消耗估算', value: tdee },
  ].filter(({ value }) => value != null);
  // The filter drops null and undefined but would keep 0; with nothing left, the titled card goes
  // too.
  if (!figures.length) return null;
  // value! holds because the filter took the nulls out. The dividing line goes by place: without
  // bmr, tdee stands at index 0 and has none.
  return (
    <InfoBlock title="代谢数据">
      <View style={styles.row}>
        {figures.map(({ label, value }, index) => (
          <View
            key={label}
            accessible
            aria-label={`${label}，${Math.round(value!)} kcal/天`}
            style={[styles.figure, index > 0 && [styles.next, { borderLeftColor: palette.divider }]]}
          >
            <Text size="sm" tone="textSecondary" numberOfLines={1}>
              {label}
            </Text>
            <Figure size={32} value={Math.round(value!)} unit="kcal/天" />
          </View>
        ))}
      </View>
    </InfoBlock>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: spacing.xs, marginBottom: spacing.md },
  figure: { flex: 1 },
  next: { borderLeftWidth: StyleSheet.hairlineWidth, paddingLeft: spacing.lg },
});
