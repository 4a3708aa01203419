/*
 * Loads a folder of built web files into memory and serves them through a wildcard GET route.
 * readFiles turns the folder into a map from address to bytes, type, caching rule and a gzip
 * promise, and webExport keeps that map per folder for the whole process, so files changed on disk
 * later are not seen. Each request then needs only a map lookup. An unknown address gets the index
 * page, except below the asset folders, where it is refused with 404.
 */
import { readdirSync, readFileSync } from 'node:fs';
import { extname, join, relative, sep } from 'node:path';
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';
import type { FastifyInstance, FastifyRequest } from 'fastify';
import { refuse } from './refusal';

const TYPES: Record<string, string> = {
  '.css': 'text/css; charset=utf-8',
  '.html': 'text/html; charset=utf-8',
  '.ico': 'image/x-icon',
  '.jpg': 'image/jpeg',
  '.js': 'text/javascript; charset=utf-8',
  '.json': 'application/json; charset=utf-8',
  '.png': 'image/png',
  '.svg': 'image/svg+xml',
  '.ttf': 'font/ttf',
  '.txt': 'text/plain; charset=utf-8',
  '.webp': 'image/webp',
  '.woff2': 'font/woff2',
};

/**
 * These formats are compressed already, so gzip would cost time and save next to nothing.
 */
const ALREADY_PACKED = /\.(?:jpg|png|webp|woff2)$/;
/**
 * Wants 32 hex digits right before the last extension: `index-0a0a….js` fits,
 * `index-of-yesterday.js` doesn't. A fitting file is cached for a year without asking again, so
 * its content must never change under the same name.
 */
const NAMED_BY_CONTENT = /[.-][0-9a-f]{32}\.\w+$/;
const ASSET = /^\/(?:_expo|assets)\//;

/** Journeys start many backends in one process, all with the same export. */
const readAlready = new Map<string, ReturnType<typeof readFiles>>();

/** Serves the app's production export from memory, packed once, so that it opens quickly. */
export function webExport(folder: string) {
  const files = readAlready.get(folder) ?? readFiles(folder);
  readAlready.set(folder, files);
  const page = files.get('/index.html');
  if (!page) throw new Error(`No web export in ${folder}`);

  return async (app: FastifyInstance) => {
    app.get('/*', async (request, reply) => {
      const path = `/${(request.params as { '*': string })['*']}`;
      // The app finds its own way from any address, but a missing script must not become a page.
      const file = files.get(path) ?? (ASSET.test(path) ? undefined : page);
      if (!file) throw refuse(404, '文件不存在');
      reply.type(file.type);
      reply.header('cache-control', file.lasting ? 'public, max-age=31536000, immutable' : 'no-cache');
      reply.header('vary', 'accept-encoding');
      // Packing began when the folder was read, so the first requests may wait here for it. For
      // formats that aren't packed this is undefined, and the plain bytes go out.
      const packed = takesGzip(request) && (await file.packed);
      if (packed) reply.header('content-encoding', 'gzip');
      return packed || file.bytes;
    });
  };
}

export const takesGzip = ({ headers }: FastifyRequest) => /\bgzip\b/.test(headers['accept-encoding'] ?? '');

function readFiles(folder: string) {
  const entries = readdirSync(folder, { recursive: true, withFileTypes: true });
  return new Map(
    entries
      .filter((entry) => entry.isFile())
      .map((entry) => {
        const path = join(entry.parentPath, entry.name);
        const bytes = readFileSync(path);
        const file = {
          type: TYPES[extname(path)] ?? 'application/octet-stream',
          lasting: NAMED_BY_CONTENT.test(path),
          bytes,
          packed: ALREADY_PACKED.test(path) ? undefined : promisify(gzip)(bytes),
        };
        // The keys use forward slashes on every platform, because they are compared with request
        // paths.
        return [`/${relative(folder, path).split(sep).join('/')}`, file];
      }),
  );
}
