import { useFonts } from 'expo-font';
import { useEffect, useState } from 'react';
import iconfont from '../assets/fonts/iconfont.ttf';
import figtreeMedium from '../assets/fonts/Figtree-Medium.ttf';
import figtreeRegular from '../assets/fonts/Figtree-Regular.ttf';
import figtreeStrong from '../assets/fonts/Figtree-SemiBold.ttf';
import { figureFont } from '../shared/theme';

const PATIENCE_MS = 3000;

/** True once the fonts are loaded, or have failed to for long enough: words are readable without them. */
export function useAppFonts() {
  const [loaded, failure] = useFonts({
    iconfont,
    [figureFont.regular]: figtreeRegular,
    [figureFont.medium]: figtreeMedium,
    [figureFont.strong]: figtreeStrong,
  });
  const [waited, setWaited] = useState(false);

  useEffect(() => {
    const timer = setTimeout(() => setWaited(true), PATIENCE_MS);
    return () => clearTimeout(timer);
  }, []);

  return loaded || Boolean(failure) || waited;
}
