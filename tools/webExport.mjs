import { createHash } from 'node:crypto';
import { existsSync, readdirSync, readFileSync, renameSync, rmSync, statSync, utimesSync } from 'node:fs';
import { join } from 'node:path';
import { root } from './install.mjs';
import { bin, run } from './programs.mjs';

const app = join(root, 'apps/mobile');
const exports = join(app, 'dist');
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
  const expo = run([bin('expo', 'expo', app), 'export', '--platform', 'web', '--output-dir', unfinished], {
    cwd: app,
    env: { CI: '1', EXPO_OFFLINE: '1', EXPO_NO_TELEMETRY: '1' },
  });
  try {
    if ((await expo.ended) !== 0) throw new Error(expo.output);
    if (!existsSync(folder)) renameSync(unfinished, folder);
  } finally {
    rmSync(unfinished, { recursive: true, force: true });
  }
  removeOld();
}

function removeOld() {
  const folders = readdirSync(exports).map((name) => join(exports, name));
  const age = new Map(folders.map((folder) => [folder, Date.now() - statSync(folder).mtimeMs]));
  // Whoever started an hour ago may still be reading its own.
  for (const folder of folders)
    if (age.get(folder) > 3600_000) rmSync(folder, { recursive: true, force: true });
}

function sourcesHash() {
  const hash = createHash('sha256');
  const add = (path) => {
    for (const entry of readdirSync(path, { withFileTypes: true }).sort((a, b) =>
      a.name < b.name ? -1 : 1,
    )) {
      if (NOT_BUNDLED.test(entry.name)) continue;
      const inner = join(path, entry.name);
      if (entry.isDirectory()) add(inner);
      else hash.update(inner.slice(root.length)).update(readFileSync(inner));
    }
  };
  add(app);
  add(join(root, 'packages'));
  hash.update(readFileSync(join(root, 'package-lock.json')));
  for (const [name, value] of Object.entries(process.env).sort()) {
    if (/^(?:VELMORA|EXPO_PUBLIC)_/.test(name)) hash.update(`${name}=${value}`);
  }
  return hash.digest('hex').slice(0, 16);
}
