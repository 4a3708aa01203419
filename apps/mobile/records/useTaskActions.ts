/*
 * Gathers the actions on analysis tasks: opening, retrying, recording, keeping as a favourite,
 * sharing, deleting and discarding. Those that write to the backend run through a useSaving of
 * their own, keyed by task id except for discarding, so different kinds can overlap. After a
 * write, the history, and for a recorded meal the home screen too, is brought up to date before
 * the user is told.
 */
import { useNavigation } from '@react-navigation/native';
import type { AnalyzeHistoryTask as Task, MealType } from '@velmora/client';
import { getMealTypeLabel } from '@velmora/domain';
import { apiClient } from '../shared/apiClient';
import { emitHomeIntakeDataChangedEvent } from '../shared/dashboard/homeEvents';
import { refreshHomeDashboardLocalSnapshotFromCloud } from '../shared/dashboard/homeSnapshots';
import { isPackaged, isText, resultPage } from '../shared/food/analysisPages';
import { useSaving } from '../shared/forms/useSaving';
import { useAppDialog } from '../shared/overlays/DialogProvider';
import { canRetry, dateOf, mealOf } from './historyModel';
import { useHistoryChange } from './historyQueries';
import { obstacleTo, publicFoodDraft, recipeInput, recordRequest } from './taskRequests';

