/*
 * Offers the state of the simulated phone over HTTP, for its permissions and for what is delivered
 * to it. Schemas check the permission names and delivery kinds first, and the handlers then work
 * directly on the shared sandbox state.
 */
import type { Domain } from '../domain';
import type { Delivery, Permission } from '../phone';

/**
 * The handlers look the name up without a check of their own; an unknown one would give undefined
 * and fail at its status.
 */
const PERMISSION = {
  params: { type: 'object', properties: { name: { enum: ['notifications', 'tracking'] } } },
};
const STATUSES = { enum: ['granted', 'limited', 'denied', 'blocked', 'unavailable'] };

const permission = {
  ...PERMISSION,
  body: { type: 'object', properties: { status: STATUSES, answer: STATUSES } },
};

const delivery = {
  body: {
    type: 'object',
    required: ['kind', 'content'],
    properties: {
      kind: { enum: ['push', 'deepLink', 'conversion'] },
      content: { type: 'object' },
    },
  },
};

/** People and tests set here what the app then finds on its phone. */
export const phone: Domain = async (app, { sandbox }) => {
  app.get('/', async () => sandbox.state.phone.permissions);

  // Fastify sends a bare string as it stands. JSON.stringify adds the quotes, so that the client
  // can parse the answer as JSON.
  app.get<{ Params: { name: string } }>(
    '/permissions/:name',
    { schema: PERMISSION },
    async ({ params }, reply) =>
      reply.send(JSON.stringify(sandbox.state.phone.permissions[params.name].status)),
  );

  app.post<{ Params: { name: string } }>(
    '/permissions/:name/ask',
    { schema: PERMISSION },
    async ({ params }, reply) => reply.send(JSON.stringify(sandbox.state.phone.ask(params.name))),
  );

  // Changes the permission in place, so a body with only a status leaves the answer as it was.
  app.put<{ Params: { name: string }; Body: Partial<Permission> }>(
    '/permissions/:name',
    { schema: permission },
    async ({ params, body }) => Object.assign(sandbox.state.phone.permissions[params.name], body),
  );

  app.post<{ Body: Delivery }>('/deliveries', { schema: delivery }, async ({ body }, reply) => {
    sandbox.state.phone.deliver(body);
    return reply.code(204).send();
  });

  // “push,deepLink” becomes a list of two kinds; without the parameter the list is empty.
  app.post<{ Querystring: { kinds?: string } }>('/deliveries/take', async ({ query }) =>
    sandbox.state.phone.take(query.kinds?.split(',') ?? []),
  );
};
