// Starts the local backend and the app, for a browser and, with --phone, for phones in the same network.
import { spawnSync } from 'node:child_process';
import { readFileSync } from 'node:fs';
import { networkInterfaces } from 'node:os';
import { join, relative, resolve } from 'node:path';
import { setTimeout as delay } from 'node:timers/promises';
import { parseArgs } from 'node:util';
import { DEMO_PASSWORD, DEMO_PHONE } from '../apps/backend/demo/login.mjs';
import { prepareCompanion } from './companion.mjs';
import { expo } from './expo.mjs';
import { installLibraries, root } from './install.mjs';
import { freePort, ownPort, run, stopAll, stopWithThisProcess } from './programs.mjs';

const { values: options } = parseArgs({ options: { phone: { type: 'boolean' } } });

installLibraries();
// Comes before the first `run`, and the way back is dropped: the listeners stay for as long as
// this process lives.
stopWithThisProcess();
const port = await ownPort(8080);
/**
 * Nothing listens on `port` yet, so it would still count as free; the search starts above it. With
 * PORT=8085 it begins at 8086.
 */
const metroPort = await freePort(Math.max(8081, port + 1));
/**
 * Made absolute here, since `run` starts programs in `root`, where a relative path could mean
 * another folder.
 */
const dataFolder = resolve(process.env.DATA_DIR ?? `${root}/.data`);
console.log('Starting the backend and the app …');

const companion = prepareCompanion();
const backend = run(['--import', 'tsx', 'apps/backend/main.ts'], {
  env: {
    PORT: port,
    DATA_DIR: dataFolder,
    APP_ORIGIN: `http://127.0.0.1:${metroPort}`,
    OPEN_TO_NETWORK: options.phone ? '1' : '',
  },
});
const app = expo(['start', options.phone ? '--lan' : '--localhost', '--port', metroPort], {
  env: { VELMORA_BACKEND_PORT: port },
});
for (const [name, program] of Object.entries({ backend, app })) {
  // Neither program is of use without the other, so the end of one ends both. `stopAll` marks the
  // stop as intended, and whatever closes after that no longer resolves `ended`: Ctrl-C brings no
  // such report.
  program.ended.then(async (code) => {
    await stopAll();
    console.error(`\nThe ${name} has stopped (exit code ${code}). Its last words:\n`);
    console.error(program.output.trimEnd().split('\n').slice(-30).join('\n'));
    process.exit(1);
  });
}

const address = `http://127.0.0.1:${port}`;
/**
 * `fault` is undefined once the script has come through, otherwise the text of the bundling error.
 * Such an error doesn't end the start; it is printed below the addresses.
 */
const [fault] = await Promise.all([bundleOnce(), companion]);
const phoneAddress = options.phone && `exp://${ownAddress()}:${metroPort}`;
console.log(`
  The app       http://localhost:${port}
  Sign in with  ${DEMO_PHONE}, password ${DEMO_PASSWORD}
  Its data      ${relative(process.cwd(), dataFolder) || '.'} (remove it to begin anew)
  On a phone    ${
    phoneAddress
      ? `open ${phoneAddress} in the same network, in a development build or Expo Go ${sdk()}:
                each Expo Go opens one version only, and the stores may have another.
                Get it from sign.expo.dev (iPhone) or expo.dev/go (Android)`
      : 'stop this and start it with `npm start -- --phone`'
  }

  Ctrl-C ends it.
`);
if (options.phone) {
  console.log(
    '  Everybody in this network can reach the backend and sign in with that account and password.',
  );
  // `error` is set when the program can't be started at all; its exit code doesn't matter here.
  if (spawnSync('ffmpeg', ['-version']).error)
    console.log('  They can also send it videos: install ffmpeg, as the one that comes along is old.');
  console.log();
}
// The code is drawn with colour sequences, which would only clutter a file or pipe.
if (phoneAddress && process.stdout.isTTY) {
  const { qrCode } = await import('./qrCode.mjs');
  console.log(`${qrCode(phoneAddress)}\n`);
}
if (fault) console.error(`The app can't be built at the moment:\n${fault}\n`);

// From here on a developer wants to read what both say.
for (const { child } of [backend, app]) {
  // Adds to the listeners of `run`, which go on collecting `output`. What was printed before this
  // point isn't repeated.
  child.stdout.on('data', (text) => process.stdout.write(text));
  child.stderr.on('data', (text) => process.stderr.write(text));
}

/** Waits until the page and its script come through, so that the first visit finds them ready. */
async function bundleOnce() {
  // Has no time limit: if a program ends meanwhile, its `ended` handler above exits the process.
  for (;;) {
    // A refused connection counts as not ready yet, just like a page without a script.
    const page = await fetch(address).catch(() => undefined);
    const script = page?.ok && /<script src="([^"]+)"/.exec(await page.text())?.[1];
    if (script) {
      // The address was cut out of HTML, where & is written as an entity.
      const answer = await fetch(new URL(script.replaceAll('&amp;', '&'), address));
      const text = await answer.text();
      if (answer.ok) return undefined;
      return text.startsWith('{') ? JSON.parse(text).message : text;
    }
    await delay(100);
  }
}

/** The version of Expo that the app is made with. */
function sdk() {
  // Only the major number counts: 12.3.4 would give "for SDK 12".
  const { version } = JSON.parse(readFileSync(join(root, 'node_modules/expo/package.json'), 'utf8'));
  return `for SDK ${version.split('.')[0]}`;
}

/** This machine's address in the local network. */
function ownAddress() {
  // With several networks the first external IPv4 address listed is taken.
  const addresses = Object.values(networkInterfaces()).flat();
  return addresses.find(({ family, internal }) => family === 'IPv4' && !internal)?.address ?? 'localhost';
}
