/*
 * Puts a title over a row of chips for one filter. The selected value comes from the parent and a
 * press only reports the new one, so the row changes when the parent passes it back.
 */
import { StyleSheet, View } from 'react-native';
import { ChipRow } from '../../shared/forms/ChipRow';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';

interface PetLabFilterRowProps {
  title: string;
  value: string;
  /**
   * Handed to ChipRow with value renamed to key; onChange receives that same string.
   */
  options: { value: string; label: string }[];
  onChange: (value: string) => void;
}

export const PetLabFilterRow = ({ title, value, options, onChange }: PetLabFilterRowProps) => (
  <View style={styles.row}>
    <Text size="sm" tone="textSecondary">
      {title}
    </Text>
    <ChipRow
      label={title}
      inset={spacing.xl}
      selected={value}
      options={options.map((option) => ({ key: option.value, label: option.label }))}
      onSelect={onChange}
    />
  </View>
);

const styles = StyleSheet.create({ row: { marginTop: spacing.sm } });
