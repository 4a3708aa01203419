/*
 * Puts the backend together: a store in the data folder, the services built on it, and one Fastify
 * instance with the API, uploads, pictures and, if asked for, the browser app. Demo data, API and
 * dev controls get the same services and so work on the same state. The caller receives the
 * instance along with these services.
 */
import { randomUUID } from 'node:crypto';
import { hostname } from 'node:os';
import { join } from 'node:path';
import serveFiles from '@fastify/static';
import fastify, { type FastifyInstance } from 'fastify';
import { fillDemoData } from './demo/demoData';
import { parts } from './demo/parts';
import { COMPANION_PICTURES, companionPictures } from './pets/companionPictures';
import { families as allFamilies } from './routes/families';
import { api } from './server/api';
import { Attempts } from './server/attempts';
import { Clock } from './server/clock';
import type { Services, Settings } from './server/context';
import { devControls } from './server/devControls';
import { devServerProxy } from './server/devServerProxy';
import type { Family } from './server/family';
import { Faults } from './server/faults';
import { MediaFolder } from './server/media';
import { answerFailure, answerUnreadable, refuse } from './server/refusal';
import { SparseAnswers } from './server/sparseAnswers';
import { Store } from './server/store';
import { webExport } from './server/webExport';

export interface BackendOptions extends Settings {
  /** Holds the database and all uploaded files. */
  dataFolder: string;
  /** The app's production export, served to browsers beside the API. */
  webFolder?: string;
  /** The app's development server, to which a browser's other requests are passed on. */
  appOrigin?: string;
  /** Fills an empty data folder with people, one of whom signs in with this. */
  demo?: { phone: string; password: string };
  /**
   * Replaces the full set of route families when given.
   */
  families?: Family[];
}

/**
 * Resolved from this module's folder, so the working directory doesn't matter. The folders are
 * searched in this order, and the first file of a name is served.
 */
const PICTURES = ['demo/pictures', 'food/pictures', 'food/meals'].map((folder) =>
  join(import.meta.dirname, folder),
);

/** Start it with `app.listen({ port })` or send requests with `app.inject`. */
export function createBackend(options: BackendOptions) {
  // What is left once the named options are taken out are the settings.
  const { dataFolder, webFolder, appOrigin, demo, families = allFamilies, ...settings } = options;
  const store = new Store(dataFolder);
  const clock = new Clock(store);
  const attempts = new Attempts(clock);
  const media = new MediaFolder(join(dataFolder, 'uploads'));
  const plans = new Map();
  const services: Services = { store, clock, attempts, media, families, settings, plans };
  if (demo) fillDemoData(services, demo, parts);
  const faults = new Faults();
  const sparse = new SparseAnswers();

  // Closing also ends connections that clients keep alive, instead of waiting for them.
  const app = fastify({
    forceCloseConnections: true,
    genReqId: () => randomUUID(),
    frameworkErrors: answerFailure,
    clientErrorHandler: answerUnreadable,
  });
  // Parser and error handler are set on the root instance, from which the plugins registered below
  // inherit them.
  acceptEmptyJson(app);
  app.setErrorHandler(answerFailure);
  // Set on arrival, before the body is parsed, so that refusals of a bad body carry these headers
  // too.
  app.addHook('onRequest', async (request, reply) => {
    reply.headers({ 'x-trace-id': request.id, 'x-request-id': randomUUID(), 'x-host-name': hostname() });
  });
  app.register(api(families, services, faults, sparse));
  app.register(devControls(families, services, faults, sparse));
  app.register(files([media.path]), { prefix: '/uploads' });
  app.register(files(PICTURES), { prefix: '/pictures' });
  app.register(companionPictures, { prefix: COMPANION_PICTURES });
  // The export wins if both are given.
  if (webFolder) app.register(webExport(webFolder));
  else if (appOrigin) app.register(devServerProxy(appOrigin));
  app.addHook('onClose', () => store.close());

  return { app, services };
}

/** The app names the type JSON on every request, also when it sends no body. */
function acceptEmptyJson(app: FastifyInstance) {
  // Refuses bodies with `__proto__` or `constructor` keys.
  const parse = app.getDefaultJsonParser('error', 'error');
  app.addContentTypeParser('application/json', { parseAs: 'string' }, (request, body, done) => {
    // An empty string isn't valid JSON and the parser would refuse it; this way the handler gets
    // no body.
    if (body) parse(request, body as string, done);
    else done(null);
  });
}

function files(root: string[]) {
  return async (app: FastifyInstance) => {
    // Belongs to this plugin's own scope, so only paths under its prefix get this answer.
    app.setNotFoundHandler(() => {
      throw refuse(404, '图片不存在或已被删除');
    });
    await app.register(serveFiles, {
      root,
      maxAge: '1d',
      setHeaders(reply) {
        // Keeps browsers from guessing another type for a file than the one it is sent with.
        reply.setHeader('x-content-type-options', 'nosniff');
        // Lets pages from other origins read the pictures.
        reply.setHeader('access-control-allow-origin', '*');
      },
    });
  };
}
