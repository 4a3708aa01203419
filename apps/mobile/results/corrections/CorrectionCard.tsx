/*
 * A card that invites the person to correct the result; it keeps no state and leaves the opening
 * of the sheet to its caller.
 */
import { StyleSheet, View } from 'react-native';
import { AppButton } from '../../shared/views/AppButton';
import { Card } from '../../shared/views/Card';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';

export function CorrectionCard({ onPress }: { onPress: () => void }) {
  return (
    <Card style={styles.card}>
      <View style={styles.words}>
        <Text strong role="heading">
          识别有误？
        </Text>
        <Text size="sm" tone="textSecondary">
          名称、重量、比例和删除项都可以用于重新分析。
        </Text>
      </View>
      <AppButton label="点击纠错" spoken="打开识别纠错" variant="secondary" onPress={onPress} />
    </Card>
  );
}

/**
 * The words take all the width the button leaves, so long text wraps instead of pushing it out.
 */
const styles = StyleSheet.create({
  card: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: spacing.md,
    padding: spacing.xl,
  },
  words: { flex: 1 },
});
