import type { Domain } from '../domain';
import { readMarket } from '../flights/market';
import { Oddity, PRICE_RISE, roomsLeft } from '../hotels/availability';
import { describeHotel } from '../hotels/describeHotel';
import { describePricing } from '../hotels/describePricing';
import { type RoomRate, roomRatesOf } from '../hotels/rooms';
import { readStay } from '../pages/stay';
import { hotelsById } from '../world/hotels';

interface PricingCall {
  Body: {
    searchParameters: {
      businessProfileId: string;
      destination: { hotelIds: (string | number)[] };
      interval: { start: { date: string }; end: { date: string } };
      travellerGroups: { adults: string; childrenAges: number[] }[];
    };
  };
}

const day = { type: 'object', required: ['date'], properties: { date: { type: 'string', format: 'date' } } };
const pricing = {
  body: {
    type: 'object',
    required: ['searchParameters'],
    properties: {
      searchParameters: {
        type: 'object',
        // The profile decides the currency: the French one sends none.
        required: ['businessProfileId', 'destination', 'interval', 'travellerGroups'],
        properties: {
          destination: {
            type: 'object',
            required: ['hotelIds'],
            properties: { hotelIds: { type: 'array', minItems: 1 } },
          },
          interval: { type: 'object', required: ['start', 'end'], properties: { start: day, end: day } },
          travellerGroups: {
            type: 'array',
            minItems: 1,
            items: {
              type: 'object',
              required: ['adults', 'childrenAges'],
              properties: {
                adults: { type: 'string', pattern: '^[1-9]$' },
                childrenAges: { type: 'array', items: { type: 'integer', minimum: 0, maximum: 17 } },
              },
            },
          },
        },
      },
    },
  },
};

const selection = {
  body: {
    type: 'object',
    required: ['pricingId', 'rateId'],
    properties: { pricingId: { type: 'string' }, rateId: { type: 'string' } },
  },
};

const SOLD_OUT = { errors: ['PROPOSAL_NOT_FOUND'] };
const ROOM_GONE = { errors: ['SELECTION_ERROR'] };

const makeDearer = (rate: RoomRate): RoomRate => {
  const price = Math.round(rate.price * (1 + PRICE_RISE));
  return { ...rate, price, undiscounted: Math.max(rate.undiscounted, price) };
};

/** A hotel's own page: what it is like, its rooms and their prices, and the room that somebody wants. */
export const hotelDetail: Domain = async (app, { sandbox }) => {
  app.get<{ Params: { id: string }; Querystring: { businessProfileId?: string } }>(
    '/shopping/registry/accomodation/:id',
    async ({ params, query }, reply) => {
      const hotel = hotelsById.get(Number(params.id));
      return hotel
        ? describeHotel(hotel, readMarket(query.businessProfileId))
        : reply.code(404).send({ error: 'No such hotel' });
    },
  );

  app.post<PricingCall>('/shopping/pricing', { schema: pricing }, async ({ body }, reply) => {
    const { businessProfileId, destination, interval, travellerGroups } = body.searchParameters;
    const market = readMarket(businessProfileId);
    const hotel = hotelsById.get(Number(destination.hotelIds[0]));
    const search = {
      destination: String(hotel?.city.id),
      datefrom: interval.start.date,
      dateto: interval.end.date,
      adults: travellerGroups.map(({ adults }) => adults).join(';'),
      ages: travellerGroups.map(({ childrenAges }) => childrenAges.join(',')).join(';'),
    };
    const stay = readStay(search, market.language, '');
    const looks = hotel ? sandbox.state.hotelSales.look(hotel, stay) : 0;
    const isSoldOut = hotel?.number === Oddity.sellsOut && looks > 0;
    if (!hotel || isSoldOut || roomsLeft(hotel, stay) === 0) {
      return reply.code(404).send(SOLD_OUT);
    }
    const rates = roomRatesOf(hotel, stay);
    const isDearer = hotel.number === Oddity.getsDearer && looks > 0;
    const { id } = sandbox.state.hotelSales.price({
      hotel,
      stay,
      market,
      rates: isDearer ? rates.map(makeDearer) : rates,
    });
    return reply.code(201).send({ id: { value: id } });
  });

  app.get<{ Params: { id: string } }>('/shopping/pricing/:id', async ({ params }, reply) => {
    const found = sandbox.state.hotelSales.findPricing(params.id);
    return found ? describePricing(found) : reply.code(404).send({ error: 'The prices have expired' });
  });

  app.post<{ Body: { pricingId: string; rateId: string } }>(
    '/shopping/selections',
    { schema: selection },
    async ({ body }, reply) => {
      const priced = sandbox.state.hotelSales.findPricing(body.pricingId);
      const rate = priced?.rates.find(({ id }) => id === body.rateId);
      return priced && rate
        ? reply.code(201).send({ id: { value: sandbox.state.hotelSales.select(priced, rate).id } })
        : reply.code(409).send(ROOM_GONE);
    },
  );
};
