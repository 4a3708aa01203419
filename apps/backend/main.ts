import { resolve } from 'node:path';
import { type BackendOptions, createBackend } from './createBackend';

const {
  PORT = '8080',
  DATA_DIR = '.data',
  WEB_DIR,
  APP_ORIGIN,
  OPEN_TO_NETWORK,
  DEBUG_PASSWORD,
  DEMO_PHONE = '13800000001',
  DEMO_PASSWORD = 'yinshi2026',
} = process.env;

const dataFolder = resolve(DATA_DIR);
const { app } = begin({
  dataFolder,
  webFolder: WEB_DIR && resolve(WEB_DIR),
  appOrigin: APP_ORIGIN,
  demo: { phone: DEMO_PHONE, password: DEMO_PASSWORD },
  debugPassword: DEBUG_PASSWORD,
});

for (const signal of ['SIGINT', 'SIGTERM'] as const) {
  process.once(signal, () => app.close().then(() => process.exit()));
}

const address = await app.listen({ port: Number(PORT), host: OPEN_TO_NETWORK ? '0.0.0.0' : '127.0.0.1' });
console.log(`Backend ready at ${address}`);

function begin(options: BackendOptions) {
  try {
    return createBackend(options);
  } catch (error) {
    if (!/SQLITE_(NOTADB|CORRUPT)/.test(String((error as { code?: string }).code))) throw error;
    console.error(`The database in ${dataFolder} is damaged. Move that folder away to begin anew.`);
    process.exit(1);
  }
}
