import { diContainer } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import { searchStore } from '../../core/stores/searchStore';
import {
  type AdaptHotelSearchPreferencesFromQuery,
  adaptHotelSearchPreferencesFromQuery,
  type HandleHotelSearchDeeplinkEventData,
  handleHotelSearchDeeplinkEventData,
} from './actions/hotelSearchLink';
import { setMainSearchPreferences } from './actions/searchPreferencesActions';
import { setSearchProductByType } from './actions/searchProductActions';
import { buildSearchPreferences } from './model/buildSearchPreferences';
import { createCloseUrlParametersForSearch } from './model/createCloseUrlParametersForSearch';
import {
  defaultSearchParametersRetriever,
  type SearchParametersRetriever,
} from './model/defaultSearchParametersRetriever';
import { getBpTypeFromProductType } from './model/getBpTypeFromProductType';
import { getEventActionBySubSource } from './model/getEventActionBySubSource';
import {
  type GetSanitizedDpSearchPreferences,
  getSanitizedDpSearchPreferences,
} from './model/getSanitizedDpSearchPreferences';
import { getSanitizedHotelSearchPreferences } from './model/getSanitizedHotelSearchPreferences';
import { getSanitizedSearchPreferences } from './model/getSanitizedSearchPreferences';
import { getSanitizedDepartureDate, getSanitizedReturnDate } from './model/sanitizedDates';
import { travellerHelper } from './model/travellerHelper';
import {
  getBlacklistedLocationTypes,
  getSuggestedLocationsFromRepository,
} from './places/getSuggestedLocationsFromRepository';
import { buildFlexibleDatesParametersForWydex } from './results/buildFlexibleDatesParametersForWydex';
import { type ShowHotelResults, showHotelResults } from './results/showNativeResults';
import { type ShowResults, showResults } from './results/showResults';
import { type SearchTrackingHelper, searchTrackingHelper } from './tracking/searchTrackingHelper';

declare module '../../core/di/container' {
  interface ServiceRegistry {
    [ServiceKeys.SearchParametersRetriever]: SearchParametersRetriever;
    [ServiceKeys.SetMainSearchPreferences]: typeof setMainSearchPreferences;
    [ServiceKeys.SetSearchProductByType]: typeof setSearchProductByType;
    [ServiceKeys.GetSanitizedDepartureDate]: typeof getSanitizedDepartureDate;
    [ServiceKeys.GetSanitizedReturnDate]: typeof getSanitizedReturnDate;
    [ServiceKeys.BuildSearchPreferences]: typeof buildSearchPreferences;
    [ServiceKeys.GetBpTypeFromProductType]: typeof getBpTypeFromProductType;
    [ServiceKeys.BuildFlexibleDatesParametersForWydex]: typeof buildFlexibleDatesParametersForWydex;
    [ServiceKeys.GetEventActionBySubSource]: typeof getEventActionBySubSource;
    [ServiceKeys.ShowResults]: ShowResults;
    [ServiceKeys.ShowHotelResults]: ShowHotelResults;
    [ServiceKeys.GetSanitizedHotelSearchPreferences]: typeof getSanitizedHotelSearchPreferences;
    [ServiceKeys.TravellerHelper]: typeof travellerHelper;
    [ServiceKeys.GetSanitizedSearchPreferences]: typeof getSanitizedSearchPreferences;
    [ServiceKeys.SearchTrackingHelper]: SearchTrackingHelper;
    [ServiceKeys.CreateCloseUrlParametersForSearch]: typeof createCloseUrlParametersForSearch;
    [ServiceKeys.SearchStore]: typeof searchStore;
    [ServiceKeys.GetSanitizedDpSearchPreferences]: GetSanitizedDpSearchPreferences;
    [ServiceKeys.HandleHotelSearchDeeplinkEventData]: HandleHotelSearchDeeplinkEventData;
    [ServiceKeys.AdaptHotelSearchPreferencesFromQuery]: AdaptHotelSearchPreferencesFromQuery;
    [ServiceKeys.GetSuggestedLocationsFromRepository]: typeof getSuggestedLocationsFromRepository;
    [ServiceKeys.GetBlacklistedLocationTypes]: typeof getBlacklistedLocationTypes;
  }
}

diContainer.register(ServiceKeys.SearchParametersRetriever, () => defaultSearchParametersRetriever);
diContainer.register(ServiceKeys.SetMainSearchPreferences, () => setMainSearchPreferences);
diContainer.register(ServiceKeys.SetSearchProductByType, () => setSearchProductByType);
diContainer.register(ServiceKeys.GetSanitizedDepartureDate, () => getSanitizedDepartureDate);
diContainer.register(ServiceKeys.GetSanitizedReturnDate, () => getSanitizedReturnDate);
diContainer.register(ServiceKeys.BuildSearchPreferences, () => buildSearchPreferences);
diContainer.register(ServiceKeys.GetBpTypeFromProductType, () => getBpTypeFromProductType);
diContainer.register(
  ServiceKeys.BuildFlexibleDatesParametersForWydex,
  () => buildFlexibleDatesParametersForWydex,
);
diContainer.register(ServiceKeys.GetEventActionBySubSource, () => getEventActionBySubSource);
diContainer.register(ServiceKeys.ShowResults, () => showResults);
diContainer.register(ServiceKeys.ShowHotelResults, () => showHotelResults);
diContainer.register(
  ServiceKeys.GetSanitizedHotelSearchPreferences,
  () => getSanitizedHotelSearchPreferences,
);
diContainer.register(ServiceKeys.TravellerHelper, () => travellerHelper);
diContainer.register(ServiceKeys.GetSanitizedSearchPreferences, () => getSanitizedSearchPreferences);
diContainer.register(ServiceKeys.SearchTrackingHelper, () => searchTrackingHelper);
diContainer.register(ServiceKeys.CreateCloseUrlParametersForSearch, () => createCloseUrlParametersForSearch);
diContainer.register(ServiceKeys.SearchStore, () => searchStore);
diContainer.register(ServiceKeys.GetSanitizedDpSearchPreferences, () => getSanitizedDpSearchPreferences);
diContainer.register(
  ServiceKeys.HandleHotelSearchDeeplinkEventData,
  () => handleHotelSearchDeeplinkEventData,
);
diContainer.register(
  ServiceKeys.AdaptHotelSearchPreferencesFromQuery,
  () => adaptHotelSearchPreferencesFromQuery,
);
diContainer.register(
  ServiceKeys.GetSuggestedLocationsFromRepository,
  () => getSuggestedLocationsFromRepository,
);
diContainer.register(ServiceKeys.GetBlacklistedLocationTypes, () => getBlacklistedLocationTypes);
