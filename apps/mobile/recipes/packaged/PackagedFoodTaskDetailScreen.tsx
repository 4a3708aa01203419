/*
 * Loads one recognition task by the id in the route and shows how far it is, its photos, its
 * findings and the next step. The screen owns the query and chooses between page, error and
 * placeholder; TaskPage gets the loaded task along with the query, for refreshing and for
 * reporting failures. Two facts steer the page: whether the task still runs, and whether it has a
 * product. A product that is already linked to the library leads to a correction, one that isn't
 * leads back to the edit form.
 */
import { useNavigation } from '@react-navigation/native';
import type { PackagedProductExtractTask } from '@velmora/client';
import { isRunning } from '@velmora/domain/isRunning';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { apiClient } from '../../shared/apiClient';
import { formatDateTime } from '../../shared/dateTexts';
import { userFacingMessage } from '../../shared/errorTexts';
import { useFailureAlert } from '../../shared/forms/useFailureAlert';
import type { ScreenProps } from '../../shared/navigation/routes';
import { useScreenQuery } from '../../shared/queries';
import { useNow } from '../../shared/useClock';
import { AppButton } from '../../shared/views/AppButton';
import { Badge } from '../../shared/views/Badge';
import { Card } from '../../shared/views/Card';
import { CardTitle } from '../../shared/views/CardTitle';
import { usePalette } from '../../shared/views/ColorScheme';
import { Bone, LoadFailed, Loading } from '../../shared/views/LoadStates';
import { Refresh } from '../../shared/views/Refresh';
import { Text } from '../../shared/views/Text';
import { radius, spacing } from '../../shared/views/theme';
import { usePull } from '../../shared/views/usePull';
import { OutlineButton } from './OutlineButton';
import { PackageHead } from './PackageHead';
import { PackagePhotoSlot } from './PackagePhotoSlot';
import { ProductFindings } from './ProductFindings';
import { linkedProduct, picturesOf, stateText, stateTone, typeText, UNREADABLE_PACKAGE } from './taskTexts';

/** What came of the photos of a packet, and where to go from there. */
export default function PackagedFoodTaskDetailScreen({ route }: ScreenProps<'PackagedFoodTaskDetail'>) {
  const { taskId } = route.params;
  // The id is part of the key, so each task has a cache entry of its own and one task's result
  // isn't shown for another.
  const load = useScreenQuery({
    queryKey: ['packaged', 'task', taskId],
    queryFn: () => apiClient.getPackagedProductExtractTask(taskId),
  });
  // Pulling down runs the same refetch as the refresh buttons and the retry button.
  const pull = usePull(load.refetch);
  // The task is tested before the error. When a later refresh fails, the page that was already
  // loaded stays, and the full error card appears just when there is nothing to show.
  const { data: task, error } = load;
  return (
    <ScrollView
      refreshControl={<Refresh {...pull} />}
      showsVerticalScrollIndicator={false}
      contentContainerStyle={styles.page}
    >
      {task ? (
        <TaskPage task={task} load={load} />
      ) : error ? (
        <Card>
          <LoadFailed title="获取任务失败" error={error} onRetry={load.refetch} />
        </Card>
      ) : (
        <Loading label="正在获取识别任务" style={styles.bones}>
          <Bone style={styles.titleBone} />
          <Bone style={{ width: '62%' }} />
          <Bone style={styles.cardBone} />
          <Bone style={styles.cardBone} />
        </Loading>
      )}
    </ScrollView>
  );
}

interface TaskPageProps {
  /**
   * Passed beside load because load.data may be undefined by its type, while the screen has
   * already checked that there is a task.
   */
  task: PackagedProductExtractTask;
  /**
   * A slice of the query result. The page itself uses isFetching and refetch, and the whole slice
   * goes to useFailureAlert.
   */
  load: Pick<
    ReturnType<typeof useScreenQuery<PackagedProductExtractTask>>,
    'data' | 'error' | 'errorUpdatedAt' | 'isFetching' | 'refetch'
  >;
}

