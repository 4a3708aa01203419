import { Readable } from 'node:stream';
import { setTimeout as delay } from 'node:timers/promises';
import { withHost } from './addresses';

/** One piece of a streamed answer. */
export interface Paced<Event> {
  event: Event;
  /** Milliseconds that it takes to come. */
  after?: number;
}

/** An answer without `ends` loses its connection after the last piece. */
export interface Streamed<Event> {
  pieces: Paced<Event>[];
  ends: boolean;
}

/** Server-sent events. All is known before the first one goes out, so nothing is read or written meanwhile. */
export function eventStream({ pieces, ends }: Streamed<unknown>, origin: string, hurried = false) {
  return Readable.from(
    (async function* () {
      for (const { event, after = 0 } of pieces) {
        if (!hurried) await delay(after);
        yield `data: ${withHost(event, origin)}\n\n`;
      }
      if (!ends) throw new Error('The connection was to be cut here');
    })(),
  );
}
