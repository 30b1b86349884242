import { atomicAction } from '../../../core/di/atomicAction';
import { type Analytics, AnalyticsTrackerApi } from '../../../core/services/analytics/analyticsTrackerApi';
import { searchStore } from '../../../core/stores/searchStore';
import { TrackingSubsources } from '../../../core/stores/trackingSubsources';
import { originDefaultRepository } from '../../deals/dailyDeals/originDefaultRepository';
import type { DpSearchPreferences, SearchLocation } from '../../search/model/searchRecords';
import { DatesSelectionType, SearchProductType } from '../../search/model/searchVocabulary';
import { showResults } from '../../search/results/showResults';
import type { InspirationalHomeSpecialDestination } from './inspirationCategories';
import { selectInspirationSearchMask } from './selectInspirationSearchMask';
import {
  buildWydexSearchDates,
  buildWydexSearchLocation,
  getWydexSpecialDestinationValueFor,
} from './wydexSearch';

type Store = Pick<typeof searchStore, 'getState' | 'setState'>;

export const InspirationTrackingEventName = { elementClicked: 'element_clicked' } as const;
export const InspirationTrackingAction = { Inspired: 'inspired' } as const;
export const InspirationTrackingAppScreenName = { FlightOrigin: 'flight_origin' } as const;

/** Changes a part of the inspiration's package search. What is missing is filled when the search is read. */
function changePreferences(changes: Partial<DpSearchPreferences>, store: Store): void {
  const { inspirationSearchPreferences } = store.getState();
  const dp = { ...inspirationSearchPreferences.dp, ...changes } as DpSearchPreferences;
  store.setState({ inspirationSearchPreferences: { ...inspirationSearchPreferences, dp } });
}

/** Makes the theme the destination of the search. */
export const updateInspirationSearchWith = atomicAction(function updateInspirationSearchWith(
  theme: InspirationalHomeSpecialDestination,
  buildDates: typeof buildWydexSearchDates = buildWydexSearchDates,
  buildLocation: typeof buildWydexSearchLocation = buildWydexSearchLocation,
  store: Store = searchStore,
): void {
  const destinationCity = buildLocation(theme);
  const flexibleDates = buildDates(theme);
  changePreferences(
    {
      ...(flexibleDates && { flexibleDates, datesSelectionType: DatesSelectionType.FlexibleDates }),
      destinationCity,
      vtSubSource: TrackingSubsources.InspirationalSearch,
    },
    store,
  );
});

/** Searches for packages to the theme. When it couldn't be stored, the theme tapped before must not open instead. */
export function openInspiration(
  theme: InspirationalHomeSpecialDestination,
  update: (theme: InspirationalHomeSpecialDestination) => void = updateInspirationSearchWith,
  openResults = showResults,
): void {
  update(theme);
  const searchMask = selectInspirationSearchMask(searchStore.getState());
  if (searchMask.destination?.code === getWydexSpecialDestinationValueFor(theme)) {
    openResults(SearchProductType.dp, searchMask);
  }
}

/** Begins with the departure that is usual for the displayed language. */
export const loadInspirationPreferences = atomicAction(function loadInspirationPreferences(
  getDefaultOrigin: () => SearchLocation = originDefaultRepository,
  store: Store = searchStore,
): void {
  changePreferences({ origin: getDefaultOrigin() }, store);
});

export function updateInspirationOrigin(
  origin: SearchLocation,
  analytics: Pick<Analytics, 'log'> = AnalyticsTrackerApi.getInstance(),
  store: Store = searchStore,
): void {
  void analytics.log(InspirationTrackingEventName.elementClicked, {
    app_screen_name: InspirationTrackingAppScreenName.FlightOrigin,
    event_action: InspirationTrackingAction.Inspired,
    event_label: origin.city,
  });
  changePreferences({ origin }, store);
}
