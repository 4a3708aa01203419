import type { Clock } from './clock';
import { refuse } from './refusal';

/**
 * Counts tries, so that nobody can guess codes and passwords or bury others under what they write. Held
 * in memory, because a refusal undoes what its request has written to the store.
 */
export class Attempts {
  private readonly tries = new Map<string, number[]>();

  constructor(private readonly clock: Clock) {}

  /** Counts one more try and refuses when there were `most` within the last minutes already. */
  spend(key: string, { most, minutes, refusal }: { most: number; minutes: number; refusal: string }) {
    const now = this.clock.now().getTime();
    // After the clock was set back, tries may lie ahead.
    const recent = (this.tries.get(key) ?? []).filter((time) => Math.abs(now - time) < minutes * 60_000);
    if (recent.length >= most) throw refuse(429, refusal);
    this.tries.delete(key);
    this.tries.set(key, [...recent, now]);
    // The longest unused goes first.
    if (this.tries.size > 10_000) this.tries.delete(this.tries.keys().next().value!);
  }

  /** Counts one more message or comment. Nobody types as many. */
  spendWords({ id }: { id: string }) {
    this.spend(`words ${id}`, { most: 1000, minutes: 60, refusal: '发送过于频繁，请稍后再试' });
  }

  forget(key: string) {
    this.tries.delete(key);
  }
}
