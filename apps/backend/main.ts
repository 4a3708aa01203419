import { resolve } from 'node:path';
import { createBackend } from './createBackend';

const { PORT = '8080', DATA_DIR = '.data', OPEN_TO_NETWORK, DEBUG_PASSWORD } = process.env;

const { app } = createBackend({ dataFolder: resolve(DATA_DIR), debugPassword: DEBUG_PASSWORD });

const address = await app.listen({ port: Number(PORT), host: OPEN_TO_NETWORK ? '0.0.0.0' : '127.0.0.1' });
console.log(`Backend ready at ${address}`);
