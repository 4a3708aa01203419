/*
 * Three cards of the food detail page, for the merchant, the tags and the notes. Each takes the
 * whole food, picks its own fields and draws nothing when they are empty, so the page can place
 * all of them without checking first.
 */
import type { PublicFoodItem } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { Card } from '../../shared/views/Card';
import { CardTitle } from '../../shared/views/CardTitle';
import { usePalette } from '../../shared/views/ColorScheme';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';

export function MerchantCard({ food }: { food: PublicFoodItem }) {
  // Turns null into undefined, so one comparison below covers both. A rating of 0 is kept and
  // reads '0/5'.
  const rating = food.taste_rating ?? undefined;
  // Rows with an empty value are filtered out. A district counts only together with a city: '杭州'
  // and '西湖区' give '杭州 西湖区', while a district alone gives '' and no row.
  const rows = [
    { label: '商家', value: food.merchant_name },
    { label: '地址', value: food.merchant_address },
    { label: '城市', value: [food.city, food.city && food.district].filter(Boolean).join(' ') },
    { label: '口味评分', value: rating === undefined ? '' : `${rating}/5` },
  ].filter(({ value }) => value);
  if (!rows.length) return null;
  // The index is taken after filtering, so whichever row comes first goes without a line above it.
  // The filter also is what allows value! here.
  return (
    <Card style={styles.card}>
      <CardTitle title="商家信息" />
      {rows.map(({ label, value }, index) => (
        <PublicFoodDetailInfoRow key={label} label={label} value={value!} first={index === 0} />
      ))}
    </Card>
  );
}

/**
 * The line is drawn on top of a row, never below, which leaves none after the last.
 */
function PublicFoodDetailInfoRow({ label, value, first }: { label: string; value: string; first: boolean }) {
  const palette = usePalette();
  return (
    <View style={[styles.row, !first && [styles.ruled, { borderColor: palette.divider }]]}>
      <Text tone="textSecondary">{label}</Text>
      <Text style={styles.value}>{value}</Text>
    </View>
  );
}

export function TagsCard({ food: { user_tags: tags } }: { food: PublicFoodItem }) {
  const palette = usePalette();
  // Covers both a missing and an empty list, so no title stands alone.
  if (!tags?.length) return null;
  return (
    <Card style={styles.card}>
      <CardTitle title="标签" />
      <View style={styles.tags}>
        {tags.map((tag) => (
          <View key={tag} style={[styles.tag, { borderColor: palette.line }]}>
            <Text size="sm">{tag}</Text>
          </View>
        ))}
      </View>
    </Card>
  );
}

export function NotesCard({ food: { user_notes: notes } }: { food: PublicFoodItem }) {
  if (!notes) return null;
  return (
    <Card style={styles.card}>
      <CardTitle title="用户评价" />
      <Text>{notes}</Text>
    </Card>
  );
}

/**
 * The value takes the remaining width and wraps there, so a long address doesn't push its label
 * away.
 */
const styles = StyleSheet.create({
  card: { padding: spacing.xl },
  row: { flexDirection: 'row', gap: spacing.lg, paddingVertical: 10 },
  ruled: { borderTopWidth: StyleSheet.hairlineWidth },
  value: { flex: 1, textAlign: 'right' },
  tags: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm },
  tag: {
    height: 30,
    borderRadius: radius.pill,
    borderWidth: 1,
    paddingHorizontal: 12,
    justifyContent: 'center',
  },
});
