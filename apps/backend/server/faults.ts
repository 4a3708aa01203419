import { setTimeout as delay } from 'node:timers/promises';

/** What goes wrong with an operation: it takes long, then fails or loses its connection. */
export interface Fault {
  delay_ms?: number;
  status?: number;
  message?: string;
  /** The connection breaks before anything is done … */
  cut?: boolean;
  /** … or when all is done, so that only the answer is lost. */
  lost?: boolean;
  /** How many requests still meet it; without it all do, until it is cleared. */
  times?: number;
}

export class Faults {
  /** By operation, as in the route map; `*` stands for all. */
  readonly planned = new Map<string, Fault>();

  /** What a request meets, once it has been kept waiting. */
  async meet(operation: string): Promise<Fault> {
    const key = this.planned.has(operation) ? operation : '*';
    const fault = this.planned.get(key) ?? {};
    if (fault.times !== undefined && --fault.times <= 0) this.planned.delete(key);
    if (fault.delay_ms) await delay(fault.delay_ms);
    return fault;
  }
}
