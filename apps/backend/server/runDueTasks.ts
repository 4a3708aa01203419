import { accounts } from '../accounts/accounts';
import { Context, type Services } from './context';
import { type DueTask, scheduledTasks } from './dueTasks';

export function runDueTasks(services: Services, tasks: Map<string, DueTask<any>>) {
  const { store, clock } = services;
  const scheduled = store.documents(scheduledTasks);
  for (;;) {
    const now = clock.now().getTime();
    // A task may schedule another one that is due already, so look again after each.
    const [next] = scheduled
      .list()
      // After the clock was set back, nobody waits for the old time to come round again.
      .filter(({ at, since }) => at <= now || since > now)
      .sort((a, b) => a.at - b.at);
    if (!next) return;
    const task = tasks.get(next.task);
    const endWith = (run: DueTask<any>['giveUp']) =>
      store.transaction(() => {
        scheduled.remove(next.id);
        const owner = store.documents(accounts).get(next.user_id);
        const time = new Date(Math.min(next.at, now));
        if (owner) run?.(next.input, new Context(services, time).as(owner));
      });
    // At the last it is merely dropped, or it would fail every request from now on.
    for (const run of [task?.run, task?.giveUp, undefined]) {
      try {
        endWith(run);
        break;
      } catch (error) {
        console.error(`The due task "${next.task}" failed`, error);
      }
    }
  }
}
