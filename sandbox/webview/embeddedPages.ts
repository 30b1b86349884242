import type { FastifyInstance } from 'fastify';
import { type WebviewSession, WebviewSessions } from './sessions';
import { WebviewProxy } from './webviewProxy';

const LOOPBACK = /^https?:\/\/(?:(?:vantoro\.)?localhost|127\.0\.0\.1|\[::1\])(?::\d+)?$/;

/** Lets the app on this machine, and nobody else, open web views. Call it before other hooks are added. */
export function embedPages(app: FastifyInstance): void {
  const sessions = new WebviewSessions();
  const proxy = new WebviewProxy(sessions);

  app.addHook('onRequest', (request, reply, done) => {
    if (proxy.answer(request.raw, reply.raw)) {
      reply.hijack();
    } else {
      done();
    }
  });

  app.put<{ Params: { id: string }; Body: WebviewSession }>(
    '/sandbox/webviews/:id',
    async (request, reply) => {
      const { origin } = request.headers;
      if (origin !== undefined && !LOOPBACK.test(origin)) {
        return reply.code(403).send({ error: 'Only the app on this machine opens web views' });
      }
      sessions.set(request.params.id, request.body);
      return {};
    },
  );
}
