/*
 * Shows one picked food with its picture, its calories, an amount that can be typed and a row of
 * chips with ready amounts. The food's figures are worked out from `entry` at each render and
 * nothing is kept here, so typing, leaving the field, tapping a chip and removing each go to the
 * caller through a callback of their own.
 */
import { toTenth } from '@velmora/domain';
import { ScrollView, StyleSheet, View } from 'react-native';
import { FoodPicture } from '../shared/food/FoodPicture';
import { FigureField } from '../shared/forms/FigureField';
import { Chip } from '../shared/views/Chip';
import { usePalette } from '../shared/views/ColorScheme';
import { IconButton } from '../shared/views/IconButton';
import { Text } from '../shared/views/Text';
import { radius, spacing } from '../shared/views/theme';
import { manualFoodImageUri, manualFoodSourceLabel, manualFoodTitle } from './manualFood';
import { amountChips, nutritionOf, type SelectedManualFood } from './pickedFoods';

interface SelectedFoodCardProps {
  entry: SelectedManualFood;
  /**
   * The raw text at each keystroke, possibly empty or half a number. It stands before
   * `displayUnitLabel`, so it need not be grams.
   */
  onInput: (text: string) => void;
  /**
   * Comes without the text; the receiver goes by what the last `onInput` gave it.
   */
  onBlur: () => void;
  /**
   * Grams as the tapped chip carries them, not an amount in the displayed unit.
   */
  onSetWeight: (grams: number) => void;
  onRemove: () => void;
}

export function SelectedFoodCard({ entry, onInput, onBlur, onSetWeight, onRemove }: SelectedFoodCardProps) {
  const palette = usePalette();
  // `weightInput` is the text in the field and `weight` the number behind the grams beside it. The
  // card doesn't derive one from the other, so the caller has to keep them in step.
  const { item, weight, weightInput, displayUnitLabel } = entry;
  const title = manualFoodTitle(item);
  const calories = Math.round(nutritionOf(entry).calories);
  // A chip whose `on` is undefined is a plain button, while true or false makes it one of a
  // choice. Labels serve as keys, so they must differ within one entry.
  // `keyboardShouldPersistTaps` lets a chip take the first tap while the keyboard is open;
  // otherwise that tap would only close the keyboard.
  return (
    <View role="group" aria-label={title} style={[styles.card, { borderColor: palette.line }]}>
      <View style={styles.row}>
        <FoodPicture uri={manualFoodImageUri(item)} name={title} size={44} />
        <View style={styles.about}>
          <Text strong numberOfLines={2}>
            {title}
          </Text>
          <Text size="sm" tone="textSecondary" numberOfLines={1}>
            {`${manualFoodSourceLabel(item)} · ${calories} kcal`}
          </Text>
        </View>
        <IconButton
          icon="trash"
          label={`移除${title}`}
          color={palette.danger}
          onPress={onRemove}
          style={styles.remove}
        />
      </View>
      <View style={styles.row}>
        <Text>本次份量</Text>
        <View style={[styles.field, { borderColor: palette.line }]}>
          <FigureField
            label={`${title}份量`}
            value={weightInput}
            unit=""
            keyboardType="decimal-pad"
            selectTextOnFocus
            onChangeText={onInput}
            onBlur={onBlur}
          />
        </View>
        <Text tone="textSecondary" numberOfLines={1} style={styles.unit}>
          {displayUnitLabel}
        </Text>
        <Text size="sm" tone="textSecondary" style={styles.grams}>
          {`约 ${toTenth(weight)}g`}
        </Text>
      </View>
      <ScrollView
        horizontal
        keyboardShouldPersistTaps="handled"
        showsHorizontalScrollIndicator={false}
        style={styles.chips}
        contentContainerStyle={styles.chipRow}
      >
        {amountChips(entry).map(({ label, grams, on }) => (
          <Chip
            key={label}
            radio={on !== undefined}
            ticked
            on={on}
            label={label}
            onPress={() => onSetWeight(grams)}
          />
        ))}
      </ScrollView>
    </View>
  );
}

/**
 * The negative margin of `chips` undoes the card's padding, and `chipRow` puts the same padding
 * back inside the scrolled content, so the first chip lines up with the text above. These values
 * have to change together.
 */
const styles = StyleSheet.create({
  card: {
    borderWidth: StyleSheet.hairlineWidth,
    borderRadius: radius.lg,
    padding: spacing.lg,
    gap: spacing.md,
    overflow: 'hidden',
  },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  about: { flex: 1 },
  remove: { marginRight: -13 },
  field: { width: 92, height: 44, borderWidth: 1, borderRadius: radius.md },
  unit: { flexShrink: 1, marginLeft: -4 },
  grams: { marginLeft: 'auto' },
  // The row runs out at the card's edge.
  chips: { marginHorizontal: -spacing.lg },
  chipRow: { gap: spacing.sm, paddingHorizontal: spacing.lg },
});
