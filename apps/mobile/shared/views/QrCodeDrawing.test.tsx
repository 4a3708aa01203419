/*
 * Renders a code, paints its path into a bitmap and has jsQR read the text back, so the path is
 * judged by what a reader makes of it.
 */
import { render, screen } from '@testing-library/react-native';
import jsQR from 'jsqr';
import { Path } from 'react-native-svg';
import QrCodeDrawing from './QrCodeDrawing';

const SCALE = 4;
const MARGIN = 4;

/** What a camera would see of the drawn path. */
function photograph(path: string) {
  const runs = [...path.matchAll(/M(\d+) (\d+)h(\d+)/g)].map(
    ([, x, y, length]) => [+x!, +y!, +length!] as const,
  );
  // The top right corner mark of a code ends at its last column, so the furthest run gives the
  // width: 25 squares make (25 + 8) * 4 = 132 pixels.
  const side = (Math.max(...runs.map(([x, , length]) => x + length)) + 2 * MARGIN) * SCALE;
  const pixels = new Uint8ClampedArray(side * side * 4).fill(255);
  for (const [x, y, length] of runs) {
    for (let row = (y + MARGIN) * SCALE; row < (y + MARGIN + 1) * SCALE; row += 1) {
      const from = row * side + (x + MARGIN) * SCALE;
      pixels.fill(0, from * 4, (from + length * SCALE) * 4);
    }
  }
  return { pixels, side };
}

test.each([
  'https://velmora.example/invite?fi=HY7K2M',
  '扫码加入禾屿，一起记录每一餐',
  `https://velmora.example/record/${'8f3a'.repeat(40)}`,
])('a camera reads %s', (text) => {
  render(<QrCodeDrawing text={text} size={200} label="邀请二维码" />);
  const { pixels, side } = photograph(screen.UNSAFE_getByType(Path).props.d);
  expect(jsQR(pixels, side, side)?.data).toBe(text);
});
