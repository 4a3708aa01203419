/*
 * Turns the route tables of all families into Fastify routes and carries each request to its
 * answer. A request first meets the faults set for its route. Then hosts are cut from the picture
 * addresses in its body, a file is read, due tasks run and slow work is awaited. The rest of the
 * handler runs synchronously in one store transaction. On the way out the answer passes through
 * sparse, picture paths get the asker's host and long JSON is gzipped.
 */
import { promisify } from 'node:util';
import { gzip } from 'node:zlib';
import multipart from '@fastify/multipart';
import type { FastifyInstance, FastifyReply, FastifyRequest } from 'fastify';
import { userOfToken } from '../accounts/signIns';
import { withHost, withoutHost } from './addresses';
import { Context, type Services } from './context';
import { eventStream, type Streamed } from './eventStream';
import type { Family } from './family';
import type { Faults } from './faults';
import { answerOnce } from './keptAnswers';
import { MEDIA, type MediaKind } from './media';
import { readFile } from './readFile';
import { refuse } from './refusal';
import { runDueTasks } from './runDueTasks';
import type { SparseAnswers } from './sparseAnswers';
import { takesGzip } from './webExport';

const TRACE_HEADERS = ['x-trace-id', 'x-request-id', 'x-host-name'];

type AnyHandler = (input: object, context: Context) => unknown;
type AnySlow = (input: object, context: Context) => Promise<(context: Context) => unknown>;
/**
 * The property a route has decides its treatment: open and openSlowly admit guests, takes has a
 * file read first, the slow ones work before the transaction, and streams answers with events.
 */
type AnyRoute =
  | AnyHandler
  | { open: AnyHandler }
  | { slowly: AnySlow }
  | { openSlowly: AnySlow }
  | { streams: AnyHandler }
  | { takes: MediaKind; answer: AnyHandler }
  | { takes: MediaKind; slowly: AnySlow };

