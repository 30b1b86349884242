import '../../../app/registrationRoot';
import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, screen, waitFor } from '@testing-library/react-native';
import { renderWithProviders } from '../../../../testing/renderWithProviders';
import { FirebaseDefaultRemoteConfig } from '../../../core/config/firebaseDefaultRemoteConfig';
import { diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { NetworkingClientWithCache } from '../../../core/networking/client/networkingClientWithCache';
import { unixDateGenerator } from '../../../core/services/dates/dateServices';
import { recentSearchesStore } from '../../../core/stores/recentSearchesStore';
import { initialState, searchStore } from '../../../core/stores/searchStore';
import { navigationService } from '../../../navigation/navigationService';
import { RootStack } from '../../../navigation/rootStack';
import { type AppStateStatus, appState } from '../../../platform/appState';
import { clock } from '../../../platform/clock';
import { remoteConfiguration } from '../../../platform/remoteConfiguration';
import { FlightClass } from '../../flights/flightClass';
import { setSearchMask } from '../actions/searchPreferencesActions';
import { nativeSearchProductsFactory } from '../model/nativeSearchProductsFactory';
import { aPlace, aRoom } from '../model/searchBuilders';
import { DatesSelectionType, LengthOfStay, type NativeSearchProduct } from '../model/searchVocabulary';
import type { CalendarProps } from '../routes';
import { SearchProductBodyForTourOperator } from './SearchProductSellingPointBodies';
import SearchScreen from './SearchScreen';

const navigate = jest.fn();
diContainer.register(ServiceKeys.NavigationService, () => ({ ...navigationService, navigate }));
/** No pictures of places. */
jest.spyOn(NetworkingClientWithCache.prototype, 'post').mockResolvedValue(undefined);

const rome = aPlace({ displayTitle: 'Rome', code: '12', type: 'hotelCity' });
const london = aPlace({ displayTitle: 'London', code: 'LON' });

async function open(product: NativeSearchProduct) {
  searchStore.setState({ selectedProduct: nativeSearchProductsFactory.makeProduct(product) });
  await renderWithProviders(
    <NavigationContainer>
      <RootStack.Navigator>
        <RootStack.Screen name="SearchScreen" component={SearchScreen} />
      </RootStack.Navigator>
    </NavigationContainer>,
  );
}
const find = () => fireEvent.press(screen.getByLabelText('Find'));
const openedRoutes = () => navigate.mock.calls.map(([route]) => route);
/** The parameters with which a selector was opened last. */
const lastParameters = () => navigate.mock.calls[navigate.mock.calls.length - 1]?.[1];

beforeAll(() => remoteConfiguration.setDefaults(FirebaseDefaultRemoteConfig));
beforeEach(() => {
  navigate.mockClear();
  searchStore.setState(initialState, true);
  recentSearchesStore.setState({ recentSearches: [] });
});

test('a search that lacks a place says which, until the traveller goes to choose one', async () => {
  await open('dp');
  await find();
  expect(screen.getByTestId('validation-message')).toHaveTextContent('Choose a city or airport');
  await fireEvent.press(screen.getByLabelText('Origin, City or airport'));
  expect(screen.queryByTestId('validation-message')).toBeNull();
  expect(openedRoutes()).toEqual(['OriginDestinationSelector']);
  expect(recentSearchesStore.getState().recentSearches).toEqual([]);
});

test('a search with all its places is remembered and shows its results', async () => {
  await open('flight');
  await fireEvent.press(screen.getByLabelText('Class, Any class'));
  await fireEvent.press(screen.getByRole('radio', { name: /Business/ }));
  const returnDate = unixDateGenerator.addDays(undefined, 40);
  setSearchMask({ origin: london, destination: rome, returnDate });
  await find();
  expect(openedRoutes()).toEqual(['FlightResults']);
  expect(searchStore.getState().mainSearchPreferences.flight).toMatchObject({
    origin: london,
    adultsNumber: 1,
    returnDate,
    flightClass: FlightClass.Business,
  });
  await waitFor(() => expect(recentSearchesStore.getState().recentSearches).toHaveLength(1));
});

test('a flight may have a return and lose it again; places can be exchanged', async () => {
  await open('flight');
  setSearchMask({ origin: london });
  await fireEvent.press(await screen.findByLabelText('Add return'));
  const { calendarProps, allowFlexibleDates } = lastParameters();
  expect([calendarProps.isDeparture, allowFlexibleDates]).toEqual([false, true]);
  const { departureDate } = calendarProps;
  calendarProps.onDateSelectionSave(departureDate, departureDate);
  await fireEvent.press(await screen.findByLabelText('Remove, Returning'));
  expect(screen.getByLabelText('Add return')).toBeOnTheScreen();

  await fireEvent.press(screen.getByLabelText('Origin ⇄ Destination'));
  await fireEvent.press(screen.getByLabelText('Destination, London'));
  expect(lastParameters().isSelectingOrigin).toBe(false);
  await fireEvent.press(screen.getByLabelText('Origin, City or airport'));
  expect(lastParameters().isSelectingOrigin).toBe(true);
});

test('the days to choose from are noon, late in the evening too: they outlast most changes of the time zone', async () => {
  const now = jest.spyOn(clock, 'now').mockReturnValue(new Date(2027, 0, 2, 22, 30).getTime());
  await open('hotel');
  await fireEvent.press(screen.getByLabelText(/^Check-in/));
  const { calendar }: CalendarProps = lastParameters().calendarProps;
  const days = calendar?.months.flatMap(({ weeks }) => weeks.flatMap((week) => week.days)) ?? [];
  const times = days.map(({ date }) => date && new Date(date * 1000).toTimeString().slice(0, 5));
  expect([...new Set(times)].filter(Boolean)).toEqual(['12:00']);
  await fireEvent.press(screen.getByLabelText(/^Check-in/));
  expect(lastParameters().calendarProps.calendar).toBe(calendar);
  now.mockRestore();
});

test('flexible dates take the place of the two dates and allow any class only', async () => {
  await open('dp');
  await fireEvent.press(screen.getByLabelText(/^Departing/));
  const { calendarProps, flexibleDatesProps } = lastParameters();
  const weekend = { lengthOfStay: LengthOfStay.Weekend, monthsIndexSelection: [0] };
  await act(async () => flexibleDatesProps.onFlexibleDateSelectionSave(weekend));
  await fireEvent.press(screen.getByLabelText('Flexible dates, Weekend, Any time'));
  expect(lastParameters().datesSelectionType).toBe(DatesSelectionType.FlexibleDates);
  await fireEvent.press(screen.getByLabelText('Class, Any class'));
  expect(screen.getByRole('radio', { name: /Business/ })).toBeDisabled();
  const { departureDate, returnDate } = calendarProps;
  await act(async () => calendarProps.onDateSelectionSave(departureDate, returnDate));
  expect(screen.getByLabelText(/^Departing/)).toBeOnTheScreen();
});

test.each([
  ['flight', '1 Adult', 'TravellersSelector', { maxPassengers: 9 }, '3 Adults'],
  ['hotel', '2 travellers, 1 room', 'TravellersRoomsSelector', {}, '3 travellers, 1 room'],
] as const)('the travellers of a %s search', async (product, display, route, parameters, changed) => {
  await open(product);
  await fireEvent.press(screen.getByLabelText(`Travellers, ${display}`));
  expect(openedRoutes()).toEqual([route]);
  expect(lastParameters()).toMatchObject(parameters);
  const { onUpdateTravellers, onUpdateSearchMask } = lastParameters();
  await act(async () => (onUpdateTravellers ?? onUpdateSearchMask)([aRoom(3)]));
  expect(screen.getByLabelText(`Travellers, ${changed}`)).toBeOnTheScreen();
});

test('at midnight an open form shows the new days', async () => {
  jest.useFakeTimers({ now: new Date(2027, 4, 10, 23, 59) });
  await open('hotel');
  expect(screen.getByLabelText('Check-in, Mon, 10 May')).toBeOnTheScreen();
  await act(async () => jest.advanceTimersByTime(61_000));
  expect(screen.getByLabelText('Check-in, Tue, 11 May')).toBeOnTheScreen();
  jest.useRealTimers();
});

test('after days in the background the form shows the dates that it would search for', async () => {
  const reports: ((state: AppStateStatus) => void)[] = [];
  jest.spyOn(appState, 'getCurrent').mockReturnValue('active');
  jest.spyOn(appState, 'subscribe').mockImplementation((listener) => {
    reports.push(listener);
    return () => undefined;
  });
  const today = jest.spyOn(clock, 'now').mockReturnValue(new Date(2027, 4, 10, 9).getTime());
  await open('hotel');
  expect(screen.getByLabelText('Check-in, Mon, 10 May')).toBeOnTheScreen();

  today.mockReturnValue(new Date(2027, 4, 14, 9).getTime());
  await act(async () => {
    for (const report of reports) {
      report('background');
      report('active');
    }
  });
  expect(screen.getByLabelText('Check-in, Fri, 14 May')).toBeOnTheScreen();
  expect(screen.getByLabelText('Check-out, Sat, 15 May')).toBeOnTheScreen();
  today.mockRestore();
});

test('a product of web pages that nobody has written about shows its picture and the button alone', async () => {
  await renderWithProviders(<SearchProductBodyForTourOperator onTap={jest.fn()} />);
  expect(screen.getAllByText(/./).map(({ props }) => props.children)).toEqual(['Find']);
});
