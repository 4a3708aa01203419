import type { Account } from '../accounts/accounts';
import type { PlannedOutcome } from '../analysis/plannedOutcome';
import type { Attempts } from './attempts';
import { type Clock, localTime } from './clock';
import { type DueTask, schedule } from './dueTasks';
import type { Family } from './family';
import type { Media, MediaFolder } from './media';
import type { Collection, Store } from './store';

/** What lives as long as the backend runs. */
export interface Services {
  store: Store;
  clock: Clock;
  attempts: Attempts;
  media: MediaFolder;
  families: Family[];
  settings: Settings;
  /** What the next analyses shall come to, by kind. In memory, as a refusal would undo the taking of one. */
  plans: Map<string, PlannedOutcome>;
}

export interface Settings {
  /** Opens the debug sign-ins; without it they are refused. */
  debugPassword?: string;
  /** Streams without the pauses that people see, for tests. */
  hurried?: boolean;
}

/** What a handler works with. */
export class Context {
  readonly user: Account | undefined;

  constructor(
    readonly services: Services,
    /** One time for the whole request; a due task sees the time at which it was due. */
    readonly now: Date,
  ) {}

  /** Today, by default in China. The offset is UTC minus local time in minutes. */
  today(offsetMinutes?: number) {
    return localTime(this.now, offsetMinutes).slice(0, 10);
  }

  /** Everybody's documents: whether this person may see or change one is the handler's to check. */
  all<T extends object>(of: Collection<T>) {
    return this.services.store.documents(of);
  }

  as(user: Account) {
    return new PersonalContext(this.services, this.now, user);
  }
}

export class PersonalContext extends Context {
  constructor(
    services: Services,
    now: Date,
    override readonly user: Account,
  ) {
    super(services, now);
  }

  /** The same person at another time. */
  at(time: Date) {
    return new PersonalContext(this.services, time, this.user);
  }

  /** This person's documents. Those of others are as good as missing. */
  own<T extends object>(of: Collection<T>) {
    return this.services.store.documents(of, this.user.id);
  }

  /** Stores a file and gives its address. */
  keep(media: Media) {
    return this.services.media.keep(this.user.id, media);
  }

  /** Has the task run for this person when the time has come, even if nobody asks until later. */
  later<T extends object>(task: DueTask<T>, delayMs: number, input: T) {
    schedule(this, task, delayMs, input);
  }
}
