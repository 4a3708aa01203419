import { StyleSheet, View } from 'react-native';
import { AppButton, type AppButtonProps } from '../views/AppButton';
import { spacing } from '../views/theme';

interface SheetButtonsProps {
  onCancel: () => void;
  /** What a screen reader says for "取消". */
  cancelSpoken?: string;
  /** In a long form only the button that saves stands out. */
  quiet?: boolean;
  /** Something else in the sheet is at work. */
  busy?: boolean;
  /** The button that does what the sheet is for. */
  confirm?: AppButtonProps;
}

/** The end of a sheet with something to fill in or to choose. */
export const SheetButtons = ({ onCancel, cancelSpoken, quiet, busy, confirm }: SheetButtonsProps) => (
  <View style={styles.row}>
    <AppButton
      tall
      label="取消"
      spoken={cancelSpoken}
      variant={quiet ? 'plain' : 'secondary'}
      disabled={busy || confirm?.busy}
      onPress={onCancel}
      style={styles.cancel}
    />
    {confirm ? <AppButton tall {...confirm} style={styles.confirm} /> : null}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: spacing.md },
  cancel: { flex: 1 },
  confirm: { flex: 1.6 },
});
