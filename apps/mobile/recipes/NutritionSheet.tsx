/*
 * Edits a recipe's energy and macros as text in a sheet and saves only on request. The draft feeds
 * the fields: typing goes through updateNutritionDraft and leaving a field through tidied, while
 * the changes to send and the micronutrients on show are worked out from recipe and draft in each
 * render. Saving sends the changes, then updates the stored recipe, and only then closes and
 * announces.
 */
import type { Recipe } from '@velmora/client';
import { useState } from 'react';
import { AccessibilityInfo, StyleSheet, View } from 'react-native';
import { apiClient } from '../shared/apiClient';
import { FieldGrid } from '../shared/forms/FieldGrid';
import { NumberField } from '../shared/forms/NumberField';
import { useSaving } from '../shared/forms/useSaving';
import { Sheet } from '../shared/overlays/Sheet';
import { SheetButtons } from '../shared/overlays/SheetButtons';
import { useLast } from '../shared/useLast';
import { Icon } from '../shared/views/Icon';
import { Text } from '../shared/views/Text';
import { spacing } from '../shared/views/theme';
import { MicronutrientCells } from './MicronutrientCells';
import {
  draftMicronutrients,
  draftOf,
  nutritionChanges,
  parseDraftNumber,
  tidied,
  updateNutritionDraft,
  type NutritionField,
} from './nutritionDraft';
import { useRecipeChange } from './recipeQueries';
import { sheetNameOf } from './recipeTexts';

const FIELDS: { field: NutritionField; label: string; unit: string }[] = [
  { field: 'calories', label: '热量', unit: 'kcal' },
  { field: 'protein', label: '蛋白质', unit: 'g' },
  { field: 'carbs', label: '碳水', unit: 'g' },
  { field: 'fat', label: '脂肪', unit: 'g' },
];

interface NutritionSheetProps {
  /** Closed without it. */
  recipe?: Recipe;
  onClose: () => void;
}

/** Corrects the energy and macros of a recipe; its foods follow. */
export function NutritionSheet({ recipe: opened, onClose }: NutritionSheetProps) {
  // The content is drawn from this one, while visibility and saving go by opened. So the sheet can
  // be hidden and still have a recipe to draw.
  const recipe = useLast(opened);
  const { busy, run } = useSaving('保存失败');
  const change = useRecipeChange();
  // The id that the draft was made for, undefined while closed. Closing resets it, so opening the
  // same recipe again starts from its stored figures and drops edits that weren't saved.
  const [openedId, setOpenedId] = useState<string>();
  // Only gives the state its shape until a recipe is opened; the block below then replaces it.
  const [draft, setDraft] = useState(() => draftOf({ id: '' }));
  /** What stood there when the field in use was entered. */
  const [entered, setEntered] = useState(draft);
  // State is set during the render, so React starts over before it draws the fields and no figures
  // of the previous recipe show up. The ids are compared, not the objects: a newly loaded copy of
  // the same recipe leaves the typed text alone. Once openedId is set the condition is false,
  // which ends the repetition.
  if (opened?.id !== openedId) {
    setOpenedId(opened?.id);
    if (opened) {
      setDraft(draftOf(opened));
      setEntered(draftOf(opened));
    }
  }
  // Has to stay below the hooks, since React needs the same ones in the same order in each render.
  if (!recipe) return null;

  // A falsy result means there is nothing to save: it disables the button and also ends save
  // early.
  const changes = nutritionChanges(recipe, draft);
  const micronutrients = draftMicronutrients(recipe, draft);
  const save = () =>
    run(async () => {
      if (!opened || !changes) return;
      const { recipe: stored } = await apiClient.updateRecipe(opened.id, changes);
      // An answer without a recipe keeps what was stored before. If the request throws, this line
      // and the closing are skipped, so the sheet stays open with the draft in it.
      await change(opened.id, (before) => stored ?? before);
      onClose();
      AccessibilityInfo.announceForAccessibility('食谱营养已保存');
    });
  return (
    <Sheet
      visible={opened !== undefined}
      title={sheetNameOf(recipe)}
      hint="修改宏量营养；食材中的微量营养会按热量比例同步。"
      busy={busy}
      onClose={onClose}
      footer={
        <SheetButtons
          onCancel={onClose}
          cancelSpoken="取消营养修改"
          confirm={{
            label: '保存修改',
            spoken: '保存营养修改',
            icon: (color) => <Icon name="pencil" size={16} color={color} />,
            busy,
            disabled: !changes,
            onPress: save,
          }}
        />
      }
    >
      <Text strong role="heading" style={styles.title}>
        宏量营养素
      </Text>
      <FieldGrid>
        {FIELDS.map(({ field, label, unit }) => (
          <NumberField
            key={field}
            label={label}
            aria-label={`${label}，单位${unit}`}
            unit={unit}
            placeholder="0"
            selectTextOnFocus
            editable={!busy}
            value={draft[field]}
            error={parseDraftNumber(draft[field]) === undefined ? '请输入不小于 0 的数字' : undefined}
            onFocus={() => setEntered(draft)}
            onBlur={() => setDraft((now) => tidied(now, field))}
            onChangeText={(text) => setDraft((now) => updateNutritionDraft(now, field, text, entered))}
          />
        ))}
      </FieldGrid>
      {micronutrients.length ? (
        <>
          <Text strong role="heading" style={[styles.title, styles.next]}>
            微量营养素
          </Text>
          <MicronutrientCells sums={micronutrients} columns={2} />
        </>
      ) : null}
      <View style={styles.end} />
    </Sheet>
  );
}

const styles = StyleSheet.create({
  title: { marginTop: spacing.sm, marginBottom: spacing.md },
  next: { marginTop: spacing.xl },
  end: { height: spacing.sm },
});
