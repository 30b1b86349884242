import type { FastifyInstance, FastifyRequest } from 'fastify';
import type { Account } from '../accounts';
import type { Sandbox } from '../state';
import { accountOfToken } from './sessions';

declare module 'fastify' {
  interface FastifyRequest {
    account?: Account;
  }
}

/** Answers the calls of a domain to signed-in travellers only. */
export function onlySignedIn(app: FastifyInstance, sandbox: Sandbox): void {
  app.decorateRequest('account', undefined);
  app.addHook('onRequest', async (request, reply) => {
    const [scheme, token] = request.headers.authorization?.split(' ') ?? [];
    request.account = scheme?.toLowerCase() === 'bearer' ? accountOfToken(sandbox, token) : undefined;
    if (!request.account) {
      return reply.code(401).send({ errors: [{ code: 'UNAUTHORIZED' }] });
    }
  });
}

/** The account that a call belongs to. */
export function accountOf({ account }: FastifyRequest): Account {
  if (!account) {
    throw new Error('This call is answered to signed-in travellers only');
  }
  return account;
}
