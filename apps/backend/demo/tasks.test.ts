/*
 * Fills a test backend with the days and then the tasks of the demo, and compares the history with
 * the diary. The order of the two parts matters, since the tasks are made from records that the
 * days have written. The same fill then runs again to show that the history does not grow.
 */
import { pageOfTasks, statusCount } from '../analysis/history';
import { foodRecords } from '../records/foodRecords';
import { TestBackend } from '../testing/testBackend';
import { days } from './days';
import { fillDemoData } from './demoData';
import { tasks } from './tasks';

test('the history shows every state, and the recorded meals as they stand in the diary', async () => {
  const backend = new TestBackend();
  const login = { phone: '13800000001', password: 'correct horse' };
  fillDemoData(backend.services, login, [days, tasks]);
  const me = backend.contextOf(login.phone);

  const { tasks: shown } = pageOfTasks(me, { limit: 200 });
  expect(shown.length).toBeGreaterThan(40);
  expect(new Set(shown.map((task) => task.status))).toEqual(
    new Set(['done', 'failed', 'violated', 'timed_out', 'cancelled']),
  );
  // Nothing counts as unseen because the tasks part marks the history as seen once its unrecorded
  // tasks are in.
  expect(statusCount(me)).toMatchObject({ waiting_record: 2, has_unseen_waiting_record: false });

  const recorded = shown.filter((task) => task.is_recorded);
  expect(recorded.length).toBeGreaterThan(30);
  for (const { record_id, result, task_type } of recorded) {
    const record = me.own(foodRecords).get(record_id!)!;
    // The task type stands on both sides so that a failure shows which kind of task had the wrong
    // picture.
    expect([task_type, Boolean(record.image_path)]).toEqual([task_type, task_type === 'food']);
    const foods = record.items.map(({ name, weight }) => [name, weight]);
    expect(result!.items!.map((item) => [item.name, item.estimatedWeightGrams])).toEqual(foods);
  }

  fillDemoData(backend.services, login, [days, tasks]);
  expect(pageOfTasks(me, { limit: 200 }).tasks).toHaveLength(shown.length);
  await backend.remove();
});
