/*
 * Reads the icon font's own character table and checks that it maps the glyph of each named icon,
 * so a name without a drawing fails here.
 */
import { readFileSync } from 'node:fs';
import { ICON_MAP, iconGlyphs } from './iconGlyphs';

const font = readFileSync(`${__dirname}/../../assets/fonts/iconfont.ttf`);

/** The code points that the font maps to a drawing, read from the groups of its full Unicode table. */
function drawnCodePoints() {
  // The table records follow a header of 12 bytes and take 16 each, with the table's offset at
  // byte 8.
  const tables = Array.from({ length: font.readUInt16BE(4) }, (_, index) => 12 + index * 16);
  const cmap = font.readUInt32BE(tables.find((at) => font.toString('latin1', at, at + 4) === 'cmap')! + 8);
  const subtables = Array.from({ length: font.readUInt16BE(cmap + 2) }, (_, index) => {
    return cmap + font.readUInt32BE(cmap + 4 + index * 8 + 4);
  });
  const full = subtables.find((at) => font.readUInt16BE(at) === 12)!;
  const drawn = new Set<number>();
  for (let group = 0; group < font.readUInt32BE(full + 12); group++) {
    // Both ends belong to the group, hence the `<=` below.
    const [first, last] = [0, 4].map((field) => font.readUInt32BE(full + 16 + group * 12 + field));
    for (let code = first!; code <= last!; code++) drawn.add(code);
  }
  return drawn;
}

test('the font draws every icon that the app can name', () => {
  const drawn = drawnCodePoints();
  // `codePointAt` reads a glyph above U+FFFF whole, where `charCodeAt` would give half of it.
  const missing = Object.entries({ ...ICON_MAP, ...iconGlyphs }).filter(
    ([, glyph]) => !drawn.has(glyph.codePointAt(0)!),
  );
  expect(missing).toEqual([]);
  expect(Object.keys(ICON_MAP)).toHaveLength(80);
});
