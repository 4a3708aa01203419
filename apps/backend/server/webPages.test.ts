/*
 * Checks over real connections where the backend gets its web pages from. The first group writes a
 * tiny export into a temporary folder and fetches from it through one shared backend. The last
 * test puts a small local server in the place of a development server and expects requests and
 * socket traffic to pass through to it. Port 0 lets the system choose free ports, so runs don't
 * collide.
 */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { createServer } from 'node:http';
import { type AddressInfo, connect } from 'node:net';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { TestBackend } from '../testing/testBackend';

describe('the production export', () => {
  // Sixteen times `0a` makes 32 hex digits, which is what the export needs to see in a name before
  // it lets browsers keep the file.
  const SCRIPT = `/_expo/static/js/web/index-${'0a'.repeat(16)}.js`;
  const webFolder = mkdtempSync(join(tmpdir(), 'velmora-web-'));
  mkdirSync(join(webFolder, SCRIPT, '..'), { recursive: true });
  // webExport throws when there is no index page, so this must exist before the folder is read.
  writeFileSync(join(webFolder, 'index.html'), '<title>App</title>');
  // 800 bytes of repetition: an answer below 100 bytes can only have been packed.
  writeFileSync(join(webFolder, SCRIPT), 'start();'.repeat(100));
  const backend = new TestBackend({ webFolder });
  afterAll(async () => {
    await backend.remove();
    rmSync(webFolder, { recursive: true });
  });

  test.each([
    ['/', 200, '<title>App</title>', 'no-cache'],
    ['/share/food-record/a.b', 200, '<title>App</title>', 'no-cache'],
    [SCRIPT, 200, 'start();', 'public, max-age=31536000, immutable'],
    ['/_expo/static/js/web/index-of-yesterday.js', 404, '文件不存在', undefined],
    ['/api/unknown', 404, '接口不存在', undefined],
  ])('%s', async (path, status, text, caching) => {
    const answer = await fetch(`${await address()}${path}`);
    // A missing header is null, while the rows of the table say undefined.
    expect([answer.status, answer.headers.get('cache-control') ?? undefined]).toEqual([status, caching]);
    expect(await answer.text()).toContain(text);
  });

  test('scripts travel packed', async () => {
    const { headers } = await fetch(`${await address()}${SCRIPT}`);
    expect(headers.get('content-encoding')).toBe('gzip');
    expect(Number(headers.get('content-length'))).toBeLessThan(100);
  });

  let listening: Promise<string> | undefined;
  // The tests share one listening server: the first call starts it, later ones get the same
  // promise. The variable above may stand after the tests, since they run once the whole describe
  // body has been executed.
  const address = () => (listening ??= backend.app.listen({ port: 0 }));
});

test('a development server gets everything else, web sockets too, and only from this machine', async () => {
  const developmentServer = createServer((request, response) => {
    // The answer is sent with the first piece of the body, so a request to this server has to
    // carry one.
    request
      .setEncoding('utf8')
      .on('data', (body) => response.end(`${request.method} ${request.url} ${body}`));
  });
  developmentServer.on('upgrade', (request, socket) => {
    // After an upgrade Node hands over the bare socket, so the status line, headers and closing
    // blank line are written by hand.
    socket.write(`HTTP/1.1 101 Switching Protocols\r\nupgrade: ${request.headers.upgrade}\r\n\r\n`);
    socket.on('data', (data) => socket.write(`echo ${data}`));
    socket.on('end', () => socket.end());
  });
  await new Promise<void>((listening) => developmentServer.listen(0, '127.0.0.1', listening));
  const appOrigin = `http://127.0.0.1:${(developmentServer.address() as AddressInfo).port}`;
  const backend = new TestBackend({ appOrigin });
  const address = await backend.app.listen({ port: 0 });

  // The body is broken JSON on purpose: it arrives unchanged only if the backend forwards it
  // without parsing.
  const symbolicated = await fetch(`${address}/symbolicate?a=1`, { method: 'POST', body: '{not json' });
  expect(await symbolicated.text()).toBe('POST /symbolicate?a=1 {not json');
  // Addresses below /api stay with the backend: 401 is its own answer to a caller who isn't signed
  // in.
  expect((await fetch(`${address}/api/user/profile`)).status).toBe(401);
  // inject skips the network, which makes it possible to claim another sender's address.
  const fromElsewhere = await backend.app.inject({ url: '/', remoteAddress: '192.168.1.20' });
  expect(fromElsewhere.statusCode).toBe(403);

  const socket = connect(Number(new URL(address).port), '127.0.0.1');
  socket.write('GET /hot HTTP/1.1\r\nhost: localhost\r\nconnection: upgrade\r\nupgrade: websocket\r\n\r\n');
  // Takes just the next chunk, so it is called right after each write, before the answer can
  // arrive.
  const heard = async () => String(await new Promise((resolve) => socket.once('data', resolve)));
  expect(await heard()).toContain('101 Switching Protocols');
  socket.write('changed');
  expect(await heard()).toBe('echo changed');

  await backend.remove();
  // close calls back only when the remaining connections have ended, hence the backend goes first.
  await new Promise((closed) => developmentServer.close(closed));
});
