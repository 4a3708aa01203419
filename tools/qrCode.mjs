import { toQR } from 'toqr';

/** Draws a code for a phone's camera, two rows in each line of the terminal. */
export function qrCode(text) {
  const cells = toQR(text);
  const size = Math.sqrt(cells.length);
  // Cameras need a bright margin; beyond the last row and column there is nothing to read.
  const dark = (row, column) => column >= 0 && column < size && cells[row * size + column] === 1;
  const lines = [];
  for (let row = -2; row < size + 2; row += 2) {
    let line = '';
    for (let column = -2; column < size + 2; column += 1) {
      line += ' ▄▀█'[2 * dark(row, column) + dark(row + 1, column)];
    }
    // Black on white, whatever the terminal's own colours are.
    lines.push(`  \x1b[30;107m${line}\x1b[0m`);
  }
  return lines.join('\n');
}
