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
import { BookingFlightPnrType } from '../bookingFlightPnrType';
import { aBookedHotel, aBooking, aTripDetails } from '../tripBuilders';
import BookingDetailsNavigator from './BookingDetailsNavigator';

const day = Date.UTC(2027, 2, 7, 9, 30) / 1000;
const supplierInfo = { logoUrl: '', name: 'Harbour Cars' };
const trip = aTripDetails({
  legacy: aBooking({
    hotel: aBookedHotel({ description: 'A quiet house by the river.' }),
    ancillaries: {
      transfer: { supplier: 'Blue Shuttle', transferTime: 90, emergencyPhoneNumber: '+44 1234' },
      carRental: {
        pickup: { date: day, locationName: 'Heathrow, terminal 5' },
        dropoff: { date: day, locationName: 'Heathrow, terminal 5' },
        supplierInfo,
        driverName: 'Giulia Rossi',
        vehicleInfo: { name: 'Small car', seats: 5, doors: 3, largePictureUrl: '' },
      },
      parking: {
        location: 'fiumicino',
        locationDetail: 'long stay P5',
        from: day,
        to: day,
        supplierInfo,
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
    texts: ['Sun, 7 Mar / Tue, 9 Mar', 'Estimated duration: 1h 30m', '+44 1234'],
  },
  {
    title: 'Car hire',
    open: () => Trips.navigateToBookingAncillaryRentalCar(orderId),
    texts: ['From 09:30, Sun 7 Mar', '•  3x door'],
  },
  {
    title: 'Parking',
    open: () => Trips.navigateToBookingAncillaryParking(orderId),
    texts: ['Long stay P5', 'Fiumicino', 'at 09:30'],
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

test('a reference that a refresh has taken away can not be copied', async () => {
  await start(() => Trips.navigateToBookingFlightLegDetails(orderId, out.legId));
  await settle(() =>
    Trips.navigateToBookingFlightPnr(orderId, out.legId, BookingFlightPnrType.AssistanceCode),
  );
  expect(screen.getByRole('heading', { name: 'Assistance PNR' })).toBeOnTheScreen();
  expect(screen.getByRole('button', { name: /Assistance PNR/ })).toBeDisabled();
});
