import type { Domain } from '../domain';

/** Takes analytics, errors and the like, and keeps them to be looked at. */
export const telemetry: Domain = async (app, { sandbox }) => {
  app.post('/*', async (request, reply) => {
    sandbox.keepTelemetry(request.body);
    return reply.code(204).send();
  });
};
