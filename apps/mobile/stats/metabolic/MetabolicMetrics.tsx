/*
 * Shows three figures of a finished simulation side by side: the share of absorbed energy stored
 * as fat, the surplus after meals and the peak of absorption. The first two are read straight from
 * the simulation, the peak is taken from its minute series. Each is rounded here and handed to a
 * cell that knows nothing of where it came from.
 */
import { toTenth } from '@velmora/domain';
import { StyleSheet, View } from 'react-native';
import { usePalette } from '../../shared/views/ColorScheme';
import { Figure } from '../../shared/views/Figure';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { maxMetabolicAbsorbKcalPerMin, type MetabolicSimulation } from './simulation';

export function MetabolicMetrics({ simulation }: { simulation: MetabolicSimulation }) {
  const cells = [
    {
      icon: '脂',
      tone: '#e57373',
      label: '吸收转脂占比',
      value: toTenth(simulation.fatStorageShareOfAbsorbedPct),
      unit: '%',
    },
    {
      icon: '热',
      tone: '#5cb896',
      label: '餐后净盈余',
      value: Math.round(simulation.acuteSurplusIntegralKcal),
      unit: 'kcal',
    },
    {
      icon: '峰',
      tone: '#5cb896',
      label: '吸收功率峰值',
      value: toTenth(maxMetabolicAbsorbKcalPerMin(simulation.absorbPerMin)),
      unit: 'kcal/分',
    },
  ];
  return (
    <View style={styles.row}>
      {cells.map((cell, index) => (
        <MetabolicMetricCell key={cell.icon} {...cell} first={index === 0} />
      ))}
    </View>
  );
}

/**
 * The tone has to be a six-digit hex colour, because the cell appends two digits of opacity to it:
 * '#e57373' becomes '#e5737320', and hex 20 is 32 of 255, about 13%.
 */
interface MetabolicMetricCellProps {
  icon: string;
  tone: string;
  label: string;
  value: number;
  unit: string;
  first: boolean;
}

function MetabolicMetricCell({ icon, tone, label, value, unit, first }: MetabolicMetricCellProps) {
  const { divider } = usePalette();
  // Read out as one element, label, value and unit together. The divider is a left border, so the
  // first cell goes without.
  return (
    <View
      accessible
      aria-label={`${label} ${value} ${unit}`}
      style={[styles.cell, !first && [styles.next, { borderColor: divider }]]}
    >
      <View style={[styles.disc, { backgroundColor: `${tone}20` }]}>
        <Text size="xs" strong style={{ color: tone }}>
          {icon}
        </Text>
      </View>
      <Text size="xs" tone="textSecondary" numberOfLines={2}>
        {label}
      </Text>
      <Figure value={value} unit={unit} />
    </View>
  );
}

/**
 * Shared with the placeholders, so that they take up as much room as the figures that replace
 * them.
 */
export const METRICS_HEIGHT = 74;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', height: METRICS_HEIGHT },
  // As wide as its figure needs, for the last one has a long unit.
  cell: { flexGrow: 1 },
  next: { paddingLeft: spacing.md, borderLeftWidth: StyleSheet.hairlineWidth },
  disc: {
    width: 22,
    height: 22,
    borderRadius: 11,
    alignItems: 'center',
    justifyContent: 'center',
    marginBottom: spacing.sm,
  },
});
