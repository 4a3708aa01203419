import { useQuery } from '@tanstack/react-query';
import { useEffect, useState } from 'react';
import type { ImageProps } from 'react-native';
import { capturablePicture } from '../../shared/device/viewCapture';

/** Longer nobody waits for a picture; the poster does without it. */
const PATIENCE_MS = 10_000;

export interface PosterPicture {
  /** It is drawn, or there is none: nothing is in the way of a capture. */
  settled: boolean;
  /** There is none, or it can't be loaded. */
  missing: boolean;
  /** For React Native's own `Image`; what other ones draw is no part of a capture. */
  image?: Pick<ImageProps, 'source' | 'fadeDuration' | 'onLoad' | 'onError'>;
}

export function usePosterPicture(address = ''): PosterPicture {
  const [drawn, setDrawn] = useState<string>();
  const [failed, setFailed] = useState<string>();
  const { data: uri, isError } = useQuery({
    queryKey: ['poster-picture', address],
    queryFn: () => capturablePicture(address),
    enabled: address !== '',
    staleTime: Infinity,
    refetchOnWindowFocus: false,
  });
  const missing = !address || isError || failed === address;
  const settled = missing || drawn === address;

  useEffect(() => {
    if (settled) return;
    const timer = setTimeout(() => setFailed(address), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, [address, settled]);

  const image = {
    source: { uri },
    fadeDuration: 0,
    onLoad: () => setDrawn(address),
    onError: () => setFailed(address),
  };
  return { settled, missing, image: missing || !uri ? undefined : image };
}
