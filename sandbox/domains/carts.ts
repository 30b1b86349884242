import { randomUUID } from 'node:crypto';
import { setTimeout as wait } from 'node:timers/promises';
import type { FastifyReply } from 'fastify';
import { type Cart, flightPrice, QUOTATION_TIME, surpriseOf } from '../carts/cart';
import { describeFares, listFares } from '../carts/cartFares';
import { cartOf, onlyOpenCarts, refuse } from '../carts/openCarts';
import {
  type ContactBody,
  describeRequiredFields,
  refuseContact,
  refuseTravellers,
  type TravellerBody,
} from '../carts/requiredFields';
import type { Domain } from '../domain';
import { findOffer } from '../flights/availability';
import { readMarket } from '../flights/market';
import { FareCode } from '../flights/prices';
import type { TravellerType } from '../world/travellers';

const CARTS = '/cart-api/carts/v1';

interface OfCart {
  Params: { id: string };
}
interface NewCart {
  Body: {
    idBusinessProfile: string;
    travellers: { type: TravellerType }[];
    actionId: string;
    program: { id: string } | null;
  };
}
interface NewProduct extends OfCart {
  Body: { type: 'FLIGHT' | 'FLEXIFARE'; detail: { cvtId: string } }[];
}

const text = { type: 'string' };
const newCart = {
  body: {
    type: 'object',
    required: ['idBusinessProfile', 'travellers', 'user', 'actionId'],
    properties: {
      idBusinessProfile: text,
      actionId: text,
      travellers: {
        type: 'array',
        minItems: 1,
        items: {
          type: 'object',
          required: ['type'],
          properties: { type: { enum: ['ADULT', 'CHILD', 'INFANT'] } },
        },
      },
    },
  },
};
const newProduct = {
  body: {
    type: 'array',
    minItems: 1,
    maxItems: 1,
    items: {
      type: 'object',
      required: ['type', 'detail'],
      properties: {
        type: { enum: ['FLIGHT', 'FLEXIFARE'] },
        detail: { type: 'object', required: ['cvtId'], properties: { cvtId: text } },
      },
    },
  },
};
const listOf = (type: string) => ({ body: { type: 'array', items: { type } } });

const gone = (reply: FastifyReply) => refuse(reply, ['PRODUCT_NOT_AVAILABLE'], 410);

/** The carts of the app's own checkout, behind the company's gateway. */
export const carts: Domain = async (app, { sandbox }) => {
  app.addHook('onRequest', async (request, reply) => {
    if (request.headers['mobile-key'] === undefined) {
      return reply.code(403).send({ error: 'The gateway asks for the header "mobile-key"' });
    }
  });

  app.post<NewCart>(CARTS, { schema: newCart }, async ({ body }) => {
    const { id } = sandbox.state.carts.add({
      market: readMarket(body.idBusinessProfile),
      travellers: body.travellers.map(({ type }) => type),
      priceType: body.program?.id === FareCode.plus ? FareCode.plus : FareCode.standard,
      searchId: body.actionId,
    });
    return { cartId: id };
  });

  await app.register(openCarts, { sandbox });
};

/** The calls for a cart that is still to be paid. */
const openCarts: Domain = async (app, { sandbox }) => {
  onlyOpenCarts(app, sandbox);

  app.get<OfCart>(`${CARTS}/:id`, async (request) => summarize(cartOf(request)));

  app.post<NewProduct>(`${CARTS}/:id/products`, { schema: newProduct }, async (request, reply) => {
    const cart = cartOf(request);
    const [{ type, detail }] = request.body;
    const productId = randomUUID();
    if (type === 'FLEXIFARE') {
      const fare = listFares(cart).find(({ id }) => id === detail.cvtId);
      if (!fare) {
        return gone(reply);
      }
      if (cart.fare) {
        return refuse(reply, ['FARE_ALREADY_CHOSEN'], 409);
      }
      cart.fare = { productId, fare };
    } else {
      const search = sandbox.state.flightSearches.find(cart.searchId);
      const offer = search && findOffer(search, detail.cvtId);
      if (!search || !offer || surpriseOf(search, offer) === 'gone') {
        return gone(reply);
      }
      cart.flight = { productId, search, offer };
    }
    return reply.code(201).send([{ type, productId }]);
  });

  app.delete<OfCart & { Body: string[] }>(
    `${CARTS}/:id/products`,
    { schema: listOf('string') },
    async (request, reply) => {
      const cart = cartOf(request);
      if (!cart.fare || !request.body.includes(cart.fare.productId)) {
        return refuse(reply, ['UNKNOWN_PRODUCT'], 404);
      }
      cart.fare = undefined;
      return {};
    },
  );

  app.get<OfCart>(`${CARTS}/:id/config`, async (request) => describeRequiredFields(cartOf(request)));

  app.post<OfCart>('/cart-api/quotes/v1/cart/:id', async (request, reply) => {
    const cart = cartOf(request);
    await wait(QUOTATION_TIME);
    if (!cart.flight) {
      return refuse(reply, ['EMPTY_CART']);
    }
    cart.isQuoted = true;
    return summarize(cart);
  });

  app.post<OfCart & { Body: ContactBody }>(
    `${CARTS}/:id/contact`,
    { schema: { body: { type: 'object' } } },
    async (request, reply) => {
      const cart = cartOf(request);
      const refused = refuseContact(request.body);
      if (refused.length > 0) {
        return refuse(reply, refused);
      }
      const { name = '', surname = '', email = '' } = request.body;
      cart.contact = { firstName: name, lastName: surname, email };
      return {};
    },
  );

  app.put<OfCart & { Body: TravellerBody[] }>(
    `${CARTS}/:id/travellers`,
    { schema: listOf('object') },
    async (request, reply) => {
      const cart = cartOf(request);
      const { body } = request;
      const refused = [
        ...refuseTravellers(body),
        ...(body.length === cart.travellers.length ? [] : ['NUMBER_OF_TRAVELLERS']),
        ...(cart.isQuoted ? [] : ['CART_NOT_QUOTED']),
      ];
      if (refused.length > 0) {
        return refuse(reply, refused);
      }
      cart.people = body.map(({ name = '', surname = '', dateOfBirth }, index) => ({
        firstName: name,
        lastName: surname,
        birthDate: dateOfBirth ?? undefined,
        type: cart.travellers[index],
      }));
      return {};
    },
  );

  app.get<{ Querystring: { productType?: string } }>('/cart-api/products/v1', async (request) => ({
    products: request.query.productType === 'FLEXIFARE' ? { FLEXIFARE: describeFares(cartOf(request)) } : {},
  }));
};

function summarize(cart: Cart) {
  const { flight, fare, market, travellers } = cart;
  const total = (type: FareCode) => ({
    total: { value: flightPrice(cart, type) * travellers.length, currency: market.currency, scale: 2 },
  });
  const costDetailsByProgram = Object.fromEntries(Object.values(FareCode).map((code) => [code, total(code)]));
  return {
    cartId: cart.id,
    products: [
      ...(flight
        ? [{ type: 'FLIGHT', productId: flight.productId, detail: { itinerary: { costDetailsByProgram } } }]
        : []),
      ...(fare ? [{ type: 'FLEXIFARE', productId: fare.productId, detail: { cvtId: fare.fare.id } }] : []),
    ],
    travellers: travellers.map((type, index) => ({ id: index + 1, type })),
  };
}
