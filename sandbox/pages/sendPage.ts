import type { FastifyReply } from 'fastify';
import type { Query } from './stay';

export interface Page {
  Querystring: Query;
}

export interface OfId {
  Params: { id: string };
}

/** Pages that aren't found are left to the site's stand-ins. */
export function sendPage(reply: FastifyReply, page: string | undefined) {
  return page === undefined ? reply.callNotFound() : reply.type('text/html').send(page);
}
