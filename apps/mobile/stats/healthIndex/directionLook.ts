/*
 * Chooses the colours and the icon of a direction from words in its key, and the tint of a badge
 * from its band. Both lookups for a direction go through an ordered list and take the first entry
 * that fits, so the order of entries matters and the catch-all must stay last.
 */
import type { IconName } from '../../shared/views/Icon';
import type { Band } from './scores';

/**
 * ink colours the icon, disc the circle behind it and the border of a tile, paper the tile's
 * background.
 */
interface Look {
  ink: string;
  disc: string;
  paper: string;
}

type Looks = { light: Look; dark: Look };

/** By a part of the direction's key; the last fits all others. */
const LOOKS: [part: string, looks: Looks][] = [
  [
    'hypertension',
    {
      light: { ink: '#c45c5c', disc: '#fbe4e4', paper: '#fff7f7' },
      dark: { ink: '#fca5a5', disc: 'rgba(248,113,113,0.18)', paper: 'rgba(196,92,92,0.13)' },
    },
  ],
  [
    'diabetes',
    {
      light: { ink: '#5a9bc7', disc: '#e2effb', paper: '#f4f8fe' },
      dark: { ink: '#93c5fd', disc: 'rgba(96,165,250,0.18)', paper: 'rgba(90,155,199,0.13)' },
    },
  ],
  [
    'cardio',
    {
      light: { ink: '#c9965c', disc: '#ffecd8', paper: '#fff8ef' },
      dark: { ink: '#f6c177', disc: 'rgba(251,191,36,0.17)', paper: 'rgba(201,150,92,0.13)' },
    },
  ],
  [
    'weight',
    {
      light: { ink: '#5aa86e', disc: '#dbf5e4', paper: '#f1fbf5' },
      dark: { ink: '#86efac', disc: 'rgba(74,222,128,0.17)', paper: 'rgba(90,168,110,0.13)' },
    },
  ],
  [
    '',
    {
      light: { ink: '#4a9d7d', disc: '#dff4ed', paper: '#f4fbf8' },
      dark: { ink: '#9fe3c5', disc: 'rgba(125,211,176,0.16)', paper: 'rgba(92,184,150,0.12)' },
    },
  ],
];

/** A list of its own: a key may take its colour from one word and its icon from another. */
const ICONS: [words: RegExp, icon: IconName][] = [
  [/diabetes|sugar/, 'chart-bar'],
  [/cardio|heart|hypertension/, 'heartbeat'],
  [/weight/, 'weight-scale'],
  [/protein|calorie/, 'flame'],
  [/(?:)/, 'target'],
];

/**
 * The empty string is part of every key and the empty pattern matches every key, so find can't
 * come back without an entry and the ! holds. 'heart_weight' contains 'weight' and gets its green,
 * but among the icons the earlier heart pattern wins.
 */
export const directionLook = (key: string, isDark: boolean) => ({
  ...LOOKS.find(([part]) => key.includes(part))![1][isDark ? 'dark' : 'light'],
  icon: ICONS.find(([words]) => words.test(key))![1],
});

const TINTS: Record<Band, Record<'light' | 'dark', string>> = {
  danger: { light: 'rgba(248,113,113,0.18)', dark: 'rgba(248,113,113,0.18)' },
  warning: { light: 'rgba(251,191,36,0.20)', dark: 'rgba(251,191,36,0.20)' },
  positive: { light: 'rgba(134,239,172,0.18)', dark: 'rgba(74,222,128,0.18)' },
  neutral: { light: 'rgba(148,163,184,0.12)', dark: 'rgba(255,255,255,0.12)' },
};

/**
 * Takes any string, as a tone may be missing or unknown; both end up with the neutral tint.
 */
export const bandTint = (band: string | undefined, isDark: boolean) =>
  (TINTS[band as Band] ?? TINTS.neutral)[isDark ? 'dark' : 'light'];