/** Serves the routes of all families. */
export function api(families: Family[], services: Services, faults: Faults, sparse: SparseAnswers) {
  // Keyed by name, so of two tasks with the same name the later family's would win.
  const dueTasks = new Map(
    families.flatMap((family) => family.dueTasks ?? []).map((task) => [task.name, task]),
  );

  // Makes a fresh context with the present time and the person behind the token. It is called
  // again for each stage, since a sign-in may end while a file is read or slow work runs. On open
  // routes a token that no longer holds makes a guest, not a refusal.
  function contextOf(request: FastifyRequest, guestsToo: boolean) {
    const context = new Context(services, services.clock.now());
    const user = userOfToken(context, /^Bearer (\S+)$/.exec(request.headers.authorization ?? '')?.[1]);
    if (user) return context.as(user);
    if (guestsToo) return context;
    throw refuse(401, '登录已失效，请重新登录');
  }

  async function answer(route: AnyRoute, request: FastifyRequest) {
    const guestsToo = 'open' in route || 'openSlowly' in route;
    const { params, query, body } = request;
    let input = sparse.withOwnIds({ params, query, body: withoutHost(body ?? {}) });
    if ('takes' in route) {
      // Called for its refusal alone: without a sign-in the 401 comes before the upload is read.
      contextOf(request, guestsToo);
      input = { ...input, ...(await readFile(request, route.takes)) };
    }
    // Outside the transaction below, so a refusal of this request does not undo what the tasks
    // have done.
    runDueTasks(services, dueTasks);
    const handler = await handlerOf(route, input, () => contextOf(request, guestsToo));
    try {
      // The callback must stay synchronous; whatever needs awaiting belongs in the slow part,
      // which handlerOf has finished by now.
      return services.store.transaction(() => {
        const context = contextOf(request, guestsToo);
        const work = () => handler(input, context);
        // Whoever asks for a stream again wants another answer than the one that broke off.
        return 'streams' in route ? work() : answerOnce(context, request, work);
      });
    } finally {
      // Awaited before the answer leaves, after a refusal as well as after success.
      await services.media.written();
    }
  }

  return async (app: FastifyInstance) => {
    await app.register(multipart);
    // Without cookies there is nothing that a foreign page could use, so any may ask.
    app.addHook('onRequest', async (_, reply) => {
      reply.header('access-control-allow-origin', '*');
      reply.header('access-control-expose-headers', TRACE_HEADERS.join());
    });
    // More specific routes win over this wildcard, so it gets preflights, unknown paths and known
    // paths asked with a method they lack.
    app.all('/api/*', async (request, reply) => {
      if (request.method !== 'OPTIONS') throw refuse(404, '接口不存在');
      reply.header('access-control-allow-methods', 'GET,POST,PUT,DELETE');
      reply.header('access-control-allow-headers', request.headers['access-control-request-headers']);
      reply.header('access-control-max-age', 600);
      return reply.code(204).send();
    });
    for (const { routes, enveloped } of families) {
      for (const [name, route] of Object.entries(routes as Record<string, AnyRoute>)) {
        const [method, path] = name.split(' ') as [string, string];
        // 'PUT /api/supplements/{supplementId}' becomes method PUT and the path
        // /api/supplements/:supplementId. The body limit of file routes is 1.4 times the largest
        // file, so one slightly too big still reaches readFile and its own message.
        app.route({
          method,
          url: path.replace(/\{(\w+)\}/g, ':$1'),
          config: { enveloped },
          bodyLimit: 'takes' in route ? Math.ceil(MEDIA[route.takes].mostBytes * 1.4) : undefined,
          handler: async (request, reply) => {
            const { cut, lost, status, message } = await faults.meet(name);
            // The backend was stopped during a delay: nobody is left to get the answer.
            if (!services.store.isOpen) return reply.hijack();
            if (status) {
              return reply.code(status).send({ detail: message ?? '服务暂时不可用，请稍后重试' });
            }
            // A cut request does no work at all. A lost one is worked through and stored before
            // the connection drops, so the app cannot tell the two apart and has to ask again.
            const payload = cut ? null : ((await answer(route, request)) ?? null);
            if (cut || lost) {
              request.raw.socket.destroy();
              // Tells Fastify that no reply is to be sent, as the socket is gone.
              return reply.hijack();
            }
            const origin = `${request.protocol}://${request.host}`;
            if ('streams' in route) {
              reply.type('text/event-stream; charset=utf-8').header('cache-control', 'no-cache');
              const { pieces, ends } = payload as Streamed<unknown>;
              const sent = pieces.map((piece) => ({ ...piece, event: sparse.thin(name, piece.event) }));
              return eventStream({ pieces: sent, ends }, origin, services.settings.hurried);
            }
            reply.type('application/json; charset=utf-8');
            const data = sparse.thin(name, payload);
            const text = withHost(enveloped ? { code: 0, message: 'ok', data } : data, origin);
            return packed(text, request, reply);
          },
        });
      }
    }
  };
}

/** The day's figures of a month take a fourth of the way so. Short answers gain nothing. */
async function packed(text: string, request: FastifyRequest, reply: FastifyReply) {
  // Set on unpacked answers too, or a cache could hand a packed one to somebody who cannot unpack
  // it.
  reply.header('vary', 'accept-encoding');
  if (text.length < 1000 || !takesGzip(request)) return text;
  reply.header('content-encoding', 'gzip');
  return promisify(gzip)(text);
}

/**
 * Gives the part that runs inside the transaction. For slow routes it awaits the slow work here
 * and wraps the function that comes back, which gets the later context and no input. The context
 * comes as a function, so that quick routes do not look up the token once more than needed.
 */
async function handlerOf(route: AnyRoute, input: object, context: () => Context): Promise<AnyHandler> {
  if (typeof route === 'function') return route;
  if ('open' in route) return route.open;
  if ('answer' in route) return route.answer;
  if ('streams' in route) return route.streams;
  const finish = await ('slowly' in route ? route.slowly : route.openSlowly)(input, context());
  return (_, later) => finish(later);
}
