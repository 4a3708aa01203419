/** Chance that falls the same way for the same seed: demo days look alike on every machine. */
export class Random {
  private state: number;

  constructor(seed: string) {
    this.state = [...seed].reduce(
      (hash, sign) => Math.imul(hash ^ sign.codePointAt(0)!, 0x01000193),
      0x811c9dc5,
    );
  }

  /** At least `low`, below `high`. */
  between(low: number, high: number) {
    this.state = (this.state + 0x6d2b79f5) | 0;
    let mixed = Math.imul(this.state ^ (this.state >>> 15), this.state | 1);
    mixed ^= mixed + Math.imul(mixed ^ (mixed >>> 7), mixed | 61);
    return low + (((mixed ^ (mixed >>> 14)) >>> 0) / 2 ** 32) * (high - low);
  }

  pick<T>(choices: readonly T[]) {
    return choices[Math.floor(this.between(0, choices.length))]!;
  }

  chance(share: number) {
    return this.between(0, 1) < share;
  }
}
