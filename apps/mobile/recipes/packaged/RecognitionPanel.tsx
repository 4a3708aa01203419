/*
 * Offers the recognition jobs for the chosen photos and shows what came back. The jobs themselves
 * belong to the state handed in; the panel starts them and follows busyWith, taskId and product as
 * they change. A task id brings up the badge, the refill button and the link to the task page,
 * while a product brings up the notice, independently of each other.
 */
import { useNavigation } from '@react-navigation/native';
import type { ExtractedPackagedProduct } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { Badge } from '../../shared/views/Badge';
import { usePalette } from '../../shared/views/ColorScheme';
import { Icon } from '../../shared/views/Icon';
import { Notice } from '../../shared/views/Notice';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import { Touchable } from '../../shared/views/Touchable';
import { OutlineButton } from './OutlineButton';
import type { PackagedFoodState } from './usePackagedFood';

/** What can be read from the photos. */
export function RecognitionPanel({ state }: { state: PackagedFoodState }) {
  const navigation = useNavigation();
  const palette = usePalette();
  const { taskId, busyWith, product } = state;
  // Builds one button for one job. The running job's button shows itself busy, and all of them are
  // disabled as long as any job runs: during 'extract', 'read' is disabled but not busy. The key
  // has to be the value that busyWith takes for that job, or the button never shows its progress.
  const action = (label: string, key: typeof busyWith, onPress: () => void) => (
    <OutlineButton
      small
      label={label}
      busy={busyWith === key}
      disabled={busyWith !== undefined}
      onPress={onPress}
      style={styles.action}
    />
  );
  return (
    <View style={[styles.panel, { backgroundColor: palette.soft }]}>
      <View style={styles.head}>
        <Icon name="sparkle" size={18} color={palette.brandText} />
        <Text strong role="heading" style={styles.title}>
          AI 识别任务
        </Text>
        {taskId ? <Badge large tone="amber" label="有任务" /> : null}
      </View>
      <Text size="sm" tone="textSecondary">
        商品识别适合 1-3 张图；即时营养表会直接回填。
      </Text>
      <View style={styles.actions}>
        {action('提交商品识别', 'extract', state.extract)}
        {action('即时营养表', 'read', state.readNow)}
        {action('后台营养任务', 'submit', state.readLater)}
      </View>
      {taskId ? <View style={styles.actions}>{action('刷新回填', 'refill', state.refill)}</View> : null}
      {product ? <RecognisedNotice product={product} /> : null}
      {taskId ? (
        <Touchable
          label="查看识别任务"
          role="link"
          onPress={() => navigation.navigate('PackagedFoodTaskDetail', { taskId })}
          style={styles.link}
        >
          <Text size="sm" tone="brandText">
            查看识别任务
          </Text>
          <Icon name="caret-right-bold" size={11} color={palette.brandText} />
        </Touchable>
      ) : null}
    </View>
  );
}

/**
 * Sums up the product in one notice, which warns if an intake was tried and didn't end as
 * ingested. Without an intake it stays neutral, as nothing has been refused.
 */
function RecognisedNotice({ product }: { product: ExtractedPackagedProduct }) {
  const { product_name, auto_ingest_result: intake, needs_more_images } = product;
  const ingested = intake?.status === 'ingested';
  // The first text that isn't empty wins: the reason given, then the pictures still needed, then a
  // general request to check. An empty list of pictures joins to an empty string and so falls
  // through to the last one.
  const text = ingested
    ? '已自动入库包装食品库。'
    : intake?.reason || needs_more_images?.join('、') || '请核对字段后保存。';
  return (
    <Notice
      warns={Boolean(intake) && !ingested}
      icon={ingested ? 'check-circle' : undefined}
      title={product_name || '识别结果待核对'}
      text={text}
    />
  );
}

/**
 * The action's radius is half its minimum height, 19 of 38, which gives round ends. The link is 44
 * high for the finger and takes part of that back with a negative margin.
 */
const styles = StyleSheet.create({
  panel: { borderRadius: radius.md, padding: 14, gap: spacing.xs, marginTop: spacing.xs },
  head: { flexDirection: 'row', alignItems: 'center', gap: spacing.sm, minHeight: 26 },
  title: { flex: 1 },
  actions: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm, marginTop: spacing.sm },
  // As wide as their words, so that three fit beside each other.
  action: { flexBasis: 'auto', minHeight: 38, paddingVertical: 8, borderRadius: 19 },
  link: {
    height: 44,
    marginBottom: -spacing.sm,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    gap: 4,
  },
});