/** What can be done with the analyses of the history, each kind of thing with one at a time. */
export function useTaskActions(reload: () => unknown) {
  const navigation = useNavigation();
  const { alert, confirm } = useAppDialog();
  const change = useHistoryChange();

  // The id can differ from the task's own, as a retry is followed under the id the backend answers
  // with.
  const openProgress = (task: Task, taskId = task.id) =>
    navigation.navigate('AnalyzeLoading', {
      taskId,
      mealType: mealOf(task),
      date: dateOf(task),
      taskType: isText(task) ? 'food_text' : 'food',
    });

  // One for each kind, so that each has its own failure title and its own busy state.
  const retrying = useSaving<string>('重新识别失败');
  const recording = useSaving<string>('记录失败');
  const keeping = useSaving<string>('收藏失败');
  const deleting = useSaving<string>('删除识别记录失败');
  const discarding = useSaving('丢弃失败');

  async function sendAgain(task: Task) {
    const { task_id } = await apiClient.retryAnalyzeTask(task.id);
    // A missing, blank or numeric id is dealt with here, since the progress page can't follow a
    // task without one.
    const taskId = String(task_id ?? '').trim();
    if (!taskId) throw new Error('服务端未返回识别进度信息');
    reload();
    // Whoever has gone on meanwhile isn't fetched back.
    if (navigation.isFocused()) openProgress(task, taskId);
  }

  // The save comes first, as the history needs the id of the saved record. The home screen hears
  // of the change next, and the message comes only after its snapshot is refreshed.
  async function putIntoDiary(task: Task, mealType: MealType) {
    const saved = await apiClient.saveFoodRecord(recordRequest(task, mealType));
    await change.recorded(task.id, saved.id);
    const date = dateOf(task);
    emitHomeIntakeDataChangedEvent({ date });
    await refreshHomeDashboardLocalSnapshotFromCloud(date);
    // A meal that was saved before still goes through all the steps above; only the message
    // differs.
    if (saved.already_saved) alert('该餐已记录', '这条记录之前已经保存。', 'warning');
    else alert('记录成功', `已快速记录到${getMealTypeLabel(mealType)}。`, 'success');
  }

  async function putAmongFavourites(task: Task, name: string) {
    await apiClient.createRecipe(recipeInput(task, name));
    alert('收藏成功', '已收藏到“我的收藏”，之后可以直接复用到餐食记录。', 'success');
  }

  async function remove(task: Task) {
    await apiClient.deleteAnalysisTask(task.id);
    await change.removed([task.id]);
    alert('已删除', '识别记录已删除', 'success');
  }

  async function removeAll(tasks: Task[]) {
    // Waits for every deletion, so one failure doesn't stop the others. The answers keep the order
    // of the tasks, which lets the index match them below.
    const answers = await Promise.allSettled(tasks.map(({ id }) => apiClient.deleteAnalysisTask(id)));
    const gone = tasks.filter((_, index) => answers[index]?.status === 'fulfilled');
    // Only tasks whose deletion was confirmed leave the history.
    await change.removed(gone.map(({ id }) => id));
    const left = tasks.length - gone.length;
    // Of 5 tasks with 2 failures, the text says 3 discarded and 2 left. When all are gone, no
    // message appears.
    if (left) {
      const text = `已丢弃 ${gone.length} 条，另有 ${left} 条未能丢弃，请稍后重试。`;
      alert('部分丢弃失败', text, 'warning');
    }
  }

  async function retry(task: Task) {
    const sure = await confirm({
      title: '重新识别',
      message: isText(task)
        ? '将使用这条记录的原文字内容重新识别。'
        : '将使用这条记录已上传的图片重新识别，不需要重新上传照片。',
      confirmText: '重新识别',
      cancelText: '取消',
    });
    if (sure) retrying.run(() => sendAgain(task), task.id);
  }

  /** Opens a task where it belongs. */
  function open(task: Task) {
    // Packaged foods come first, whatever their status, since they have a page of their own. Then
    // come tasks that can be retried, then unfinished ones, and only a finished analysis reaches
    // the result page.
    if (isPackaged(task)) return navigation.navigate('PackagedFoodTaskDetail', { taskId: task.id });
    if (canRetry(task)) return retry(task);
    if (task.status !== 'done') return openProgress(task);
    return navigation.navigate(...resultPage(task, { mealType: mealOf(task), date: dateOf(task) }));
  }

  async function tellObstacle(task: Task, title: string, message: string) {
    // Without any food there is nothing to complete, so this only informs. Otherwise the user can
    // go straight to the task.
    if (!task.result?.items?.length) return alert(title, message, 'warning');
    const options = { title, message, confirmText: '去补充', cancelText: '以后再说' };
    if (await confirm(options)) open(task);
  }

  return {
    // Discarding isn't among these, because it covers many tasks and has no id.
    isBusy: ({ id }: Task) =>
      [retrying, recording, keeping, deleting].some(({ busyWith }) => busyWith === id),
    running: {
      retry: retrying.busy,
      record: recording.busy,
      keep: keeping.busy,
      delete: deleting.busy,
      discard: discarding.busy,
    },

    open,
    retry,

    /** Whether a meal is complete enough to be kept. If not, says why, and leads to where it is completed. */
    isComplete(task: Task, wanted: '记录' | '收藏') {
      const obstacle = obstacleTo(wanted, task);
      // Not awaited, so the answer is there at once while the dialog is still open.
      if (obstacle) tellObstacle(task, `无法${wanted}`, obstacle);
      return !obstacle;
    },
    /** Says whether it has begun. */
    record(task: Task, mealType: MealType) {
      // Refuses while any task is being recorded, not just this one.
      if (recording.busy) return false;
      recording.run(() => putIntoDiary(task, mealType), task.id);
      // Means that saving was started, not that it succeeded; a failure shows up through
      // recording.
      return true;
    },
    keep(task: Task, name: string) {
      if (keeping.busy) return false;
      keeping.run(() => putAmongFavourites(task, name), task.id);
      return true;
    },
    // Sends nothing by itself: it opens the form with a draft already filled in.
    share: (task: Task) =>
      navigation.navigate('PublicFoodShare', { mode: 'public', draft: publicFoodDraft(task) }),

    async delete(task: Task) {
      // Checked before the question, so that no second dialog opens while a deletion runs.
      if (deleting.busy) return;
      const sure = await confirm({
        title: '删除识别记录',
        message: '删除后不可恢复，确定删除这条识别记录吗？',
        kind: 'danger',
        confirmText: '删除',
        cancelText: '取消',
      });
      if (sure) deleting.run(() => remove(task), task.id);
    },
    async discard(tasks: Task[]) {
      const sure = await confirm({
        title: '确认丢弃',
        message: `确定丢弃 ${tasks.length} 条未记录的任务吗？丢弃后不可恢复。`,
        kind: 'danger',
        confirmText: '丢弃',
        cancelText: '取消',
      });
      if (sure) discarding.run(() => removeAll(tasks));
    },
  };
}