function TaskPage({ task, load }: TaskPageProps) {
  const navigation = useNavigation();
  const palette = usePalette();
  // Failures of a refresh are handed over here, because the screen shows no error card once a task
  // is loaded.
  useFailureAlert('获取任务失败', load);
  const product = task.packaged_product;
  const running = isRunning(task.status);
  const pictures = picturesOf(task);
  // Decides the wording of both product buttons, the hint and the target of goOn, so these can't
  // disagree.
  const linked = linkedProduct(product);
  // Stands in for a missing or empty product name: with two photos it counts them, without photos
  // it is a general title.
  const title = pictures.length ? `包装照片 ${pictures.length} 张` : '包装识别任务';

  // Offered just when there is a product. A linked one opens the correction with the library id;
  // otherwise the edit form gets the task id, from which it can take up the result.
  const goOn = () =>
    linked
      ? navigation.navigate('PackagedFoodCorrection', { packagedFoodId: linked })
      : navigation.navigate('PackagedFoodEdit', { taskId: task.id });
  // Goes without a taskId, unlike goOn, so the form isn't tied to this task. Its buttons are left
  // out while the task runs.
  const uploadAgain = () => navigation.navigate('PackagedFoodEdit');
  // Calls refetch without arguments, whatever the button passes to its handler.
  const refresh = () => load.refetch();

  // The product is asked about first, so a result that is already there sets the hint even if the
  // status still counts as running. Without a product, a running task asks for patience and a
  // finished one for better photos.
  const next = product
    ? linked
      ? '结果已关联包装食品库，如信息有误可提交带证据的纠错提案。'
      : '用识别结果回填表单，核对后保存入库。'
    : running
      ? '后台识别完成后会生成可回填的结构化结果。'
      : '可返回重新上传更清晰的包装图或营养成分表。';
  // The photo row has three places of equal width and leaves the unused ones empty, so two photos
  // take a third each instead of growing to halves. A fourth would be counted in the badge and
  // titles but not drawn.
  return (
    <>
      <PackageHead
        kicker="零食上传任务"
        title={product?.product_name || title}
        text={formatDateTime(task.created_at, useNow()) || '任务创建时间待同步'}
      >
        <View style={styles.badges}>
          <Badge large tone={stateTone(task)} label={stateText(task.status)} />
          <Badge large label={typeText(task.task_type)} />
          <Badge large label={`${pictures.length} 张图`} />
        </View>
        <View style={styles.buttons}>
          <OutlineButton label="刷新" busy={load.isFetching} onPress={refresh} />
          {running ? null : <OutlineButton label="重新上传" onPress={uploadAgain} />}
          {product ? <OutlineButton label={linked ? '发起纠错' : '补充入库'} onPress={goOn} /> : null}
        </View>
      </PackageHead>

      <Card style={styles.card}>
        <CardTitle
          title={pictures.length ? `上传图片 ${pictures.length} 张` : '上传图片'}
          hint="用于识别商品包装、净含量和营养成分表。"
        >
          <Badge large tone={stateTone(task)} label={stateText(task.status)} />
        </CardTitle>
        {pictures.length ? (
          <View style={styles.pictures}>
            {[0, 1, 2].map((place) => (
              <View key={place} style={styles.grow}>
                {pictures[place] ? (
                  <PackagePhotoSlot label={`图片 ${place + 1}`} uri={pictures[place]} />
                ) : null}
              </View>
            ))}
          </View>
        ) : (
          <Text size="sm" tone="textSecondary">
            暂无图片信息
          </Text>
        )}
      </Card>

      {product ? (
        <ProductFindings product={product} error={task.error_message} />
      ) : (
        <Card style={[styles.card, styles.titleOnly]}>
          <CardTitle
            title={running ? '任务仍在处理' : '暂无结构化结果'}
            hint={
              running
                ? '下拉刷新即可查看最新进度。'
                : userFacingMessage(task.error_message, UNREADABLE_PACKAGE)
            }
          >
            {running ? (
              <ActivityIndicator color={palette.brand} />
            ) : (
              <Badge large tone="red" label="未完成" />
            )}
          </CardTitle>
        </Card>
      )}

      <Card style={styles.card}>
        <CardTitle title="下一步" hint={next} />
        <View style={styles.buttons}>
          <OutlineButton label="刷新结果" disabled={load.isFetching} onPress={refresh} />
          {running ? null : <OutlineButton label="重新上传" spoken="重新上传包装图" onPress={uploadAgain} />}
          {product ? (
            <AppButton label={linked ? '发起纠错' : '用结果补库'} onPress={goOn} style={styles.main} />
          ) : null}
        </View>
      </Card>

      <Card style={styles.card}>
        <CardTitle title="原始 OCR 摘要" />
        <View style={[styles.words, { backgroundColor: palette.soft }]}>
          <Text size="sm" tone="textSecondary" selectable>
            {product?.ocr_raw_text || '暂无 OCR 文本'}
          </Text>
        </View>
      </Card>
    </>
  );
}

/**
 * The main button has a basis of the full width, so in the wrapping row it takes a line of its own
 * below the outline buttons.
 */
const styles = StyleSheet.create({
  page: { padding: spacing.lg, paddingTop: spacing.md, paddingBottom: spacing.xl, gap: spacing.md },
  card: { padding: spacing.xl },
  titleOnly: { paddingBottom: spacing.sm },
  badges: { flexDirection: 'row', flexWrap: 'wrap', gap: 6, marginTop: spacing.sm },
  buttons: { flexDirection: 'row', flexWrap: 'wrap', gap: spacing.sm, marginTop: spacing.sm },
  pictures: { flexDirection: 'row', gap: spacing.sm },
  grow: { flex: 1 },
  main: { flexGrow: 1, flexBasis: '100%' },
  words: { padding: spacing.md, borderRadius: radius.md },
  bones: { gap: spacing.md },
  titleBone: { width: '44%', height: 26 },
  cardBone: { height: 180, borderRadius: radius.lg },
});
