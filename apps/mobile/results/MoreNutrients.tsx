/*
 * Folds out a grid with the amounts of the micronutrients in one food. The list of names and units
 * comes from MICRONUTRIENTS, the amounts from the eaten function of the parent, so the figures
 * follow the parent's portion without a copy here.
 */
import { fullLabel, MICRONUTRIENTS } from '@velmora/domain';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { fineAmountText } from '../shared/amountTexts';
import { usePalette } from '../shared/views/ColorScheme';
import { Figure } from '../shared/views/Figure';
import { Icon } from '../shared/views/Icon';
import { Text } from '../shared/views/Text';
import { spacing } from '../shared/views/theme';
import { Touchable } from '../shared/views/Touchable';

interface MoreNutrientsProps {
  name: string;
  /**
   * Called once per nutrient on each render while the grid is open, and not at all while it is
   * folded, so it should stay cheap and free of effects.
   */
  eaten: (key: string) => number;
}

/** The 21 nutrients beside the large three, unfolded on demand. */
export function MoreNutrients({ name, eaten }: MoreNutrientsProps) {
  const palette = usePalette();
  // Belongs to this one instance: each food folds by itself and starts folded.
  const [open, setOpen] = useState(false);
  // Names what the next tap does, not the present state.
  const action = open ? '收起' : '展开';
  return (
    <>
      <Touchable
        label={`${action}${name}更多营养`}
        aria-expanded={open}
        onPress={() => setOpen(!open)}
        style={styles.toggle}
      >
        <Text size="sm" tone="textSecondary">{`${action}更多营养`}</Text>
        <Icon name={open ? 'caret-up-bold' : 'caret-down-bold'} size={12} color={palette.textSecondary} />
      </Touchable>
      {open ? (
        <View style={styles.grid}>
          {MICRONUTRIENTS.map(({ key, label, unit }) => (
            <View key={key} style={styles.cell}>
              <Text size="xs" tone="textSecondary">
                {fullLabel(label)}
              </Text>
              <Figure value={fineAmountText(eaten(key))} unit={unit} size={13} style={styles.figure} />
            </View>
          ))}
        </View>
      ) : null}
    </>
  );
}

/**
 * Cells of 50% stand two to a row, so an odd number of nutrients leaves the last one alone on the
 * left.
 */
const styles = StyleSheet.create({
  toggle: { height: 48, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  grid: { flexDirection: 'row', flexWrap: 'wrap', rowGap: 6, paddingBottom: spacing.md },
  cell: { width: '50%' },
  figure: { fontSize: 15, lineHeight: 22 },
});
