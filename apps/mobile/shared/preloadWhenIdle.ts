import { forgetFailedLoads } from './lazyScreen';

interface Preloadable {
  component: { preload?: () => Promise<void> } | object;
}

const idle = (run: () => void) =>
  typeof requestIdleCallback === 'function'
    ? requestIdleCallback(run, { timeout: 3000 })
    : setTimeout(run, 50);

/** Fetches the other screens one by one once the first stands, so that opening them doesn't wait. */
export function preloadWhenIdle(screens: Preloadable[]) {
  const rest = screens.flatMap(({ component }) => ('preload' in component && component.preload) || []);
  const next = () => {
    const preload = rest.shift();
    if (preload) idle(() => preload().then(next, forgetFailedLoads));
  };
  setTimeout(next, 1000);
}
