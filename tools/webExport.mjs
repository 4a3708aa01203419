import { createHash } from 'node:crypto';
import {
  existsSync,
  readdirSync,
  readFileSync,
  renameSync,
  rmSync,
  statSync,
  utimesSync,
  writeFileSync,
} from 'node:fs';
import { join, sep } from 'node:path';
import { appFolder, expo } from './expo.mjs';
import { root } from './install.mjs';

const NOT_BUNDLED = /^(?:node_modules|dist|android|ios)$|^\.|\.test\.tsx?$/;

/** Returns the folder of the production web app. */
export const webExport = () => exportWeb(appFolder, [join(root, 'packages')]);

/**
 * Exports an Expo project for browsers, unless its sources are those of an earlier export.
 * Folders are named by their sources: several of these can run at once.
 */
export async function exportWeb(project, alsoBundled = []) {
  const exports = join(project, 'dist');
  const folder = join(exports, `web-${hashOf([project, ...alsoBundled, join(root, 'package-lock.json')])}`);
  if (!existsSync(folder)) {
    await build(project, folder);
    removeOld(exports);
  }
  utimesSync(folder, new Date(), new Date());
  return folder;
}

async function build(project, folder) {
  const unfinished = `${folder}-${process.pid}`;
  const program = expo(['export', '--platform', 'web', '--output-dir', unfinished], {
    cwd: project,
    // With live bindings each exported name is a function to compile, and every default import loads its module at
    // once: an eighth of the start. They are for variables that change after they were exported, of which there are none.
    env: { CI: '1', EXPO_UNSTABLE_LIVE_BINDINGS: '0' },
  });
  try {
    if ((await program.ended) !== 0) throw new Error(program.output);
    startWithoutSharedCode(join(unfinished, 'index.html'));
    fetchFontsWithCode(unfinished);
    if (!existsSync(folder)) renameSync(unfinished, folder);
  } finally {
    rmSync(unfinished, { recursive: true, force: true });
  }
}

/**
 * The bundler puts whatever two lazily loaded screens have in common into one script and loads it at
 * the start, so that the start would grow with every screen. The app fetches it with the first of them.
 */
function startWithoutSharedCode(page) {
  const script = /<script src="([^"]+\/__common-[^"]+)" defer><\/script>/;
  const later = '<link id="shared-code" rel="prefetch" as="script" href="$1">';
  writeFileSync(page, readFileSync(page, 'utf8').replace(script, later));
}

/** The first picture waits for the fonts. Asked for by the code they would come a way to the server and back later. */
function fetchFontsWithCode(folder) {
  const page = join(folder, 'index.html');
  const fonts = readdirSync(folder, { recursive: true }).filter((path) => path.endsWith('.ttf'));
  const links = fonts.map(
    (path) => `<link rel="preload" as="font" crossorigin href="/${path.split(sep).join('/')}">`,
  );
  writeFileSync(page, readFileSync(page, 'utf8').replace('</body>', `${links.join('')}</body>`));
}

function removeOld(exports) {
  for (const name of readdirSync(exports)) {
    const folder = join(exports, name);
    // Whoever started within the hour may still be reading its own.
    if (Date.now() - statSync(folder).mtimeMs > 3600_000) rmSync(folder, { recursive: true, force: true });
  }
}

function hashOf(sources) {
  const hash = createHash('sha256');
  const add = (path) => {
    if (statSync(path).isDirectory()) {
      const bundled = readdirSync(path).filter((name) => !NOT_BUNDLED.test(name));
      for (const name of bundled.sort()) add(join(path, name));
    } else hash.update(path.slice(root.length)).update(readFileSync(path));
  };
  for (const path of sources) add(path);
  for (const [name, value] of Object.entries(process.env).sort()) {
    if (/^(?:VELMORA|EXPO_PUBLIC)_/.test(name)) hash.update(`${name}=${value}`);
  }
  return hash.digest('hex').slice(0, 16);
}
