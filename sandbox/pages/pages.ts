import { createReadStream } from 'node:fs';
import { basename, join } from 'node:path';
import type { FastifyReply, FastifyRequest } from 'fastify';
import type { Domain } from '../domain';
import { findTrips } from '../trips/findTrips';
import { type Basket, basketOfCart, readBasket, withBags } from './basket';
import { bookingPage, checkInDocumentsPage, noBookingPage, notePage } from './bookingPage';
import { hotelPage } from './hotelPage';
import { helpPage, termsPage } from './infoPages';
import { findProblems, formats, readPeople } from './paymentForm';
import { paymentPage } from './paymentPage';
import { privacyPage } from './privacyPage';
import { resultsPage } from './resultsPage';
import { reviewsPage } from './reviewsPage';
import { readSite, type Site, withCurrency } from './site';
import type { Query } from './stay';
import { thankYouPage } from './thankYouPage';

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

interface OfId {
  Params: { id: string };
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

  app.get<Page>('/assistance', async (request, reply) =>
    sendPage(reply, helpPage(readSite(request, sandbox), request.query.product)),
  );

  for (const path of ['/terms', '/my-bookings/terms', '/plus/terms']) {
    app.get(path, async (request, reply) => sendPage(reply, termsPage(readSite(request, sandbox))));
  }

  const pay = (reply: FastifyReply, site: Site, basket: Basket | undefined, form: Query) => {
    if (!basket) {
      return reply
        .code(410)
        .type('text/html')
        .send(notePage(site, site.text.expired, site.text.expiredText));
    }
    const problems = findProblems(site, basket, form);
    if (Object.keys(problems).length > 0) {
      return sendPage(reply, paymentPage(site, basket, form, problems));
    }
    const order = sandbox.state.orders.add({
      ...readPeople(basket, form),
      bought: withBags(site, basket, Math.min(Number(form.bags) || 0, basket.party.length)),
      language: site.language,
      currency: site.currency,
      attempt: basket.cartId ?? form.attempt,
      accountId: site.account?.id,
    });
    return reply.redirect(site.secure(`/checkout/orders/${order.id}`), 303);
  };

  app.get<Page>('/checkout/payment', async (request, reply) => {
    const site = readSite(request, sandbox);
    const basket = readBasket(site, request.query, sandbox.state.flightSearches);
    return basket ? sendPage(reply, paymentPage(site, basket)) : pay(reply, site, basket, {});
  });

  app.post<Page & { Body: Query }>('/checkout/payment', async (request, reply) => {
    const site = readSite(request, sandbox);
    return pay(reply, site, readBasket(site, request.query, sandbox.state.flightSearches), request.body);
  });

  const cartOf = (request: FastifyRequest<OfId>) => {
    const basket = basketOfCart(sandbox.state.carts.find(request.params.id));
    const site = readSite(request, sandbox);
    return { basket, site: basket ? withCurrency(site, basket.currency) : site };
  };

  app.get<OfId>('/hdp/checkout/carts/:id', async (request, reply) => {
    const { basket, site } = cartOf(request);
    const order = sandbox.state.orders.findAttempt(request.params.id);
    if (order) {
      return reply.redirect(site.secure(`/checkout/orders/${order.id}`), 303);
    }
    return basket ? sendPage(reply, paymentPage(site, basket)) : pay(reply, site, basket, {});
  });

  app.post<OfId & { Body: Query }>('/hdp/checkout/carts/:id', async (request, reply) => {
    const { basket, site } = cartOf(request);
    return pay(reply, site, basket, request.body);
  });

  app.get<OfId>('/checkout/orders/:id', async (request, reply) => {
    const order = sandbox.state.orders.find(request.params.id);
    return sendPage(
      reply,
      order && thankYouPage(withCurrency(readSite(request, sandbox), order.currency), order),
    );
  });

  const ownTrip = ({ account }: Site, id: string) =>
    account && findTrips(sandbox, account).find((trip) => String(trip.id) === id);

  app.get<OfId>('/account/orders/:id', async (request, reply) => {
    const site = readSite(request, sandbox);
    const trip = ownTrip(site, request.params.id);
    const order = sandbox.state.orders.find(request.params.id);
    return sendPage(reply, trip ? bookingPage(site, trip, order) : noBookingPage(site));
  });

  app.get<OfId>('/account/orders/:id/check-in', async (request, reply) => {
    const site = readSite(request, sandbox);
    const trip = ownTrip(site, request.params.id);
    const isSaved = trip !== undefined && sandbox.state.checkInDocuments.has(trip.id);
    return sendPage(reply, trip ? checkInDocumentsPage(site, trip, isSaved) : noBookingPage(site));
  });

  app.post<OfId & { Body: Query }>('/account/orders/:id/check-in', async (request, reply) => {
    const site = readSite(request, sandbox);
    const trip = ownTrip(site, request.params.id);
    const isValid = trip?.travellers.every((_, index) =>
      new RegExp(`^${formats.document}$`).test(request.body[`document${index + 1}`]?.trim() ?? ''),
    );
    if (trip && isValid) {
      sandbox.state.checkInDocuments.add(trip.id);
    }
    return sendPage(reply, trip ? checkInDocumentsPage(site, trip, Boolean(isValid)) : noBookingPage(site));
  });
};
