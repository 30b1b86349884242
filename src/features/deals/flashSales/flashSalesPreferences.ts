import { FirebaseRemoteConfigKeys } from '../../../core/config/firebaseRemoteConfigKeys';
import { firebaseRemoteConfiguration } from '../../../core/config/firebaseRemoteConfiguration';
import { atomicAction } from '../../../core/di/atomicAction';
import { UnixDateGenerator } from '../../../core/services/dates/unixDateGenerator';
import { flashSalesStore } from '../../../core/stores/flashSalesStore';
import { FlightClass } from '../../flights/flightClass';
import { isDpSearch } from '../../packages/isDpSearch';
import {
  defaultSearchParametersRetriever,
  type SearchParametersRetriever,
} from '../../search/model/defaultSearchParametersRetriever';
import type { DpSearchPreferences, SearchLocation } from '../../search/model/searchRecords';
import { DatesSelectionType, LengthOfStay, MonthsIndexTypes } from '../../search/model/searchVocabulary';
import { originDefaultRepository } from '../dailyDeals/originDefaultRepository';

export const FlashSalesSubSource = 'S16RRB30S16RR01';

type FlashSalesPreferences = DpSearchPreferences & { origin: SearchLocation };

/** Before the defaults are there, or with a half-read store, there is nothing to search. */
export const isFlashSalesSearch = (
  preferences?: Partial<DpSearchPreferences>,
): preferences is FlashSalesPreferences => isDpSearch(preferences) && preferences.origin !== undefined;

type Store = Pick<typeof flashSalesStore, 'getState' | 'setState'>;

/** Every call makes a new record and so starts a new search, also with the same values. */
export const updatePreferences = atomicAction(function updateSearchPreferencesOrigin(
  changes: Partial<DpSearchPreferences>,
  store: Store = flashSalesStore,
): void {
  store.setState(({ preferences }) => ({ preferences: { ...preferences, ...changes } }));
});

/** The dates that are configured for travellers who haven't chosen any. */
export const flashSalesDatesParametersBuilder = atomicAction(function flashSalesDatesParametersBuilder(
  remoteConfiguration: Pick<
    typeof firebaseRemoteConfiguration,
    'getConfigurationAsString'
  > = firebaseRemoteConfiguration,
): Pick<DpSearchPreferences, 'datesSelectionType' | 'flexibleDates'> {
  const months = remoteConfiguration
    .getConfigurationAsString(FirebaseRemoteConfigKeys.FlashSalesFlexibleMonthIndex)
    .split(',')
    .map(Number)
    .filter(Number.isInteger);
  const stay = remoteConfiguration.getConfigurationAsString(FirebaseRemoteConfigKeys.FlashSalesLengthOfStay);
  return {
    datesSelectionType: DatesSelectionType.FlexibleDates,
    flexibleDates: {
      monthsIndexSelection: months.length > 0 ? months : [MonthsIndexTypes.Anytime],
      // By the member's name: its value, such as "2-3Nights", isn't one.
      lengthOfStay: Object.entries(LengthOfStay).find(([name]) => name === stay)?.[1],
    },
  };
});

/** What the deals are searched with until the traveller chooses. */
export const loadDefaultFlashSalesPreferences = atomicAction(function loadDefaultFlashSalesPreferences(
  store: Store = flashSalesStore,
  getOrigin: () => SearchLocation = originDefaultRepository,
  defaults: SearchParametersRetriever = defaultSearchParametersRetriever,
  dateGenerator: UnixDateGenerator = new UnixDateGenerator(),
): void {
  if (isFlashSalesSearch(store.getState().preferences)) {
    return;
  }
  const today = dateGenerator.now();
  const departureDate = defaults.getDefaultDepartureDates()(today, dateGenerator).dp ?? today;
  updatePreferences(
    {
      origin: getOrigin(),
      rooms: defaults.getDefaultTravellers('dp') ?? [],
      vtSubSource: FlashSalesSubSource,
      ...flashSalesDatesParametersBuilder(),
      regularDates: {
        returnDate: defaults.getDefaultReturnDates()(departureDate, dateGenerator).dp,
        departureDate,
      },
      flightClass: defaults.getDefaultFlightClass('dp') ?? FlightClass.Any,
    },
    store,
  );
});
