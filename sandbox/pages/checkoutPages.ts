import type { FastifyReply, FastifyRequest } from 'fastify';
import type { Domain } from '../domain';
import { type Basket, basketOfCart, readBasket, withBags } from './basket';
import { notePage } from './bookingPage';
import { findProblems, readPeople } from './paymentForm';
import { paymentPage } from './paymentPage';
import { type OfId, type Page, sendPage } from './sendPage';
import { readSite, type Site, withCurrency } from './site';
import type { Query } from './stay';
import { thankYouPage } from './thankYouPage';

const sendExpired = (reply: FastifyReply, site: Site) =>
  sendPage(reply.code(410), notePage(site, site.text.expired, site.text.expiredText));

/** The pages on which travellers pay. */
export const checkoutPages: Domain = async (app, { sandbox }) => {
  /** What is paid: described by the address, or put into a cart by the app. */
  const readSearched = (request: FastifyRequest<Page>) => {
    const site = readSite(request, sandbox);
    return { site, basket: readBasket(site, request.query, sandbox.state.flightSearches) };
  };
  const readCart = (request: FastifyRequest<OfId>) => {
    const site = readSite(request, sandbox);
    const basket = basketOfCart(sandbox.state.carts.find(request.params.id));
    return { site: basket ? withCurrency(site, basket.currency) : site, basket };
  };

  const pay = (reply: FastifyReply, site: Site, basket: Basket | undefined, form: Query) => {
    if (!basket) {
      return sendExpired(reply, site);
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
    const { site, basket } = readSearched(request);
    return basket ? sendPage(reply, paymentPage(site, basket)) : sendExpired(reply, site);
  });

  app.post<Page & { Body: Query }>('/checkout/payment', async (request, reply) => {
    const { site, basket } = readSearched(request);
    return pay(reply, site, basket, request.body);
  });

  app.get<OfId>('/hdp/checkout/carts/:id', async (request, reply) => {
    const { site, basket } = readCart(request);
    const order = sandbox.state.orders.findAttempt(request.params.id);
    if (order) {
      return reply.redirect(site.secure(`/checkout/orders/${order.id}`), 303);
    }
    return basket ? sendPage(reply, paymentPage(site, basket)) : sendExpired(reply, site);
  });

  app.post<OfId & { Body: Query }>('/hdp/checkout/carts/:id', async (request, reply) => {
    const { site, basket } = readCart(request);
    return pay(reply, site, basket, request.body);
  });

  app.get<OfId>('/checkout/orders/:id', async (request, reply) => {
    const order = sandbox.state.orders.find(request.params.id);
    return sendPage(
      reply,
      order && thankYouPage(withCurrency(readSite(request, sandbox), order.currency), order),
    );
  });
};
