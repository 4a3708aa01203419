import { StyleSheet, View } from 'react-native';
import { AppButton } from '../../shared/AppButton';
import { Text } from '../../shared/Text';
import { spacing } from '../../shared/theme';

export function NoSuggestions({ failed, onRetry }: { failed: boolean; onRetry: () => void }) {
  return (
    <View role={failed ? 'alert' : undefined} style={styles.state}>
      <Text size="sm" tone="textSecondary" style={styles.text}>
        {failed ? '餐食读取失败，请重试' : '暂时没找到合适的餐食。可以先记录几餐，或完善校园档案。'}
      </Text>
      <AppButton label="重试" variant="secondary" onPress={onRetry} style={styles.button} />
    </View>
  );
}

const styles = StyleSheet.create({
  state: { alignItems: 'center', gap: spacing.md, paddingVertical: spacing.sm },
  text: { textAlign: 'center', maxWidth: 260 },
  button: { minWidth: 120 },
});
