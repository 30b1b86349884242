import type { Domain } from '../domain';
import { describeOffer, describePage, findOffer, type PageRequest } from '../flights/availability';
import { currentMoment, toDay } from '../flights/clock';
import type { Cabin } from '../flights/fares';
import type { FlightSearch } from '../flights/flightSearches';
import { readMarket } from '../flights/market';
import { findOffers } from '../flights/offers';
import { FareCode } from '../flights/prices';
import { type Stop, stops } from '../flights/timetable';
import { airportsOf } from '../world/geography';
import { listTravellers, type TravellerType } from '../world/travellers';

interface Path {
  departure: string;
  arrival: string;
  date: string;
}

interface SearchCall {
  Querystring: { businessProfile?: string };
  Body: {
    itinerary: { path: Path[] };
    cabinClass: Cabin;
    passengers: { adults: number; children: number; infants: number };
  };
}

interface PageCall {
  Params: { searchId: string };
  Body: PageRequest;
}

interface ShoppingCall {
  Body: {
    searchId: string;
    netPrice: { amount: number; currency: string };
    programId: FareCode;
    trip: { id: { mac: string; request: string } };
  };
}

interface TransportSearchCall {
  Body: {
    businessProfile: string;
    departure: string;
    arrival: string;
    interval: { start: string; end?: string };
    travellers: { adults: number; children: number };
  };
}

interface RefineCall {
  Params: { searchId: string };
  Body: { page: { number: number; size: number } };
}

const text = { type: 'string', minLength: 1 };
const day = { type: 'string', format: 'date' };
const count = { type: 'integer', minimum: 0, maximum: 9 };

const search = {
  querystring: { type: 'object', required: ['businessProfile'] },
  body: {
    type: 'object',
    required: ['vtSubSource', 'itinerary', 'cabinClass', 'passengers'],
    properties: {
      itinerary: {
        type: 'object',
        required: ['path', 'type'],
        properties: {
          type: { enum: ['ONE_WAY', 'ROUND_TRIP'] },
          path: {
            type: 'array',
            minItems: 1,
            maxItems: 2,
            items: {
              type: 'object',
              required: ['departure', 'arrival', 'date'],
              properties: { departure: text, arrival: text, date: day },
            },
          },
        },
      },
      cabinClass: { enum: ['A', 'Y', 'P', 'C', 'F'] },
      passengers: {
        type: 'object',
        required: ['adults', 'children', 'infants'],
        properties: { adults: { ...count, minimum: 1 }, children: count, infants: count },
      },
    },
  },
};

const page = {
  body: {
    type: 'object',
    required: ['page', 'pageSize', 'sortby', 'filters'],
    properties: {
      page: { type: 'integer', minimum: 1 },
      pageSize: { type: 'integer', minimum: 1, maximum: 100 },
      sortby: { enum: ['best_trip.asc', 'duration.asc', 'price.asc'] },
      filters: {
        type: 'object',
        required: ['global', 'ways'],
        properties: { global: { type: 'object' }, ways: { type: 'array', minItems: 2, maxItems: 2 } },
      },
    },
  },
};

const shopping = {
  body: {
    type: 'object',
    required: ['searchId', 'netPrice', 'programId', 'trip'],
    properties: {
      searchId: text,
      netPrice: {
        type: 'object',
        required: ['amount', 'currency'],
        properties: { amount: { type: 'number' } },
      },
      programId: { enum: Object.values(FareCode) },
      trip: {
        type: 'object',
        required: ['id'],
        properties: { id: { type: 'object', required: ['mac', 'request'] } },
      },
    },
  },
};

const transport = {
  body: {
    type: 'object',
    required: ['businessProfile', 'departure', 'arrival', 'interval', 'travellers'],
    properties: {
      departure: text,
      arrival: text,
      interval: { type: 'object', required: ['start'], properties: { start: day, end: day } },
      travellers: {
        type: 'object',
        required: ['adults', 'children'],
        properties: { adults: { ...count, minimum: 1 }, children: count },
      },
    },
  },
};

