import { resourceHelper } from '../../../core/resourceHelper';
import { type BookingsState, initialState } from '../../../core/stores/bookingsStore';
import { createStore } from '../../../core/stores/createStore';
import { areOtherTripsExpected } from '../../../core/stores/expectOtherTrips';
import { sessions } from '../../../core/user/session/sessions';
import { _getTripDetails } from '../timeline/getTripDetails';
import { _openTripDetails } from '../timeline/openTripDetails';
import { aBooking, aTrip, aTripDetails } from '../tripBuilders';
import type { TripDetailsItem, TripListItem } from '../tripRecords';
import type { TripsListRepository } from './backEnd/repositories';
import { _getTrips } from './getTrips';
import { _prefetchTrips } from './prefetchTrips';
import { _updateEndedTrips } from './updateEndedTrips';

const log = jest.fn(async () => undefined);
const setUserProperty = jest.fn(async () => undefined);
const analytics = { log, setUserProperty };
const aStore = () => createStore<BookingsState>(initialState);

/** Answers in the order in which the test likes it. */
function aBackEnd<T>() {
  const calls: { answer(value: T): void; fail(error: unknown): void }[] = [];
  const ask = jest.fn(
    (..._args: unknown[]) => new Promise<T>((answer, fail) => calls.push({ answer, fail })),
  );
  return { calls, ask };
}

beforeEach(() => jest.clearAllMocks());

describe('the trips list', () => {
  test('keeps its trips when a reload fails', async () => {
    const store = aStore();
    const failure = { status: 500, message: 'Broken' };
    const trips = [aTrip({ id: 1 }), aTrip({ id: 2, isUpcoming: false }), aTrip({ id: 3 })];
    const loadTrips = jest.fn(async (_skipCache?: boolean, _upcomingOnly?: boolean) => trips);
    await _getTrips(store, loadTrips, analytics);
    expect(setUserProperty.mock.calls).toEqual([
      ['number_of_bookings', '3'],
      ['n_of_past_bookings', '1'],
      ['n_of_upcoming_bookings', '2'],
    ]);
    loadTrips.mockRejectedValueOnce(failure);
    await _getTrips(store, loadTrips, analytics, true);
    expect(loadTrips.mock.calls.map(([skipCache, upcomingOnly]) => [skipCache, upcomingOnly])).toEqual([
      [false, false],
      [true, false],
    ]);
    expect(store.getState().tripList).toMatchObject({
      data: trips,
      isLoading: false,
      error: failure,
    });
    expect(log.mock.calls).toEqual([
      ['booking_error_response', { app_screen_name: 'Booking_List', error: failure, error_detail: 'Broken' }],
    ]);
  });

  test('tells that an upcoming trip is missing, until it is there', async () => {
    const store = aStore();
    const loadTrips: TripsListRepository = async (skipCache, _upcomingOnly, _requestId, onMissing) => {
      if (!skipCache) {
        onMissing?.();
      }
      return [aTrip()];
    };
    await _getTrips(store, loadTrips, analytics);
    expect(store.getState()).toMatchObject({ areTripsMissing: true, tripList: { data: [{ id: 4711 }] } });
    await _getTrips(store, loadTrips, analytics, true);
    expect(store.getState().areTripsMissing).toBe(false);
  });

  test('expects other trips until it holds some', async () => {
    const store = aStore();
    const load = async (...ids: number[]) => {
      await _getTrips(store, async () => ids.map((id) => aTrip({ id })), analytics);
      return areOtherTripsExpected(store.getState());
    };
    store.setState({ otherTripsExpectedSince: Date.now() });
    expect(await load(1, 2)).toBe(true);
    expect(await load(2, 1)).toBe(true);
    expect(await load(1, 3)).toBe(false);
  });

  test('an outdated load writes nothing', async () => {
    const store = aStore();
    const { calls, ask } = aBackEnd<TripListItem[]>();
    const loads = [_getTrips(store, ask, analytics), _getTrips(store, ask, analytics)];
    calls[0].fail({ status: 1001 });
    await loads[0];
    expect(store.getState().tripList).toEqual({ data: undefined, isLoading: true, error: undefined });
    calls[1].answer([]);
    await loads[1];
    expect(store.getState().tripList).toEqual({ data: [], isLoading: false, error: undefined });
  });

  test('a pull is answered before the trips of the device are shown again', async () => {
    const store = aStore();
    const { calls, ask } = aBackEnd<TripListItem[]>();
    const loads = [_getTrips(store, ask, analytics, true), _getTrips(store, ask, analytics)];
    calls[0].answer([aTrip({ id: 2 })]);
    await loads[0];
    expect(store.getState().tripList.data).toMatchObject([{ id: 2 }]);
    calls[1].answer([]);
    await loads[1];
    expect(ask.mock.calls.map(([skipCache]) => skipCache)).toEqual([true, false]);
  });

  test('a second pull is answered, too, when it ends the first one', async () => {
    const store = aStore();
    const { calls, ask } = aBackEnd<TripListItem[]>();
    const loads = [true, false, true].map((skipCache) => _getTrips(store, ask, analytics, skipCache));
    calls[0].fail({ status: 1001 });
    await loads[0];
    calls[1].answer([aTrip({ id: 2 })]);
    await loads[2];
    expect(store.getState().tripList.data).toMatchObject([{ id: 2 }]);
    calls[2].answer([]);
    await loads[1];
    expect(ask.mock.calls.map(([skipCache]) => skipCache)).toEqual([true, true, false]);
  });

  test('a load that outlives a sign-out brings no trips back', async () => {
    const store = aStore();
    const { calls, ask } = aBackEnd<TripListItem[]>();
    const load = _getTrips(store, ask, analytics);
    sessions.begin();
    store.setState(initialState);
    calls[0].answer([aTrip()]);
    await load;
    expect(store.getState().tripList).toEqual(resourceHelper.get());
    expect(setUserProperty).not.toHaveBeenCalled();
  });
});

