import { mkdtempSync, rmSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { accounts } from '../accounts/accounts';
import { pageOfTasks, statusCount } from '../analysis/history';
import { createBackend } from '../createBackend';
import { foodRecords } from '../records/foodRecords';
import { Context } from '../server/context';
import { days } from './days';
import { fillDemoData } from './demoData';
import { tasks } from './tasks';

test('the history shows every state, and the recorded meals as they stand in the diary', async () => {
  const dataFolder = mkdtempSync(join(tmpdir(), 'velmora-'));
  const { app, services } = createBackend({ dataFolder });
  const login = { phone: '13800000001', password: 'correct horse' };
  fillDemoData(services, login, [days, tasks]);
  const context = new Context(services, services.clock.now());
  const me = context.as(context.all(accounts).find({ telephone: login.phone })!);

  const { tasks: shown } = pageOfTasks(me, { limit: 200 });
  expect(shown.length).toBeGreaterThan(40);
  expect(new Set(shown.map((task) => task.status))).toEqual(
    new Set(['done', 'failed', 'violated', 'timed_out', 'cancelled']),
  );
  expect(statusCount(me)).toMatchObject({ waiting_record: 2, has_unseen_waiting_record: false });

  const recorded = shown.filter((task) => task.is_recorded);
  expect(recorded.length).toBeGreaterThan(30);
  for (const { record_id, result } of recorded) {
    const foods = me
      .own(foodRecords)
      .get(record_id!)!
      .items.map(({ name, weight }) => [name, weight]);
    expect(result!.items!.map((item) => [item.name, item.estimatedWeightGrams])).toEqual(foods);
  }

  fillDemoData(services, login, [days, tasks]);
  expect(pageOfTasks(me, { limit: 200 }).tasks).toHaveLength(shown.length);
  await app.close();
  rmSync(dataFolder, { recursive: true });
});
