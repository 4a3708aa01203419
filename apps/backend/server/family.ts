import type { PathParameter } from '@velmora/client';
import type { Account } from '../accounts/accounts';
import type { Context, PersonalContext } from './context';
import type { DueTask } from './dueTasks';
import type { Streamed } from './eventStream';
import type { Media, MediaKind } from './media';
import type { Unchecked } from './readers';

/** One family of operations, implemented against the rows that the client declares for it. */
export interface Family<Rows = any> {
  routes: { [Name in keyof Rows]: Route<Name, Rows[Name]> };
  /** The service wraps the answers of some families in {code, data, message}. */
  enveloped?: boolean;
  /** Whatever this family schedules with `context.later`. */
  dueTasks?: DueTask<any>[];
  /** Hands over what others go on using when a person leaves, before anything is removed. */
  bequeath?(leaving: Account, context: Context): void;
  /** Removes what other people's documents say about a person who leaves. */
  forget?(leaving: Account, context: Context): void;
  /** Controls for developers and tests, on this machine only. */
  dev?: Record<`${string} /dev/${string}`, (input: DevInput, context: Context) => unknown>;
}

/**
 * Work that would hold up everybody else, such as checking a password, is awaited first; what it
 * gives is the handler, called with the state of that later moment.
 */
type Slow<Name, Row, Who extends Context, More = {}> = (
  input: Input<Name, Row> & More,
  context: Who,
) => Promise<(context: Who) => Row extends { answer: infer Answer } ? Answer : never>;

/**
 * A plain function serves signed-in people only; `open` lets guests in too; `takes` receives a
 * file, whichever way it travels. Handlers are synchronous: each is one transaction, so a kill leaves all of its writes or
 * none. A refusal undoes them too. `streams` gives an answer that goes out piece by piece, after it
 * has all been written.
 */
type Route<Name, Row> = Row extends { upload: object } | { body: { base64Image: string } }
  ? { takes: MediaKind } & (
      | { answer: Handler<Name, Row, PersonalContext, { file: Media }> }
      | { slowly: Slow<Name, Row, PersonalContext, { file: Media }> }
    )
  : Row extends { events: infer Event }
    ? { streams: (input: Input<Name, Row>, context: PersonalContext) => Streamed<Event> }
    : | Handler<Name, Row, PersonalContext>
      | { open: Handler<Name, Row, Context> }
      | { slowly: Slow<Name, Row, PersonalContext> }
      | { openSlowly: Slow<Name, Row, Context> };

type Handler<Name, Row, Who extends Context, More = {}> = (
  input: Input<Name, Row> & More,
  context: Who,
) => Row extends { answer: infer Answer } ? Answer : never;

export interface Input<Name, Row> {
  params: Record<PathParameter<Name>, string>;
  query: Row extends { query: infer Query } ? Unchecked<Query> : {};
  body: Row extends { body: infer Body } | { upload: infer Body } ? Unchecked<Body> : {};
}

export interface DevInput {
  params: Record<string, string>;
  query: Record<string, unknown>;
  body: Record<string, unknown>;
}
