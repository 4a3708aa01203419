/*
 * Maps a display style to palette colours; for pretty and risky the border takes the fill's
 * colour, so only quirky names a separate line.
 */
import type { Palette } from '../../shared/views/theme';
import type { DisplayStyle } from './labVariants';

export const tintOf = (style: DisplayStyle, palette: Palette) =>
  ({
    pretty: { backgroundColor: palette.selected, borderColor: palette.selected },
    quirky: { backgroundColor: palette.card, borderColor: palette.line },
    risky: { backgroundColor: palette.warm, borderColor: palette.warm },
  })[style];
