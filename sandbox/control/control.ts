/*
 * Serves the controls of the sandbox: a page for people, and JSON routes that read or change the
 * shared state. The handlers reach for sandbox.state anew on each request, so a change made
 * through one route shows in the next answer of another. What concerns the phone is registered as
 * a group of its own under a prefix.
 */
import { readFile } from 'node:fs/promises';
import { join } from 'node:path';
import { type Domain, textsIn } from '../domain';
import type { FailureRule } from '../failures';
import { type RemoteValues, remoteValues } from '../remoteConfig';
import { inSeconds } from '../tokens';
import { phone } from './phone';

/**
 * Only the path is required. Fastify answers a body that breaks these rules with 400, before the
 * handler runs.
 */
const failure = {
  body: {
    type: 'object',
    required: ['path'],
    properties: {
      path: { type: 'string', minLength: 1 },
      method: { type: 'string' },
      delay: { type: 'integer', minimum: 0 },
      status: { type: 'integer', minimum: 0, maximum: 599 },
      times: { type: 'integer', minimum: 1 },
    },
  },
};

/** What people and tests steer the sandbox with: a page, and the same as JSON. */
export const control: Domain = async (app, { sandbox }) => {
  // Read on each request, so an edited page shows without a restart.
  app.get('/', async (_request, reply) =>
    reply.type('text/html').send(await readFile(join(__dirname, 'control.html'), 'utf8')),
  );

  await app.register(phone, { sandbox, prefix: '/api/phone' });

  app.get('/api', async () => {
    // Here phone is the state of the phone and hides the imported routes of the same name.
    const { accounts, failures, phone, telemetry, consents, mails, calls, configuration } = sandbox.state;
    return {
      accounts: accounts.all().map(({ id, email, about, confirmed }) => ({ id, email, about, confirmed })),
      failures: failures.all(),
      configuration: { ...remoteValues, ...configuration },
      permissions: phone.permissions,
      telemetry,
      consents,
      mails,
      calls,
    };
  });

  app.get('/api/telemetry', async () => sandbox.state.telemetry);
  app.get('/api/consents', async () => sandbox.state.consents);
  app.get('/api/calls', async () => sandbox.state.calls);

  app.post<{ Body: Omit<FailureRule, 'id'> }>('/api/failures', { schema: failure }, async ({ body }, reply) =>
    reply.code(201).send(sandbox.state.failures.add(body)),
  );
  app.delete<{ Params: { id: string } }>('/api/failures/:id', async ({ params }, reply) => {
    // The id arrives as text in the address: “7” becomes 7.
    sandbox.state.failures.remove(Number(params.id));
    return reply.code(204).send();
  });

  app.put<{ Body: RemoteValues }>('/api/configuration', async ({ body }) => {
    // Merges: values that the body leaves out keep what was set before. The answer adds the
    // defaults underneath, so it shows the complete configuration.
    sandbox.state.configuration = { ...sandbox.state.configuration, ...body };
    return { ...remoteValues, ...sandbox.state.configuration };
  });

  app.post<{ Body: { email: string } }>(
    '/api/confirm-email',
    { schema: textsIn('email') },
    async ({ body }, reply) => {
      sandbox.state.accounts.confirmEmail(body.email);
      return reply.code(204).send();
    },
  );

  /** From now on every traveller who is signed in counts as signed out. */
  app.post('/api/end-sessions', async (_request, reply) => {
    sandbox.state.sessionsEndedAt = inSeconds(0);
    return reply.code(204).send();
  });

  app.post('/api/reset', async (_request, reply) => {
    sandbox.reset();
    return reply.code(204).send();
  });
};
