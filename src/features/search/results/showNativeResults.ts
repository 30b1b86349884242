import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { Analytics } from '../../../core/services/analytics/analyticsTrackerApi';
import { DpFunnelNavigationHelper } from '../../../navigation/helpers/dpFunnelNavigationHelper';
import { HotelFunnelNavigationHelper } from '../../../navigation/helpers/hotelFunnelNavigationHelper';
import { linkLookups } from '../../../navigation/links/linkLookups';
import type { SetFlightSearchPreferences } from '../../flights/actions/setFlightSearchPreferences';
import { FlightFunnelNavigationHelper } from '../../flights/flightFunnelNavigationHelper';
import type { SetHotelInitialSearchPreferencesAndLoading } from '../../hotels/setHotelInitialSearchPreferencesAndLoading';
import { setOpenHotelSearchPreferences } from '../../hotels/setOpenHotelSearchPreferences';
import type { SetDpInitialSearchPreferencesAndLoading } from '../../packages/setDpInitialSearchPreferencesAndLoading';
import { buildSearchPreferences } from '../model/buildSearchPreferences';
import type { SearchMask } from '../model/searchRecords';
import { SearchProductType } from '../model/searchVocabulary';
import { SearchTrackingEventName } from '../tracking/searchTrackingVocabulary';
import { setOpenDpSearchPreferences } from './setOpenDpSearchPreferences';

// Each results screen starts its search from the preferences in its store, so they are stored before it opens.

const _showFlightResults = (
  setSearchPreferences: SetFlightSearchPreferences,
  searchMask: SearchMask,
): void => {
  setSearchPreferences(buildSearchPreferences(SearchProductType.flight, searchMask));
  FlightFunnelNavigationHelper.navigateToFlightResultsScreen();
};
export const showFlightResults = withDependencies(_showFlightResults, ServiceKeys.SetFlightSearchPreferences);

const _showHotelResults = function showHotelResults(
  setSearchPreferences: SetHotelInitialSearchPreferencesAndLoading,
  analytics: Pick<Analytics, 'log'>,
  searchMask: SearchMask,
): void {
  linkLookups.leaveBehind();
  setSearchPreferences(buildSearchPreferences(SearchProductType.hotel, searchMask));
  HotelFunnelNavigationHelper.navigateToHotelResultsScreen();
  analytics.log(SearchTrackingEventName.HotelSearch);
};
export type ShowHotelResults = (searchMask: SearchMask) => void;
export const showHotelResults: ShowHotelResults = withDependencies(
  atomicAction(_showHotelResults),
  ServiceKeys.SetHotelInitialSearchPreferencesAndLoading,
  ServiceKeys.AnalyticsTrackerApi,
);

export const showHotelOpenResults = atomicAction(function showHotelOpenResults(searchMask: SearchMask): void {
  setOpenHotelSearchPreferences(buildSearchPreferences(SearchProductType.hotel, searchMask));
  HotelFunnelNavigationHelper.navigateToHotelOpenResultsScreen();
});

const _showDpResults = function showDpResults(
  setSearchPreferences: SetDpInitialSearchPreferencesAndLoading,
  analytics: Pick<Analytics, 'log'>,
  searchMask: SearchMask,
): void {
  linkLookups.leaveBehind();
  setSearchPreferences(buildSearchPreferences(SearchProductType.dp, searchMask));
  DpFunnelNavigationHelper.navigateToDpResultsScreen();
  analytics.log(SearchTrackingEventName.DpSearch);
};
export const showDpResults = withDependencies(
  atomicAction(_showDpResults),
  ServiceKeys.SetDpInitialSearchPreferencesAndLoading,
  ServiceKeys.AnalyticsTrackerApi,
);

export const showDpOpenResults = atomicAction(function showDpOpenResults(searchMask: SearchMask): void {
  setOpenDpSearchPreferences(buildSearchPreferences(SearchProductType.dp, searchMask));
  DpFunnelNavigationHelper.navigateToDpOpenResultsScreen();
});
