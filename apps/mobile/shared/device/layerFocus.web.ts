import { useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { dismissTopLayer } from '../overlays/layers';

type UseLayerFocus = typeof import('./layerFocus').useLayerFocus;

export const useLayerFocus: UseLayerFocus = ({ covered, isLayer }) => {
  const ref = useRef<View>(null);

  useEffect(() => {
    if (!covered) return;
    const element = ref.current as unknown as HTMLElement;
    const focused = document.activeElement as HTMLElement | null;
    const left = element.contains(focused) ? focused : null;
    element.inert = true;
    return () => {
      element.inert = false;
      // Back to where one was, in whatever order the layers above have gone.
      if (element.isConnected) (left?.isConnected ? left : element).focus({ preventScroll: true });
    };
  }, [covered]);

  useEffect(() => {
    if (!isLayer) return;
    const element = ref.current as unknown as HTMLElement;
    element.tabIndex = -1;
    element.style.outline = 'none';
    // A field inside that asked for the focus keeps it.
    if (!element.contains(document.activeElement)) element.focus({ preventScroll: true });
    const close = (event: KeyboardEvent) => {
      if (event.key !== 'Escape' || element.inert) return;
      event.stopPropagation();
      dismissTopLayer();
    };
    element.addEventListener('keydown', close);
    return () => element.removeEventListener('keydown', close);
  }, [isLayer]);

  return ref;
};
