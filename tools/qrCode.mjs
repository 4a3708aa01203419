import { encode } from 'uqr';

/** Draws a code for a phone's camera, two rows in each line of the terminal. */
export function qrCode(text) {
  // Cameras need a bright margin.
  const { data, size } = encode(text, { border: 2 });
  const lines = [];
  for (let row = 0; row < size; row += 2) {
    const cells = data[row].map((dark, column) => ' ▄▀█'[2 * dark + Boolean(data[row + 1]?.[column])]);
    // Black on white, whatever the terminal's own colours are.
    lines.push(`  \x1b[30;107m${cells.join('')}\x1b[0m`);
  }
  return lines.join('\n');
}
