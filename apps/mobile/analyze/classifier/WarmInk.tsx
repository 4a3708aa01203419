import type { ReactNode } from 'react';
import { PaletteProvider, useColorScheme, usePalette } from '../../shared/views/ColorScheme';

const day = {
  text: '#4a2a12',
  textSecondary: '#805030',
  brandText: '#a8531a',
  selected: '#fff5e9',
  selectedLine: '#fbe3c8',
};
const night = {
  text: '#f0b98a',
  textSecondary: '#c7a07c',
  brandText: '#f0b98a',
  selected: '#2b2518',
  selectedLine: '#3d3421',
};

/** The colours of this page's warm parts, from top to bottom. */
export function useWarmWash() {
  return useColorScheme().isDark ? (['#2b2518', '#2b2518'] as const) : (['#fff1dc', '#fbdcb4'] as const);
}

/** Writes what stands on them in brown. */
export function WarmInk({ children }: { children: ReactNode }) {
  const palette = usePalette();
  const { isDark } = useColorScheme();
  return <PaletteProvider value={{ ...palette, ...(isDark ? night : day) }}>{children}</PaletteProvider>;
}
