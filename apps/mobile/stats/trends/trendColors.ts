/*
 * Holds the trends' colours for the light and the dark scheme and picks those of one kind. The
 * shades of the heat map are the kind's accent at rising opacity, behind one colour for empty
 * days.
 */
import type { BodyKind } from '../../shared/body/bodyRecords';
import { useColorScheme } from '../../shared/views/ColorScheme';

const light = {
  weight: { accent: '#00a871', deep: '#047857', soft: '#e7faf3' },
  water: { accent: '#3f91ca', deep: '#276f9f', soft: '#e5f4fc' },
  exercise: { accent: '#e9610b', deep: '#c2410c', soft: '#fff0e5' },
  danger: '#be123c',
  dangerSoft: '#ffe4e6',
  heatEmpty: '#e8efec',
  /** Of the levels 1 to 4. */
  heat: [0.18, 0.36, 0.58, 1],
};

/**
 * The type makes a colour that is missing here a compile error.
 */
const dark: typeof light = {
  weight: { accent: '#6ee7b7', deep: '#9af0cf', soft: '#14382d' },
  water: { accent: '#7cc4f2', deep: '#a8daf8', soft: '#163447' },
  exercise: { accent: '#fb923c', deep: '#fdba74', soft: '#402515' },
  danger: '#fda4af',
  dangerSoft: '#421f27',
  heatEmpty: '#26332f',
  heat: [0.24, 0.42, 0.66, 1],
};

/** Each kind of trend has its own colours. */
export function useTrendColors(kind: BodyKind) {
  const { isDark } = useColorScheme();
  const { heat, danger, dangerSoft, heatEmpty, [kind]: own } = isDark ? dark : light;
  return {
    ...own,
    danger,
    dangerSoft,
    /** By level, from an empty day on. */
    heat: [heatEmpty, ...heat.map((opacity) => withOpacity(own.accent, opacity))],
  };
}

/**
 * Needs six hex digits after the #: '#3f91ca' gives 63, 145, 202, and with an opacity of 0.18
 * 'rgba(63, 145, 202, 0.18)'.
 */
const channels = (hex: string) => [1, 3, 5].map((at) => parseInt(hex.slice(at, at + 2), 16));

const withOpacity = (hex: string, opacity: number) => `rgba(${channels(hex).join(', ')}, ${opacity})`;
