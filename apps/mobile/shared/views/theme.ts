import { Platform } from 'react-native';

/** The same in the light and in the dark. All others come from `usePalette`, which knows the scheme. */
export const colors = {
  brand: '#5cb896',
  brandDark: '#4a9d7d',
  tabSelected: '#00bc7d',
  background: '#f9fafb',
  surface: '#ffffff',
  text: '#1f2937',
  textSecondary: '#6b7280',
  border: '#eef2f7',
  warning: '#d4ac52',
  danger: '#ef4444',
  homeWarningRed: '#e57373',
  blue: '#5c9ed4',
  orange: '#f0985c',
} as const;

export const spacing = { xs: 4, sm: 8, md: 12, lg: 16, xl: 20 } as const;
export const radius = { sm: 8, md: 12, lg: 16, pill: 999 } as const;
export const shadow = {
  shadowColor: '#0f172a',
  shadowOpacity: 0.04,
  shadowRadius: 12,
  shadowOffset: { width: 0, height: 4 },
  elevation: 1,
} as const;

/** Colours by what they stand for. One that plays a part in a single view only may stay with that view. */
export interface Palette {
  background: string;
  /** The wash at the top of a page, running out into the background. */
  tint: string;
  card: string;
  soft: string;
  line: string;
  divider: string;
  track: string;
  handle: string;
  text: string;
  textSecondary: string;
  hint: string;
  brand: string;
  brandText: string;
  /** The words of an action that stands beside the main one. */
  quietAction: string;
  selected: string;
  /** Around the selected fill where it lies on the mint of a page. */
  selectedLine: string;
  thumb: string;
  over: string;
  overSurface: string;
  overLine: string;
  danger: string;
  dangerSoft: string;
  /** Words on the soft red. */
  dangerText: string;
  warm: string;
  warmText: string;
  protein: string;
  carbs: string;
  fat: string;
  sleep: string;
  sheet: string;
  header: string;
  headerArrow: string;
  toast: string;
}

const light: Palette = {
  background: '#f9fafb',
  tint: '#eaf7f0',
  card: '#ffffff',
  soft: '#f4f7f6',
  line: '#dfe7e3',
  divider: '#e8eeeb',
  track: '#ecf1ef',
  handle: '#d5dcd9',
  text: '#1f2937',
  textSecondary: '#6b7280',
  hint: '#94a3b8',
  brand: colors.brand,
  brandText: '#2f7d5f',
  quietAction: colors.brandDark,
  selected: '#eef8f4',
  selectedLine: '#cfe8dd',
  thumb: '#ffffff',
  over: '#e57373',
  overSurface: '#fef8f8',
  overLine: 'rgba(229, 115, 115, 0.32)',
  danger: '#ef4444',
  dangerSoft: '#fee2e2',
  dangerText: '#c62f2f',
  warm: '#fff7ed',
  warmText: '#9a4a12',
  protein: '#5c9ed4',
  carbs: '#d4ac52',
  fat: '#f0985c',
  sleep: '#8b7bd0',
  sheet: '#ffffff',
  header: '#ffffff',
  headerArrow: colors.brandDark,
  toast: '#315f4d',
};

const dark: Palette = {
  ...light,
  background: '#0d1312',
  tint: '#111a18',
  card: '#181f1d',
  soft: '#202b27',
  line: '#2b3633',
  divider: '#27312e',
  track: '#27312e',
  handle: '#3d4a46',
  text: '#eef4f1',
  textSecondary: '#a3b0ab',
  hint: '#71807a',
  brandText: '#7dd3aa',
  quietAction: '#7dd3aa',
  selected: '#153c30',
  selectedLine: '#1d4a3c',
  thumb: '#3a4743',
  over: '#ff6b6b',
  overSurface: 'rgba(239, 68, 68, 0.10)',
  danger: '#ff6b6b',
  dangerSoft: '#422329',
  dangerText: '#ff8a8a',
  warm: '#2b2518',
  warmText: '#f0b98a',
  sleep: '#a99be6',
  sheet: '#1a2220',
  header: '#181f1d',
  headerArrow: '#6ee7b7',
  toast: '#294c3f',
};

/** The home's second mode: warm paper. In the dark it changes only the wash. */
const wellness: Palette = {
  ...light,
  background: '#f3efe1',
  tint: '#f4f0e2',
  card: '#fffdf7',
  soft: '#f6f1e2',
  line: '#e4dcc4',
  divider: '#ece5d1',
  track: '#ece6d3',
  text: '#26332b',
  textSecondary: '#6b6c5c',
  hint: '#a09d86',
};

export const palettes = { light, dark, wellness, wellnessDark: { ...dark, tint: '#182019' } };

/** A browser's own choice for Latin letters between Chinese ones is often a clumsy one. Phones need none. */
export const systemFace =
  Platform.OS === 'web'
    ? '"Narrow dot", -apple-system, "PingFang SC", "Noto Sans CJK SC", "Noto Sans SC", "Microsoft YaHei", system-ui, sans-serif'
    : undefined;

/** Of what is typed, in points. An iPhone's browser enlarges the whole page at a field with smaller letters. */
export const smallestTyped = Platform.OS === 'web' ? 16 : undefined;

/** The system's face for Chinese; this one for standing figures and their units. */
export const figureFont = {
  regular: 'Figtree',
  medium: 'Figtree-Medium',
  strong: 'Figtree-SemiBold',
  /** Holds nothing else. */
  boldDigits: 'Figtree-Bold',
} as const;
