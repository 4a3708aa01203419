// Writes the notices that libraries, fonts and drawings want to have wherever the app goes, after a look at
// what its bundles are made of. To be run again when a library has come or gone.
import { mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { basename, join } from 'node:path';
import { appFolder, expo } from './expo.mjs';
import { installLibraries, root } from './install.mjs';
import { stopWithThisProcess } from './programs.mjs';

installLibraries();
stopWithThisProcess();
console.log('Bundling the app for browsers and phones …');
const folders = await bundledLibraries();

/** Which pieces stand under the same text, by that text. */
const pieces = new Map();
const add = (text, piece) => {
  const known = text
    .replace(/\r/g, '')
    .replace(/[ \t]+$/gm, '')
    .trim();
  pieces.set(known, [...(pieces.get(known) ?? []), piece]);
};
for (const file of filesBelow(join(appFolder, 'assets')).filter((name) =>
  /-(?:LICENSE|OFL)\.txt$/.test(name),
))
  add(readFileSync(file, 'utf8'), basename(file).replace(/-\w+\.txt$/, ''));
for (const folder of folders) {
  const { name, version } = JSON.parse(readFileSync(join(folder, 'package.json'), 'utf8'));
  add(licenceOf(folder, name), `${name} ${version}`);
}

const sections = [...pieces].map(([text, names]) => `${[...new Set(names)].join('\n')}\n\n${text}\n`);
const head =
  'This app is made with the following works of others. Each stands under the terms below its name.\n';
writeFileSync(join(appFolder, 'public/notices.txt'), [head, ...sections].join(`\n${'-'.repeat(80)}\n\n`));
console.log(`apps/mobile/public/notices.txt names ${folders.length} libraries.`);

/** What the bundles hold, and what the app names itself: some of that has no part but a native one. */
async function bundledLibraries() {
  const output = mkdtempSync(join(tmpdir(), 'velmora-notices-'));
  try {
    const program = expo(
      ['export', '--platform', 'all', '--source-maps', '--no-bytecode', '--output-dir', output],
      {
        env: { CI: '1' },
      },
    );
    if ((await program.ended) !== 0) throw new Error(program.output);
    const maps = filesBelow(output).filter((name) => name.endsWith('.map'));
    const sources = maps.flatMap((file) => JSON.parse(readFileSync(file, 'utf8')).sources);
    const bundled = sources.map(
      (source) => /node_modules\/(?:.*\/node_modules\/)?(?:@[^/]+\/)?[^/]+/.exec(source)?.[0],
    );
    const { dependencies } = JSON.parse(readFileSync(join(appFolder, 'package.json'), 'utf8'));
    const named = Object.keys(dependencies).map((name) => `node_modules/${name}`);
    return [...new Set([...bundled, ...named])]
      .filter((path) => path && !path.startsWith('node_modules/@velmora/'))
      .sort()
      .map((path) => join(root, path));
  } finally {
    rmSync(output, { recursive: true, force: true });
  }
}

function licenceOf(folder, name) {
  const file = readdirSync(folder).find((entry) => /^licen[sc]e/i.test(entry));
  if (file) return readFileSync(join(folder, file), 'utf8');
  // They come from one house, which gives its text with one of them only.
  if (name.startsWith('@react-native/'))
    return licenceOf(join(root, 'node_modules/react-native'), 'react-native');
  throw new Error(`${name} brings no licence: look for its text, and keep it beside the app's own`);
}

function filesBelow(folder) {
  return readdirSync(folder, { recursive: true }).map((name) => join(folder, name));
}
