import { forgetFailedLoads } from './lazyScreen';

const idle = (run: () => void) =>
  typeof requestIdleCallback === 'function'
    ? requestIdleCallback(run, { timeout: 3000 })
    : setTimeout(run, 50);

/**
 * Fetches these screens, or parts of one, one by one once the shown page stands, so that opening them
 * doesn't wait. The function that it returns ends that.
 */
export function preloadWhenIdle(screens: ({ preload?: () => Promise<void> } | object)[]) {
  const rest = screens.flatMap((screen) => ('preload' in screen && screen.preload) || []);
  const next = () => {
    const preload = rest.shift();
    if (preload) idle(() => preload().then(next, forgetFailedLoads));
  };
  const timer = setTimeout(next, 1000);
  return () => {
    clearTimeout(timer);
    rest.length = 0;
  };
}
