import { randomUUID } from 'node:crypto';
import { setTimeout as wait } from 'node:timers/promises';
import type { FastifyReply } from 'fastify';
import { type Cart, flightPrice, surpriseOf } from '../carts/cart';
import { describeFares, listFares } from '../carts/cartFares';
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
import { findPackageFlight } from '../packages/packageFlights';
import type { TravellerType } from '../world/travellers';

const CARTS = '/cart-api/carts/v1';
/** Milliseconds: other companies have to be asked. */
const QUOTATION = 2500;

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

const refuse = (reply: FastifyReply, codes: readonly string[], status = 400) =>
  reply.code(status).send({ errors: codes.map((type) => ({ type })) });
const gone = (reply: FastifyReply) => refuse(reply, ['PRODUCT_NOT_AVAILABLE'], 410);

/** The carts of the app's own checkout, behind the company's gateway. */
export const carts: Domain = async (app, { sandbox }) => {
  app.addHook('onRequest', async (request, reply) => {
    if (request.headers['mobile-key'] === undefined) {
      return reply.code(403).send({ error: 'The gateway asks for the header "mobile-key"' });
    }
  });

  /** Answers with 404 for a cart that nobody knows, and with 409 for one that is paid. */
  const find = (id: string | undefined, reply: FastifyReply): Cart | undefined => {
    const cart = sandbox.state.carts.find(id);
    if (!cart) {
      refuse(reply, ['UNKNOWN_CART'], 404);
    } else if (sandbox.state.orders.findAttempt(cart.id)) {
      refuse(reply, ['CART_ALREADY_PAID'], 409);
    } else {
      return cart;
    }
  };

  app.post<NewCart>(CARTS, { schema: newCart }, async ({ body }) => {
    const { id } = sandbox.state.carts.add({
      market: readMarket(body.idBusinessProfile),
      travellers: body.travellers.map(({ type }) => type),
      priceType: body.program?.id === FareCode.plus ? FareCode.plus : FareCode.standard,
      searchId: body.actionId,
    });
    return { cartId: id };
  });

  app.get<OfCart>(`${CARTS}/:id`, async ({ params }, reply) => {
    const cart = find(params.id, reply);
    return cart ? summarize(cart) : reply;
  });

  app.post<NewProduct>(`${CARTS}/:id/products`, { schema: newProduct }, async ({ params, body }, reply) => {
    const cart = find(params.id, reply);
    if (!cart) {
      return reply;
    }
    const [{ type, detail }] = body;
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
    async ({ params, body }, reply) => {
      const cart = find(params.id, reply);
      if (!cart) {
        return reply;
      }
      if (!cart.fare || !body.includes(cart.fare.productId)) {
        return refuse(reply, ['UNKNOWN_PRODUCT'], 404);
      }
      cart.fare = undefined;
      return {};
    },
  );

  app.get<OfCart>(`${CARTS}/:id/config`, async ({ params }, reply) => {
    const cart = find(params.id, reply);
    return cart ? describeRequiredFields(cart) : reply;
  });

  app.post<OfCart>('/cart-api/quotes/v1/cart/:id', async ({ params }, reply) => {
    const cart = find(params.id, reply);
    if (!cart) {
      return reply;
    }
    await wait(QUOTATION);
    if (!cart.flight) {
      return refuse(reply, ['EMPTY_CART']);
    }
    cart.isQuoted = true;
    return summarize(cart);
  });

  app.post<OfCart & { Body: ContactBody }>(
    `${CARTS}/:id/contact`,
    { schema: { body: { type: 'object' } } },
    async ({ params, body }, reply) => {
      const cart = find(params.id, reply);
      if (!cart) {
        return reply;
      }
      const refused = refuseContact(body);
      if (refused.length > 0) {
        return refuse(reply, refused);
      }
      const { name = '', surname = '', email = '' } = body;
      cart.contact = { firstName: name, lastName: surname, email };
      return {};
    },
  );

  app.put<OfCart & { Body: TravellerBody[] }>(
    `${CARTS}/:id/travellers`,
    { schema: listOf('object') },
    async ({ params, body }, reply) => {
      const cart = find(params.id, reply);
      if (!cart) {
        return reply;
      }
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

  app.get<{ Querystring: { cartId?: string; productType?: string } }>(
    '/cart-api/products/v1',
    async ({ query }, reply) => {
      const cart = find(query.cartId, reply);
      return cart
        ? { products: query.productType === 'FLEXIFARE' ? { FLEXIFARE: describeFares(cart) } : {} }
        : reply;
    },
  );
};

interface FromShopping {
  Body: {
    cartRequest: { travellers: { type: TravellerType }[]; actionId?: string };
    shoppingData: { shoppingId: string };
  };
}

const fromShopping = {
  body: {
    type: 'object',
    required: ['cartRequest', 'shoppingData'],
    properties: {
      cartRequest: {
        type: 'object',
        required: ['travellers'],
        properties: { travellers: { type: 'array' } },
      },
      shoppingData: { type: 'object', required: ['shoppingId'], properties: { shoppingId: text } },
    },
  },
};

/** Turns a selected room, or a package with one, into a cart with its price, in a single call. */
export const quotedCarts: Domain = async (app, { sandbox }) => {
  app.post<FromShopping>(
    '/cart-api/use-case/v1/cart-from-shopping',
    { schema: fromShopping },
    async ({ body }, reply) => {
      await wait(QUOTATION);
      const selection = sandbox.state.hotelSales.findSelection(body.shoppingData.shoppingId);
      if (!selection) {
        return refuse(reply, ['QUOTATION_ROOM_NOT_AVAILABLE'], 410);
      }
      const { hotel, market, rate } = selection;
      const stay = { ...selection.stay, rooms: rate.rooms };
      const flight = stay.mode === 'HO' ? undefined : findPackageFlight(stay, hotel.city);
      const { id } = sandbox.state.carts.add({
        market,
        travellers: body.cartRequest.travellers.map(({ type }) => type),
        priceType: FareCode.standard,
        searchId: body.cartRequest.actionId ?? '',
        stay: {
          hotel,
          mealPlan: rate.mealPlan,
          room: rate.room.name,
          stay,
          ways: flight?.ways,
          total: rate.price,
        },
      });
      return { cartId: id };
    },
  );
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
