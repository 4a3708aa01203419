import { useEffect, useState } from 'react';
import { dismissTopLayer, shownLayers, watchLayers } from '../shared/layers';
import { navigationRef } from '../shared/navigation';

type UseBrowserBack = typeof import('./browserBack').useBrowserBack;

/** Makes the browser's back button the phone's: it closes a layer, a screen, a tab, and leaves at the root. */
export const useBrowserBack: UseBrowserBack = () => {
  const [history] = useState(followSteps);
  useEffect(() => history.listen(), [history]);
  return history;
};

/** How often one can go back inside the app. */
function depth() {
  const state = navigationRef.isReady() ? navigationRef.getRootState() : undefined;
  if (!state) return 0;
  const onOtherTab = (state.routes[0]?.state?.index ?? 0) > 0;
  return shownLayers().length + state.index + (onOtherTab ? 1 : 0);
}

/** Keeps one entry of the browser's history for each possible step back. */
function followSteps() {
  let held = Number(window.history.state?.step) || 0;

  const follow = () => {
    const steps = depth();
    for (; held < steps; held += 1) window.history.pushState({ step: held + 1 }, '');
    if (held > steps) {
      window.history.go(steps - held);
      held = steps;
    }
  };

  const stepBack = (event: PopStateEvent) => {
    const wanted = Number(event.state?.step) || 0;
    // The moves that this module makes itself come back as events too.
    if (wanted === held) return;
    const back = wanted < held;
    held = wanted;
    if (back && !dismissTopLayer() && navigationRef.canGoBack()) navigationRef.goBack();
    setTimeout(() => {
      const kept = depth() - held;
      if (kept <= 0) return follow();
      // A page that wants to keep its changes stays, and so does its entry.
      held += kept;
      window.history.go(kept);
    });
  };

  return {
    follow,
    listen() {
      window.addEventListener('popstate', stepBack);
      const unwatch = watchLayers(() => setTimeout(follow));
      return () => {
        window.removeEventListener('popstate', stepBack);
        unwatch();
      };
    },
  };
}
