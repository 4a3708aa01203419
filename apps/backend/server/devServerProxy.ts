import { type IncomingMessage, request as send } from 'node:http';
import { connect, type Socket } from 'node:net';
import { pipeline } from 'node:stream';
import type { FastifyInstance } from 'fastify';
import { isLocal } from './localOnly';
import { refuse } from './refusal';

/**
 * Hands everything else to the app's development server, so that a browser has one address for
 * the app and its backend. Only for this machine: that server trusts whoever reaches it.
 */
export function devServerProxy(origin: string) {
  const { hostname, port } = new URL(origin);

  return async (app: FastifyInstance) => {
    const sockets = new Set<Socket>();

    // Bodies go through unread.
    app.removeAllContentTypeParsers();
    app.addContentTypeParser('*', (_request, _body, done) => done(null));

    app.all('/*', (request, reply) => {
      if (!isLocal(request)) throw refuse(403, '仅限本机访问');
      reply.hijack();
      const { method, url, headers } = request.raw;
      const forwarded = send({ hostname, port, method, path: url, headers }, (answer) => {
        reply.raw.writeHead(answer.statusCode!, answer.headers);
        pipeline(answer, reply.raw, () => {});
      });
      forwarded.on('error', () => {
        if (reply.raw.headersSent) return reply.raw.destroy();
        // It starts more slowly than the backend: a browser that came early asks again.
        reply.raw.writeHead(503, { 'content-type': 'text/plain; charset=utf-8', refresh: '1' });
        reply.raw.end('应用正在启动…');
      });
      reply.raw.on('close', () => forwarded.destroy());
      request.raw.pipe(forwarded);
    });

    // The development server reports changed code over web sockets.
    app.server.on('upgrade', (request: IncomingMessage, socket: Socket, head: Buffer) => {
      if (!isLocal(request)) return socket.destroy();
      const forwarded = connect(Number(port), hostname, () => {
        forwarded.write(`${request.method} ${request.url} HTTP/1.1\r\n${headerLines(request)}\r\n\r\n`);
        forwarded.write(head);
      });
      sockets.add(socket);
      pipeline(socket, forwarded, socket, () => sockets.delete(socket));
    });
    app.addHook('preClose', async () => sockets.forEach((socket) => socket.destroy()));
  };
}

function headerLines({ rawHeaders }: IncomingMessage) {
  return rawHeaders
    .flatMap((name, index) => (index % 2 ? [] : [`${name}: ${rawHeaders[index + 1]}`]))
    .join('\r\n');
}
