import { readdirSync, readFileSync } from 'node:fs';

// Every part is drawn in mint. Another colour puts its own tones in the place of mint's, one by one: body lit,
// body, body shaded, ear top, ear foot, lines and feet, pattern, pale fur, inner ear, blush, cloth lit, cloth,
// cloth shaded.
const TONES = {
  mint: '#f1fdf7 #bfeed8 #7cc9a8 #d3f4e5 #93d6b9 #63b394 #8fd9b9 #fbfff6 #f9bdb0 #f59a8c #ffd0b5 #f59d7c #d87555',
  berry:
    '#ffe6e6 #f8a3ac #d75d75 #fbb9bf #e37c8e #c04f69 #e97f90 #fff5f0 #ffd9d2 #f0607a #fffaf0 #f7e6cd #dcbf98',
  sunny:
    '#fffbe0 #fedf83 #eeb044 #ffe9a6 #f3c05d #d2953a #f4bd52 #fffcee #fbb99a #f4886a #8fdccb #4db5a4 #2f8c80',
  aqua: '#eefaff #aee0f2 #66b4d6 #c7ebf7 #83c6e2 #4f9fc4 #7cc7e5 #f8feff #f8bcc0 #f28d97 #ffe7a3 #f7c95c #dca238',
  grape:
    '#e9e4fb #ab9be4 #7561c0 #bfb1ec #8b78d0 #6653ae #8a77d4 #f6f2ff #f3b4cf #e0679c #ffe9ae #f6cd6b #d9a444',
  peach:
    '#fff2e4 #ffc8a4 #ef9270 #ffd5b8 #f4a583 #d97c5c #f8a47d #fffaf2 #ff9f93 #f2705f #a5dfc6 #5cb896 #3c8f70',
  cream:
    '#fffefb #fdf3e3 #ecd2b0 #fbebd3 #edd3b1 #d9b78c #eccfa6 #ffffff #f5b9a8 #f59a8c #a9c9f2 #6c9fdc #4a7bbb',
  matcha:
    '#f4f8dc #c9d896 #8fa858 #d7e2ae #a2b86b #7b9448 #a5bb68 #fdfeee #f3bea0 #ee8d78 #ffd6d3 #f3a4a4 #d37a80',
};
const MINT = TONES.mint.split(' ');

// The crown of each body as an ellipse, for the ears, and the height on which things stand on the head.
const HEADS = {
  round: { x: 60, y: 79, rx: 46, ry: 41, top: 39 },
  bean: { x: 64, y: 67, rx: 35, ry: 34, top: 35 },
  puff: { x: 60, y: 75, rx: 46, ry: 41, top: 38 },
  drop: { x: 62, y: 78, rx: 42, ry: 38, top: 31 },
};

// How far from the top the ears grow, and how far they lean out, in degrees.
const EARS = { cat: [36, 16], bunny: [30, 14], bear: [42, 30], fox: [38, 18], hamster: [40, 24] };

// A joint is a rotate(0 …) in a part, mirrored a rotate(-0 …). A frame bends all joints, and the ears, by degrees.
const REST = { joint: 0, ears: 0, scale: [1, 1], lift: 0, feet: 107, paws: { x: 13, y: 94, turn: 18 } };
const POSES = {
  idle: REST,
  blink: REST,
  squash: { ...REST, joint: 14, ears: 9, scale: [1.04, 0.88], paws: { x: 20, y: 98, turn: 8 } },
  jump: { ...REST, joint: -16, ears: -5, scale: [0.97, 1], lift: 3, feet: 109, paws: undefined },
};

const folder = new URL('./parts/', import.meta.url);
const parts = new Map(
  readdirSync(folder).map((file) => [
    file.replace('.svg', ''),
    readFileSync(new URL(file, folder), 'utf8')
      .replace(/<\/?svg[^>]*>/g, '')
      .trim(),
  ]),
);

/** One frame of a look as SVG. */
export function drawCompanion({ color, shape, animal, pattern, accessory }, frame) {
  const { joint, ears, scale, lift, feet, paws } = POSES[frame];
  const head = HEADS[shape];
  const part = (name) => parts.get(name) ?? '';
  const worn = part(`worn-${accessory}`);
  const roundTheBody = accessory === 'scarf' || accessory === 'bow';

  const [place, lean] = EARS[animal];
  const ear = (side) => {
    const angle = (place * Math.PI) / 180;
    const x = head.x + side * head.rx * Math.sin(angle);
    const y = head.y - head.ry * Math.cos(angle);
    return `<g transform="translate(${x} ${y}) scale(${-side} 1) rotate(${-lean - ears}) translate(-60 -60)">${part(`ear-${animal}`)}</g>`;
  };
  const oval = (x, y, turn, look) => `<ellipse transform="translate(${x} ${y}) rotate(${turn})" ${look}/>`;
  const foot = (side) => oval(60 + side * 15, feet, 0, 'rx="10" ry="6" fill="#63b394"');
  const arm = (side) => oval(60 + side * 44, 66, side * 38, 'rx="8" ry="12" fill="#bfeed8"');
  const paw = (side) => {
    const { x, y, turn } = accessory === 'bow' ? { x: 23, y: 96, turn: 24 } : paws;
    return oval(
      60 + side * x,
      y,
      -side * turn,
      'rx="6.8" ry="5" fill="#f9fffc" stroke="#93d6b9" stroke-width="1.6"',
    );
  };
  const pair = (draw) => draw(-1) + draw(1);

  const drawing = [
    part(`tail-${animal}`),
    pair(foot),
    paws ? '' : pair(arm),
    pair(ear),
    part(`shape-${shape}`),
    `<g clip-path="url(#inside)">${part(pattern)}${part(`mark-${animal}`)}</g>`,
    part(`face-${frame}`),
    roundTheBody ? worn : part(`held-${pattern}`),
    // A scarf keeps the paws warm.
    paws && accessory !== 'scarf' ? pair(paw) : '',
    roundTheBody ? '' : `<g transform="translate(${head.x - 60} ${head.top - 32})">${worn}</g>`,
  ].join('\n');

  const [wide, high] = scale;
  const tones = TONES[color].split(' ');
  return `<svg xmlns="http://www.w3.org/2000/svg" viewBox="4 1 112 112">
<clipPath id="inside"><use href="#skin"/></clipPath>
<g transform="translate(${60 - 60 * wide} ${111 - 111 * high - lift}) scale(${wide} ${high})">
${drawing}
</g>
</svg>`
    .replace(/rotate\((-?)0 /g, (_, mirrored) => `rotate(${mirrored ? -joint : joint} `)
    .replace(/#[0-9a-f]{6}/g, (tone) => tones[MINT.indexOf(tone)] ?? tone);
}
