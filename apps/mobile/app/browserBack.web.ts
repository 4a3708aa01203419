import { useEffect, useState } from 'react';
import { navigationRef } from '../shared/navigation/navigation';
import { dismissTopLayer, shownLayers, watchLayers } from '../shared/overlays/layers';
import { focusPlaces } from './focusPlaces';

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
  // The browser moves a little later than it is told to; an entry added before that lands in the wrong place.
  let moving = false;

  const move = (to: number) => {
    moving = true;
    window.history.go(to - held);
    held = to;
  };

  const focus = focusPlaces(depth);

  const stepForward = () => {
    if (moving) return;
    for (const steps = depth(); held < steps; held += 1) window.history.pushState({ step: held + 1 }, '');
  };

  const follow = () => {
    focus.follow();
    if (moving) return;
    stepForward();
    if (held > depth()) move(depth());
  };

  const stepBack = (event: PopStateEvent) => {
    moving = false;
    const wanted = Number(event.state?.step) || 0;
    // The moves that this module makes itself come back as events too.
    if (wanted === held) return follow();
    const before = held;
    held = wanted;
    if (wanted < before && !dismissTopLayer() && navigationRef.canGoBack()) navigationRef.goBack();
    setTimeout(() => {
      // A page that wants to keep its changes stays, and so does its entry. What it asks gets a new one.
      const kept = Math.min(depth(), before);
      if (kept > held) move(kept);
      else follow();
    });
  };

  return {
    follow,
    listen() {
      window.addEventListener('popstate', stepBack);
      const unwatch = watchLayers(() => {
        // Somebody may go back before the next timer, and would leave the app.
        stepForward();
        setTimeout(follow);
      });
      const forget = focus.listen();
      return () => {
        window.removeEventListener('popstate', stepBack);
        unwatch();
        forget();
      };
    },
  };
}
