/*
 * Deletes, edits and blocks from an entry of the feed. A deletion asks first, then calls the
 * endpoint that fits the entry's type, emits a home event when food or exercise went, and only
 * then hands the entry's id on for removal. Blocking likewise runs from question to notice, while
 * editing just navigates to the screen for that type.
 */
import { useNavigation } from '@react-navigation/native';
import { todayKey } from '@velmora/domain';
import { apiClient } from '../../shared/apiClient';
import {
  emitHomeDashboardRefreshEvent,
  emitHomeIntakeDataChangedEvent,
} from '../../shared/dashboard/homeEvents';
import { useSaving } from '../../shared/forms/useSaving';
import { useAppDialog } from '../../shared/overlays/DialogProvider';
import { useBlock } from '../../shared/people/useBlock';
import { useEntryRemoval } from '../entryQueries';
import type { FeedEntry } from '../feedEntry';

/** What its author does with an entry, and others with its author. */
export function useFeedActions() {
  const { alert, confirm } = useAppDialog();
  const takeOut = useEntryRemoval();
  const block = useBlock();
  // Each run is given the entry's id, which comes back through `busyWith` as `deleting`, so a
  // caller can tell which entry is being deleted.
  const deletion = useSaving<string>('删除失败');
  const blocking = useSaving('无法操作');

  async function deleteEntry(entry: FeedEntry) {
    const sure = await confirm({
      title: '确认删除',
      message: '删除后不可恢复，是否继续？',
      kind: 'danger',
      confirmText: '删除',
    });
    if (!sure) return;
    await deletion.run(async () => {
      // The backend goes first: if the request fails or the type is unknown, this throws, and the
      // entry is neither taken out nor reported as deleted.
      await deleteTarget(entry);
      await takeOut(entry.id);
      alert('已删除', undefined, 'success');
    }, entry.id);
  }

  async function blockAuthor({ author }: FeedEntry) {
    // An author without an id, or with a blank one, ends this before any question is asked.
    const id = author?.id?.trim();
    if (!id) return;
    const sure = await confirm({
      title: '拉黑用户',
      message: `拉黑后将不再看到「${author?.nickname || '用户'}」的内容，双方也不能私信或重新添加好友。`,
      kind: 'danger',
      confirmText: '拉黑',
    });
    if (!sure) return;
    await blocking.run(async () => {
      await block(id);
      alert('已加入黑名单', undefined, 'success');
    });
  }

  return { deleteEntry, deleting: deletion.busyWith, blockAuthor, editEntry: useEntryEditor() };
}

async function deleteTarget({ target_type, target_id, record }: FeedEntry) {
  const date = dayOf(record);
  switch (target_type) {
    case 'circle_post':
      return apiClient.deleteCirclePost(target_id);
    case 'food_record':
      // The event waits for the deletion, so whoever reloads on hearing it no longer counts the
      // record.
      await apiClient.deleteFoodRecord(target_id);
      return emitHomeIntakeDataChangedEvent({ date });
    case 'exercise_log':
      await apiClient.deleteExerciseLog(target_id);
      return emitHomeDashboardRefreshEvent({ date });
    case 'campus_food':
      return apiClient.deletePublicFood(target_id);
    default:
      throw new Error('暂时无法删除这类动态');
  }
}

/**
 * Being a hook itself, it has to run on every render of `useFeedActions`, hence the unconditional
 * call in the returned object.
 */
function useEntryEditor() {
  const navigation = useNavigation();
  return ({ target_type, target_id, record }: FeedEntry) => {
    if (target_type === 'circle_post') navigation.navigate('CirclePostEdit', { postId: target_id });
    else if (target_type === 'food_record') {
      navigation.navigate('RecordDetail', { recordId: target_id, initialAction: 'edit' });
    } else if (target_type === 'campus_food') {
      navigation.navigate('PublicFoodShare', { editId: target_id, mode: 'campus' });
    } else navigation.navigate('ExerciseLogEdit', { logId: target_id, date: dayOf(record) });
  };
}

/** The day that an exercise counts to stands at the beginning of its time. */
const dayOf = ({ record_time, created_at }: FeedEntry['record']) =>
  /^\d{4}-\d{2}-\d{2}/.exec((record_time || created_at || '').trim())?.[0] ?? todayKey();
