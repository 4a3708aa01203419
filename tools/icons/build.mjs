/**
 * Builds the icon font and the table of its characters from icons.mjs, the same bytes each time.
 *
 *   npm ci --prefix tools/icons && node tools/icons/build.mjs
 *
 * The font tools and the 9,000 drawings are installed in this folder only, by whoever changes an icon:
 * the app, its tests and its build need just the two files that are written here.
 */
import { execFileSync } from 'node:child_process';
import { existsSync, readFileSync, writeFileSync } from 'node:fs';
import { Readable } from 'node:stream';
import { text } from 'node:stream/consumers';
import { fileURLToPath } from 'node:url';
import svg2ttf from 'svg2ttf';
import { SVGIcons2SVGFontStream } from 'svgicons2svgfont';
import { classes, names } from './icons.mjs';

const here = (path) => fileURLToPath(new URL(path, import.meta.url));
const mobile = '../../apps/mobile/';

/** Drawing → its characters. One outline serves all of them. */
const characters = new Map();
const character = (drawing, codePoint) => {
  const found = String.fromCharCode(codePoint);
  characters.set(drawing, [...(characters.get(drawing) ?? []), found]);
  return found;
};

const classGlyphs = Object.entries(classes).map(([name, [code, drawing]]) => [
  name,
  character(drawing, Number.parseInt(code, 16)),
]);

let free = 0xf100;
const iconGlyphs = names
  .trim()
  .split(/\s+/)
  .map((entry) => {
    const [name, drawing = name] = entry.split('=');
    return [name, characters.get(drawing)?.[0] ?? character(drawing, free++)];
  });

function drawingFile(drawing) {
  const own = here(`drawings/${drawing}.svg`);
  const weight = drawing.match(/-(bold|fill)$/)?.[1] ?? 'regular';
  return existsSync(own) ? own : here(`node_modules/@phosphor-icons/core/assets/${weight}/${drawing}.svg`);
}

// The em is the drawing's square, so that a line as high as the font size holds the icon exactly. It stands
// on the baseline: browsers round what lies above and below it one by one, which shifted icons by half a point.
const EM = 512;
const svgFont = new SVGIcons2SVGFontStream({
  fontName: 'iconfont',
  fontHeight: EM,
  descent: 0,
  normalize: true,
  log: () => {},
});
for (const [drawing, unicode] of characters) {
  const glyph = Readable.from([readFileSync(drawingFile(drawing))]);
  svgFont.write(Object.assign(glyph, { metadata: { name: drawing, unicode } }));
}
svgFont.end();
const font = svg2ttf(await text(svgFont), { ts: 0, description: 'Icons', url: 'https://velmora.example' });
writeFileSync(here(`${mobile}assets/fonts/iconfont.ttf`), leaveOutlines(Buffer.from(font.buffer)));

/**
 * Linux browsers bend the outlines of fonts that bring no instructions of their own, which blurs small icons.
 * The font states that it may hold an instruction, of one byte; the checksums follow.
 */
function leaveOutlines(bytes) {
  const entries = Array.from({ length: bytes.readUInt16BE(4) }, (_, index) => 12 + index * 16);
  const entry = (tag) => entries.find((at) => bytes.toString('latin1', at, at + 4) === tag);
  const add = (at, amount) => bytes.writeUInt32BE((bytes.readUInt32BE(at) + amount) >>> 0, at);
  const start = (tag) => bytes.readUInt32BE(entry(tag) + 8);
  add(start('maxp') + 24, 1);
  add(entry('maxp') + 4, 1);
  add(start('head') + 8, -2);
  return bytes;
}

const table = (entries) =>
  entries.map(([name, glyph]) => `  '${name}': '\\u${glyph.charCodeAt(0).toString(16)}',`).join('\n');
const target = here(`${mobile}shared/views/iconGlyphs.ts`);
writeFileSync(
  target,
  `// Written by tools/icons/build.mjs together with the font.

/** Icon class name → its character in the font. */
export const ICON_MAP: Readonly<Record<string, string>> = {
${table(classGlyphs)}
};

export const iconGlyphs = {
${table(iconGlyphs)}
} as const;
`,
);
execFileSync('npx', ['oxfmt', target], { cwd: here('../..'), stdio: 'inherit' });
console.log(`${characters.size} drawings, ${iconGlyphs.length} names, ${font.buffer.length} bytes`);
