/*
 * Plays the history of analysed meals through the API client, from submitting a text to deleting
 * its line. Time stands under the tests' control: pass moves the clock on, and the dev route
 * finishes what is still running. What matters is the order of looking, finishing and recording,
 * because the unseen flags come from comparing those moments.
 */
import { backend, me } from '../testing/eachTest';

async function submitText(text: string) {
  const { task_id } = await me.submitTextTask({ text, mealType: 'lunch' });
  // So that no two are of the same moment.
  await backend.pass(0.01);
  return task_id;
}

const finishAll = () => backend.dev('POST /dev/analysis/finish');

test('the status counts follow a task from its start to its end', async () => {
  const id = await submitText('一碗米饭');
  // toMatchObject checks just the keys named here, so the ids of the latest tasks are expected
  // separately.
  const none = {
    recognizing: 0,
    waiting_record: 0,
    has_unseen_waiting_record: false,
    has_unseen_auto_recorded: false,
  };
  expect(await me.getAnalyzeTaskStatusCount()).toMatchObject({
    ...none,
    recognizing: 1,
    latest_recognizing_task_id: id,
  });

  await finishAll();
  const waiting = { ...none, waiting_record: 1, latest_waiting_record_task_id: id };
  expect(await me.getAnalyzeTaskStatusCount()).toMatchObject({ ...waiting, has_unseen_waiting_record: true });
  await backend.pass(1);
  await me.markAnalyzeHistorySeen();
  expect(await me.getAnalyzeTaskStatusCount()).toMatchObject(waiting);

  // The flag asks for a recording time strictly later than the last look, so the clock has to move
  // between the two.
  await backend.pass(1);
  await me.setAnalyzeTaskAutoRecord(id, true);
  expect(await me.getAnalyzeTaskStatusCount()).toMatchObject({
    ...none,
    latest_auto_recorded_task_id: id,
    has_unseen_auto_recorded: true,
  });
  // A day later the recording no longer falls on today's date, so it drops out of the counts
  // though the task remains.
  await backend.pass(24 * 3600);
  const nextDay = await me.getAnalyzeTaskStatusCount();
  expect(nextDay).toMatchObject(none);
  expect(nextDay).not.toHaveProperty('latest_auto_recorded_task_id');
  await me.deleteAnalysisTask(id);
  await expect(me.getAnalyzeTask(id)).rejects.toThrow('这条识别记录不存在或已被删除');
});

test('a result that was just looked at is no news', async () => {
  const id = await submitText('一碗米饭');
  // This look comes too early to count: a task is marked as opened only once it is done.
  await me.getAnalyzeTask(id);
  await finishAll();
  expect(await me.getAnalyzeTaskStatusCount()).toMatchObject({ has_unseen_waiting_record: true });
  await me.getAnalyzeTask(id);
  expect(await me.getAnalyzeTaskStatusCount()).toMatchObject({
    waiting_record: 1,
    has_unseen_waiting_record: false,
  });
});

test('the history comes in pages, newest first, and finds foods by name', async () => {
  const ids = [];
  for (const text of ['一碗米饭', '两个鸡蛋', '一杯牛奶', '米饭和鸡蛋', '一个苹果'])
    ids.push(await submitText(text));
  await finishAll();
  const newestFirst = ids.toReversed();
  const idsOf = async (query: Parameters<typeof me.listAnalyzeTasks>[0]) => {
    const { tasks, has_more, next_offset } = await me.listAnalyzeTasks(query);
    return [tasks!.map((task) => task.id), has_more, next_offset];
  };
  expect(await idsOf({ limit: 2 })).toEqual([newestFirst.slice(0, 2), true, 2]);
  // From offset 4 one task of five is left, so the next offset is 4 + 1 = 5 and nothing follows.
  expect(await idsOf({ limit: 2, offset: 4 })).toEqual([newestFirst.slice(4), false, 5]);
  // With a search the offset counts matches, here two, not the tasks passed over.
  expect(await idsOf({ search: '米饭' })).toEqual([[ids[3], ids[0]], false, 2]);
  expect(await idsOf({ status: 'failed' })).toEqual([[], false, 0]);
  expect(await me.getAnalyzeTaskCount()).toEqual({ count: 5 });
});

test('a second try takes the place of the first', async () => {
  await backend.dev('POST /dev/analysis/next', { outcome: 'failed' });
  const failed = await submitText('一碗米饭');
  await expect(me.retryAnalyzeTask(failed)).rejects.toThrow('正在识别中，请稍候');
  await finishAll();
  const { task_id: second } = await me.retryAnalyzeTask(failed);
  await finishAll();
  const { tasks } = await me.listAnalyzeTasks();
  // The failed try is replaced and thus hidden, while its text went on to the second.
  expect(tasks).toMatchObject([{ id: second, status: 'done', text_input: '一碗米饭' }]);
  await expect(me.retryAnalyzeTask(second)).rejects.toThrow('无需重新识别');
  await me.deleteAnalysisTask(second);
  expect((await me.listAnalyzeTasks()).tasks).toEqual([]);
});
