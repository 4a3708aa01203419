/*
 * Opens a sheet that splits today's amount of one nutrient into food and supplements. The parent
 * steers it by `amount` alone: a value opens it, `undefined` closes it. What is drawn comes from
 * `last`, so the figures need not vanish the moment the sheet starts to close.
 */
import { StyleSheet, View } from 'react-native';
import { Sheet } from '../../shared/overlays/Sheet';
import { useLast } from '../../shared/useLast';
import { usePalette } from '../../shared/views/ColorScheme';
import { Figure } from '../../shared/views/Figure';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { nutrientAmount, sourceShares, targetNote, type MicronutrientAmount } from './micronutrientsModel';
import { SourceBar } from './SourceBar';
import { sourceColors } from './sourceColors';

interface MicronutrientSourcesProps {
  /** Nothing closes the sheet. */
  amount?: MicronutrientAmount;
  onClose: () => void;
}

/** How much of a nutrient came from food, and how much from supplements. */
export function MicronutrientSources({ amount, onClose }: MicronutrientSourcesProps) {
  const palette = usePalette();
  const last = useLast(amount);
  // Nothing has been opened yet, so there is no content to build a sheet from. The hooks stand
  // above this return because they must run on every render.
  if (!last) return null;

  const { label, unit, current, food, supplement, target } = last;
  // Used for both rows so that they look alike. `grams` is shown in the nutrient's own `unit`,
  // whatever that is.
  const source = (name: string, grams: number, color: string) => (
    <View style={[styles.row, { borderColor: palette.divider }]}>
      <View style={[styles.dot, { backgroundColor: color }]} />
      <Text style={styles.name}>{name}</Text>
      <Figure value={nutrientAmount(grams)} unit={unit} size={18} />
    </View>
  );
  // The bar is given food plus supplements as its total and no progress, whereas the card passes
  // the day's amount and its progress towards the target. The note on the target appears only when
  // there is one.
  return (
    <Sheet
      visible={Boolean(amount)}
      onClose={onClose}
      title={label}
      hint="营养素来源"
      closeLabel="关闭营养素来源"
    >
      <View testID="home-micros-source-sheet">
        <View style={styles.total}>
          <Text tone="textSecondary">今日合计</Text>
          <Figure value={nutrientAmount(current)} unit={unit} size={32} />
        </View>
        <SourceBar thick {...sourceShares(last, food + supplement)} style={styles.bar} />
        {source('食物', food, sourceColors.food)}
        {source('补剂', supplement, sourceColors.supplement)}
        {target > 0 ? (
          <Text size="sm" tone="textSecondary" style={styles.note}>
            {targetNote(last)}
          </Text>
        ) : null}
      </View>
    </Sheet>
  );
}

const styles = StyleSheet.create({
  total: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  bar: { marginTop: spacing.sm, marginBottom: spacing.sm },
  row: {
    height: 52,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    borderBottomWidth: StyleSheet.hairlineWidth,
  },
  dot: { width: 8, height: 8, borderRadius: 4 },
  name: { flex: 1 },
  note: { marginTop: spacing.md },
});
