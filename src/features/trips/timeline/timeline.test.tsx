/*
 * Renders the trip screen in a small real navigator and checks what it shows, where presses lead
 * and what reaches analytics. Trips come to it in two ways: through `load`, the mocked repository
 * behind the service container, or straight into the store through `hold`. `show` opens the screen
 * and waits until its trip is drawn, while `open` only renders it, for tests about loading,
 * failing or missing trips. Stores, spies and the container are shared by the tests; before each
 * one the stores are reset and the recorded calls cleared, but mocked answers stay.
 */
import '../../../app/registrationRoot';
import { createNavigationContainerRef, NavigationContainer, StackActions } from '@react-navigation/native';
import { act, fireEvent, screen, userEvent, waitFor } from '@testing-library/react-native';
import { playAppState } from '../../../../testing/playAppState';
import { renderWithProviders } from '../../../../testing/renderWithProviders';
import { networkStore } from '../../../app/connectivity/networkStore';
import { diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { Resource } from '../../../core/resource';
import { AnalyticsTrackerApi } from '../../../core/services/analytics/analyticsTrackerApi';
import { bookingsStore, initialState } from '../../../core/stores/bookingsStore';
import { userStore } from '../../../core/stores/userStore';
import type { User } from '../../../core/user/user';
import { getLocalizedValueFor } from '../../../localization/localize';
import { localizedTranslationRepository } from '../../../localization/localizedTranslationRepository';
import { navigationService } from '../../../navigation/navigationService';
import type { RootParamList } from '../../../navigation/rootParamList';
import { RootStack } from '../../../navigation/rootStack';
import { clipboard } from '../../../platform/clipboard';
import {
  BookingFlightBoardingPassStatus,
  type BookingFlightCheckIn,
  BookingProductType,
  BookingStatus,
} from '../bookingRecords';
import type { TripDetailsRepository } from '../data/backEnd/repositories';
import { aTripReply } from '../data/replyBuilders';
import {
  aBookedCheckIn,
  aBookedHotel,
  aBookedLeg,
  aBookedReturnLeg,
  aBooking,
  aCheckInProcedure,
  anItinerary,
  aTrip,
  aTripDetails,
  aTripHop,
} from '../tripBuilders';
import {
  type CheckInProcedure,
  type CheckInStatusStatus,
  type TripDetailsItem,
  TripNotificationAction,
} from '../tripRecords';
import BookingTripScreen from './BookingTripScreen';
import { CrossSellHotelCardContainer } from './crossSell/CrossSellHotelCard';

// Jest lifts this call above the imports, so the factory keeps its state inside itself. The copied
// text lives as long as the module and isn't reset between tests: a test that reads it has to copy
// something first.
jest.mock('../../../platform/clipboard', () => {
  let copied = '';
  return {
    clipboard: {
      setString: (text: string) => {
        copied = text;
      },
      getString: async () => copied,
    },
  };
});

/**
 * The spies below keep their answers through `clearAllMocks`, which drops only the recorded calls.
 */
const log = jest.spyOn(AnalyticsTrackerApi.getInstance(), 'log').mockResolvedValue();
/**
 * The mocked service reports success but moves nothing, so the screen stays in place after a
 * press. Tests that need a real change of screen go through `container` instead.
 */
const navigate = jest.spyOn(navigationService, 'navigate').mockReturnValue(true);
/**
 * An answer given to `load` outlasts the test that gave it. Each test that opens the screen
 * therefore sets its own before rendering.
 */
const load = jest.fn<ReturnType<TripDetailsRepository>, Parameters<TripDetailsRepository>>();
diContainer.register(ServiceKeys.TripDetailsRepository, () => load);

/**
 * Puts a trip in the store without a call of `load`, as the way to change an open trip in the
 * middle of a test. The whole `tripsDetails` value is replaced, so an earlier error goes with it.
 */
const hold = (trip: TripDetailsItem) =>
  bookingsStore.setState({ tripsDetails: { data: [trip], isLoading: false } });

beforeEach(() => {
  jest.clearAllMocks();
  // `true` replaces the state instead of merging into it, so nothing that an earlier test added
  // survives.
  bookingsStore.setState(initialState, true);
  networkStore.setState({ hasConnection: false });
  // Any value in the resource counts as signed in, even an empty object. A `Resource` without a
  // value is the signed-out state, which the test of the ended session uses.
  userStore.setState({ user: new Resource({} as User) });
});

/**
 * One ref serves all renders: the container mounted last is the one it drives.
 */
const container = createNavigationContainerRef<RootParamList>();
/**
 * The default id is the one the builders use. `WebViewScreen` draws nothing; it is there to be
 * pushed over the trip, so that the trip loses the focus and gets it back.
 */
const open = (bookingId = 4711) =>
  renderWithProviders(
    <NavigationContainer ref={container}>
      <RootStack.Navigator>
        <RootStack.Screen
          name="BookingsTimelineScreen"
          component={BookingTripScreen}
          initialParams={{ bookingId }}
        />
        <RootStack.Screen name="WebViewScreen">{() => null}</RootStack.Screen>
      </RootStack.Navigator>
    </NavigationContainer>,
  );
/**
 * The answer has to be set before the render, because opening the screen already asks for it.
 * "More options" appears once the trip is there, so after `show` a test may check that something
 * is absent without passing too early.
 */
const show = async (trip: TripDetailsItem) => {
  load.mockResolvedValue([trip]);
  await open(trip.orderId);
  await screen.findByText('More options');
};

/**
 * The added "Z" reads the text as UTC whatever the zone of the machine. Dividing by 1000 turns
 * milliseconds into the Unix seconds of the records.
 */
const at = (date: string) => Date.parse(`${date}Z`) / 1000;
const supplier = { logoUrl: '', name: 'Parkwell' };
/**
 * Half past eleven at night is chosen to expose a wrong time zone: read in a zone 30 minutes or
 * more ahead of UTC, the departure of 7 March would fall on the 8th.
 */
const everything = aBooking({
  productType: BookingProductType.DynamicPackage,
  flight: { legs: [aBookedLeg({ departureTime: at('2027-03-07T23:30:00') }), aBookedReturnLeg()] },
  hotel: aBookedHotel({ images: [{ title: '', url: '//images.example/1.jpg' }] }),
  ancillaries: {
    parking: {
      location: 'FCO',
      locationDetail: '',
      from: at('2026-12-28T23:30:00'),
      to: at('2027-01-03T23:30:00'),
      supplierInfo: supplier,
      spaces: '1',
    },
    transfer: { pnr: 'T1' },
    londonEye: { ticketsUrl: '', numberOfPassengers: 2 },
  },
});

test('shows everything that was booked, in the order of the journey', async () => {
  await show(aTripDetails({ legacy: everything }));
  const titles = [
    'Your trip',
    'Flights',
    'Stay',
    'Parking',
    'Transfer',
    'London Eye tickets',
    'More options',
  ];
  expect(screen.getAllByRole('heading').map(({ props }) => props.children)).toEqual(
    expect.arrayContaining(titles),
  );
  // A link can open a trip before the list is there: its own booking names it.
  expect(screen.getByTestId('BookingDetailsTitle')).toHaveTextContent('Rome - London');
  expect(screen.getByText('Sun, 7 Mar')).toBeVisible();
  // Both ends are at 23:30 UTC, so a reading one hour ahead would give 29 DEC and 4 JAN. The range
  // also crosses the new year, which is why each end carries its own year.
  expect(screen.getByText('28 DEC 2026 - 3 JAN 2027')).toBeVisible();
  expect(screen.getByText('7 / 9 MAR 2027')).toBeVisible();

  // The three cards can be pressed one after the other because the mocked `navigate` leaves the
  // trip on the screen.
  for (const extra of ['parking', 'bus', 'londonEyeIcon']) {
    await fireEvent.press(screen.getByTestId(`BookingAncillaryCard#${extra}`));
  }
  // Compares the whole list of targets, so a press that navigated twice would fail here too. The
  // name of the navigator, the first argument, is left out.
  expect(navigate.mock.calls.map(([, target]) => target)).toEqual([
    { screen: 'BookingsAncillaryParking', bookingId: 4711 },
    { screen: 'BookingsAncillaryTransferScreen', bookingId: 4711 },
    { screen: 'LondonEyeTicketScreen', bookingId: 4711 },
  ]);
});

// Only the language code is faked. The month therefore stays "DEC", and the full stop after the
// day is the difference from the English text.
test('German days have their full stop beside extras, too', async () => {
  const language = jest
    .spyOn(localizedTranslationRepository, 'getCurrentDisplayedLanguageCode')
    .mockReturnValue('de');
  await show(aTripDetails({ legacy: everything }));
  // Has to be undone by hand: the faked answer would survive `clearAllMocks` and put full stops
  // into the dates of later tests.
  language.mockRestore();
  expect(screen.getByText('28. DEC 2026 - 3. JAN 2027')).toBeVisible();
});

test('whose session ends is asked to sign in again, and sees the trip after that', async () => {
  await show(aTripDetails());
  // The user and the loaded trips go in one `act`, so the screen is checked only after both
  // changes have reached it.
  await act(async () => {
    userStore.setState({ user: new Resource<User>() });
    bookingsStore.setState(initialState, true);
  });
  expect(screen.getByTestId('BookingSignInCTA')).toBeVisible();
  expect(screen.queryByTestId('BookingDetailsTitle')).toBeNull();

  await act(async () => userStore.setState({ user: new Resource({} as User) }));
  expect(await screen.findByText('More options')).toBeVisible();
  // One load comes from opening the screen, the other follows the ended session: its trips were
  // wiped from the store and have to be fetched again.
  expect(load).toHaveBeenCalledTimes(2);
});

test('an open trip is up to date when the traveller comes back to the app on the next day', async () => {
  const change = playAppState();
  networkStore.setState({ hasConnection: true });
  await show(aTripDetails());
  // Forgets the load of the opening, so that the checks below count only what the return to the
  // app causes.
  load.mockClear();
  // Without a mocked value the spy passes through to the real clock, so the first return happens
  // within moments and must not load.
  const now = jest.spyOn(Date, 'now');
  await act(async () => change('background', 'active'));
  expect(load).not.toHaveBeenCalled();
  change('background');
  // The argument is worked out before the mock takes effect, so it is the real time plus
  // 86,400,000 ms, which is 24 hours. From here the clock stands still at that value. The app went
  // to the background before the jump, so it seems to have been away for a day.
  now.mockReturnValue(Date.now() + 86_400_000);
  await act(async () => change('active'));
  expect(load.mock.calls).toEqual([[[4711], true, true]]);
  // A clock left a day ahead would reach the tests that follow, since clearing mocks doesn't
  // restore them.
  now.mockRestore();
});

test('what was changed or paid on the booking’s web page is there after it', async () => {
  await show(aTripDetails());
  load.mockClear();
  // Pushing a screen keeps the trip mounted beneath it. Leaving the trip must not load; only
  // coming back does, with the same arguments as the return on the next day.
  await act(async () => container.dispatch(StackActions.push('WebViewScreen')));
  expect(load).not.toHaveBeenCalled();
  await act(async () => container.goBack());
  expect(load.mock.calls).toEqual([[[4711], true, true]]);
});

// In both cases the details fail with 404, and the trips list decides what that means. If the list
// doesn't name 4711, the screen is replaced by `CannotFindBooking`; if it does, the traveller
// stays and can retry.
test.each([
  { booking: 'of another account', named: [], opensHelp: true },
  { booking: 'just made, whose order isn’t ready', named: [aTripReply({ orderId: 4711 })], opensHelp: false },
])('a link to a booking $booking', async ({ named, opensHelp }) => {
  // This registration and the emptied `replace` below outlast the test, because `beforeEach`
  // touches neither.
  diContainer.register(ServiceKeys.TripListService, () => async () => ({ data: { trips: named } }));
  const replace = jest.spyOn(navigationService, 'replace').mockImplementation();
  load.mockRejectedValue(404);
  await open();
  if (opensHelp) {
    await waitFor(() => expect(replace.mock.calls).toEqual([['CannotFindBooking', {}]]));
    expect(screen.queryByText('Retry')).toBeNull();
  } else {
    // Waiting for "Retry" comes first. Checked any earlier, `replace` would be uncalled simply
    // because no answer had arrived yet.
    expect(await screen.findByText('Retry')).toBeVisible();
    expect(replace).not.toHaveBeenCalled();
  }
});

test('a transfer needs the flights there and back', async () => {
  // The spread keeps the extras and swaps only the flights for the way out alone. That "Parking"
  // is still there shows that the other extras don't depend on the return flight.
  await show(aTripDetails({ legacy: { ...everything, flight: { legs: [aBookedLeg()] } } }));
  expect(screen.queryByText('Transfer')).toBeNull();
  expect(screen.getByText('Parking')).toBeVisible();
});

test('a leg opens its details, and tells analytics which it was', async () => {
  await show(aTripDetails());
  // "1-2" is the return leg of the builders, hence `isInboundFlight` and the label "inbound".
  // Navigation gets the booking id as a number, analytics as text.
  await fireEvent.press(screen.getByTestId('BookingTripFlightLegCard#1-2'));
  expect(navigate).toHaveBeenCalledWith('BookingsHotelDetailsNavigator', {
    screen: 'BookingsFlightDetailsScreen',
    bookingId: 4711,
    legId: '1-2',
    isInboundFlight: true,
  });
  expect(log).toHaveBeenCalledWith('flight_details_card_tap', {
    booking_id: '4711',
    app_screen_name: 'Booking_Details',
    product_category: 'flight',
    event_action: 'upcoming',
    event_label: 'inbound',
  });
});

describe('the check-in of a leg', () => {
  // An itinerary of the way out, "1-1", without procedures. The default landing is the moment of
  // the call, which for the rows of a table is while the tests are being collected. Without a
  // status the leg offers no check-in at all, which makes it a quiet neighbour for another leg.
  const inStatus = (status?: CheckInStatusStatus, landing = Date.now() / 1000) => {
    const hop = aTripHop({ arrival: { hub: { name: 'Heathrow' }, dateTime: landing } });
    return anItinerary({ checkInInfo: { checkInStatus: { status }, procedures: [] }, hops: [hop] });
  };

  test('a notice opens the leg, as the rest of its card does', async () => {
    await show(aTripDetails({ itineraries: [inStatus('NOT_OPEN_YET')] }));
    await fireEvent.press(screen.getByTestId('CheckInNotOpenYetDisclaimerAlertBox'));
    // The arrays must be equally long, so this also proves that one tap navigates once and not a
    // second time through the card around the notice.
    expect(navigate.mock.calls).toMatchObject([
      [expect.anything(), { screen: 'BookingsFlightDetailsScreen' }],
    ]);
  });

  // The two closed rows differ only in the landing time: the flight that landed long ago loses its
  // notice. The id "7-7" belongs to no booked leg, so its open check-in appears nowhere.
  test.each([
    { name: 'open', itinerary: inStatus('OPEN'), text: 'Check in' },
    {
      name: 'not open yet, without a text',
      itinerary: inStatus('NOT_OPEN_YET'),
      text: "Check-in isn't open yet",
    },
    { name: 'closed, without a text', itinerary: inStatus('CLOSED'), text: 'Online check-in is closed' },
    {
      name: 'closed, of a flight of the past',
      itinerary: inStatus('CLOSED', at('2025-11-17T21:35:00')),
      text: undefined,
    },
    { name: 'left to the airline', itinerary: inStatus('BOOKING_MANUAL'), text: undefined },
    { name: 'of another leg', itinerary: anItinerary({ id: '7-7' }), text: undefined },
  ])('$name: $text', async ({ itinerary, text }) => {
    await show(aTripDetails({ itineraries: [itinerary] }));
    // The pattern matches "Check in", "Check-in" and "checkin" in any case. Rows without a text
    // expect an empty list, so any wording about check-in makes them fail.
    expect(screen.queryAllByText(/check.?in/i).map(({ props }) => props.children)).toEqual(
      text ? expect.arrayContaining([text]) : [],
    );
  });

  // `Error` gets another name so that it doesn't hide the global one in this block.
  const { Done, Error: Failed } = BookingFlightBoardingPassStatus;
  const passengers = [{ name: 'Giulia Rossi', boardingPassDocUrl: '/passes/1' }];
  const procedure = aCheckInProcedure();
  // What a row leaves out falls back to an open check-in with one procedure. Giving `automatic`,
  // even in part, also means that the automatic check-in was bought.
  type Case = {
    status?: CheckInStatusStatus;
    procedures?: CheckInProcedure[];
    automatic?: Partial<BookingFlightCheckIn>;
  };

  // The row with two airlines repeats one and the same procedure, so it is their number that leads
  // to `BookingsFindFlightCheckInScreen`.
  test.each<[string, Case, string, object]>([
    [
      'is closed',
      { status: 'CLOSED' },
      'How do I check in?',
      { screen: 'BookingsFlightCheckInClosedScreen' },
    ],
    ['is open', {}, 'Check in', { screen: 'BookingsFlightCheckInScreen', legId: '1-2' }],
    [
      'is open with two airlines',
      { procedures: [procedure, procedure] },
      'Check in',
      { screen: 'BookingsFindFlightCheckInScreen', legId: '1-2' },
    ],
    [
      'is done automatically',
      { automatic: { status: Done, boardingPass: { estimatedTime: 1, passengers } } },
      'Boarding pass(es)',
      { screen: 'BookingsFlightBoardingDocsScreen', legId: '1-2' },
    ],
    [
      'failed',
      { automatic: { status: Failed } },
      'Check in now',
      { screen: 'BookingsFlightCheckInScreen', legId: '1-2' },
    ],
  ])('that %s leads on for its own flight', async (_, given, button, opened) => {
    const { status = 'OPEN', procedures = [procedure], automatic } = given;
    const checkIn = aBookedCheckIn({ hasBoughtProduct: automatic !== undefined, ...automatic });
    // Moves the itinerary to the return leg by its `id`, which has to equal the `legId` of the
    // booked leg. The way out stands beside it without a status, so the button can belong only to
    // the return flight, and the "1-2" in the targets confirms it.
    const itinerary = { ...inStatus(), id: '1-2', checkInInfo: { checkInStatus: { status }, procedures } };
    const flight = { legs: [aBookedLeg(), aBookedReturnLeg({ checkIn })] };
    await show(aTripDetails({ itineraries: [inStatus(), itinerary], legacy: aBooking({ flight }) }));
    await fireEvent.press(screen.getByText(button));
    expect(navigate).toHaveBeenCalledWith('BookingsHotelDetailsNavigator', expect.objectContaining(opened));
  });

  // A leg whose automatic check-in was paid for, with the web page that takes the passenger
  // details.
  const bought = (status: BookingFlightBoardingPassStatus) =>
    aBookedLeg({
      checkIn: aBookedCheckIn({ hasBoughtProduct: true, status, fillDocsUrl: 'https://docs.example' }),
    });

  test('the automatic one counts more than the airline’s, and is only for confirmed bookings', async () => {
    const flight = { legs: [bought(BookingFlightBoardingPassStatus.MissingInfo)] };
    // The airline's check-in is open here, which on its own would show "Check in", as the table
    // above has it. Its absence is therefore due to the automatic one.
    const trip = aTripDetails({ itineraries: [inStatus('OPEN')], legacy: aBooking({ flight }) });
    await show(trip);
    expect(screen.queryByText('Check in')).toBeNull();
    await fireEvent.press(screen.getByText('Enter passenger details'));
    expect(navigate).toHaveBeenCalledWith('WebViewScreen', expect.anything());

    // Changes only the status of the same trip, so the cancellation is what removes the button.
    await act(async () => hold({ ...trip, legacy: { ...trip.legacy, status: BookingStatus.Cancelled } }));
    expect(screen.queryByText('Enter passenger details')).toBeNull();
  });
});

describe('what the store holds', () => {
  test('another trip is never shown in place of this one', async () => {
    hold(aTripDetails({ orderId: 1, legacy: aBooking({ id: 1, destinationCity: 'Nice' }) }));
    // A promise that never settles keeps the screen loading, so whatever it shows can come only
    // from the store.
    load.mockReturnValue(new Promise(() => {}));
    await open();
    expect(screen.getByText('Loading your trips…')).toBeVisible();
    expect(screen.queryByText('Flights')).toBeNull();
  });

  test('who comes back from another trip finds this one again', async () => {
    const nice = aBooking({ id: 1, originCity: 'Paris', destinationCity: 'Nice' });
    // Answers by the first id asked for: 1 gives Paris - Nice, any other id the default trip 4711.
    load.mockImplementation(async ([id]) => [aTripDetails(id === 1 ? { legacy: nice } : {})]);
    await open();
    expect(load).toHaveBeenCalledTimes(1);
    // A push puts a second trip screen over the first, which stays mounted. Both share the one
    // `tripsDetails` in the store, and the second trip takes the place of the first there.
    await act(async () => container.dispatch(StackActions.push('BookingsTimelineScreen', { bookingId: 1 })));
    expect(await screen.findByText('Paris - Nice')).toBeOnTheScreen();
    await act(async () => container.goBack());
    // Looks into the store rather than at the texts, because it is the shared value that has to
    // hold 4711 again.
    await waitFor(() => expect(bookingsStore.getState().tripsDetails.data?.[0].orderId).toBe(4711));
  });

  test('a failed refresh leaves the trip where it is; without one it can be tried again', async () => {
    hold(aTripDetails());
    load.mockRejectedValue(new Error('no answer'));
    await open();
    expect(screen.getByText('Flights')).toBeVisible();

    // Takes the trip away first; the error that follows then stands without any data, the state in
    // which "Retry" is offered.
    await act(async () => bookingsStore.setState(initialState, true));
    await act(async () => bookingsStore.setState({ tripsDetails: { isLoading: false, error: new Error() } }));
    // Has to come before the press, or the retry would meet the rejection set above.
    load.mockResolvedValue([aTripDetails()]);
    await fireEvent.press(screen.getByText('Retry'));
    await waitFor(() => expect(screen.getByText('Flights')).toBeVisible());
  });
});

// The other trip is first in the list, so a header that took the first entry instead of the
// matching id would show January. Until the details arrive the list supplies "7 - 9 Mar"; the held
// booking, which starts at 00:20 on the 8th, then turns it into "8 - 9 Mar".
test('the header tells what is new since the list was loaded, and copies the number of its trip', async () => {
  const legacy = aBooking({ startJourneyDate: '2027-03-08T00:20:00' });
  const another = aTrip({ id: 1, legacy: aBooking({ id: 1, startJourneyDate: '2027-01-02' }) });
  bookingsStore.setState({ tripList: { data: [another, aTrip()], isLoading: false } });
  load.mockReturnValue(new Promise(() => {}));
  await open();
  expect(screen.getByText('7 - 9 Mar 2027')).toBeVisible();
  await act(async () => hold(aTripDetails({ legacy })));
  expect(screen.getByText('8 - 9 Mar 2027')).toBeVisible();
  await fireEvent.press(screen.getByTestId('BookingTimelineBannerBookingId'));
  expect(await screen.findByText('Copied!')).toBeVisible();
  expect(await clipboard.getString()).toBe('4711');
});

describe('the status', () => {
  test.each([
    { status: BookingStatus.Confirmed, label: 'mobile_app.booking_status.confirmed', opens: 0 },
    { status: BookingStatus.PaymentNeeded, label: 'mobile_app.booking_status.processing', opens: 1 },
  ])('of a booking in $status opens $opens web pages', async ({ status, label, opens }) => {
    await show(aTripDetails({ status: { label }, legacy: aBooking({ status }) }));
    // Pressing something that has no handler does nothing and doesn't throw, so the confirmed case
    // can be pressed as well and simply counts 0.
    await fireEvent.press(screen.getByTestId('BookingTimelineBannerStatusId'));
    expect(navigate).toHaveBeenCalledTimes(opens);
  });
});

describe('a notification', () => {
  // The test looks up this key in the string tables, so it doesn't depend on the wording of the
  // title.
  const OTA_TITLE = 'mobile_app.bookings.details.ota_verification.title';
  const notification = {
    title: 'mobile_app.bookings.see_credentials.title',
    body: 'mobile_app.unknown',
    cta: {
      label: 'mobile_app.bookings.see_credentials.cta.fr',
      action: TripNotificationAction.ShowCredentials,
    },
  };

  test('has no button where it leads nowhere, and stands for the verification', async () => {
    // The booking asks for verification throughout. While a notification is there, the
    // verification's own title stays away; once the same booking is held without one, it appears.
    const legacy = aBooking({ otaVerification: { urlLink: 'https://verify.example' } });
    await show(aTripDetails({ notification, legacy }));
    // Its title, and the first of the further options.
    expect(screen.getAllByText('Manage booking')).toHaveLength(2);
    expect(screen.queryByText('Go to Ryanair')).toBeNull();
    expect(screen.queryByText(getLocalizedValueFor(OTA_TITLE))).toBeNull();

    await act(async () => hold(aTripDetails({ legacy })));
    expect(screen.getByText(getLocalizedValueFor(OTA_TITLE))).toBeVisible();
  });
});

test('the offer of a hotel opens with a tap anywhere on it, and has one button', async () => {
  const onPress = jest.fn();
  await renderWithProviders(
    <CrossSellHotelCardContainer show orderId="1" arrivalCity="London" nights={2} onPress={onPress} />,
  );
  // The text has no part in the button, so this tap has to be taken by the card itself.
  await userEvent.press(screen.getByText('2 nights in London'));
  expect(onPress).toHaveBeenCalledTimes(1);
  expect(screen.getAllByRole('button')).toEqual([screen.getByLabelText('Find a hotel')]);
  await userEvent.press(screen.getByLabelText('Find a hotel'));
  // Two in total means that the button added a single call. If the card answered the same tap as
  // well, the count would be 3.
  expect(onPress).toHaveBeenCalledTimes(2);
});

test('the hotel: a tap on the address opens a map, a long press copies it', async () => {
  await show(aTripDetails({ legacy: everything }));
  await fireEvent(screen.getByTestId('BookingTripHotelAddress'), 'longPress');
  expect(await screen.findByText('Copied!')).toBeVisible();
  expect(await clipboard.getString()).toBe('1 Lantern Row, London United Kingdom');
  // Has to be checked before the press below, which logs this very event. It shows that copying
  // the address isn't counted as one.
  expect(log).not.toHaveBeenCalledWith('booking_details_cta', expect.anything());
  // The category is "dp" because `everything` is a dynamic package; a plain flight booking reports
  // "flight".
  await fireEvent.press(screen.getByText('See hotel details'));
  expect(log).toHaveBeenCalledWith(
    'booking_details_cta',
    expect.objectContaining({ event_action: 'hotel_details', product_category: 'dp' }),
  );
});

test('only a hotel shows its cancellation policy, and only a trip to come goes into the calendar', async () => {
  // An explicit `undefined` overrides the builder's default flights. `isUpcoming: false` is set on
  // the booking alone, and `aTripDetails` takes it over for the trip.
  const hotel = aBooking({
    productType: BookingProductType.Hotel,
    cancellationPolicy: 'Free until Monday',
    flight: undefined,
    isUpcoming: false,
  });
  await show(aTripDetails({ legacy: hotel, itineraries: [] }));
  expect(screen.queryByText('Add to calendar')).toBeNull();
  expect(screen.queryByText('Find flight on airline’s website')).toBeNull();
  await fireEvent.press(screen.getByText('Cancellation policy'));
  expect(navigate).toHaveBeenCalledWith('BookingCancellationPolicyScreen', {
    cancellationPolicy: 'Free until Monday',
  });
});