const refine = {
  body: {
    type: 'object',
    required: ['page'],
    properties: {
      page: {
        type: 'object',
        required: ['number', 'size'],
        properties: { number: { type: 'integer', minimum: 1 }, size: { type: 'integer', minimum: 1 } },
      },
    },
  },
};

const stopsOf = (code: string): Stop[] => airportsOf(code).flatMap(({ iata }) => stops.get(iata) ?? []);

const NOTHING_FOUND = { error: 'No flights' };
const EXPIRED = { error: 'The search has expired' };

/** The flight back end: searches a trip, pages through its offers and leads to the payment of one. */
export const flights: Domain = async (app, { sandbox }) => {
  const begin = (
    businessProfile: string | undefined,
    [out, back]: readonly Path[],
    cabin: Cabin,
    party: readonly TravellerType[],
  ): FlightSearch | undefined => {
    const [origins, destinations] = [stopsOf(out.departure), stopsOf(out.arrival)];
    if (origins.length === 0 || destinations.length === 0 || origins[0].city === destinations[0].city) {
      return undefined;
    }
    const trip = {
      origins,
      destinations,
      departure: toDay(out.date),
      return: back && toDay(back.date),
      cabin,
      travellers: party.length,
      party,
    };
    const offers = findOffers(trip, currentMoment());
    return offers.length > 0
      ? sandbox.state.flightSearches.add({ trip, offers, market: readMarket(businessProfile) })
      : undefined;
  };

  app.post<SearchCall>('/v1/search', { schema: search }, async ({ query, body }, reply) => {
    const { adults, children, infants } = body.passengers;
    const begun = begin(
      query.businessProfile,
      body.itinerary.path,
      body.cabinClass,
      listTravellers(adults, children, infants),
    );
    return begun
      ? reply.type('application/json').send(JSON.stringify(begun.id))
      : reply.code(404).send(NOTHING_FOUND);
  });

  app.post<PageCall>('/v1/availability/:searchId', { schema: page }, async ({ params, body }, reply) => {
    const found = sandbox.state.flightSearches.find(params.searchId);
    return found ? describePage(found, body) : reply.code(410).send(EXPIRED);
  });

  app.post<ShoppingCall>('/v1/shopping', { schema: shopping }, async ({ body }, reply) => {
    const { searchId, netPrice, programId, trip } = body;
    const found = sandbox.state.flightSearches.find(searchId);
    const offer = found && findOffer(found, trip.id.mac);
    if (!found || !offer) {
      return reply.code(410).send(EXPIRED);
    }
    const { bundles } = describeOffer(found, offer, programId);
    const isPrice = [bundles.selected, ...bundles.selectables].some(
      ({ price }) =>
        price.netPrice.amount === netPrice.amount && price.netPrice.currency === netPrice.currency,
    );
    if (!isPrice) {
      return reply.code(400).send({ error: 'Not the price of this offer' });
    }
    const query = new URLSearchParams({ flight: trip.id.mac, search: searchId, fare: programId });
    return reply
      .code(201)
      .header('location', `${found.market.secureSite}/checkout/payment?${query}`)
      .send({});
  });

  app.post<TransportSearchCall>('/transport/search', { schema: transport }, async ({ body }, reply) => {
    const { businessProfile, departure, arrival, interval, travellers } = body;
    const out = { departure, arrival, date: interval.start };
    const back = interval.end ? [{ departure: arrival, arrival: departure, date: interval.end }] : [];
    const begun = begin(
      businessProfile,
      [out, ...back],
      'A',
      listTravellers(travellers.adults, travellers.children, 0),
    );
    return begun ? { searchId: begun.id } : reply.code(404).send(NOTHING_FOUND);
  });

  app.post<RefineCall>(
    '/transport/refine-search-sync/:searchId',
    { schema: refine },
    async (request, reply) => {
      const found = sandbox.state.flightSearches.find(request.params.searchId);
      const { number, size } = request.body.page;
      return found
        ? {
            total: found.offers.length,
            results: found.offers
              .slice((number - 1) * size, number * size)
              .map((offer) => describeOffer(found, offer, FareCode.standard)),
          }
        : reply.code(410).send(EXPIRED);
    },
  );
};