describe('the details of a trip', () => {
  test('of another trip are never shown, whoever answers last', async () => {
    const store = aStore();
    const { calls, ask } = aBackEnd<TripDetailsItem[]>();
    const loads = [_getTripDetails(store, ask, 1), _getTripDetails(store, ask, 2, true)];
    calls[1].answer([aTripDetails({ orderId: 2 })]);
    calls[0].answer([aTripDetails({ orderId: 1 })]);
    await Promise.all(loads);
    expect(ask.mock.calls).toEqual([
      [[1], false, false],
      [[2], true, true],
    ]);
    expect(store.getState().tripsDetails).toMatchObject({ data: [{ orderId: 2 }], isLoading: false });

    const again = _getTripDetails(store, ask, 2);
    expect(store.getState().tripsDetails).toMatchObject({ data: [{ orderId: 2 }], isLoading: true });
    calls[2].fail('offline');
    await again;
    expect(store.getState().tripsDetails).toMatchObject({ data: [{ orderId: 2 }], error: 'offline' });

    const other = _getTripDetails(store, ask, 3, true);
    expect(store.getState().tripsDetails.data).toBeUndefined();
    calls[3].answer([]);
    await other;
    expect(store.getState().tripsDetails).toMatchObject({ data: undefined, error: expect.any(Error) });
  });

  test('that lie unreadable on the device are asked for anew', async () => {
    const store = aStore();
    const load = jest.fn(async (_ids: number[], skipCache?: boolean) => (skipCache ? [aTripDetails()] : []));
    await _getTripDetails(store, load, 1);
    expect(store.getState().tripsDetails).toMatchObject({ data: [aTripDetails()], error: undefined });
  });

  test('come from the device first, then anew', async () => {
    const store = aStore();
    const load = jest.fn(async (orderId: number) =>
      store.setState({
        tripsDetails: resourceHelper.success(initialState.tripsDetails, [aTripDetails({ orderId })]),
      }),
    );
    const open = (bookingId: number, hasConnection = true) =>
      _openTripDetails(store, { getState: () => ({ hasConnection }) }, bookingId, load);
    await open(1);
    await open(1);
    await open(2, false);
    expect(load.mock.calls).toEqual([[1], [1, true], [1, true], [2]]);
  });
});

