import type { Domain } from '../domain';
import { remoteValues } from '../remoteConfig';

export const remoteConfiguration: Domain = async (app, { sandbox }) => {
  app.get('/v1/values', async (_request, reply) => {
    reply.header('cache-control', 'no-store');
    return { ...remoteValues, ...sandbox.state.configuration };
  });
};
