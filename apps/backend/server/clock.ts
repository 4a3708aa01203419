import { collection, type Store } from './store';

const settings = collection<{ shift_ms: number }>('clock');

/** The backend's time: the machine's, moved by as much as a developer has asked for. */
export class Clock {
  private shift: number;

  constructor(private readonly store: Store) {
    // Kept over a restart, or documents would lie in the future.
    this.shift = store.documents(settings).get('clock')?.shift_ms ?? 0;
  }

  now() {
    return new Date(Date.now() + this.shift);
  }

  set(time: Date) {
    this.shift = time.getTime() - Date.now();
    this.store.documents(settings).put({ id: 'clock', shift_ms: this.shift });
  }

  /** Back to the machine's time. */
  reset() {
    this.shift = 0;
    this.store.documents(settings).remove('clock');
  }
}

const CHINA_OFFSET = -480;

/**
 * What clocks show where somebody is, as YYYY-MM-DDTHH:mm:ss. The offset is UTC minus local time in
 * minutes, as devices tell it.
 */
export function localTime(time: Date, offsetMinutes = CHINA_OFFSET) {
  return new Date(time.getTime() - offsetMinutes * 60_000).toISOString().slice(0, 19);
}
