/*
 * Edits a reusable library food whose nutrients are given per 100 g. The component is controlled:
 * the parent owns the draft, receives each edit as a partial change and does the saving, while
 * only the folded state of the extra nutrients is kept here. The picture preview is derived from
 * the typed URLs on every render. Clearing goes through the same change callback as typing, so the
 * parent needs no separate path for it.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { FoodPicture } from '../shared/food/FoodPicture';
import { FieldGrid } from '../shared/forms/FieldGrid';
import { NumberField } from '../shared/forms/NumberField';
import { TextField } from '../shared/forms/TextField';
import { Toggle } from '../shared/forms/Toggle';
import { Card } from '../shared/views/Card';
import { Chip } from '../shared/views/Chip';
import { usePalette } from '../shared/views/ColorScheme';
import { Icon } from '../shared/views/Icon';
import { Text } from '../shared/views/Text';
import { radius, spacing } from '../shared/views/theme';
import { Touchable } from '../shared/views/Touchable';
import { FoodFormButtons, FoodFormHead, MoreFields } from './FoodFormParts';
import { CUSTOM_FOOD_LABEL_BASES } from './labelFood';
import { EMPTY_DRAFT, splitImageUrls, type FoodDraft } from './libraryFood';
import { manualFoodImageUri } from './manualFood';

interface LibraryFoodFormProps {
  /**
   * The values of the inputs are text, including portion and nutrients, so unfinished input can be
   * shown again exactly as typed.
   */
  draft: FoodDraft;
  /**
   * Passed on as the busy state of the buttons; the inputs themselves don't depend on it.
   */
  saving: boolean;
  /**
   * Receives only the fields that changed, so the parent has to merge them into the draft.
   * Replacing the draft with them would lose the rest.
   */
  onChange: (changes: Partial<FoodDraft>) => void;
  onSave: () => void;
  onClose: () => void;
}

/**
 * These names must be keys of `FoodDraft` with text values, as `nutrient` uses them both to read
 * the draft and to build the change.
 */
type Nutrient = 'calories' | 'protein' | 'carbs' | 'fat' | 'fiber' | 'sugar' | 'sodium';

/** A food by what 100 g of it hold. */
export function LibraryFoodForm({ draft, saving, onChange, onSave, onClose }: LibraryFoodFormProps) {
  const palette = usePalette();
  // Not part of the draft, so clearing the form leaves the section open or folded as it was.
  const [more, setMore] = useState(false);
  // The text field may hold several URLs, but only the first is previewed. With an empty list the
  // index gives undefined, and when no usable URI results the placeholder icon is drawn instead.
  const picture = manualFoodImageUri({ image_path: splitImageUrls(draft.images)[0] });
  // The computed key ties an input to one nutrient: typing "12" under protein sends `{ protein:
  // '12' }`. The label gets the "/100g" ending here, so callers pass just name and unit.
  const nutrient = (field: Nutrient, label: string) => (
    <NumberField
      label={`${label}/100g`}
      placeholder="可选"
      value={draft[field]}
      onChangeText={(text) => onChange({ [field]: text })}
    />
  );
  // The share row can be tapped anywhere, yet it is hidden from assistive technology and the tab
  // order, because the `Toggle` inside already offers the same switch under the same label.
  // Without that, the switch would be met twice. The row inverts the current value, while the
  // toggle passes its new one.
  return (
    <Card style={styles.form}>
      <FoodFormHead line="不拍照，不走 AI，填一次后下次可复用" onClose={onClose} />
      <View style={styles.picture}>
        {picture ? (
          <FoodPicture uri={picture} name={draft.name} />
        ) : (
          <View style={[styles.noPicture, { backgroundColor: palette.soft }]}>
            <Icon name="image-plus" size={22} color={palette.hint} />
          </View>
        )}
        <TextField
          label="食物图片"
          placeholder="图片 URL，可留空"
          autoCapitalize="none"
          autoCorrect={false}
          value={draft.images}
          onChangeText={(images) => onChange({ images })}
          style={styles.grow}
        />
      </View>
      <TextField
        label="名称"
        placeholder="例如 家里卤牛肉"
        value={draft.name}
        onChangeText={(name) => onChange({ name })}
      />
      <FieldGrid>
        <NumberField
          label="默认份量 g"
          value={draft.portion}
          onChangeText={(portion) => onChange({ portion })}
        />
        <TextField
          label="份量说明"
          placeholder="如 一碗"
          value={draft.portionNote}
          onChangeText={(portionNote) => onChange({ portionNote })}
        />
      </FieldGrid>
      <View role="radiogroup" aria-label="默认份量" style={styles.chips}>
        {CUSTOM_FOOD_LABEL_BASES.map((grams) => (
          <Chip
            key={grams}
            radio
            ticked
            label={`每 ${grams}g`}
            on={draft.portion === String(grams)}
            onPress={() => onChange({ portion: String(grams) })}
          />
        ))}
      </View>
      <FieldGrid>
        {nutrient('calories', '热量 kcal')}
        {nutrient('protein', '蛋白质 g')}
        {nutrient('carbs', '碳水 g')}
        {nutrient('fat', '脂肪 g')}
      </FieldGrid>
      <MoreFields open={more} onToggle={() => setMore(!more)}>
        <FieldGrid>
          {nutrient('fiber', '膳食纤维 g')}
          {nutrient('sugar', '糖 g')}
          {nutrient('sodium', '钠 mg')}
        </FieldGrid>
      </MoreFields>
      <Touchable
        accessible={false}
        role="none"
        tabIndex={-1}
        onPress={() => onChange({ share: !draft.share })}
        style={styles.share}
      >
        <View style={styles.grow}>
          <Text>贡献到公共临时库</Text>
          <Text size="sm" tone="textSecondary">
            审核通过后可给大家复用
          </Text>
        </View>
        <Toggle label="贡献到公共临时库" on={draft.share} onChange={(share) => onChange({ share })} />
      </Touchable>
      <FoodFormButtons busy={saving} onClear={() => onChange(EMPTY_DRAFT)} onDone={onSave} />
    </Card>
  );
}

/**
 * The picture row aligns at the bottom so that the preview stands level with the input rather than
 * with the label above it.
 */
const styles = StyleSheet.create({
  form: { padding: spacing.lg, gap: spacing.md },
  picture: { flexDirection: 'row', alignItems: 'flex-end', gap: spacing.md },
  noPicture: {
    width: 56,
    height: 56,
    borderRadius: radius.md,
    alignItems: 'center',
    justifyContent: 'center',
  },
  grow: { flex: 1 },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
  share: { minHeight: 48, flexDirection: 'row', alignItems: 'center', gap: spacing.md },
});
