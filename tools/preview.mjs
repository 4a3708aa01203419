// Serves the production web app and its backend from this one process. Environment: PORT, DATA_DIR.
import { join } from 'node:path';
import { prepareCompanion } from './companion.mjs';
import { installLibraries, root } from './install.mjs';
import { ownPort, stopWithThisProcess } from './programs.mjs';
import { webExport } from './webExport.mjs';

installLibraries();
process.env.DATA_DIR ??= join(root, '.data');

process.env.PORT = await ownPort(8080);

const release = stopWithThisProcess();
console.log('Preparing the web app …');
const companion = prepareCompanion();
process.env.WEB_DIR = await webExport().catch((error) => {
  console.error(`The web app can't be built:\n${error.message}`);
  process.exit(1);
});
await companion;
// The listeners go before the backend comes: on a signal they would end this process with exit
// codes of their own.
release();

/**
 * Imported only here, because a static import would be resolved before `installLibraries` has run.
 */
const { register } = await import('tsx/esm/api');
register();
await import('../apps/backend/main.ts');
