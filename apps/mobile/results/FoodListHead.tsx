/*
 * Draws the heading above the food list with the number of foods, and a chip that opens the shared
 * portions through onShare.
 */
import { StyleSheet, View } from 'react-native';
import { Chip } from '../shared/views/Chip';
import { Text } from '../shared/views/Text';
import { spacing } from '../shared/views/theme';

/**
 * The count is written twice: in brackets for the eye, and without them in the aria-label, so that
 * 3 foods are read as 食物明细，3种.
 */
export function FoodListHead({ count, onShare }: { count: number; onShare: () => void }) {
  return (
    <View style={styles.head}>
      <View style={styles.words}>
        <Text size="lg" role="heading" aria-label={`食物明细，${count}种`}>
          食物明细 <Text size="lg" tone="textSecondary" style={styles.count}>{`(${count}种)`}</Text>
        </Text>
        <Text size="sm" tone="textSecondary">
          每种食物可单独调整实际摄入比例
        </Text>
      </View>
      <Chip label="快捷比例" spoken="快捷设置多人分摊比例" onPress={onShare} />
    </View>
  );
}

const styles = StyleSheet.create({
  head: { marginTop: spacing.xl, flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  words: { flex: 1 },
  count: { fontWeight: '400' },
});
