import { atomicAction } from '../../../core/di/atomicAction';
import { type DpSearchOptions, defaultDpSearchOptions } from '../../../core/stores/searchDefaults';
import { searchStore } from '../../../core/stores/searchStore';
import { TrackingSubsources } from '../../../core/stores/trackingSubsources';
import { userStore } from '../../../core/stores/userStore';
import { DestinationGroupTypes } from '../../hotels/search/liveSearch/liveSearchVocabulary';
import {
  type GetSanitizedDpSearchPreferences,
  getSanitizedDpSearchPreferences,
} from '../../search/model/getSanitizedDpSearchPreferences';
import type { SearchLocation, SearchMask } from '../../search/model/searchRecords';
import {
  DatesSelectionType,
  type LengthOfStay,
  MonthsIndexTypes,
  SearchLocationType,
} from '../../search/model/searchVocabulary';
import { getDefaultDailyDealsSortConfiguration } from './dailyDealsConfiguration';

const anywhere: SearchLocation = {
  displayTitle: '',
  displaySubtitle: '',
  name: '',
  code: '',
  city: '',
  country: '',
  type: SearchLocationType.SpecialDestination,
  children: [],
};

/** For the travellers of the last package search, in this month or the next two. */
export const getDailyDealsSearchMask = atomicAction(function getDailyDealsSearchMask(
  lengthOfStay: LengthOfStay,
  origin: SearchLocation | undefined,
  store: Pick<typeof searchStore, 'getState'> = searchStore,
  sanitize: GetSanitizedDpSearchPreferences = getSanitizedDpSearchPreferences,
): SearchMask {
  return {
    ...sanitize(store.getState().mainSearchPreferences.dp),
    datesSelectionType: DatesSelectionType.FlexibleDates,
    flexibleDates: {
      lengthOfStay,
      monthsIndexSelection: [MonthsIndexTypes.Month_N, MonthsIndexTypes.Month_N1, MonthsIndexTypes.Month_N2],
    },
    origin,
    destination: anywhere,
    vtSubSource: TrackingSubsources.DailyDeals,
  };
}, {});

/** One deal for each city. */
export const buildDailyDealsSearchOptions = atomicAction(function buildDailyDealsSearchOptions(
  user: Pick<typeof userStore, 'getState'> = userStore,
): DpSearchOptions {
  return {
    ...defaultDpSearchOptions,
    group: DestinationGroupTypes.UniqueTagsAndCityId,
    sort: getDefaultDailyDealsSortConfiguration(),
    isUserAuthorized: Boolean(user.getState().user.data),
  };
});
