import { useEffect, useRef } from 'react';
import type { View } from 'react-native';
import { dismissTopLayer } from '../layers';

type UseLayerFocus = typeof import('./layerFocus').useLayerFocus;

export const useLayerFocus: UseLayerFocus = ({ covered, isLayer }) => {
  const ref = useRef<View>(null);

  useEffect(() => {
    const element = ref.current as unknown as HTMLElement;
    element.inert = covered;
  }, [covered]);

  useEffect(() => {
    if (!isLayer) return;
    const element = ref.current as unknown as HTMLElement;
    const before = document.activeElement as HTMLElement | null;
    element.tabIndex = -1;
    element.style.outline = 'none';
    // A field inside that asked for the focus keeps it.
    if (!element.contains(before)) element.focus({ preventScroll: true });
    const close = (event: KeyboardEvent) => {
      if (event.key !== 'Escape' || element.inert) return;
      event.stopPropagation();
      dismissTopLayer();
    };
    element.addEventListener('keydown', close);
    return () => {
      element.removeEventListener('keydown', close);
      // The element underneath is reachable again only after this commit.
      requestAnimationFrame(() => before?.isConnected && before.focus({ preventScroll: true }));
    };
  }, [isLayer]);

  return ref;
};
