import { createElement } from 'react';
import { usePalette } from '../../shared/views/ColorScheme';

const marks = Array.from({ length: 19 }, (_, index) => {
  const height = (index + 1) % 5 === 0 ? 7 : 4;
  return `<i style="position:absolute;left:${(index + 1) * 5}%;width:1px;height:${height}px;background:currentColor"></i>`;
}).join('');

/** As views of their own the marks would be a twentieth of the home's, and take as much of its time. */
export const Ruler: typeof import('./Ruler').Ruler = () =>
  createElement('div', {
    'aria-hidden': true,
    style: { position: 'relative', height: 7, marginTop: 5, opacity: 0.6, color: usePalette().hint },
    dangerouslySetInnerHTML: { __html: marks },
  });
