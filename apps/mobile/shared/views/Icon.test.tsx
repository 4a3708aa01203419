/*
 * Renders `IconfontText` with class names parted by spaces or a tab, and expects the mapped glyph,
 * or nothing when no known icon is named.
 */
import { render, screen } from '@testing-library/react-native';
import { IconfontText } from './Icon';
import { ICON_MAP } from './iconGlyphs';

test.each([
  ['iconfont icon-shouye', 'icon-shouye'],
  ['  icon-right\ticonfont', 'icon-right'],
  ['iconfont icon-rili', undefined],
  ['iconfont', undefined],
])('"%s" draws the icon %s', (className, name) => {
  render(<IconfontText className={className} />);
  expect(screen.toJSON()).toEqual(name ? expect.objectContaining({ children: [ICON_MAP[name]] }) : null);
});
