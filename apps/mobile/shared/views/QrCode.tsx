import { Suspense } from 'react';
import { View } from 'react-native';
import { lazyScreen } from '../navigation/lazyScreen';

export interface QrCodeProps {
  text: string;
  size: number;
  /** What a screen reader says. */
  label: string;
  ink?: string;
}

const Drawing = lazyScreen(() => import('./QrCodeDrawing'));

/** Afterwards a code is drawn at once, as what is captured needs it. */
export const preloadQrCode = Drawing.preload;

/** Only the code itself: lay it on white with a margin, in the dark too, or no camera reads it. */
export function QrCode(props: QrCodeProps) {
  const { size } = props;
  return (
    <Suspense fallback={<View style={{ width: size, height: size }} />}>
      <Drawing {...props} />
    </Suspense>
  );
}
