import { accounts } from '../accounts/accounts';
import { Context, type PersonalContext, type Services } from './context';
import { collection } from './store';

/**
 * Something that happens by itself at a stored time. It is caught up on whenever a request
 * arrives, and sees the time at which it was due; so it makes no difference whether the backend
 * ran or anybody watched meanwhile.
 */
export interface DueTask<T> {
  readonly name: string;
  readonly run: (input: T, context: PersonalContext) => void;
}

export function dueTask<T extends object>(name: string, run: DueTask<T>['run']): DueTask<T> {
  return { name, run };
}

const scheduled = collection<{ task: string; at: number; input: object }>('due_tasks');

export function schedule<T extends object>(
  context: PersonalContext,
  task: DueTask<T>,
  delayMs: number,
  input: T,
) {
  context.own(scheduled).put({ task: task.name, at: context.now.getTime() + delayMs, input });
}

export function runDueTasks(services: Services, tasks: Map<string, DueTask<any>>) {
  const { store, clock } = services;
  for (;;) {
    // A task may schedule another one that is due already, so look again after each.
    const [next] = store
      .documents(scheduled)
      .list()
      .filter(({ at }) => at <= clock.now().getTime())
      .sort((a, b) => a.at - b.at);
    if (!next) return;
    try {
      store.transaction(() => {
        store.documents(scheduled).remove(next.id);
        const owner = store.documents(accounts).get(next.user_id);
        const task = tasks.get(next.task);
        if (owner && task) task.run(next.input, new Context(services, new Date(next.at)).as(owner));
      });
    } catch (error) {
      // Dropped, or it would fail every request from now on.
      store.documents(scheduled).remove(next.id);
      console.error(`The due task "${next.task}" failed`, error);
    }
  }
}
