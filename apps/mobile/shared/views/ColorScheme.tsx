import { createContext, use, useEffect, useState, type ReactNode } from 'react';
import { Appearance } from 'react-native';
import { keyValueStore } from '../device/keyValueStore';
import { palettes, type Palette } from './theme';

const STORED_SCHEME = 'velmora_mobile_color_scheme';

interface ColorScheme {
  isDark: boolean;
  toggleScheme: () => void;
}

const SchemeContext = createContext<ColorScheme | null>(null);

export function ColorSchemeProvider({ children }: { children: ReactNode }) {
  const [isDark, setIsDark] = useState(() => Appearance.getColorScheme() === 'dark');
  useEffect(() => {
    keyValueStore.get(STORED_SCHEME).then(
      // The app stays as it was when it first started, whatever the system does.
      (stored) => (stored ? setIsDark(stored === 'dark') : storeScheme(systemScheme().isDark)),
      () => {},
    );
  }, []);

  const toggleScheme = () => {
    setIsDark(!isDark);
    storeScheme(!isDark);
  };
  return <SchemeContext value={{ isDark, toggleScheme }}>{children}</SchemeContext>;
}

const storeScheme = (isDark: boolean) =>
  void keyValueStore.set(STORED_SCHEME, isDark ? 'dark' : 'light').catch(() => {});

/** Every text asks for it, so it doesn't listen to the system, which counts only outside the provider. */
export const useColorScheme = (): ColorScheme => use(SchemeContext) ?? systemScheme();

const systemScheme = () => ({ isDark: Appearance.getColorScheme() === 'dark', toggleScheme: () => {} });

const PaletteContext = createContext<Palette | null>(null);

/** Gives a part of the app colours of its own, as the home has in its second mode. */
export const PaletteProvider = PaletteContext;

/** For a page that stays light in the dark, with all shared views on it. */
export function AlwaysLight({ children }: { children: ReactNode }) {
  const { toggleScheme } = useColorScheme();
  return (
    <SchemeContext value={{ isDark: false, toggleScheme }}>
      <PaletteContext value={palettes.light}>{children}</PaletteContext>
    </SchemeContext>
  );
}

export function usePalette() {
  const { isDark } = useColorScheme();
  return use(PaletteContext) ?? (isDark ? palettes.dark : palettes.light);
}
