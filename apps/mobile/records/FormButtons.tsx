import { StyleSheet, View } from 'react-native';
import { AppButton, type AppButtonProps } from '../shared/AppButton';
import { spacing } from '../shared/theme';

interface FormButtonsProps {
  onCancel: () => void;
  /** What a screen reader says for "取消". */
  cancelSpoken: string;
  /** The button that does what the sheet is for. */
  confirm: AppButtonProps;
}

/** The end of a sheet with something to fill in or to choose. */
export const FormButtons = ({ onCancel, cancelSpoken, confirm }: FormButtonsProps) => (
  <View style={styles.row}>
    <AppButton
      tall
      label="取消"
      spoken={cancelSpoken}
      variant="plain"
      disabled={confirm.loading}
      onPress={onCancel}
      style={styles.cancel}
    />
    <AppButton tall {...confirm} style={styles.confirm} />
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.md },
  cancel: { flex: 1 },
  confirm: { flex: 1.77 },
});
