/*
 * Loads one packaged food and lets the user propose corrections to it with evidence photos. The
 * screen settles loading, failure and missing records first, and mounts the form only once an item
 * is there. The form then makes one correction state and hands it to the cards, so reason, photos,
 * product and nutrition are submitted together from the bottom bar.
 */
import { useQuery } from '@tanstack/react-query';
import type { PackagedFoodItem } from '@velmora/client';
import { StyleSheet, View } from 'react-native';
import { apiClient } from '../../shared/apiClient';
import { userFacingErrorMessage } from '../../shared/errorTexts';
import { FormBones } from '../../shared/forms/FormBones';
import { FormScroll } from '../../shared/forms/FormScroll';
import { TextField } from '../../shared/forms/TextField';
import type { ScreenProps } from '../../shared/navigation/routes';
import { AppButton } from '../../shared/views/AppButton';
import { BottomBar, bottomBarRoom } from '../../shared/views/BottomBar';
import { Card } from '../../shared/views/Card';
import { CardTitle } from '../../shared/views/CardTitle';
import { Chip } from '../../shared/views/Chip';
import { LoadFailed } from '../../shared/views/LoadStates';
import { Text } from '../../shared/views/Text';
import { spacing } from '../../shared/views/theme';
import { EvidencePhotos } from '../EvidencePhotos';
import { MOST_EVIDENCE } from '../useEvidence';
import { CorrectedNutrition } from './CorrectedNutrition';
import { CorrectedProduct } from './CorrectedProduct';
import { CORRECTION_REASONS } from './correctionForm';
import { CorrectionHead } from './CorrectionHead';
import { useCorrection, type CorrectionState } from './useCorrection';

export default function PackagedFoodCorrectionScreen({ route }: ScreenProps<'PackagedFoodCorrection'>) {
  // The id may be missing or a number: 12 becomes "12", and a missing one becomes empty, which
  // keeps the query from running.
  const id = String(route.params?.packagedFoodId ?? '').trim();
  // An infinite staleTime stops automatic refetches while the page is open, and a gcTime of 0
  // drops the item once the page is gone, so the next visit reads it again.
  const { data, error, isFetching, refetch } = useQuery({
    queryKey: ['packaged', 'item', id],
    // A query function must not return undefined, so a missing item becomes null and ends in the
    // "not found" text instead of an error.
    queryFn: async () => (await apiClient.getPackagedFoodItem(id)) ?? null,
    enabled: id !== '',
    // What is being typed must not begin with a label of last week, nor be replaced by a newer one.
    staleTime: Infinity,
    gcTime: 0,
  });
  // Checked before loading and errors, so that neither can unmount a form being filled in. The key
  // gives another item a fresh form instead of the values typed for the last one.
  if (data) return <CorrectionForm key={data.id} item={data} />;
  // Covers a retry as well, as that fetches again after a failure. Without an id nothing loads,
  // and the page goes on to the message.
  if (id && isFetching) return <FormBones label="正在读取包装食品" />;
  // The order tells three cases apart: the request failed, it succeeded without an item, or there
  // was no id to ask for.
  const reason = error
    ? userFacingErrorMessage(error, '暂时无法读取这条包装食品，请稍后重试。')
    : id
      ? '没有找到这条包装食品。'
      : '缺少包装食品 ID，无法发起纠错。';
  return (
    <View style={styles.page}>
      <Card>
        <LoadFailed
          title="无法打开纠错页面"
          icon="warning"
          error={error}
          hint={reason}
          retry={{ label: '重试', spoken: '重新加载包装食品' }}
          onRetry={refetch}
        />
      </Card>
    </View>
  );
}

/**
 * Kept apart from the screen because useCorrection needs an item, and a hook can't be called only
 * after loading has finished.
 */
function CorrectionForm({ item }: { item: PackagedFoodItem }) {
  const state = useCorrection(item);
  // The two states differ: busy locks the photos and shows on the button, while uploading disables
  // the button and changes its label until the photos are there.
  const { evidence, busy } = state;
  return (
    <>
      <FormScroll contentContainerStyle={styles.page}>
        <CorrectionHead item={item} />
        <ReasonCard state={state} />
        <Card style={styles.card}>
          <CardTitle
            title={`证据图片（${evidence.photos.length}/${MOST_EVIDENCE}）`}
            hint="默认带上当前商品原始入库图片；可补拍包装正面、营养表或配料表。"
          />
          <EvidencePhotos
            evidence={evidence}
            what="补充证据图片"
            addSpoken="添加包装纠错证据图片"
            error={state.problemOf('evidence')}
            disabled={busy}
            advice="建议优先拍包装正面、营养表和配料表。"
            camera="使用相机拍摄当前包装"
          />
        </Card>
        <CorrectedProduct state={state} />
        <CorrectedNutrition state={state} />
      </FormScroll>
      <BottomBar>
        <View style={styles.submit}>
          {state.firstProblem ? (
            <Text size="xs" tone="over" style={styles.problem}>
              {state.firstProblem}
            </Text>
          ) : null}
          <AppButton
            tall
            label={evidence.uploading ? '图片上传完成后可提交' : '提交纠错提案'}
            spoken="提交包装食品纠错提案"
            busy={busy}
            disabled={evidence.uploading}
            onPress={state.submit}
          />
        </View>
      </BottomBar>
    </>
  );
}

/**
 * Binds the reason and the comment to the objection, which is kept apart from the corrected form
 * values. Each edit passes on only its own key.
 */
function ReasonCard({ state: { objection, object, leave, problemOf } }: { state: CorrectionState }) {
  // Here this only adds the asterisk to the label; whether the comment has a problem is up to
  // problemOf.
  const needsWords = objection.reasonType === 'other';
  return (
    <Card style={styles.card}>
      <CardTitle title="问题类型" />
      <View role="radiogroup" aria-label="问题类型" style={styles.chips}>
        {CORRECTION_REASONS.map(({ value, label }) => (
          <Chip
            radio
            key={value}
            label={label}
            on={objection.reasonType === value}
            onPress={() => object({ reasonType: value })}
          />
        ))}
      </View>
      <TextField
        multiline
        counted
        maxLength={300}
        label={needsWords ? '问题说明 *' : '问题说明'}
        placeholder="补充说明你改了什么，证据来自哪张包装图。"
        value={objection.comment}
        error={problemOf('comment')}
        onChangeText={(comment) => object({ comment })}
        onBlur={() => leave('comment')}
      />
    </Card>
  );
}

/**
 * The page style serves both the form and the failure view. Its own top and bottom padding
 * override the general one, and the bottom leaves room for the bar, so the last card can be
 * scrolled clear of it.
 */
const styles = StyleSheet.create({
  page: { padding: spacing.lg, paddingTop: spacing.md, paddingBottom: bottomBarRoom, gap: spacing.md },
  card: { padding: spacing.xl },
  chips: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm, marginBottom: spacing.lg },
  submit: { flex: 1, gap: spacing.sm },
  problem: { textAlign: 'center' },
});
