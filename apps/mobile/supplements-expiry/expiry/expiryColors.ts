/*
 * Maps the tone of a food to a set of colours for the current scheme, light or dark.
 */
import { useColorScheme } from '../../shared/views/ColorScheme';
import type { ExpiryTone } from './expiryModel';

interface ToneColors {
  ink: string;
  fill: string;
  line: string;
}

/**
 * The line takes the ink colour unless one is given; here just the grey tones bring their own.
 */
const tone = (ink: string, fill: string, line = ink): ToneColors => ({ ink, fill, line });

const light: Record<ExpiryTone, ToneColors> = {
  danger: tone('#be123c', '#ffe4e6'),
  warning: tone('#b45309', '#fff2df'),
  grey: tone('#7b8b84', '#e5e7eb', '#dce9e4'),
  success: tone('#15803d', '#dcfce7'),
};
/**
 * Typed after `light`, so a tone missing here fails to compile.
 */
const dark: typeof light = {
  danger: tone('#fda4af', '#421f27'),
  warning: tone('#fbbf24', '#3b3018'),
  grey: tone('#74847d', '#27332f', '#294037'),
  success: tone('#86efac', '#173a29'),
};

/** How urgent a food is, in colours that play no part elsewhere. */
export const useExpiryColors = () => (useColorScheme().isDark ? dark : light);
