/*
 * Draws a caption and a row of number inputs that together edit one array of strings. Input is
 * passed through `digitsText`, and a new array goes to `onChange`; whether the numbers make sense
 * is left to the caller.
 */
import { digitsText } from '@velmora/domain';
import { StyleSheet, View } from 'react-native';
import { TextField } from '../../../shared/forms/TextField';
import { Text } from '../../../shared/views/Text';
import { spacing } from '../../../shared/views/theme';

interface NumberFieldsProps {
  caption: string;
  fields: { unit: string; maxLength: number }[];
  /**
   * Matched to `fields` by index. It needs an entry, even an empty one, for each field, since the
   * new array is mapped from this one and can't grow.
   */
  values: string[];
  /**
   * Gets the whole array, with one entry replaced.
   */
  onChange: (values: string[]) => void;
}

/** Whole numbers side by side, each with its unit: a date, or hours. */
export const NumberFields = ({ caption, fields, values, onChange }: NumberFieldsProps) => (
  <>
    <Text size="sm" tone="textSecondary" style={styles.caption}>
      {caption}
    </Text>
    <View style={styles.row}>
      {fields.map(({ unit, maxLength }, index) => (
        <TextField
          key={unit}
          aria-label={unit}
          keyboardType="number-pad"
          selectTextOnFocus
          maxLength={maxLength}
          value={values[index]}
          onChangeText={(text) =>
            onChange(values.map((value, at) => (at === index ? digitsText(text) : value)))
          }
          after={<Text tone="textSecondary">{unit}</Text>}
          style={{ flex: maxLength + 1 }}
        />
      ))}
    </View>
  </>
);

const styles = StyleSheet.create({
  caption: { marginTop: spacing.sm, marginBottom: 6 },
  row: { flexDirection: 'row', gap: spacing.sm },
});
