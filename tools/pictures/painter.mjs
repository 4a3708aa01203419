// Takes pictures in a thread of its own.
import { parentPort } from 'node:worker_threads';
import { take } from './picture.mjs';

parentPort.on('message', ({ name, served, options }) => parentPort.postMessage(take(name, served, options)));
