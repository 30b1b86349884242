import { setTimeout as wait } from 'node:timers/promises';
import { QUOTATION_TIME } from '../carts/cart';
import { refuse } from '../carts/openCarts';
import type { Domain } from '../domain';
import { FareCode } from '../flights/prices';
import { findPackageFlight } from '../packages/packageFlights';
import type { TravellerType } from '../world/travellers';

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
      shoppingData: {
        type: 'object',
        required: ['shoppingId'],
        properties: { shoppingId: { type: 'string' } },
      },
    },
  },
};

/** Turns a selected room, or a package with one, into a cart with its price, in a single call. */
export const quotedCarts: Domain = async (app, { sandbox }) => {
  app.post<FromShopping>(
    '/cart-api/use-case/v1/cart-from-shopping',
    { schema: fromShopping },
    async ({ body }, reply) => {
      await wait(QUOTATION_TIME);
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
          addOn: rate.addOn,
          lastDayToCancel: rate.lastDayToCancel,
          stay,
          ways: flight?.ways,
          total: rate.price,
        },
      });
      return { cartId: id };
    },
  );
};
