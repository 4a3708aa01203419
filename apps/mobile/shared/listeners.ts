/** Those who want to hear of something that happens outside of React. */
export function listeners<Told extends unknown[] = []>() {
  const all = new Set<(...told: Told) => void>();
  return {
    /** Returns the way to hear no more, as `useSyncExternalStore` and effects want it. */
    add(listener: (...told: Told) => void) {
      all.add(listener);
      return () => {
        all.delete(listener);
      };
    },
    tell(...told: Told) {
      // One that hears of it may leave or bring others.
      for (const listener of [...all]) listener(...told);
    },
  };
}
