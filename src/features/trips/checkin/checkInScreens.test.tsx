import '../../../app/registrationRoot';
import { NavigationContainer } from '@react-navigation/native';
import { createStackNavigator } from '@react-navigation/stack';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { renderWithProviders } from '../../../../testing/renderWithProviders';
import { AnalyticsTrackerApi } from '../../../core/services/analytics/analyticsTrackerApi';
import { bookingsStore } from '../../../core/stores/bookingsStore';
import { navigationService } from '../../../navigation/navigationService';
import { linkOpener } from '../../../platform/linkOpener';
import { HeaderBackType } from '../../../ui/components/header/headerBackType';
import type { BookingFlightManualCheckInfo } from '../bookingRecords';
import type { BookingDetailsRoutes } from '../routes';
import {
  aBookedCheckIn,
  aBookedLeg,
  aBookedReturnLeg,
  aBooking,
  aCheckInProcedure,
  anItinerary,
  aTripDetails,
  aTripHop,
} from '../tripBuilders';
import { type CheckInProcedure, CheckInStatusStatus } from '../tripRecords';
import BookingFlightCheckInScreen from './screens/BookingFlightCheckInScreen';
import BookingTripFindFlightsCheckInScreen from './screens/BookingTripFindFlightsCheckInScreen';

const log = jest.spyOn(AnalyticsTrackerApi.getInstance(), 'log').mockResolvedValue();
const navigate = jest.spyOn(navigationService, 'navigate').mockReturnValue(true);
const openSite = jest.spyOn(linkOpener, 'open').mockResolvedValue();
jest.spyOn(linkOpener, 'canOpen').mockResolvedValue(true);

beforeEach(() => jest.clearAllMocks());

const Stack = createStackNavigator<BookingDetailsRoutes>();
/** The way back: the way out has a check-in of its own. */
const leg = { bookingId: 4711, legId: '1-2' };

function hold(
  procedures: CheckInProcedure[],
  status: CheckInStatusStatus = CheckInStatusStatus.OPEN,
  manualCheckInfo: BookingFlightManualCheckInfo = {},
) {
  const itinerary = anItinerary({
    id: leg.legId,
    hops: [aTripHop(), aTripHop({ transportation: { code: 'SO', name: 'Solanda' } })],
    checkInInfo: { checkInStatus: { status }, procedures },
  });
  const wayBack = aBookedReturnLeg({ checkIn: aBookedCheckIn({ manualCheckInfo }) });
  const flight = { legs: [aBookedLeg(), wayBack] };
  const trip = aTripDetails({ itineraries: [anItinerary(), itinerary], legacy: aBooking({ flight }) });
  bookingsStore.setState({ tripsDetails: { data: [trip], isLoading: false } });
}

const openCheckIn = (hopId?: number) =>
  renderWithProviders(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen
          name="BookingsFlightCheckInScreen"
          component={BookingFlightCheckInScreen}
          initialParams={{ ...leg, headerBackType: HeaderBackType.cross, hopId }}
        />
      </Stack.Navigator>
    </NavigationContainer>,
  );

const withPnr = (value: string, changes: Partial<CheckInProcedure> = {}) => {
  const { pnr } = aCheckInProcedure().reservationData;
  return aCheckInProcedure({ reservationData: pnr && { pnr: { ...pnr, value } }, ...changes });
};

test('shows what the airline of the chosen flight asks for, and opens its site', async () => {
  hold([withPnr('SECOND', { hopId: 1 }), withPnr('FIRST1', { hopId: 0 })]);
  await openCheckIn(0);
  expect(screen.getByText('FIRST1')).toBeVisible();
  expect(screen.queryByText('SECOND')).toBeNull();
  // The device has answered that it can open the site.
  await act(async () => {});
  await fireEvent.press(screen.getByText('Check in with Britannic Airways'));
  expect(openSite).toHaveBeenCalledWith('https://britannic.example/check-in');
  expect(log.mock.calls.map(([event]) => event)).toEqual(['wci_shown', 'wci_open_website_click']);
});

test('without a site there is no way to it, and a failed automatic check-in is explained', async () => {
  hold([withPnr('FIRST1', { checkInUrl: undefined })], CheckInStatusStatus.BOARDING_PASS_FAILED);
  await openCheckIn();
  expect(screen.queryByText(/^Check in with/)).toBeNull();
  expect(screen.getByText('Action required: check-in failed')).toBeVisible();
});

test('without a procedure the booking tells how to check in, when it knows', async () => {
  hold([]);
  await openCheckIn();
  expect(log).not.toHaveBeenCalled();

  const airline = { code: 'BW', name: 'Britannic Airways', url: 'https://britannic.example/check-in' };
  await act(async () =>
    hold([], CheckInStatusStatus.OPEN, { airline, pnr: 'QK7P2X', surname: 'Rossi', email: '' }),
  );
  expect(screen.getByLabelText('PNR, QK7P2X')).toBeVisible();
  expect(screen.getByLabelText('Surname, Rossi')).toBeVisible();
  expect(screen.queryByText('Email address')).toBeNull();
  await act(async () => {});
  await fireEvent.press(screen.getByText('Check in with Britannic Airways'));
  expect(openSite).toHaveBeenCalledWith(airline.url);
});

test('a flight that one airline sells and another flies is checked in with the second', async () => {
  const airline = { code: 'BW', name: 'Britannic Airways', url: 'https://britannic.example/check-in' };
  const operatorAirline = { code: 'SO', name: 'Solanda', url: 'https://solanda.example/check-in' };
  hold([], CheckInStatusStatus.OPEN, { airline, operatorAirline, pnr: 'QK7P2X' });
  await openCheckIn();
  await act(async () => {});
  await fireEvent.press(screen.getByText('Check in with Solanda'));
  expect(openSite).toHaveBeenCalledWith(operatorAirline.url);
});

test('with several procedures the traveller chooses a flight', async () => {
  hold([aCheckInProcedure({ hopId: 0 }), aCheckInProcedure({ hopId: 1 })]);
  await renderWithProviders(
    <NavigationContainer>
      <Stack.Navigator>
        <Stack.Screen
          name="BookingsFindFlightCheckInScreen"
          component={BookingTripFindFlightsCheckInScreen}
          initialParams={leg}
        />
      </Stack.Navigator>
    </NavigationContainer>,
  );
  await fireEvent.press(screen.getByText('Solanda'));
  expect(navigate).toHaveBeenCalledWith('BookingsHotelDetailsNavigator', {
    screen: 'BookingsFlightCheckInScreen',
    ...leg,
    headerBackType: HeaderBackType.arrow,
    hopId: 1,
  });
  expect(log).toHaveBeenLastCalledWith('wci_cta', {
    event_action: 'click',
    app_screen_name: 'Airline_Choice',
    event_label: 'SO',
    hopId: '1',
  });
});
