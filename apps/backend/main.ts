/*
 * Starts the backend from environment variables and ends the process with a readable sentence if
 * the data folder can't be used. The order matters: claimFolder makes the folder and opens the
 * claim, begin locks it and only then creates the backend, and listening comes last.
 */
import { mkdirSync } from 'node:fs';
import { join, resolve } from 'node:path';
import Database from 'libsql';
import { type BackendOptions, createBackend } from './createBackend';
import { DEMO_PASSWORD, DEMO_PHONE } from './demo/login.mjs';
import { OtherVersion } from './server/store';

const {
  PORT = '8080',
  DATA_DIR = '.data',
  WEB_DIR,
  APP_ORIGIN,
  OPEN_TO_NETWORK,
  DEBUG_PASSWORD,
} = process.env;

const dataFolder = resolve(DATA_DIR);
const claim = claimFolder();
const { app } = begin({
  dataFolder,
  webFolder: WEB_DIR && resolve(WEB_DIR),
  appOrigin: APP_ORIGIN,
  demo: { phone: DEMO_PHONE, password: DEMO_PASSWORD },
  debugPassword: DEBUG_PASSWORD,
});

for (const signal of ['SIGINT', 'SIGTERM'] as const) {
  // The handler works once, so a second signal of the same kind ends the process at once if
  // closing hangs.
  process.once(signal, () => app.close().then(() => process.exit()));
}

const host = OPEN_TO_NETWORK === '1' ? '0.0.0.0' : '127.0.0.1';
const address = await app.listen({ port: Number(PORT), host });
console.log(`Backend ready at ${address}`);

function claimFolder() {
  try {
    mkdirSync(dataFolder, { recursive: true });
    // With a timeout of 0 a lock held by another process is reported immediately instead of being
    // waited for.
    return new Database(join(dataFolder, 'in-use'), { timeout: 0 });
  } catch (error) {
    console.error(`Nothing can be kept in ${dataFolder}, which DATA_DIR names: ${(error as Error).message}`);
    process.exit(1);
  }
}

function begin(options: BackendOptions) {
  try {
    // Two backends would undo each other's work. The system ends this claim with the process.
    claim.exec('begin exclusive');
    return createBackend(options);
  } catch (error) {
    console.error(reasonOf(error));
    process.exit(1);
  }
}

function reasonOf(error: unknown) {
  const { code } = error as { code?: string };
  if (code === 'SQLITE_BUSY') {
    return `Another copy of the backend uses ${dataFolder}. End it, or name another folder in DATA_DIR.`;
  }
  const anew = 'Move that folder away to begin anew.';
  if (error instanceof OtherVersion) return `The data in ${dataFolder} are of another version. ${anew}`;
  if (/SQLITE_(NOTADB|CORRUPT)/.test(String(code)))
    return `The database in ${dataFolder} is damaged. ${anew}`;
  // An error that isn't recognised is returned whole, so that its stack is printed too.
  return error;
}
