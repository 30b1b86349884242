import { createReadStream } from 'node:fs';
import { basename, join } from 'node:path';
import type { FastifyReply } from 'fastify';
import type { Domain } from '../domain';
import { bookingPage } from './bookingPage';
import { findProblems, paymentPage, readBought, thankYouPage } from './checkoutPages';
import { hotelPage } from './hotelPage';
import { privacyPage } from './privacyPage';
import { resultsPage } from './resultsPage';
import { reviewsPage } from './reviewsPage';
import { readSite } from './site';
import type { Query } from './stay';

const FONTS = join(__dirname, '..', '..', 'public', 'fonts');
/** Airports that holidays of a market leave from. */
const holidayAirports: Readonly<Record<string, string>> = {
  de: 'FRA',
  es: 'MAD',
  fr: 'CDG',
  it: 'MXP',
  pt: 'LIS',
};

interface Page {
  Querystring: Query;
}

/** Pages that aren't found are left to the site's stand-ins. */
function sendPage(reply: FastifyReply, page: string | undefined) {
  return page === undefined ? reply.callNotFound() : reply.type('text/html').send(page);
}

/** The brand's web sites, as far as the app opens them. */
export const pages: Domain = async (app, { sandbox }) => {
  app.get<{ Params: { file: string } }>('/fonts/:file', async ({ params }, reply) =>
    reply
      .type('font/woff2')
      .header('cache-control', 'public, max-age=86400')
      .send(createReadStream(join(FONTS, basename(params.file)))),
  );

  app.get<Page>('/s/hdp/search', async (request, reply) =>
    sendPage(reply, resultsPage(readSite(request, sandbox), request.query)),
  );

  for (const path of ['/holidays', '/serp']) {
    app.get<Page>(path, async (request, reply) => {
      const site = readSite(request, sandbox);
      const search = { destination: 'L1', origin: holidayAirports[site.language] ?? 'LGW', dateto: 'T,7,7' };
      return sendPage(reply, resultsPage(site, { ...search, ...request.query, search_mode: 'TO' }));
    });
  }

  for (const folder of ['/s/hdp', '']) {
    app.get<Page & { Params: { id: string; kind: string } }>(
      `${folder}/hotel-details/:id/:kind`,
      async (request, reply) => {
        const { id, kind } = request.params;
        if (kind === 'hotel-reviews') {
          return sendPage(reply, reviewsPage(readSite(request, sandbox), id));
        }
        const query = kind === 'flight-hotel' ? { search_mode: 'DP', ...request.query } : request.query;
        return sendPage(reply, hotelPage(readSite(request, sandbox), id, query));
      },
    );
  }

  app.get('/privacy', async (request, reply) => sendPage(reply, privacyPage(readSite(request, sandbox))));

  app.get<Page>('/checkout/payment', async (request, reply) => {
    const site = readSite(request, sandbox);
    const bought = readBought(site, request.query, sandbox.state.flightSearches);
    return sendPage(reply, bought && paymentPage(site, bought));
  });

  app.post<Page & { Body: Query }>('/checkout/payment', async (request, reply) => {
    const site = readSite(request, sandbox);
    const bought = readBought(site, request.query, sandbox.state.flightSearches);
    const form = request.body;
    const problems = findProblems(site, form);
    if (!bought || Object.keys(problems).length > 0) {
      return sendPage(reply, bought && paymentPage(site, bought, form, problems));
    }
    const { firstName = '', lastName = '', email = '', attempt } = form;
    const order = sandbox.state.orders.add({
      bought,
      contact: { firstName, lastName, email },
      travellers: [{ firstName, lastName, type: 'ADULT' }],
      language: site.language,
      attempt,
      accountId: site.account?.id,
    });
    return reply.redirect(site.secure(`/checkout/orders/${order.id}`), 303);
  });

  app.get<{ Params: { id: string } }>('/checkout/orders/:id', async (request, reply) => {
    const order = sandbox.state.orders.find(request.params.id);
    return sendPage(reply, order && thankYouPage(readSite(request, sandbox), order));
  });

  app.get<{ Params: { id: string } }>('/account/orders/:id', async (request, reply) =>
    sendPage(reply, bookingPage(readSite(request, sandbox), sandbox.state.orders.find(request.params.id))),
  );
};
