import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, renameSync, rmSync, statSync, utimesSync } from 'node:fs';
import { join } from 'node:path';
import { root } from './install.mjs';
import { appFolder, expo } from './expo.mjs';

const exports = join(appFolder, 'dist');
const NOT_BUNDLED = /^(?:node_modules|dist|android|ios)$|^\.|\.test\.tsx?$/;

/**
 * Returns the folder of the production web app, built anew only when its sources have changed.
 * Folders are named by their sources: several of these can run at once.
 */
export async function webExport() {
  const folder = join(exports, `web-${sourcesHash()}`);
  if (!existsSync(folder)) await build(folder);
  utimesSync(folder, new Date(), new Date());
  return folder;
}

async function build(folder) {
  const unfinished = `${folder}-${process.pid}`;
  const program = expo(['export', '--platform', 'web', '--output-dir', unfinished], { env: { CI: '1' } });
  try {
    if ((await program.ended) !== 0) throw new Error(program.output);
    if (!existsSync(folder)) renameSync(unfinished, folder);
  } finally {
    rmSync(unfinished, { recursive: true, force: true });
  }
  removeOld();
}

function removeOld() {
  for (const name of readdirSync(exports)) {
    const folder = join(exports, name);
    // Whoever started within the hour may still be reading its own.
    if (Date.now() - statSync(folder).mtimeMs > 3600_000) rmSync(folder, { recursive: true, force: true });
  }
}

function sourcesHash() {
  const hash = createHash('sha256');
  const add = (path) => {
    if (statSync(path).isDirectory()) {
      const bundled = readdirSync(path).filter((name) => !NOT_BUNDLED.test(name));
      for (const name of bundled.sort()) add(join(path, name));
    } else hash.update(path.slice(root.length)).update(readFileSync(path));
  };
  add(appFolder);
  add(join(root, 'packages'));
  add(join(root, 'package-lock.json'));
  for (const [name, value] of Object.entries(process.env).sort()) {
    if (/^(?:VELMORA|EXPO_PUBLIC)_/.test(name)) hash.update(`${name}=${value}`);
  }
  return hash.digest('hex').slice(0, 16);
}
