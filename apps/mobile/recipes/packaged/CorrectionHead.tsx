/*
 * Shows the stored product at the top of the correction page. It reads the loaded item and not the
 * form, so edits below don't alter it, and gaps in the record get fallback words.
 */
import type { PackagedFoodItem } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { Card } from '../../shared/views/Card';
import { CardTitle } from '../../shared/views/CardTitle';
import { usePalette } from '../../shared/views/ColorScheme';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import { labelAmount } from './labelFields';

/** The product as the library has it, whatever is typed below. */
export function CorrectionHead({ item }: { item: PackagedFoodItem }) {
  const palette = usePalette();
  // The specification text wins when there is one. Otherwise the net weight is used, so 70 reads
  // as "70g", and a weight without a readable amount as "--g".
  const size = item.spec_text || `${labelAmount(item.net_weight_g) || '--'}g`;
  return (
    <Card style={styles.card}>
      <CardTitle
        icon="package"
        title="包装食品库纠错共建"
        hint="请按包装实物修正信息，并补充图片证据。审核通过后才会更新正式包装食品库。"
      />
      <View style={[styles.stored, { backgroundColor: palette.soft }]}>
        <Text strong>{item.product_name || '当前商品'}</Text>
        <Text size="sm" tone="textSecondary">
          {`当前库内：${item.brand || '未填品牌'} / ${size}`}
        </Text>
      </View>
    </Card>
  );
}

const styles = StyleSheet.create({
  card: { padding: spacing.xl },
  stored: { padding: spacing.md, borderRadius: radius.md },
});
