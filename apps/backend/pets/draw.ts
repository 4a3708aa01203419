import { join } from 'node:path';
import { MessageChannel, Worker } from 'node:worker_threads';

export const FRAMES = ['idle', 'blink', 'squash', 'jump'] as const;

/** What the drawing thread draws, by its orders; `drawing/drawer.mjs` is its other end. */
interface Drawings {
  companion: {
    order: {
      look: { color: string; shape: string; animal: string; pattern: string; accessory: string };
      frame: string;
    };
    drawn: Uint8Array;
  };
  pixelCompanion: { order: { photo: Uint8Array; frames: readonly string[] }; drawn?: Uint8Array[] };
}

let thread: Worker | undefined;

/** Gives PNG pictures. Drawing takes up to 0.3 seconds, in which everybody else would wait for their answers. */
export function draw<What extends keyof Drawings>(what: What, order: Drawings[What]['order']) {
  const { port1: answer, port2: reply } = new MessageChannel();
  thread ??= startThread();
  thread.postMessage({ what, order, reply }, [reply]);
  return new Promise<Drawings[What]['drawn']>((resolve, reject) => {
    answer.on('message', ({ drawn, error }) => (error ? reject(error) : resolve(drawn)));
    // After an answer this says nothing new.
    answer.on('close', () => reject(new Error('The drawing thread has stopped')));
  });
}

function startThread() {
  const started = new Worker(join(import.meta.dirname, 'drawing/drawer.mjs'), { execArgv: [] });
  started.on('error', (error) => console.error('[backend] drawing failed', error));
  started.on('exit', () => (thread = undefined));
  started.unref();
  return started;
}
