import { TrackingSubsources } from '../../../../core/stores/trackingSubsources';
import { getSanitizedSearchPreferences } from '../../../search/model/getSanitizedSearchPreferences';
import {
  DatesSelectionType,
  MonthsIndexTypes,
  SearchProductType,
} from '../../../search/model/searchVocabulary';
import { showResults } from '../../../search/results/showResults';
import { plenVioAnalyticsHelper } from '../plenVioAnalyticsHelper';
import type { Tour } from '../tour';

/** Searches hotels in the city of the tour, for its length at any time. */
export function findAccommodation(
  tour: Tour,
  openResults = showResults,
  analytics: Pick<typeof plenVioAnalyticsHelper, 'logSearchPlanClick'> = plenVioAnalyticsHelper,
): void {
  analytics.logSearchPlanClick(tour);
  openResults(SearchProductType.hotel, {
    ...getSanitizedSearchPreferences(SearchProductType.hotel),
    destination: tour.city,
    flexibleDates: { lengthOfStay: tour.tripDuration, monthsIndexSelection: [MonthsIndexTypes.Anytime] },
    datesSelectionType: DatesSelectionType.FlexibleDates,
    vtSubSource: TrackingSubsources.Plenvio,
  });
}
