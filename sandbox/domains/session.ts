import { randomUUID } from 'node:crypto';
import type { FastifyRequest } from 'fastify';
import type { Account } from '../accounts';
import { type Domain, textsIn } from '../domain';
import { accountOfToken } from '../identity/sessions';
import { issueToken, readToken } from '../tokens';

export const SESSION_HEADER = 'x-cv-mpt';
const PAID_PROGRAMME = 'CORVANTA_PLUS';

const textOf = (header: string | string[] | undefined) => (Array.isArray(header) ? header[0] : header);

/** Goes on with the session that the request belongs to, or begins one. */
export function issueSession(request: FastifyRequest, account: Account | undefined): string {
  const earlier = readToken(textOf(request.headers[SESSION_HEADER]));
  return issueToken({
    id: earlier?.id ?? randomUUID(),
    uuid: earlier?.uuid ?? randomUUID(),
    'pfm.pN': account?.programme === 'member' ? PAID_PROGRAMME : undefined,
    'ppm.pN': account?.programme === 'invited' ? [PAID_PROGRAMME] : undefined,
  });
}

/** Opens or renews the session that all back ends share with the app. */
export const session: Domain = async (app, { sandbox }) => {
  app.post('/trelmo/handshake', { schema: textsIn('url') }, async (request, reply) => {
    if (request.headers['mobile-key'] === undefined) {
      return reply.code(403).send({ error: 'The gateway asks for the header "mobile-key"' });
    }
    const account = accountOfToken(sandbox, textOf(request.headers['x-cv-kest-token']));
    return reply.header(SESSION_HEADER, issueSession(request, account)).send({});
  });
};
