import { use, type ComponentType } from 'react';

const failed = new Set<() => void>();

/** The code of a screen didn't arrive, unlike one that came and failed. */
export class CodeNotLoaded extends Error {}

/**
 * Lets screens whose code didn't arrive ask for it again. They don't do so by themselves: React draws
 * a screen anew as soon as its code has failed to come, and would go on asking without end.
 */
export function forgetFailedLoads() {
  for (const forget of failed) forget();
  failed.clear();
}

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
        failed.add(() => {
          loading = undefined;
        });
        throw new CodeNotLoaded(String(failure), { cause: failure });
      },
    ));

  function LazyScreen(props: Props) {
    'use no memo';
    if (!Ready) use(preload());
    return Ready ? <Ready {...props} /> : null;
  }
  return Object.assign(LazyScreen, { preload });
}
