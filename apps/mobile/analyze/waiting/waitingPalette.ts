import { palettes, type Palette } from '../../shared/views/theme';

/** Over a darkened photo everything is white on dark glass, in both schemes. */
export const waitingPalette: Palette = {
  ...palettes.dark,
  text: '#ffffff',
  textSecondary: 'rgba(255, 255, 255, 0.72)',
  hint: 'rgba(255, 255, 255, 0.5)',
  card: 'rgba(22, 34, 30, 0.62)',
  line: 'rgba(255, 255, 255, 0.16)',
  handle: 'rgba(255, 255, 255, 0.32)',
  selected: 'rgba(92, 184, 150, 0.34)',
};
