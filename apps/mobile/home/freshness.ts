/** So long what was loaded counts as fresh while nothing is known to have changed. */
export const FRESH_MS = 30 * 60 * 1000;

interface Aged {
  state: { isInvalidated: boolean; dataUpdatedAt: number };
}
export const isOld = ({ state }: Aged) => state.isInvalidated || Date.now() - state.dataUpdatedAt >= FRESH_MS;

/** Coming back to the app is no reason to load what was loaded a moment ago. */
export const whenOld = { refetchOnWindowFocus: isOld };

/** Sending a request takes a phone about as long as drawing a day. What can be seen goes first. */
export const drawn = () => new Promise<void>((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
