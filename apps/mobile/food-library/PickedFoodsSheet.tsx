/*
 * Shows the picked foods in a sheet where weights can be changed, foods removed and the meal
 * saved. The list and its editing methods come from `usePickedFoods`, and totals are computed anew
 * from it on each render, so an edit reaches the cards and the sums together. Whether the sheet is
 * open, and the saving itself, are left to the parent.
 */
import { toTenth } from '@velmora/domain';
import { StyleSheet, View } from 'react-native';
import { Sheet } from '../shared/overlays/Sheet';
import { AppButton } from '../shared/views/AppButton';
import { usePalette } from '../shared/views/ColorScheme';
import { Figure } from '../shared/views/Figure';
import { Text, type TextTone } from '../shared/views/Text';
import { radius, spacing } from '../shared/views/theme';
import { manualFoodTotals } from './pickedFoods';
import { SelectedFoodCard } from './SelectedFoodCard';
import type { PickedFoods } from './usePickedFoods';

interface PickedFoodsSheetProps {
  visible: boolean;
  /**
   * Carries the list together with its editing methods, so the cards act on the parent's picks and
   * not on a copy.
   */
  foods: PickedFoods;
  saving: boolean;
  onSave: () => void;
  /**
   * Used both for dismissing the sheet and for the button that goes on adding; neither touches the
   * picks.
   */
  onClose: () => void;
}

/**
 * Typing and leaving the field are separate steps: text goes to `foods.type` on each change, and
 * `foods.commit` follows on blur. `foods.set` takes grams directly. All of them find the food by
 * `entry.key`, not by its position, so removing one doesn't shift the others. Once the last food
 * is gone the sheet stays open, but saving is disabled.
 */
export function PickedFoodsSheet({ visible, foods, saving, onSave, onClose }: PickedFoodsSheetProps) {
  const { picked } = foods;
  const totals = manualFoodTotals(picked);
  // Rounded once and used in both the hint and the first summary, so the two show the same number.
  const calories = Math.round(totals.calories);
  return (
    <Sheet
      visible={visible}
      busy={saving}
      title="已选食物"
      hint={`${picked.length} 项 · ${calories} kcal`}
      closeLabel="关闭已选食物"
      onClose={onClose}
      footer={
        <View style={styles.buttons}>
          <AppButton
            tall
            label="继续添加"
            variant="secondary"
            disabled={saving}
            onPress={onClose}
            style={styles.goOn}
          />
          <AppButton
            tall
            label="保存本餐"
            disabled={!picked.length}
            busy={saving}
            onPress={onSave}
            style={styles.save}
          />
        </View>
      }
    >
      <View style={styles.totals}>
        <Summary label="热量 kcal" value={calories} />
        <Summary label="蛋白质 g" value={toTenth(totals.protein)} tone="protein" />
        <Summary label="碳水 g" value={toTenth(totals.carbs)} tone="carbs" />
        <Summary label="脂肪 g" value={toTenth(totals.fat)} tone="fat" />
      </View>
      <View style={styles.foods}>
        {picked.map((entry) => (
          <SelectedFoodCard
            key={entry.key}
            entry={entry}
            onInput={(text) => foods.type(entry.key, text)}
            onBlur={() => foods.commit(entry.key)}
            onSetWeight={(grams) => foods.set(entry.key, grams)}
            onRemove={() => foods.remove(entry.key)}
          />
        ))}
      </View>
    </Sheet>
  );
}

/**
 * Grouped as one accessible element, so a screen reader speaks label and value together, such as
 * "热量 kcal 520", instead of stopping at the figure and then at its caption.
 */
function Summary({ value, label, tone }: { value: number; label: string; tone?: TextTone }) {
  const palette = usePalette();
  return (
    <View
      accessible
      role="group"
      aria-label={`${label} ${value}`}
      style={[styles.total, { backgroundColor: palette.soft }]}
    >
      <Figure value={value} size={18} tone={tone} />
      <Text size="xs" tone="textSecondary">
        {label}
      </Text>
    </View>
  );
}

/**
 * The two buttons share the width 1 to 1.8, which leaves saving the larger one.
 */
const styles = StyleSheet.create({
  totals: { flexDirection: 'row', gap: spacing.sm },
  total: { flex: 1, alignItems: 'center', paddingVertical: 9, borderRadius: radius.md },
  foods: { gap: spacing.md, paddingVertical: spacing.md },
  buttons: { flexDirection: 'row', gap: spacing.md },
  goOn: { flex: 1 },
  save: { flex: 1.8 },
});
