import { answer, type Question } from '../chat/answer';
import { chatPage } from '../chat/chatPage';
import type { Domain } from '../domain';
import { readSite } from '../pages/site';
import type { Query } from '../pages/stay';
import { readLanguage } from '../world/languages';

const text = { type: 'string', maxLength: 2000 };
const question = {
  body: {
    type: 'object',
    required: ['language', 'text'],
    properties: { language: text, text, bookingId: text, email: text },
  },
};

/** The live chat of the customer care. Both of its addresses lead to the same person. */
export const chat: Domain = async (app, { sandbox }) => {
  for (const path of ['/s', '/vs']) {
    app.get<{ Querystring: Query }>(path, async (request, reply) => {
      const site = readSite(request, sandbox, readLanguage(request.query.lang));
      const isEmbedded = request.headers['x-embedded'] !== undefined;
      return reply.type('text/html').send(chatPage(site, request.query, sandbox, isEmbedded));
    });

    app.post<{ Body: Question }>(`${path}/answers`, { schema: question }, async ({ body }) =>
      answer(sandbox, { ...body, language: readLanguage(body.language) }),
    );
  }
};
