/*
 * Lists the ingredients of the supplement form and lets the user add, change and delete them. The
 * ingredients live in the form state; this card itself remembers only which of them a nutrient is
 * being picked for. That one value opens the sheet, marks the current choice in it and tells where
 * the picked nutrient goes.
 */
import { SUPPLEMENT_NUTRIENT_OPTIONS } from '@velmora/domain';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Sheet } from '../../shared/overlays/Sheet';
import { AppButton } from '../../shared/views/AppButton';
import { Card } from '../../shared/views/Card';
import { CardTitle } from '../../shared/views/CardTitle';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { ComponentFields } from './ComponentFields';
import { asNutrient, blankIngredient, validComponents } from './supplementForm';
import type { SupplementFormState } from './useSupplementForm';

/** What the label says a serving holds. */
export function ComponentsCard({ state }: { state: SupplementFormState }) {
  // `editComponent` changes one ingredient by its key. Adding and deleting go through `edit` with
  // a function, so that they start from the components it passes in and not from those of this
  // render. The count in the title comes from `validComponents`, so it can be lower than the
  // number of rows.
  const { form, edit, editComponent } = state;
  // Holds the key of an ingredient, not its position, so it still points to the same one when the
  // list changes. `undefined` means that the sheet is closed.
  const [pickingFor, setPickingFor] = useState<number>();
  return (
    <Card style={styles.card}>
      <CardTitle title="标签成分">
        <Text size="sm" tone="textSecondary">{`${validComponents(form.components).length} 项`}</Text>
      </CardTitle>
      <View style={styles.list}>
        {form.components.map((component) => (
          <ComponentFields
            key={component.key}
            component={component}
            onChange={(changes) => editComponent(component.key, changes)}
            onPickNutrient={() => setPickingFor(component.key)}
            onDelete={() =>
              edit(({ components }) => ({
                components: components.filter(({ key }) => key !== component.key),
              }))
            }
          />
        ))}
        <AppButton
          variant="secondary"
          label="添加成分"
          icon={(color) => <Icon name="plus-bold" size={14} color={color} />}
          onPress={() => edit(({ components }) => ({ components: [...components, blankIngredient()] }))}
        />
      </View>
      <NutrientSheet
        visible={pickingFor !== undefined}
        selected={form.components.find(({ key }) => key === pickingFor)?.nutrient_key}
        onClose={() => setPickingFor(undefined)}
        onPick={(option) => {
          // Keys are numbers, so the check is against `undefined`; a plain truth test would also
          // turn away a key of 0.
          if (pickingFor !== undefined) editComponent(pickingFor, asNutrient(option));
          setPickingFor(undefined);
        }}
      />
    </Card>
  );
}

interface NutrientSheetProps {
  visible: boolean;
  /**
   * Key of the nutrient the ingredient has now. Without one no option is ticked.
   */
  selected?: string;
  onClose: () => void;
  onPick: (option: (typeof SUPPLEMENT_NUTRIENT_OPTIONS)[number]) => void;
}

/**
 * Picking reports the whole option, unit included, and leaves closing to the parent. The current
 * option is marked by strong text, a tick and `aria-selected`.
 */
function NutrientSheet({ visible, selected, onClose, onPick }: NutrientSheetProps) {
  const palette = usePalette();
  return (
    <Sheet form visible={visible} title="选择营养素" onClose={onClose}>
      {SUPPLEMENT_NUTRIENT_OPTIONS.map((option, index) => (
        <Touchable
          key={option.key}
          label={`${option.label}，${option.unit}`}
          aria-selected={option.key === selected}
          onPress={() => onPick(option)}
          style={[styles.option, { borderColor: palette.divider }, index === 0 && styles.first]}
        >
          <Text strong={option.key === selected} style={styles.grow}>
            {option.label}
          </Text>
          <Text size="sm" tone="textSecondary">
            {option.unit}
          </Text>
          {option.key === selected ? <Icon name="check" size={16} color={palette.brandText} /> : null}
        </Touchable>
      ))}
    </Sheet>
  );
}

/**
 * Options draw their dividing line on top, and `first` removes it from the top row so that lines
 * appear only between rows.
 */
const styles = StyleSheet.create({
  card: { padding: spacing.xl },
  list: { gap: spacing.md },
  option: {
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.sm,
    borderTopWidth: StyleSheet.hairlineWidth,
  },
  first: { borderTopWidth: 0 },
  grow: { flex: 1 },
});
