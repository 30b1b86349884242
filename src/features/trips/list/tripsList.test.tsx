import '../../../app/registrationRoot';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor, within } from '@testing-library/react-native';
import { playAppState } from '../../../../testing/playAppState';
import { renderWithProviders } from '../../../../testing/renderWithProviders';
import { networkStore } from '../../../app/connectivity/networkStore';
import { diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { AnalyticsTrackerApi } from '../../../core/services/analytics/analyticsTrackerApi';
import { publisherSubscriberService } from '../../../core/services/events/publisherSubscriberService';
import { TOAST_EVENT_SHOW } from '../../../core/services/events/toast';
import { bookingsStore, initialState } from '../../../core/stores/bookingsStore';
import { expectOtherTrips } from '../../../core/stores/expectOtherTrips';
import { sessions } from '../../../core/user/session/sessions';
import { navigationService } from '../../../navigation/navigationService';
import { RootStack } from '../../../navigation/rootStack';
import { clock } from '../../../platform/clock';
import * as pulling from '../../../ui/components/pullToRefresh/usePull';
import { BookingStatus } from '../bookingRecords';
import type { TripsListRepository } from '../data/backEnd/repositories';
import { getTrips } from '../data/getTrips';
import { aBooking, aTrip } from '../tripBuilders';
import type { TripListItem } from '../tripRecords';
import { LoggedUserBookingsListContainer } from './LoggedUserBookingsListContainer';

const log = jest.spyOn(AnalyticsTrackerApi.getInstance(), 'log').mockResolvedValue();
const setUserProperty = jest.spyOn(AnalyticsTrackerApi.getInstance(), 'setUserProperty').mockResolvedValue();
const navigate = jest.spyOn(navigationService, 'navigate').mockReturnValue(true);
const load = jest.fn<ReturnType<TripsListRepository>, Parameters<TripsListRepository>>();
diContainer.register(ServiceKeys.TripsListRepository, () => load);
/** For each load, whether it passed by what the device keeps. */
const whetherForced = () => load.mock.calls.map(([skipCache]) => skipCache);

const hold = (trips: TripListItem[]) =>
  bookingsStore.setState({ tripList: { data: trips, isLoading: false } });
const past = (count: number) =>
  Array.from({ length: count }, (_, index) =>
    aTrip({ id: index + 1, isUpcoming: false, arrivalCity: `Past ${index + 1}` }),
  );

beforeEach(() => {
  jest.clearAllMocks();
  bookingsStore.setState(initialState, true);
  networkStore.setState({ hasConnection: true });
  load.mockResolvedValue([]);
});

const show = () =>
  renderWithProviders(
    <NavigationContainer>
      <RootStack.Navigator>
        <RootStack.Screen name="BookingsScreen" component={LoggedUserBookingsListContainer} />
      </RootStack.Navigator>
    </NavigationContainer>,
  );
/** On a screen this high all rows are in sight. */
const seeAll = async () => {
  const list = screen.getByTestId('BookingsList');
  await fireEvent(list, 'layout', { nativeEvent: { layout: { x: 0, y: 0, width: 390, height: 5000 } } });
  await fireEvent(list, 'contentSizeChange', 390, 5000);
};
const countPast = () => screen.queryAllByText(/Past \d+$/).length;
const showMore = () => fireEvent.press(screen.getByText('Show more trips'));

test('pages the past trips by five, and keeps the pages when the list changes by itself', async () => {
  hold(past(12));
  await show();
  expect(load).not.toHaveBeenCalled();
  expect(screen.getByText('Upcoming')).toBeVisible();
  expect(screen.getByText('No upcoming trips')).toBeVisible();
  await seeAll();
  await waitFor(() => expect(countPast()).toBe(5));
  await showMore();
  await waitFor(() => expect(countPast()).toBe(10));

  await act(async () => hold([aTrip({ id: 99, arrivalCity: 'Just booked' }), ...past(12)]));
  expect(screen.getByText('Rome - Just booked')).toBeVisible();
  expect(countPast()).toBe(10);
  await showMore();
  await waitFor(() => expect(countPast()).toBe(12));
  expect(screen.queryByText('Show more trips')).toBeNull();
});

test('a trip opens its timeline and tells analytics which it was', async () => {
  hold([aTrip({ id: 1 }), aTrip({ id: 2 }), ...past(1)]);
  await show();
  await fireEvent.press(screen.getByTestId('BookingCardUpcoming#1'));
  expect(navigate).toHaveBeenCalledWith('BookingsTimelineScreen', { bookingId: 2 });
  expect(log).toHaveBeenCalledWith('booking_card_tap', {
    event_action: 'upcoming',
    booking_id: '2',
    product_category: 'flight',
    app_screen_name: 'Booking_List',
  });
});

test.each([
  { trips: [], route: 'NeedHelpRevamp', event: 'support_need_help' },
  { trips: [aTrip()], route: 'BookingsHowCanWeHelpScreen', event: 'contact_reason' },
])('help with $trips.length trips opens $route', async ({ trips, route, event }) => {
  hold(trips);
  await show();
  await fireEvent.press(screen.getByTestId('BookingsListHeaderRightIcon'));
  expect(navigate.mock.calls[0][0]).toBe(route);
  expect(log).toHaveBeenCalledWith(event, { app_screen_name: 'Booking_List', event_action: 'click' });
});

describe('without trips on the device', () => {
  test('loads them, and shows them when they come', async () => {
    load.mockResolvedValue([aTrip({ arrivalCity: 'Nice' })]);
    await show();
    expect(whetherForced()).toEqual([false]);
    expect(await screen.findByText('Rome - Nice')).toBeVisible();
    // Never that there are none, before anybody knows.
    const counts = setUserProperty.mock.calls.filter(([name]) => name === 'n_of_upcoming_bookings');
    expect(new Set(counts.map(([, count]) => count))).toEqual(new Set(['1']));
  });

  test('loads them anew when a sign-out that fails has cut the load off', async () => {
    load.mockImplementationOnce(async () => {
      sessions.begin();
      return [];
    });
    load.mockResolvedValue([aTrip({ arrivalCity: 'Nice' })]);
    await show();
    expect(await screen.findByText('Rome - Nice')).toBeVisible();
  });

  test('a failed load can be repeated, with what it has brought to the device', async () => {
    load.mockRejectedValueOnce(new Error('no answer'));
    await show();
    load.mockResolvedValue([aTrip({ arrivalCity: 'Nice' })]);
    await fireEvent.press(await screen.findByText('Retry'));
    expect(await screen.findByText('Rome - Nice')).toBeVisible();
    expect(whetherForced()).toEqual([false, false]);
  });

  test('without a connection it says so, also after a load has failed', async () => {
    networkStore.setState({ hasConnection: false });
    load.mockRejectedValue(new Error('offline'));
    await show();
    expect(await screen.findByText("You're browsing offline")).toBeVisible();
  });
});

test.each([
  ['now', [false, false]],
  ['only without what the device keeps', [false, false, true]],
])('a trip that couldn’t load is never passed off as none: a retry finds it %s', async (_, asked) => {
  load.mockImplementation(async (_skipCache, _upcomingOnly, _requestId, onMissing) => {
    if (load.mock.calls.length < asked.length) {
      onMissing?.();
      return [];
    }
    return [aTrip({ arrivalCity: 'Nice' })];
  });
  await show();
  await act(async () => undefined);
  expect(screen.getByText('Some trips couldn’t be loaded')).toBeVisible();
  expect(screen.queryByText('No upcoming trips')).toBeNull();
  await act(async () => fireEvent.press(screen.getByText('Retry')));
  expect(screen.getByText('Rome - Nice')).toBeVisible();
  expect(screen.queryByText('Some trips couldn’t be loaded')).toBeNull();
  expect(whetherForced()).toEqual(asked);
});

test('after an address was linked, each view of the screen asks anew, until its trips come or an hour is over', async () => {
  const change = playAppState();
  const view = () => act(async () => change('background', 'active'));
  hold([aTrip()]);
  expectOtherTrips();
  load.mockResolvedValue([aTrip()]);
  await show();
  load.mockRejectedValueOnce(new Error('no answer'));
  await view();
  await view();
  expect(whetherForced()).toEqual([true, true, true]);

  const now = jest.spyOn(clock, 'now').mockReturnValue(Date.now() + 3_600_000);
  await view();
  expect(load).toHaveBeenCalledTimes(3);
  now.mockRestore();

  load.mockResolvedValue([aTrip(), aTrip({ id: 2, arrivalCity: 'Nice' })]);
  await view();
  expect(screen.getByText('Rome - Nice')).toBeVisible();
  await view();
  expect(whetherForced()).toEqual([true, true, true, true]);
});

test('a pull that fails says so, also when the trips of the device follow, and leaves them where they are', async () => {
  const onToast = jest.fn();
  publisherSubscriberService.subscribe(TOAST_EVENT_SHOW, onToast);
  const pull = jest.spyOn(pulling, 'usePull');
  hold([aTrip()]);
  load.mockRejectedValueOnce(new Error('no answer')).mockResolvedValue([aTrip()]);
  await show();
  await act(async () => {
    pull.mock.lastCall?.[1]();
    await getTrips();
  });
  await waitFor(() =>
    expect(onToast.mock.calls).toMatchObject([[{ message: 'Something went wrong. Please try again.' }]]),
  );
  expect(whetherForced()).toEqual([true, false]);
  expect(screen.getByText('Rome - London')).toBeVisible();
  publisherSubscriberService.unsubscribe(TOAST_EVENT_SHOW);
});

test('a trip that a pull finds over or cancelled has its new details on the device, too', async () => {
  const loadDetails = jest.fn(async () => []);
  diContainer.register(ServiceKeys.TripDetailsRepository, () => loadDetails);
  const pull = jest.spyOn(pulling, 'usePull');
  hold([aTrip()]);
  load.mockResolvedValue([aTrip({ isUpcoming: false, endDate: '2020-03-09T08:00:00' })]);
  await show();
  await act(async () => pull.mock.lastCall?.[1]());
  expect(loadDetails).toHaveBeenCalledWith([4711], true, true, 'bgTripDetails');
});

test('shows what is known of a trip, and nothing in place of what is not', async () => {
  hold([
    aTrip({ id: 1, departureCity: undefined, status: {}, amountOfTravellers: undefined }),
    aTrip({ id: 2, status: { label: 'mobile_app.unknown' }, amountOfTravellers: 0 }),
    aTrip({ id: 3, legacy: aBooking({ id: 3, status: BookingStatus.Cancelled }) }),
  ]);
  await show();
  const [hotel, flight] = [0, 1].map((index) => within(screen.getByTestId(`BookingCardUpcoming#${index}`)));
  expect(hotel.getByText('London')).toBeVisible();
  expect(hotel.queryByText(/undefined|confirmed/i)).toBeNull();
  expect(flight.getByLabelText('0 travellers')).toHaveTextContent('0');
  expect(flight.queryByText(/mobile_app/)).toBeNull();
});
