import '../../../app/registrationRoot';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderWithProviders } from '../../../../testing/renderWithProviders';
import { resourceHelper } from '../../../core/resourceHelper';
import { bookingsStore, initialState } from '../../../core/stores/bookingsStore';
import { BookingNavigationHelper as Trips } from '../../../navigation/helpers/bookingNavigationHelper';
import { navigationService } from '../../../navigation/navigationService';
import { RootStack } from '../../../navigation/rootStack';
import { clipboard } from '../../../platform/clipboard';
import { BookingFlightPnrType } from '../bookingFlightPnrType';
import {
  aBookedHotel,
  aBookedLeg,
  aBookedReturnLeg,
  aBooking,
  aCheckInProcedure,
  anItinerary,
  aTripDetails,
  aTripHop,
} from '../tripBuilders';
import BookingDetailsNavigator from './BookingDetailsNavigator';

/** A wall clock. On a device in Europe the next day has begun by then. */
const late = (day: number) => Date.UTC(2027, 2, day, 23, 30) / 1000;
const day = late(7);
const supplierInfo = { logoUrl: '', name: 'Harbour Cars' };
const [giulia] = aBookedLeg().passengers;
const wayBack = aBookedReturnLeg({
  departureTime: late(9),
  confirmationCode: 'AIR222',
  assistanceCode: 'SYS222',
  passengers: [giulia, { ...giulia, passengerId: '2', name: 'Leo Rossi', eTicket: '0559876543210' }],
});
const solanda = aTripHop({ transportation: { code: 'SO', name: 'Solanda' } });
const ownReference = { title: { key: '', placeholders: {} }, value: 'WEB222' };
const trip = aTripDetails({
  itineraries: [
    anItinerary(),
    anItinerary({
      id: wayBack.legId,
      hops: [solanda],
      checkInInfo: { procedures: [aCheckInProcedure({ reservationData: { pnr: ownReference } })] },
    }),
  ],
  legacy: aBooking({
    flight: { legs: [aBookedLeg({ departureTime: day, arrivalTime: day }), wayBack] },
    hotel: aBookedHotel({ description: 'A quiet house by the river.', startDate: day, endDate: late(9) }),
    ancillaries: {
      transfer: {
        supplier: 'Blue Shuttle',
        transferTime: 90,
        emergencyPhoneNumber: '+44 1234',
        destination: { name: 'The Lantern House', address: '1 Lantern Row' },
      },
      carRental: {
        pickup: { date: day, locationName: 'Heathrow, terminal 5' },
        dropoff: { date: day, locationName: 'Heathrow, terminal 5' },
        supplierInfo,
        pnr: 'CAR222',
        driverName: 'Giulia Rossi',
        vehicleInfo: { name: 'Small car', seats: 5, doors: 3, largePictureUrl: '' },
      },
      parking: {
        location: 'fiumicino',
        locationDetail: 'long stay P5',
        from: day,
        to: day,
        supplierInfo,
        pnr: 'PARK222',
        spaces: '1',
      },
    },
  }),
});
const { orderId } = trip;
const [out, back] = trip.legacy.flight?.legs ?? [];

const settle = (work: () => unknown) =>
  act(async () => {
    await work();
    await new Promise((resolve) => setTimeout(resolve, 20));
  });

async function start(open: () => void) {
  await renderWithProviders(
    <NavigationContainer ref={navigationService.navigationRef}>
      <RootStack.Navigator screenOptions={{ animation: 'none', headerShown: false }}>
        <RootStack.Screen name="Home">{() => <Text>home</Text>}</RootStack.Screen>
        <RootStack.Screen name="BookingsHotelDetailsNavigator" component={BookingDetailsNavigator} />
      </RootStack.Navigator>
    </NavigationContainer>,
  );
  await settle(open);
}

const hold = () =>
  bookingsStore.setState({ tripsDetails: resourceHelper.success(resourceHelper.get(), [trip]) });
beforeEach(() => {
  bookingsStore.setState(initialState);
  hold();
});

