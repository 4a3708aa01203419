/*
 * Shows the user's own proposals with their review state, and lets the list be fetched again. The
 * query result comes from the screen above, so the button here and the screen's pull gesture
 * refresh the same data. Each item turns its status into a badge and its amounts into rounded
 * text, and shows the reviewer's note if there is one.
 */
import type { FoodNutritionContribution } from '@velmora/client';
import { normalizeNumber, toHundredth } from '@velmora/domain';
import { StyleSheet, View } from 'react-native';
import { Badge } from '../../shared/views/Badge';
import { Card } from '../../shared/views/Card';
import { CardTitle } from '../../shared/views/CardTitle';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { IconButton } from '../../shared/views/IconButton';
import { Bone, EmptyList, LoadFailed, Loading } from '../../shared/views/LoadStates';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import { stateOf } from './standardFood';
import type { useContributions } from './useStandardFood';

/** What became of earlier proposals. */
export function MyContributions({ list }: { list: ReturnType<typeof useContributions> }) {
  // Error and data are checked separately, because a failed refresh can leave earlier data in
  // place: the failure then stands above the old items. The empty text needs a loaded list of
  // length 0, and the bones need neither data nor error, so a refresh of known items doesn't bring
  // the bones back.
  const { data, error, isFetching, refetch } = list;
  return (
    <Card style={styles.card}>
      <CardTitle title="我的贡献" hint="下拉页面可以刷新审核状态">
        <IconButton
          icon="refresh"
          label="刷新贡献记录"
          busy={isFetching}
          disabled={isFetching}
          onPress={() => refetch()}
        />
      </CardTitle>
      {error ? (
        <LoadFailed
          title="没有读到贡献记录"
          error={error}
          retry={{ label: '重试', spoken: '重试加载贡献记录' }}
          onRetry={refetch}
        />
      ) : null}
      {data?.map((item, index) => (
        <Contribution key={item.id} item={item} first={index === 0} />
      ))}
      {data?.length === 0 ? (
        <EmptyList text="还没有标准食物贡献" hint="填写上方信息，提交你的第一条贡献" />
      ) : null}
      {!data && !error ? (
        <Loading label="正在读取贡献记录" style={styles.bones}>
          <Bone style={styles.bone} />
          <Bone style={styles.bone} />
        </Loading>
      ) : null}
    </Card>
  );
}

/**
 * The row is a single accessible element, so its label has to carry the status and note as well as
 * the name. The first row goes without a divider, as the title stands above it.
 */
function Contribution({ item, first }: { item: FoodNutritionContribution; first: boolean }) {
  const palette = usePalette();
  const { canonical_name: name, review_note: note } = item;
  // Label, tone and icon come as one object, which is spread into the badge, while the label is
  // also spoken.
  const state = stateOf(item);
  const shown = (amount: unknown) => toHundredth(normalizeNumber(amount));
  // Worked out once for both the spoken and the visible text, so they can't differ. An egg with
  // 144 that is waiting and has no note is read as “鸡蛋，待审核，每100克 144 千卡”, since the filter drops
  // the empty part with its comma.
  const energy = shown(item.kcal_per_100g);
  return (
    <View
      accessible
      aria-label={[name, state.label, `每100克 ${energy} 千卡`, note].filter(Boolean).join('，')}
      style={[
        styles.item,
        !first && { borderTopWidth: StyleSheet.hairlineWidth, borderColor: palette.divider },
      ]}
    >
      <View style={styles.row}>
        <View style={styles.words}>
          <Text strong numberOfLines={2}>
            {name}
          </Text>
          <Text size="sm" tone="textSecondary">
            {`${energy} kcal · 蛋白质 ${shown(item.protein_per_100g)}g`}
          </Text>
        </View>
        <Badge large {...state} />
      </View>
      {note ? (
        <View style={[styles.note, { backgroundColor: palette.soft }]}>
          <Icon name="info" size={16} color={palette.textSecondary} />
          <Text size="sm" tone="textSecondary" style={styles.words}>
            {note}
          </Text>
        </View>
      ) : null}
    </View>
  );
}

/**
 * The flexible width serves the name beside the badge and the note beside its icon, and makes long
 * text wrap instead of pushing them out.
 */
const styles = StyleSheet.create({
  card: { padding: spacing.xl },
  bones: { gap: spacing.md },
  bone: { height: 44, borderRadius: radius.md },
  item: { paddingVertical: spacing.md, gap: spacing.sm },
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.md },
  words: { flex: 1 },
  note: { flexDirection: 'row', gap: spacing.sm, padding: spacing.md, borderRadius: radius.md },
});
