/*
 * Wraps its children in a palette made of the supplement colours and, laid over them, a light or
 * dark set picked by the current colour scheme.
 */
import type { ReactNode } from 'react';
import { useSupplementPalette } from '../../shared/supplements/useSupplementPalette';
import { PaletteProvider, useColorScheme } from '../../shared/views/ColorScheme';

const light = {
  background: '#f5f8f6',
  soft: '#f0f7f3',
  text: '#17211d',
  textSecondary: '#66736d',
  hint: '#94a39b',
  line: '#dfe9e3',
};
const dark: typeof light = {
  background: '#0f1513',
  soft: '#202b27',
  text: '#f2f7f4',
  textSecondary: '#b4c1bb',
  hint: '#87958e',
  line: '#2e3b36',
};

/** Gives the supplement pages their colours, with all shared views on them. */
export function SupplementPage({ children }: { children: ReactNode }) {
  const { isDark } = useColorScheme();
  // The later spread wins, so the six colours above replace those of the same name from
  // useSupplementPalette.
  const palette = { ...useSupplementPalette(), ...(isDark ? dark : light) };
  return <PaletteProvider value={palette}>{children}</PaletteProvider>;
}
