/*
 * Shows a switch and, while it is on, a number field for each nutrient in the shared list. The
 * amounts live with the parent as typed text. Only the keys of fields the user has already left
 * are kept here, and they decide which mistakes are shown.
 */
import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { FieldGrid } from '../../shared/forms/FieldGrid';
import { NumberField } from '../../shared/forms/NumberField';
import { Toggle } from '../../shared/forms/Toggle';
import { Card } from '../../shared/views/Card';
import { CardTitle } from '../../shared/views/CardTitle';
import { spacing } from '../../shared/views/theme';
import {
  CIRCLE_POST_NUTRITION_FIELDS,
  type CirclePostForm,
  nutritionError,
  type NutritionKey,
} from './circlePostForm';

interface NutritionCardProps extends Pick<CirclePostForm, 'nutritionEnabled' | 'nutrition'> {
  onChange: (changes: Partial<CirclePostForm>) => void;
  locked: boolean;
}

/**
 * Switching off changes `nutritionEnabled` alone, so the amounts are hidden, not cleared, and are
 * there again when it is switched on.
 */
export function NutritionCard({ nutritionEnabled, nutrition, onChange, locked }: NutritionCardProps) {
  // Nobody is told of a mistake while still typing; what a draft brings along was typed before.
  const [left, setLeft] = useState(
    () => Object.keys(nutrition).filter((key) => nutrition[key as NutritionKey]) as NutritionKey[],
  );
  return (
    <Card style={[styles.card, nutritionEnabled && styles.open]}>
      <CardTitle title="营养信息" hint="选填，展示在动态卡片">
        <Toggle
          label="展示营养信息"
          on={nutritionEnabled}
          disabled={locked}
          onChange={(on) => onChange({ nutritionEnabled: on })}
        />
      </CardTitle>
      {nutritionEnabled ? (
        <FieldGrid>
          {CIRCLE_POST_NUTRITION_FIELDS.map((field) => {
            // A change sends the whole `nutrition` object with one key replaced; without the
            // spread the other seven amounts would be lost. Typing 20001 as energy shows nothing
            // at first, then 热量不能超过 20000kcal on leaving the field, and from then on the message
            // follows each keystroke. A key may enter `left` more than once, which is harmless
            // because it is only searched.
            const { key, label, unit, most } = field;
            return (
              <NumberField
                key={key}
                label={label}
                aria-label={`${label}，单位${unit}`}
                accessibilityHint={`最大值 ${most}`}
                placeholder="0"
                unit={unit}
                editable={!locked}
                value={nutrition[key]}
                onChangeText={(text) => onChange({ nutrition: { ...nutrition, [key]: text } })}
                onBlur={() => setLeft((keys) => [...keys, key])}
                error={left.includes(key) ? nutritionError(field, nutrition[key]) : undefined}
              />
            );
          })}
        </FieldGrid>
      ) : null}
    </Card>
  );
}

/**
 * `open` comes after `card` in the style list, so its larger bottom padding wins while the fields
 * are shown.
 */
const styles = StyleSheet.create({
  card: { padding: spacing.xl, paddingBottom: spacing.sm },
  open: { paddingBottom: spacing.xl },
});
