import type { Socket } from 'node:net';
import type { FastifyError, FastifyReply, FastifyRequest } from 'fastify';

/** An answer of "no", with a sentence for the person who asked. */
export class Refusal extends Error {
  constructor(
    readonly status: number,
    message: string,
  ) {
    super(message);
  }
}

/** For what the app never sends. */
export const UNREADABLE = '提交的内容有误，请检查后重试';

export function refuse(status: number, message: string) {
  return new Refusal(status, message);
}

export function answerFailure(error: FastifyError | Refusal, request: FastifyRequest, reply: FastifyReply) {
  const refusal = error instanceof Refusal ? error : translate(error);
  if (refusal.status >= 500) {
    console.error(`${request.method} ${request.routeOptions.url} failed, trace ${request.id}`, error);
  }
  const { enveloped } = request.routeOptions.config as { enveloped?: boolean };
  if (!enveloped) return reply.code(refusal.status).send({ detail: refusal.message });
  // A plain "no" of these families is a successful exchange whose envelope has another code than 0.
  const envelope = { code: refusal.status, message: refusal.message, data: null };
  return reply.code(refusal.status === 400 ? 200 : refusal.status).send(envelope);
}

/** For what isn't even a request, such as one with an endless address. */
export function answerUnreadable(error: NodeJS.ErrnoException, socket: Socket) {
  if (error.code === 'ECONNRESET' || !socket.writable) return;
  const body = JSON.stringify({ detail: UNREADABLE });
  const head = [
    'HTTP/1.1 400 Bad Request',
    'content-type: application/json; charset=utf-8',
    'connection: close',
  ];
  socket.end([...head, `content-length: ${Buffer.byteLength(body)}`, '', body].join('\r\n'));
}

function translate({ statusCode = 500 }: FastifyError) {
  if (statusCode === 413) return refuse(413, '提交的内容过大，请压缩后重试');
  if (statusCode < 500) return refuse(statusCode, UNREADABLE);
  return refuse(500, '服务暂时不可用，请稍后重试');
}
