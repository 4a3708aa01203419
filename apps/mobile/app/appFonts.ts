/*
 * Maps font family names to the bundled files; the figure weights take their names from
 * `figureFont`, so the theme and the loaded fonts can't drift apart.
 */
import figtreeBold from '../assets/fonts/Figtree-Bold.ttf';
import figtreeMedium from '../assets/fonts/Figtree-Medium.ttf';
import figtreeRegular from '../assets/fonts/Figtree-Regular.ttf';
import figtreeStrong from '../assets/fonts/Figtree-SemiBold.ttf';
import iconfont from '../assets/fonts/iconfont.ttf';
import { figureFont } from '../shared/views/theme';

export const appFonts = {
  iconfont,
  [figureFont.regular]: figtreeRegular,
  [figureFont.medium]: figtreeMedium,
  [figureFont.strong]: figtreeStrong,
  [figureFont.boldDigits]: figtreeBold,
};
