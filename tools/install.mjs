import { spawnSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { join } from 'node:path';
import { fileURLToPath } from 'node:url';

export const root = fileURLToPath(new URL('..', import.meta.url));

/** Installs what the lock file names, if anything of it is missing. */
export function installLibraries() {
  const [major, minor, patch] = process.versions.node.split('.').map(Number);
  if (major < 20 || (major === 20 && (minor < 19 || (minor === 19 && patch < 4)))) {
    console.error(`Node.js 20.19.4 or newer is needed; this is ${process.versions.node}.`);
    process.exit(1);
  }
  if (isComplete()) return;
  console.log('Installing the libraries, which takes about a minute …');
  const npm = process.env.npm_execpath;
  // Warnings about libraries say nothing to whoever only wants to start.
  const install = ['ci', '--loglevel=error'];
  const { status } = npm?.endsWith('.js')
    ? spawnSync(process.execPath, [npm, ...install], { cwd: root, stdio: 'inherit' })
    : spawnSync('npm', install, { cwd: root, stdio: 'inherit', shell: process.platform === 'win32' });
  if (status !== 0) {
    console.error('The libraries could not be installed. Is this machine online?');
    process.exit(1);
  }
}

/** npm notes in node_modules what it has put there, at the end of every installation. */
function isComplete() {
  const wanted = readPackages('package-lock.json');
  let present;
  try {
    present = readPackages('node_modules/.package-lock.json');
  } catch {
    return false;
  }
  return Object.entries(wanted).every(
    ([path, { version, optional }]) =>
      // Optional ones are mostly for other systems.
      !path.includes('node_modules/') || optional || present[path]?.version === version,
  );
}

function readPackages(file) {
  return JSON.parse(readFileSync(join(root, file), 'utf8')).packages;
}
