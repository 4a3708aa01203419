import { useColorScheme } from '../shared/views/ColorScheme';

const light = {
  daySelected: 'rgba(0, 188, 125, 0.55)',
  /** Lies under the selected day, so that white stays readable on it. */
  dayUnder: '#2f8f6f',
  macroOver: '#fef3f2',
  macroOverLine: '#fecaca',
  good: '#5cb896' as string,
};
const dark: typeof light = {
  daySelected: 'rgba(0, 188, 125, 0.45)',
  dayUnder: 'transparent',
  macroOver: 'rgba(239, 68, 68, 0.14)',
  macroOverLine: 'rgba(239, 68, 68, 0.35)',
  good: '#7dd3aa',
};

/** The few colours of the home that play no part elsewhere. */
export const useHomeColors = () => (useColorScheme().isDark ? dark : light);

/** Both modes draw what is on track in a green of their own. */
export const wellnessFill = '#7fc6a5';
