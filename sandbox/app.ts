import cors from '@fastify/cors';
import formbody from '@fastify/formbody';
import fastify, { type FastifyInstance } from 'fastify';
import { Hosts } from '../src/core/config/hosts';
import { control } from './control/control';
import { account } from './domains/account';
import { callCenter } from './domains/callCenter';
import { carts } from './domains/carts';
import { chat } from './domains/chat';
import { consentHub } from './domains/consentHub';
import { flights } from './domains/flights';
import { hotels } from './domains/hotels';
import { identity } from './domains/identity';
import { locations } from './domains/locations';
import { pictures } from './domains/pictures';
import { placeImages } from './domains/placeImages';
import { quotedCarts } from './domains/quotedCarts';
import { remoteConfiguration } from './domains/remoteConfiguration';
import { SESSION_HEADER, session } from './domains/session';
import { telemetry } from './domains/telemetry';
import { tours } from './domains/tours';
import { travelDocuments } from './domains/travelDocuments';
import { mergedTrips, mockedTrips, trips } from './domains/trips';
import { FAILURE_HEADER, suffer } from './failures';
import { accountPages } from './pages/accountPages';
import { checkoutPages } from './pages/checkoutPages';
import { pages } from './pages/pages';
import { standInPage } from './pages/standInPage';
import { onThisMachine, pathBehindHost } from './sandboxAddress';
import { Sandbox } from './state';
import { serveWebApp } from './webApp';
import { embedPages } from './webview/embeddedPages';

const LARGEST_BODY = 10 * 1024 * 1024;
const TRACE_HEADER = 'x-vt-tracing-traceid';
/** Reply headers that an app served from elsewhere may read. */
const EXPOSED_HEADERS = [SESSION_HEADER, TRACE_HEADER, 'location', 'content-disposition', 'fileName'];

/** The company's back end, without a port. The web build is served only when its folder is given. */
export async function createApp({ webRoot }: { webRoot?: string } = {}): Promise<FastifyInstance> {
  const sandbox = new Sandbox();
  const app = fastify({
    bodyLimit: LARGEST_BODY,
    // Base URLs may end with a slash, and paths begin with one.
    routerOptions: { ignoreDuplicateSlashes: true },
    forceCloseConnections: true,
  });
  embedPages(app);

  await app.register(cors, {
    origin: true,
    exposedHeaders: EXPOSED_HEADERS,
    methods: ['GET', 'POST', 'PUT', 'DELETE'],
  });
  await app.register(formbody);
  nameTraces(app);
  playFailures(app, sandbox);

  // Calls are told apart by their path, on whatever host.
  const anyHost = onThisMachine();
  for (const domain of [account, trips, travelDocuments]) {
    await app.register(domain, { sandbox, prefix: `${anyHost}/kest-be/api/v1` });
  }
  await app.register(mergedTrips, { sandbox, prefix: `${anyHost}/bff/api/v1` });
  await app.register(mockedTrips, { sandbox, prefix: onThisMachine(Hosts.mockServer) });
  for (const domain of [
    session,
    placeImages,
    locations,
    consentHub,
    identity,
    flights,
    hotels,
    carts,
    quotedCarts,
    callCenter,
    tours,
    pages,
    checkoutPages,
    accountPages,
  ]) {
    await app.register(domain, { sandbox, prefix: anyHost });
  }
  await app.register(chat, { sandbox, prefix: onThisMachine(Hosts.content) });
  await app.register(pictures, { sandbox, prefix: onThisMachine(Hosts.images) });
  await app.register(remoteConfiguration, { sandbox, prefix: onThisMachine(Hosts.remoteConfiguration) });
  await app.register(telemetry, { sandbox, prefix: onThisMachine(Hosts.telemetry) });

  await app.register(control, { sandbox, prefix: '/sandbox' });
  await serveWebApp(app, webRoot, (request, reply) => {
    const path = pathBehindHost(request.url);
    const wantsPage = request.method === 'GET' && request.headers.accept?.includes('text/html');
    return path && wantsPage
      ? reply.type('text/html').send(standInPage(request.url.split('/')[2], path))
      : reply.code(404).send({ error: `The sandbox has no answer to ${request.method} ${request.url}` });
  });
  return app;
}

/** A reply names the trace that it belongs to, a failure too. */
function nameTraces(app: FastifyInstance): void {
  app.addHook('onRequest', async (request, reply) => {
    const trace = request.headers[TRACE_HEADER];
    if (trace) {
      reply.header(TRACE_HEADER, trace);
    }
  });
}

function playFailures(app: FastifyInstance, sandbox: Sandbox): void {
  app.addHook('onRequest', async (request, reply) => {
    const path = pathBehindHost(request.url.split('?')[0]);
    const header = request.headers[FAILURE_HEADER];
    const failure = path && sandbox.state.failures.meet(request.method, path, header?.toString());
    if (failure) {
      await suffer(failure, request, reply);
    }
  });

  app.addHook('onResponse', async (request, reply) => {
    if (pathBehindHost(request.url)) {
      sandbox.keepCall({
        at: new Date().toISOString(),
        method: request.method,
        path: request.url,
        status: reply.statusCode,
        milliseconds: Math.round(reply.elapsedTime),
      });
    }
  });
}
