import { onHomeChange } from '../shared/dashboard/homeEvents';

/** So long what was loaded counts as fresh while nothing is known to have changed. */
export const FRESH_MS = 30 * 60 * 1000;

interface Aged {
  state: { isInvalidated: boolean; dataUpdatedAt: number };
}
export const isOld = ({ state }: Aged) => state.isInvalidated || Date.now() - state.dataUpdatedAt >= FRESH_MS;

/** So soon whoever saves a meal is back on the home, which has followed behind their back. */
const BACK_MS = 15_000;
let changedAt = 0;
onHomeChange(() => {
  changedAt = Date.now();
});

/** For so short a time somebody looks at another app. Longer, and vitamins may have been taken on another device. */
const GLANCE_MS = 60_000;

/** Each look at the home asks for its newest state. */
export const eachVisit = {
  staleTime: ({ state }: Aged) =>
    state.dataUpdatedAt >= changedAt && Date.now() - changedAt < BACK_MS ? BACK_MS : 0,
  refetchOnWindowFocus: ({ state }: Aged) =>
    state.isInvalidated || Date.now() - state.dataUpdatedAt >= GLANCE_MS,
};

/**
 * Whoever goes through the days quickly wants the last one. For those in between, which stand there as they were,
 * nothing is asked: the request ends with the look at its day.
 */
export const lookedAt = ({ signal }: { signal: AbortSignal }) =>
  new Promise<void>((resolve, reject) => {
    const timer = setTimeout(resolve, 250);
    signal.addEventListener('abort', () => {
      clearTimeout(timer);
      reject(signal.reason);
    });
  });
