/*
 * Shows the form fields for a supplement's name, brand, label serving and servings per intake,
 * with a sentence below that previews the dose. It keeps no state: each keystroke goes to `edit`
 * as a change of one field, and the new text comes back through `form`.
 */
import { StyleSheet } from 'react-native';
import { FieldGrid } from '../../shared/forms/FieldGrid';
import { NumberField } from '../../shared/forms/NumberField';
import { TextField } from '../../shared/forms/TextField';
import { servingText } from '../../shared/supplements/supplementTexts';
import { Card } from '../../shared/views/Card';
import { CardTitle } from '../../shared/views/CardTitle';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import type { SupplementFormState } from './useSupplementForm';

export function BasicsCard({ state: { form, edit } }: { state: SupplementFormState }) {
  // `servings` stays text while it is typed, and only the preview turns it into a number. "0.5"
  // gives 0.5 and shows the serving text; an empty field gives 0 and unreadable text gives NaN,
  // and since neither is above 0 a dash appears instead.
  const { name, brand, servings, servingLabel } = form;
  return (
    <Card style={styles.card}>
      <CardTitle title="基本信息" />
      <FieldGrid>
        <TextField
          label="名称"
          placeholder="如：甘氨酸镁"
          maxLength={100}
          value={name}
          onChangeText={(text) => edit({ name: text })}
        />
        <TextField
          label="品牌"
          placeholder="选填"
          maxLength={100}
          value={brand}
          onChangeText={(text) => edit({ brand: text })}
        />
        <TextField
          label="标签每份"
          placeholder="如：2粒 / 1勺"
          maxLength={40}
          value={servingLabel}
          onChangeText={(text) => edit({ servingLabel: text })}
        />
        <NumberField
          label="每次服用"
          aria-label="每次服用份数"
          placeholder="如：0.5 / 1 / 2"
          unit="份"
          value={servings}
          onChangeText={(text) => edit({ servings: text })}
        />
      </FieldGrid>
      <Text size="sm" tone="textSecondary" style={styles.dose}>
        快速记录将按每次{' '}
        <Text size="sm" strong>
          {Number(servings) > 0 ? servingText(servings, servingLabel) : '—'}
        </Text>{' '}
        计入营养统计
      </Text>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: spacing.xl },
  dose: { marginTop: spacing.md },
});
