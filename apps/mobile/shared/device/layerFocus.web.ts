import { useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { dismissTopLayer } from '../overlays/layers';
import { endsWord } from './composing';

type Native = typeof import('./layerFocus');

/** Moving the focus makes a browser style the whole page at once, which would hold up the layer's first picture. */
const afterPicture = (move: () => void) => void requestAnimationFrame(() => setTimeout(move));

export const useLayerFocus: Native['useLayerFocus'] = ({ covered, isLayer }) => {
  const ref = useRef<View>(null);

  useEffect(() => {
    if (!covered) return;
    const element = ref.current as unknown as HTMLElement;
    const focused = document.activeElement as HTMLElement | null;
    const left = element.contains(focused) ? focused : null;
    element.inert = true;
    return () => {
      element.inert = false;
      // Back to where one was, in whatever order the layers above have gone, unless one has gone on already.
      afterPicture(() => {
        if (document.activeElement !== document.body || !element.isConnected) return;
        (left?.isConnected ? left : element).focus({ preventScroll: true });
      });
    };
  }, [covered]);

  useEffect(() => {
    if (!isLayer) return;
    const element = ref.current as unknown as HTMLElement;
    element.tabIndex = -1;
    element.style.outline = 'none';
    afterPicture(() => {
      // A field inside that asked for the focus keeps it.
      if (!element.contains(document.activeElement)) element.focus({ preventScroll: true });
    });
    // On the whole page, as the key may come before the focus has; and on its way down, as fields keep it.
    const close = (event: KeyboardEvent) => {
      // The first one only gives up the word that is being composed.
      if (event.key === 'Escape' && !endsWord(event) && !element.inert) dismissTopLayer();
    };
    document.addEventListener('keydown', close, true);
    return () => document.removeEventListener('keydown', close, true);
  }, [isLayer]);

  return ref;
};

/** A browser's reader follows the focus into the layer, and says its name. */
export const useReaderFocus: Native['useReaderFocus'] = () => useRef(null);
