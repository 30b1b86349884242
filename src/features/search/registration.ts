import { type Bound, diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { searchStore } from '../../core/stores/searchStore';
import { addLinkHandler } from '../../navigation/links/dispatchLink';
import {
  adaptHotelSearchPreferencesFromQuery,
  handleHotelSearchDeeplinkEventData,
} from './actions/hotelSearchLink';
import { setMainSearchPreferences } from './actions/searchPreferencesActions';
import { setSearchProductByType } from './actions/searchProductActions';
import { buildSearchPreferences } from './model/buildSearchPreferences';
import { createCloseUrlParametersForSearch } from './model/createCloseUrlParametersForSearch';
import { defaultSearchParametersRetriever } from './model/defaultSearchParametersRetriever';
import { getBpTypeFromProductType } from './model/getBpTypeFromProductType';
import { getEventActionBySubSource } from './model/getEventActionBySubSource';
import { getSanitizedDpSearchPreferences } from './model/getSanitizedDpSearchPreferences';
import { getSanitizedHotelSearchPreferences } from './model/getSanitizedHotelSearchPreferences';
import { getSanitizedSearchPreferences } from './model/getSanitizedSearchPreferences';
import { getSanitizedDepartureDate, getSanitizedReturnDate } from './model/sanitizedDates';
import { travellerHelper } from './model/travellerHelper';
import {
  getBlacklistedLocationTypes,
  getSuggestedLocationsFromRepository,
} from './places/getSuggestedLocationsFromRepository';
import { buildFlexibleDatesParametersForWydex } from './results/buildFlexibleDatesParametersForWydex';
import { showHotelResults } from './results/showNativeResults';
import { showResults } from './results/showResults';
import { searchTrackingHelper } from './tracking/searchTrackingHelper';
import { widgetsDeepLinkHandler } from './widgetLinks/widgetsDeepLinkHandler';

const services = {
  [ServiceKeys.SearchParametersRetriever]: () => defaultSearchParametersRetriever,
  [ServiceKeys.SetMainSearchPreferences]: () => setMainSearchPreferences,
  [ServiceKeys.SetSearchProductByType]: () => setSearchProductByType,
  [ServiceKeys.GetSanitizedDepartureDate]: () => getSanitizedDepartureDate,
  [ServiceKeys.GetSanitizedReturnDate]: () => getSanitizedReturnDate,
  [ServiceKeys.BuildSearchPreferences]: () => buildSearchPreferences,
  [ServiceKeys.GetBpTypeFromProductType]: () => getBpTypeFromProductType,
  [ServiceKeys.BuildFlexibleDatesParametersForWydex]: () => buildFlexibleDatesParametersForWydex,
  [ServiceKeys.GetEventActionBySubSource]: () => getEventActionBySubSource,
  [ServiceKeys.ShowResults]: () => showResults,
  [ServiceKeys.ShowHotelResults]: () => showHotelResults,
  [ServiceKeys.GetSanitizedHotelSearchPreferences]: () => getSanitizedHotelSearchPreferences,
  [ServiceKeys.TravellerHelper]: () => travellerHelper,
  [ServiceKeys.GetSanitizedSearchPreferences]: () => getSanitizedSearchPreferences,
  [ServiceKeys.SearchTrackingHelper]: () => searchTrackingHelper,
  [ServiceKeys.CreateCloseUrlParametersForSearch]: () => createCloseUrlParametersForSearch,
  [ServiceKeys.SearchStore]: () => searchStore,
  [ServiceKeys.GetSanitizedDpSearchPreferences]: () => getSanitizedDpSearchPreferences,
  [ServiceKeys.HandleHotelSearchDeeplinkEventData]: () => handleHotelSearchDeeplinkEventData,
  [ServiceKeys.AdaptHotelSearchPreferencesFromQuery]: () => adaptHotelSearchPreferencesFromQuery,
  [ServiceKeys.GetSuggestedLocationsFromRepository]: () => getSuggestedLocationsFromRepository,
  [ServiceKeys.GetBlacklistedLocationTypes]: () => getBlacklistedLocationTypes,
};

declare module '../../core/di/container' {
  interface ServiceRegistry extends Bound<typeof services> {}
}

diContainer.registerAll(services);
addLinkHandler(() => widgetsDeepLinkHandler);
