import type { PersonalContext } from './context';
import { collection } from './store';

/**
 * Something that happens by itself at a stored time. It is caught up on whenever a request
 * arrives, and sees the time at which it was due; so it makes no difference whether the backend
 * ran or anybody watched meanwhile.
 */
export interface DueTask<T> {
  readonly name: string;
  readonly run: Run<T>;
  /** Tidies up after a `run` that threw: its writes are undone, and it isn't tried again. */
  readonly giveUp?: Run<T>;
}

type Run<T> = (input: T, context: PersonalContext) => void;

export function dueTask<T extends object>(name: string, run: Run<T>, giveUp?: Run<T>): DueTask<T> {
  return { name, run, giveUp };
}

export const scheduledTasks = collection<{ task: string; since: number; at: number; input: object }>(
  'due_tasks',
);

export function schedule<T extends object>(
  context: PersonalContext,
  task: DueTask<T>,
  delayMs: number,
  input: T,
) {
  const since = context.now.getTime();
  context.own(scheduledTasks).put({ task: task.name, since, at: since + delayMs, input });
}
