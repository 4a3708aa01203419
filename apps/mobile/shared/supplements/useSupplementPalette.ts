import { useColorScheme, usePalette } from '../views/ColorScheme';
import type { Palette } from '../views/theme';

const green = { brand: '#00a976', brandText: '#007a56', quietAction: '#007a56', selected: '#e7f8f1' };
const greenInDark = { ...green, brandText: '#2fcf9f', quietAction: '#2fcf9f', selected: '#153c30' };

/** Supplements have a green of their own, on whatever page they lie. */
export function useSupplementPalette(): Palette {
  const { isDark } = useColorScheme();
  return { ...usePalette(), ...(isDark ? greenInDark : green) };
}
