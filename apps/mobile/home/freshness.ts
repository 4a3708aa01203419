/** So long what was loaded counts as fresh while nothing is known to have changed. */
export const FRESH_MS = 30 * 60 * 1000;

interface Aged {
  state: { isInvalidated: boolean; dataUpdatedAt: number };
}
export const isOld = ({ state }: Aged) => state.isInvalidated || Date.now() - state.dataUpdatedAt >= FRESH_MS;

/**
 * Each look at the home asks for its newest state, unless that has just come: whoever saves a meal is back soon,
 * and the home has followed behind their back. Coming back to the app is no reason to load what isn't old.
 */
export const eachVisit = { staleTime: 15_000, refetchOnWindowFocus: isOld };

/** Sending a request takes a phone about as long as drawing a day. What can be seen goes first. */
export const drawn = () => new Promise<void>((resolve) => requestAnimationFrame(() => setTimeout(resolve)));
