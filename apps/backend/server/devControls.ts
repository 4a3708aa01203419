/*
 * Builds a Fastify plugin that serves the built-in controls for clock, faults and sparse answers
 * together with those that the families bring. The handlers change the very objects passed in, so
 * a change is felt by whatever else shares them. A request first passes the check for this
 * machine, then its control runs within a store transaction, with a context made for the current
 * moment.
 */
import type { FastifyInstance } from 'fastify';
import { Context, type Services } from './context';
import type { DevInput, Family } from './family';
import type { Fault, Faults } from './faults';
import { isLocal } from './localOnly';
import { number, oneOf, optional, text } from './readers';
import { refuse } from './refusal';
import { RULES, type SparseAnswers } from './sparseAnswers';

/** Controls for developers and tests, at /dev/ on this machine only. */
export function devControls(families: Family[], services: Services, faults: Faults, sparse: SparseAnswers) {
  const { clock, store } = services;
  // The names that a fault may be planned for: the route keys of all families, and `*`. A misspelt
  // operation is thereby refused instead of being planned and never met.
  const operations = new Set(['*', ...families.flatMap((family) => Object.keys(family.routes))]);

  const own: NonNullable<Family['dev']> = {
    'GET /dev/': () => Object.keys(controls),
    'GET /dev/clock': (_, context) => ({ now: context.now }),
    'PUT /dev/clock'({ body }) {
      // Without `now` the shift counts from the clock's present time, so { "shift_ms": 3600000 }
      // alone moves it on by an hour. With both, the shift is added to the given time.
      const from = body.now === undefined ? clock.now().getTime() : Date.parse(text(body.now));
      clock.set(new Date(number(from) + number(body.shift_ms ?? 0)));
      return { now: clock.now() };
    },
    'DELETE /dev/clock'() {
      clock.reset();
      return { now: clock.now() };
    },
    'GET /dev/faults': () => Object.fromEntries(faults.planned),
    'POST /dev/faults'({ body }) {
      const operation = text(body.operation);
      if (!operations.has(operation)) throw refuse(400, `No such operation: ${operation}`);
      // A new fault replaces the one planned for the same operation, along with what was left of
      // its `times`.
      faults.planned.set(operation, readFault(body));
      return Object.fromEntries(faults.planned);
    },
    'DELETE /dev/faults'() {
      faults.planned.clear();
      return {};
    },
    'GET /dev/answers': () => sparse.rules,
    /** { "ids_as_numbers": true, "missing": 0.3, "nulls": false } switches these rules and leaves the others. */
    'PUT /dev/answers'({ body }) {
      for (const [rule, share] of Object.entries(body)) {
        const known = oneOf(rule, Object.keys(RULES) as (keyof typeof RULES)[]);
        // A switch becomes a share: true is 1, false is 0, and 0.3 stays as it is.
        sparse.rules[known] = number(typeof share === 'boolean' ? Number(share) : share, {
          least: 0,
          most: 1,
        });
      }
      return sparse.rules;
    },
    'DELETE /dev/answers': () => Object.assign(sparse.rules, RULES),
  };

  // Where names coincide, the later family wins, also over the built-in control. The list at 'GET
  // /dev/' reads this constant only when it is asked for, so it may be declared below.
  const controls = Object.assign({}, own, ...families.map((family) => family.dev)) as typeof own;

  return async (app: FastifyInstance) => {
    app.addHook('onRequest', async (request) => {
      if (!isLocal(request)) throw refuse(403, 'Only for this machine');
    });
    for (const [name, control] of Object.entries(controls)) {
      const [method, path] = name.split(' ') as [string, string];
      // Turns a path parameter into Fastify's form: "/dev/sms/{phone}" becomes "/dev/sms/:phone".
      app.route({
        method,
        url: path.replace(/\{(\w+)\}/g, ':$1'),
        handler: async ({ params, query, body }) => {
          const input = { params, query, body: body ?? {} } as DevInput;
          // The context is made per request, since the clock may have been set in between. A
          // control that returns nothing answers with {}.
          return store.transaction(() => control(input, new Context(services, clock.now()))) ?? {};
        },
      });
    }
  };
}

/**
 * Fields left out stay undefined. `cut` and `lost` need a real true; a string such as "true"
 * doesn't count. A delay may last ten minutes at most, and a status has to be an error, from 400
 * to 599.
 */
function readFault(body: Record<string, unknown>): Fault {
  return {
    delay_ms: optional(body.delay_ms, (value) => number(value, { least: 0, most: 600_000 })),
    status: optional(body.status, (value) => number(value, { least: 400, most: 599 })),
    message: optional(body.message, text),
    cut: body.cut === true,
    lost: body.lost === true,
    times: optional(body.times, (value) => number(value, { least: 1 })),
  };
}
