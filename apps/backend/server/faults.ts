import type { FastifyReply, FastifyRequest } from 'fastify';
import { setTimeout as delay } from 'node:timers/promises';

/** What goes wrong with an operation: it takes long, then fails or loses its connection. */
export interface Fault {
  delay_ms?: number;
  status?: number;
  message?: string;
  cut?: boolean;
  /** How many requests still meet it; without it all do, until it is cleared. */
  times?: number;
}

export class Faults {
  /** By operation, as in the route map; `*` stands for all. */
  readonly planned = new Map<string, Fault>();

  async meet(operation: string, request: FastifyRequest, reply: FastifyReply) {
    const key = this.planned.has(operation) ? operation : '*';
    const fault = this.planned.get(key);
    if (!fault) return;
    if (fault.times !== undefined && --fault.times <= 0) this.planned.delete(key);
    if (fault.delay_ms) await delay(fault.delay_ms);
    if (fault.cut) {
      reply.hijack();
      request.raw.socket.destroy();
    } else if (fault.status) {
      await reply.code(fault.status).send({ detail: fault.message ?? '服务暂时不可用，请稍后重试' });
    }
  }
}
