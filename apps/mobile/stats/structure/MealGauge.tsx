/*
 * Shows one meal's part of the energy as text and as a ring around its calories. The text takes
 * the percentage as it is, the ring a fraction that it limits to 1: 120 reads 120.0% beside a full
 * ring.
 */
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { figureFont, radius } from '../../shared/views/theme';
import { RingProgress } from './RingProgress';

interface MealGaugeProps {
  label: string;
  calories: number;
  percent: number;
  /**
   * Must be a six-digit hex colour, since 18 is appended as its alpha: #e57373 becomes #e5737318,
   * about 9% opaque.
   */
  color: string;
}

export function MealGauge({ label, calories, percent, color }: MealGaugeProps) {
  const share = `${percent.toFixed(1)}%`;
  // Rounded before the size check, so 9999.6 counts as 10000 and gets the smaller font.
  const kcal = Math.round(calories);
  return (
    <View accessible aria-label={`${label}，${share}，${kcal}千卡`} style={styles.gauge}>
      <View>
        <View style={[styles.sign, { backgroundColor: `${color}18` }]}>
          <Icon name="fork-knife" size={16} color={color} />
        </View>
        <Text size="sm">{label}</Text>
        <Text style={[styles.share, { color }]}>{share}</Text>
      </View>
      <View>
        <RingProgress progress={percent / 100} color={color} />
        <View style={styles.middle}>
          <Text size="xs" style={[styles.kcal, kcal > 9999 && styles.long, { color }]}>
            {kcal}
          </Text>
        </View>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  gauge: { width: '44%', flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' },
  sign: {
    width: 28,
    height: 28,
    borderRadius: radius.sm,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: 4,
  },
  share: { fontFamily: figureFont.strong },
  middle: { ...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center' },
  kcal: { fontSize: 12, fontFamily: figureFont.strong },
  long: { fontSize: 10 },
});
