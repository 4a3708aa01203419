import { use, type ComponentType } from 'react';

/**
 * A screen, or a large part of one, whose code is fetched when it is first shown, or before by `preload`. Once it is there
 * it is drawn directly: React's own lazy components show their fallback for a moment even then.
 */
export function lazyScreen<Props extends object>(load: () => Promise<{ default: ComponentType<Props> }>) {
  let Ready: ComponentType<Props> | undefined;
  let loading: Promise<void> | undefined;

  const preload = () =>
    (loading ??= load().then(
      (module) => {
        Ready = module.default;
      },
      (failure) => {
        // The next visit tries again.
        loading = undefined;
        throw failure;
      },
    ));

  function LazyScreen(props: Props) {
    'use no memo';
    if (!Ready) use(preload());
    return Ready ? <Ready {...props} /> : null;
  }
  return Object.assign(LazyScreen, { preload });
}
