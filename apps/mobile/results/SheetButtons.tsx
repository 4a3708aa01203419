import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { AppButton } from '../shared/AppButton';
import { spacing } from '../shared/theme';

/** The way out of a sheet beside the button that does something. */
export function SheetButtons({ onCancel, children }: { onCancel: () => void; children?: ReactNode }) {
  return (
    <View style={styles.row}>
      <AppButton tall label="取消" variant="secondary" onPress={onCancel} style={styles.cancel} />
      {children}
    </View>
  );
}

const styles = StyleSheet.create({ row: { flexDirection: 'row', gap: spacing.md }, cancel: { flex: 1 } });
