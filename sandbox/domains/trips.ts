import type { Account } from '../accounts';
import { boardingPass } from '../documents/boardingPass';
import type { Domain } from '../domain';
import { currentMoment } from '../flights/clock';
import { accountOf, onlySignedIn } from '../identity/signedIn';
import type { Sandbox } from '../state';
import type { BookedTrip } from '../trips/bookedTrip';
import { describeDetails, describeMergedTrip, describeTrip } from '../trips/describeTrip';
import { atLoad, findTrip, findTrips } from '../trips/findTrips';
import { describeOrder } from '../trips/order';
import { people } from '../world/people';

const UNKNOWN = { errors: [{ code: 'UNKNOWN_ORDER' }] };

interface TripCall {
  Params: { id: string };
}

const orderList = (trips: readonly BookedTrip[]) => ({
  data: {
    numberOfOrders: trips.length,
    orders: trips.map((trip) => describeOrder(trip, currentMoment())),
  },
});

const tripList = (trips: readonly BookedTrip[]) => ({
  data: { trips: trips.map((trip) => describeTrip(trip, currentMoment())) },
});

const mergedList = (trips: readonly BookedTrip[], upcomingOnly: boolean) => ({
  response: {
    data: trips
      .map((trip) => describeMergedTrip(trip, currentMoment()))
      .filter(({ isUpcoming }) => isUpcoming || !upcomingOnly),
  },
});

/** The details belong to the order that was asked for last. */
function loadTrip(sandbox: Sandbox, account: Account, id: string, loads = 0): BookedTrip | undefined {
  const { tripLoads } = sandbox.state;
  const trip = findTrip(sandbox, account, id);
  if (!trip) {
    return undefined;
  }
  const load = (tripLoads.get(trip.id) ?? 0) + loads;
  tripLoads.set(trip.id, load);
  return atLoad(trip, Math.max(1, load));
}

/** The trips of a signed-in traveller, with their orders and details. */
export const trips: Domain = async (app, { sandbox }) => {
  onlySignedIn(app, sandbox);

  app.get('/trips', async (request) => tripList(findTrips(sandbox, accountOf(request))));

  app.get<{ Querystring: { orderId?: string } }>('/orders/:language', async (request, reply) => {
    const trip = loadTrip(sandbox, accountOf(request), request.query.orderId ?? '', 1);
    return trip ? orderList([trip]) : reply.code(404).send(UNKNOWN);
  });

  app.get<TripCall>('/tripDetail/:id', async (request, reply) => {
    const trip = loadTrip(sandbox, accountOf(request), request.params.id);
    return trip ? describeDetails(trip, currentMoment()) : reply.code(404).send(UNKNOWN);
  });
};

/** The same trips in a single reply. */
export const mergedTrips: Domain = async (app, { sandbox }) => {
  onlySignedIn(app, sandbox);

  app.get<{ Querystring: { upcomingOnly?: string } }>('/app/trips', async (request) =>
    mergedList(findTrips(sandbox, accountOf(request)), request.query.upcomingOnly === 'true'),
  );
};

/** The developers' mock server answers everybody with the trips of the first traveller. */
export const mockedTrips: Domain = async (app, { sandbox }) => {
  const mocked = () => {
    const account = sandbox.state.accounts.find(people[0].id);
    return account ? findTrips(sandbox, account) : [];
  };

  app.get('/trips', async () => tripList(mocked()));
  app.get('/app/trips', async () => mergedList(mocked(), false));
  app.get('/bookings', async () => orderList(mocked()));
  app.get('/fake.pdf', async (_request, reply) => {
    const trip = mocked().find(({ ways }) => ways.length > 0);
    return trip
      ? reply.type('application/pdf').send(boardingPass(trip, trip.ways[0], 0))
      : reply.code(404).send(UNKNOWN);
  });
  app.get<TripCall>('/tripDetail/:id', async ({ params }, reply) => {
    const trip = mocked().find(({ id }) => String(id) === params.id);
    return trip ? describeDetails(trip, currentMoment()) : reply.code(404).send(UNKNOWN);
  });
};