describe('loading ahead', () => {
  const trips = [aTrip({ id: 1 }), aTrip({ id: 2, isUpcoming: false }), aTrip({ id: 3 })];
  const details = [aTripDetails({ orderId: 1 }), aTripDetails({ orderId: 3 })];

  function aPrefetch({ isMerged = false, token = 'bearer a' } = {}) {
    const parts = {
      loadTrips: jest.fn(async (_skipCache?: boolean) => trips),
      loadDetails: jest.fn(async (_ids: number[]) => details),
      loadBoardingPasses: jest.fn(async () => undefined),
      save: jest.fn(async () => undefined),
      showTrips: jest.fn(async () => undefined),
    };
    const { loadTrips, loadDetails, loadBoardingPasses, save, showTrips } = parts;
    const store = aStore();
    const run = (skipCache?: boolean) =>
      _prefetchTrips(
        loadTrips,
        loadDetails,
        loadBoardingPasses,
        { save },
        analytics,
        () => isMerged,
        { get: async () => token },
        showTrips,
        skipCache,
        (earlier) => _updateEndedTrips(loadDetails, analytics, showTrips, store, earlier),
      );
    return { ...parts, store, run };
  }

  test('brings the upcoming trips with details and documents, then shows what is new', async () => {
    const { run, ...parts } = aPrefetch();
    await run();
    expect(parts.loadTrips).toHaveBeenCalledWith(true, true, 'bgTripList');
    expect(parts.loadDetails).toHaveBeenCalledWith([1, 3], true, false, 'bgTripDetails');
    expect(parts.save).toHaveBeenCalledWith([trips[0], trips[2]]);
    expect(parts.loadBoardingPasses).toHaveBeenCalledWith([trips[0].legacy, trips[2].legacy], true);
    expect(parts.showTrips).toHaveBeenCalledWith();
    expect(setUserProperty).toHaveBeenCalledWith('number_of_bookings', '2');
  });

  test('shows what is new while the documents are still on their way', async () => {
    const { run, loadBoardingPasses, showTrips } = aPrefetch();
    let finish = (): void => undefined;
    loadBoardingPasses.mockReturnValueOnce(
      new Promise((resolve) => {
        finish = () => resolve(undefined);
      }),
    );
    showTrips.mockImplementationOnce(async () => {
      finish();
      return undefined;
    });
    await run();
    expect(showTrips).toHaveBeenCalledTimes(1);
  });

  test('refreshes the merged list as a whole, which the screen reads', async () => {
    const { run, loadTrips, loadDetails } = aPrefetch({ isMerged: true });
    await run();
    expect(loadTrips).toHaveBeenCalledWith(true, false, 'bgTripList');
    expect(loadDetails).toHaveBeenCalledWith([1, 3], true, true, 'bgTripDetails');
  });

  test('after a sign-in takes what the trips tab has loaded already', async () => {
    const { run, ...parts } = aPrefetch({ isMerged: true });
    await run(false);
    expect(parts.loadTrips).toHaveBeenCalledWith(false, false, 'bgTripList');
    expect(parts.loadDetails).toHaveBeenCalledWith([1, 3], false, false, 'bgTripDetails');
    expect(parts.loadBoardingPasses).toHaveBeenCalledWith(expect.any(Array), false);
  });

  test('brings the boarding passes also when the details of a trip fail', async () => {
    const { run, ...parts } = aPrefetch();
    parts.loadDetails.mockRejectedValueOnce(undefined);
    await run();
    expect(log).toHaveBeenCalledWith('booking_error_response', expect.objectContaining({ error: 'Unknown' }));
    expect(parts.save).toHaveBeenCalledTimes(1);
    expect(parts.loadBoardingPasses).toHaveBeenCalledTimes(1);
  });

  test('shows the trips of the device also after a failure, but only to who is signed in', async () => {
    const failing = aPrefetch();
    failing.loadTrips.mockRejectedValueOnce(new Error('no answer'));
    await failing.run();
    expect(failing.save).not.toHaveBeenCalled();
    expect(failing.showTrips).toHaveBeenCalledTimes(1);

    const signedOut = aPrefetch({ token: '' });
    await signedOut.run();
    expect(signedOut.showTrips).not.toHaveBeenCalled();
  });

  test.each([
    { trip: 'over since', ended: 11, isLive: true },
    { trip: 'over since, by the merged list', ended: 21, isMerged: true },
    { trip: 'cancelled, whose order is new already', ended: 31, endDate: '2999-03-09T08:00:00' },
  ])('of a trip that is $trip, keeps nothing that calls it upcoming', async (given) => {
    const { ended, isLive = false, isMerged, endDate } = given;
    const { run, loadTrips, loadDetails, showTrips, store } = aPrefetch({ isMerged });
    const past = { isUpcoming: false, endDate: '2020-03-09T08:00:00' };
    const legacy = aBooking({ id: ended, isUpcoming: isLive });
    const over = aTrip({ ...past, id: ended, legacy, ...(endDate && { endDate }) });
    loadTrips.mockImplementation(async (skipCache) => (skipCache ? [over] : [aTrip({ id: ended })]));
    store.setState({ tripList: { data: [over, aTrip({ ...past, id: 2 })], isLoading: false } });
    await run();
    await run();
    // Once, also when the back end goes on calling it upcoming.
    expect(loadDetails.mock.calls.filter(([ids]) => ids.length > 0)).toEqual([
      [[ended], true, true, 'bgTripDetails'],
    ]);
    expect(showTrips).toHaveBeenCalledTimes(3);
  });

  test('after a sign-out the widget learns nothing more', async () => {
    const { run, ...parts } = aPrefetch();
    parts.loadDetails.mockImplementationOnce(async () => {
      sessions.begin();
      return details;
    });
    await run();
    expect(parts.save).not.toHaveBeenCalled();
    expect(parts.loadBoardingPasses).not.toHaveBeenCalled();
    expect(parts.showTrips).not.toHaveBeenCalled();
  });
});