const screens = [
  {
    title: 'Stay',
    open: () => Trips.navigateToBookingHotelDetails(orderId),
    texts: ['Sun, 7 Mar - Tue, 9 Mar', '2 nights in London', '1x Double room', '2 guests'],
  },
  {
    title: 'Departing flight',
    open: () => Trips.navigateToBookingFlightLegDetails(orderId, out.legId),
    texts: ['Sun, 7 Mar', 'From Rome to London', 'Flight BW553', 'Terminal 5'],
  },
  {
    title: 'Returning flight',
    open: () => Trips.navigateToBookingFlightLegDetails(orderId, back.legId, true),
    texts: ['Tue, 9 Mar', 'From London to Rome'],
  },
  {
    title: 'Transfer',
    open: () => Trips.navigateToBookingAncillaryTransfer(orderId),
    texts: ['Sun, 7 Mar / Tue, 9 Mar', 'Heathrow', 'Estimated duration: 1h 30m', '+44 1234'],
  },
  {
    title: 'Car hire',
    open: () => Trips.navigateToBookingAncillaryRentalCar(orderId),
    texts: ['Sun, 7 Mar - Sun, 7 Mar', 'From 23:30, Sun 7 Mar', 'Until 23:30, Sun 7 Mar', '•  3x door'],
  },
  {
    title: 'Parking',
    open: () => Trips.navigateToBookingAncillaryParking(orderId),
    texts: ['Sun, 7 Mar - Sun, 7 Mar', 'Long stay P5', 'Fiumicino', 'Sun 7 Mar', 'at 23:30'],
  },
];

test.each(screens)('"$title" tells what is booked, and stands its end', async ({ title, open, texts }) => {
  await start(open);
  expect(screen.getByRole('heading', { name: title })).toBeOnTheScreen();
  for (const text of texts) {
    expect(screen.getAllByText(text).length).toBeGreaterThan(0);
  }
  // A refresh or the end of the session.
  await settle(() => bookingsStore.setState(initialState));
  expect(screen.getByRole('heading', { name: title })).toBeOnTheScreen();
  expect(screen.queryByText(texts[0])).toBeNull();
  await settle(hold);
  expect(screen.getAllByText(texts[0]).length).toBeGreaterThan(0);
});

test('a transfer whose flight leads one way leaves out what is missing', async () => {
  const legacy = { ...trip.legacy, flight: { legs: [out] } };
  bookingsStore.setState({
    tripsDetails: resourceHelper.success(resourceHelper.get(), [{ ...trip, legacy }]),
  });
  await start(() => Trips.navigateToBookingAncillaryTransfer(orderId));
  expect(screen.getAllByText('Sun, 7 Mar')).toHaveLength(2);
});

test('the screens of a leg lead to its references, and back', async () => {
  await start(() => Trips.navigateToBookingFlightLegDetails(orderId, out.legId));
  await settle(() => fireEvent.press(screen.getByText('Airline PNR')));
  expect(screen.getByText(/Use this code to check in/)).toBeOnTheScreen();
  await settle(() => navigationService.goBack());
  await settle(() => fireEvent.press(screen.getByText('E-ticket number(s)')));
  expect(screen.getByText('0551234567890')).toBeOnTheScreen();
  await settle(() => navigationService.goBack());
  await settle(() => navigationService.goBack());
  expect(screen.getByText('home')).toBeOnTheScreen();
});

const openWayBack = () => Trips.navigateToBookingFlightLegDetails(orderId, back.legId, true);

test.each([
  { code: 'HTL-88', open: () => Trips.navigateToBookingHotelDetails(orderId) },
  { code: 'AIR222', open: openWayBack, way: 'AIR222' },
  { code: 'SYS222', open: openWayBack, way: 'SYS222' },
  { code: '0559876543210', open: openWayBack, way: 'E-ticket number(s)' },
  { code: '1 Lantern Row', open: () => Trips.navigateToBookingAncillaryTransfer(orderId) },
  { code: 'CAR222', open: () => Trips.navigateToBookingAncillaryRentalCar(orderId) },
  { code: 'PARK222', open: () => Trips.navigateToBookingAncillaryParking(orderId) },
  { code: 'WEB222', open: () => Trips.navigateToFindFlightsOnAirline(orderId), way: 'Solanda' },
])('a tap on $code copies it', async ({ code, open, way }) => {
  const copy = jest.spyOn(clipboard, 'setString').mockImplementation();
  await start(open);
  if (way) {
    await settle(() => fireEvent.press(screen.getByText(way)));
  }
  await settle(() => fireEvent.press(screen.getAllByText(code).slice(-1)[0]));
  expect(copy.mock.calls).toEqual([[code]]);
  copy.mockRestore();
});

test('a reference that a refresh has taken away can not be copied', async () => {
  await start(() => Trips.navigateToBookingFlightLegDetails(orderId, out.legId));
  await settle(() =>
    Trips.navigateToBookingFlightPnr(orderId, out.legId, BookingFlightPnrType.AssistanceCode),
  );
  expect(screen.getByRole('heading', { name: 'Assistance PNR' })).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: /Assistance PNR/ })).toBeDisabled();
});
