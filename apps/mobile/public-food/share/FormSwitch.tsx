/*
 * Puts a label and a Toggle in one row and names the Toggle with the same text; the state stays
 * with the parent, which may even pass a fixed `on`, as AboutCard and DishCard do.
 */
import { StyleSheet, View } from 'react-native';
import { Toggle } from '../../shared/forms/Toggle';
import { Text } from '../../shared/views/Text';

interface FormSwitchProps {
  label: string;
  on: boolean;
  onChange: (on: boolean) => void;
}

export function FormSwitch({ label, on, onChange }: FormSwitchProps) {
  return (
    <View style={styles.row}>
      <Text style={styles.label}>{label}</Text>
      <Toggle label={label} on={on} onChange={onChange} />
    </View>
  );
}

const styles = StyleSheet.create({
  row: { minHeight: 44, flexDirection: 'row', alignItems: 'center' },
  label: { flex: 1 },
});
