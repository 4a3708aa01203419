// Turns pictures into files. A browser packs them, as the project has one anyway.

import { once } from 'node:events';
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs';
import { availableParallelism } from 'node:os';
import { dirname, join } from 'node:path';
import { Worker } from 'node:worker_threads';
import { chromium } from '@playwright/test';
import { launchOptions } from '../browser.mjs';

/**
 * `small` returns a square of this side, and drawPictures.mjs hands the same number to `coloursOf`
 * as width and height.
 */
export const SMALL = 60;

/**
 * One browser page serves all calls until `close`. The functions given to `evaluate` run inside
 * that page and cannot see variables from here, so they get what they need as arguments, pixels
 * and files as base64 text.
 */
export async function openPacker() {
  const browser = await chromium.launch(launchOptions());
  const page = await browser.newPage();
  return {
    /** The file's ending says which kind. */
    async save(file, pixels, width, { quality }) {
      const kind = file.endsWith('.jpg') ? 'jpeg' : 'webp';
      const packed = await page.evaluate(
        ([text, width, kind, quality]) => {
          const pixels = Uint8ClampedArray.from(atob(text), (character) => character.charCodeAt(0));
          const canvas = document.createElement('canvas');
          // The height follows from the number of pixels, four bytes each, so their length must be
          // a multiple of four times `width`; otherwise this throws.
          const picture = new ImageData(pixels, width);
          canvas.width = width;
          canvas.height = picture.height;
          canvas.getContext('2d').putImageData(picture, 0, 0);
          return canvas.toDataURL(`image/${kind}`, quality / 100).split(',')[1];
        },
        [Buffer.from(pixels).toString('base64'), width, kind, quality],
      );
      mkdirSync(dirname(file), { recursive: true });
      writeFileSync(file, Buffer.from(packed, 'base64'));
    },
    /** A file's picture as a square of SMALL × SMALL. */
    async small(file) {
      // The picture is squeezed into the square without regard to its proportions. The result is
      // 60 × 60 × 4 = 14400 numbers, red, green, blue and alpha in turn.
      const numbers = await page.evaluate(
        async ([text, side]) => {
          const picture = new Image();
          picture.src = `data:image/webp;base64,${text}`;
          await picture.decode();
          const canvas = new OffscreenCanvas(side, side);
          const paper = canvas.getContext('2d');
          paper.imageSmoothingQuality = 'high';
          paper.drawImage(picture, 0, 0, side, side);
          return [...paper.getImageData(0, 0, side, side).data];
        },
        [readFileSync(file).toString('base64'), SMALL],
      );
      return Uint8Array.from(numbers);
    },
    close: () => browser.close(),
  };
}

/** Several at once. `done` gets each order with its pixels. */
export async function takeAll(orders, done) {
  // A copy, as the threads empty it. `shift` runs without a pause, so no two threads get the same
  // order.
  const waiting = [...orders];
  // A missing, zero or unreadable THREADS falls back to one less than the cores. There are never
  // more threads than orders, except that an empty list still starts one.
  const threads = Math.max(
    1,
    Math.min(Number(process.env.THREADS) || availableParallelism() - 1, orders.length),
  );
  await Promise.all(
    Array.from({ length: threads }, async () => {
      const painter = new Worker(new URL('painter.mjs', import.meta.url));
      try {
        for (let order = waiting.shift(); order; order = waiting.shift()) {
          painter.postMessage(order);
          // An error in the worker rejects this wait, ends that worker below and makes `takeAll`
          // fail.
          const [pixels] = await once(painter, 'message');
          // Waiting here keeps a thread from painting on before its last picture is dealt with.
          await done(order, pixels);
        }
      } finally {
        await painter.terminate();
      }
    }),
  );
}

/**
 * Paths start from this module's folder, not from where the command is run.
 */
export const beside = (path) => join(import.meta.dirname, path);
