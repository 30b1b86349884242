import '../../../app/registrationRoot';
import { NavigationContainer, StackActions } from '@react-navigation/native';
import { act, fireEvent, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import { renderWithProviders } from '../../../../testing/renderWithProviders';
import { diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { AnalyticsTrackerApi } from '../../../core/services/analytics/analyticsTrackerApi';
import { dpStore } from '../../../core/stores/dpStore';
import { searchStore } from '../../../core/stores/searchStore';
import { navigationService } from '../../../navigation/navigationService';
import { RootStack } from '../../../navigation/rootStack';
import { type AppStateStatus, appState } from '../../../platform/appState';
import { clock } from '../../../platform/clock';
import { dpMapStore } from '../../packages/dpMapStore';
import { buildSearchPreferences } from '../model/buildSearchPreferences';
import { aPlace } from '../model/searchBuilders';
import type { SearchMask } from '../model/searchRecords';
import { DatesSelectionType, LengthOfStay } from '../model/searchVocabulary';
import { onDpMapSetSearchPreferences } from './DpMapSearchEditableHeaderContainer';
import { SearchEditableHeader } from './SearchEditableHeader';

const navigate = jest.fn();
const goBack = jest.fn();
const log = jest.spyOn(AnalyticsTrackerApi.getInstance(), 'log').mockResolvedValue();
diContainer.register(ServiceKeys.NavigationService, () => ({ ...navigationService, navigate, goBack }));

let reportAppState: (state: AppStateStatus) => void;
jest.spyOn(appState, 'getCurrent').mockReturnValue('active');
jest.spyOn(appState, 'subscribe').mockImplementation((listener) => {
  reportAppState = listener;
  return () => undefined;
});
let now: number;
jest.spyOn(clock, 'now').mockImplementation(() => now);
const local = (day: number) => new Date(2027, 4, day, 12).getTime();

const SUMMARY = 'Rome, Fri, 14 May - Sun, 16 May, 3 travellers, 2 rooms';
const hotelSearch: SearchMask = {
  destination: aPlace({ displayTitle: 'Rome', type: 'hotelCity' }),
  departureDate: local(14) / 1000,
  returnDate: local(16) / 1000,
  datesSelectionType: DatesSelectionType.Calendar,
  travellers: [
    { adultsNumber: 1, children: [] },
    { adultsNumber: 2, children: [] },
  ],
};
const setSearchMask = jest.fn();

async function show(isLoading = false, searchMask = hotelSearch) {
  await renderWithProviders(
    <NavigationContainer
      ref={navigationService.navigationRef}
      initialState={{ index: 1, routes: [{ name: 'SearchScreen' }, { name: 'HotelResults' }] }}
    >
      <RootStack.Navigator screenOptions={{ animation: 'none', headerShown: false }}>
        <RootStack.Screen name="SearchScreen">{() => <Text>form</Text>}</RootStack.Screen>
        <RootStack.Screen name="HotelResults">
          {() => (
            <SearchEditableHeader
              searchMask={searchMask}
              productType="hotel"
              setSearchMask={setSearchMask}
              isLoading={isLoading}
            >
              <Text>results</Text>
            </SearchEditableHeader>
          )}
        </RootStack.Screen>
      </RootStack.Navigator>
    </NavigationContainer>,
  );
}
/** What the picker gives back when a place was chosen there. */
async function chooseDestination(displayTitle: string, code: string) {
  await fireEvent.press(screen.getByLabelText(/^Destination, /));
  const [, { onSearchLocationSave }] = navigate.mock.calls[navigate.mock.calls.length - 1];
  onSearchLocationSave(aPlace({ displayTitle, code }), false);
}
const events = () => log.mock.calls.map(([, parameters]) => parameters);

beforeEach(() => {
  jest.clearAllMocks();
  now = local(10);
});

test('a form that is closed forgets its changes; a confirmed one applies them', async () => {
  await show();
  await fireEvent.press(screen.getByLabelText(SUMMARY));
  await chooseDestination('Milan', 'MIL');
  expect(await screen.findByLabelText('Destination, Milan')).toBeOnTheScreen();
  await fireEvent.press(screen.getByLabelText('Close'));
  expect(setSearchMask).not.toHaveBeenCalled();

  await fireEvent.press(screen.getByLabelText(SUMMARY));
  expect(screen.getByLabelText('Destination, Rome')).toBeOnTheScreen();
  await chooseDestination('Turin', 'TRN');
  const find = await screen.findByLabelText('Find');
  await fireEvent.press(find);
  // The form is still folding up.
  await fireEvent.press(find);
  expect(setSearchMask.mock.calls).toEqual([
    [
      expect.objectContaining({
        destination: expect.objectContaining({ code: 'TRN' }),
        vtSubSource: 'S01HPB30S03RR01',
      }),
    ],
  ]);
  expect(events()).toEqual(
    ['click', 'close', 'click', 'close'].map((event_action) => ({ appSearchId: '', event_action })),
  );
});

test('the way back leads from the form to the results, and only then away from them', async () => {
  await show();
  await fireEvent.press(screen.getByLabelText(SUMMARY));
  const stepBack = () => act(async () => navigationService.navigationRef.current?.goBack());
  await stepBack();
  expect(events()).toEqual([expect.anything(), { appSearchId: '', event_action: 'close' }]);
  expect(screen.getByText('results')).toBeOnTheScreen();
  await stepBack();
  expect(screen.queryByText('results')).toBeNull();
});

test('a search without a place stays open and says so', async () => {
  await show();
  await fireEvent.press(screen.getByLabelText(SUMMARY));
  await chooseDestination('', '');
  await fireEvent.press(await screen.findByLabelText('Find'));
  expect(screen.getByTestId('validation-message')).toBeOnTheScreen();
  expect(setSearchMask).not.toHaveBeenCalled();
});

test('while results load the search cannot be changed, but left', async () => {
  await show(true);
  expect(screen.getByLabelText(SUMMARY)).toBeDisabled();
  await fireEvent.press(screen.getByLabelText('Go back'));
  expect(goBack).toHaveBeenCalled();
});

test('a search changed on the package map is that of the map, of the results below it and of the form', () => {
  const preferences = buildSearchPreferences('dp', { destination: aPlace({ code: 'MIL' }) });
  onDpMapSetSearchPreferences(preferences);
  const searches = [dpMapStore, dpStore].map((store) => store.getState().searchPreferences);
  for (const search of [...searches, searchStore.getState().mainSearchPreferences.dp]) {
    expect(search?.destinationCity?.code).toBe('MIL');
  }
});

describe('on the return to results whose first day has passed', () => {
  const comeBackOn = async (day: number) => {
    await act(async () => reportAppState('background'));
    now = local(day);
    await act(async () => reportAppState('active'));
  };
  const comeBackFromScreenOn = async (day: number) => {
    const { current: navigation } = navigationService.navigationRef;
    await act(async () => navigation?.dispatch(StackActions.push('SearchScreen')));
    now = local(day);
    await act(async () => navigation?.goBack());
  };
  const newDates = { departureDate: local(15) / 1000, returnDate: local(16) / 1000 };

  test.each([
    ['app', comeBackOn],
    ['screen', comeBackFromScreenOn],
  ])('from another %s they are asked for anew, with dates that can be booked', async (_, comeBack) => {
    await show();
    await comeBack(14);
    expect(setSearchMask).not.toHaveBeenCalled();
    await comeBack(15);
    expect(setSearchMask.mock.calls).toEqual([[{ ...hotelSearch, ...newDates }]]);
  });

  test('flexible dates go on, and an open form never searches for the past', async () => {
    const { FlexibleDates: datesSelectionType } = DatesSelectionType;
    await show(false, { ...hotelSearch, datesSelectionType });
    await fireEvent.press(screen.getByTestId('SearchEditableHeaderCollapsedSummary'));
    await comeBackOn(15);
    expect(setSearchMask).not.toHaveBeenCalled();
    await fireEvent.press(screen.getByLabelText('Find'));
    expect(setSearchMask.mock.calls).toEqual([[{ ...hotelSearch, ...newDates, datesSelectionType }]]);
  });

  test('an open form keeps its months when one has ended meanwhile', async () => {
    const inJune = (monthsIndexSelection: number[]) => ({
      datesSelectionType: DatesSelectionType.FlexibleDates,
      flexibleDates: { lengthOfStay: LengthOfStay.Weekend, monthsIndexSelection },
    });
    await show(false, { ...hotelSearch, ...inJune([2]) });
    await comeBackOn(31);
    await fireEvent.press(screen.getByTestId('SearchEditableHeaderCollapsedSummary'));
    await comeBackOn(31 + 1);
    await fireEvent.press(screen.getByLabelText('Find'));
    expect(setSearchMask.mock.calls).toEqual([[expect.objectContaining(inJune([1]))]]);
  });
});
