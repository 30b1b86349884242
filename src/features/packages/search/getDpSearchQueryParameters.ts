import { languageAndPlatformBusinessProfileRetriever } from '../../../core/config/languageAndPlatformBusinessProfileRetriever';
import { BusinessProfileType } from '../../../core/config/marketVocabulary';
import type { DpSearchOptions } from '../../../core/stores/searchDefaults';
import { localizedTranslationRepository } from '../../../localization/localizedTranslationRepository';
import { FlightClass } from '../../flights/flightClass';
import { getHotelSearchType } from '../../hotels/getHotelSearchType';
import type { GetSearchQuery } from '../../hotels/search/liveSearch/liveSearchReply';
import { DestinationGroupTypes } from '../../hotels/search/liveSearch/liveSearchVocabulary';
import {
  adaptDestination as adaptSearchedDestination,
  adaptLeisure as adaptSearchedLeisure,
} from '../../hotels/search/query/adaptDestination';
import { adaptDpSelectedFilters } from '../../hotels/search/query/adaptSelectedFilters';
import { adaptWydexTravellersSearchParameters } from '../../hotels/search/query/adaptWydexTravellersSearchParameters';
import { buildFlexibleDatesParametersForHostrove } from '../../hotels/search/query/buildFlexibleDatesParametersForHostrove';
import { getHotelSearchFilterCoordinatesQueryParameter } from '../../hotels/search/query/getHotelSearchFilterCoordinatesQueryParameter';
import { getSearchUserId } from '../../hotels/search/query/getSearchUserId';
import { toSearchQuery } from '../../hotels/search/query/searchQuery';
import { getSanitizedDpSearchPreferences } from '../../search/model/getSanitizedDpSearchPreferences';
import { HotelSearchType } from '../../search/model/hotelSearchType';
import type { DpSearchPreferences } from '../../search/model/searchRecords';
import { SearchLocationType, SearchProductType } from '../../search/model/searchVocabulary';
import { buildSearchDatesParameters } from '../../search/results/buildSearchDatesParameters';
import { wyDexTravellersSearchParametersBuilder } from '../../search/results/wyDexTravellersSearchParametersBuilder';
import { getDpMarketOptions } from './getDpMarketOptions';

export type GetDpSearchQueryParameters = GetSearchQuery<DpSearchPreferences, DpSearchOptions>;

/** The whole package search in the terms of the back end. Searches for deals replace steps of it. */
export async function getDpSearchQueryParameters(
  preferences: DpSearchPreferences,
  options: DpSearchOptions,
  adaptFilters = adaptDpSelectedFilters,
  adaptDestination: typeof adaptSearchedDestination = adaptSearchedDestination,
  adaptLeisure = adaptSearchedLeisure,
  buildDates = buildSearchDatesParameters,
): ReturnType<GetDpSearchQueryParameters> {
  const { origin, destinationCity: destination, rooms, flightClass } = preferences;
  const { mapBounds, limit, highlightHotelId } = options.mapOptions;
  const isOpenSearch = getHotelSearchType(destination?.type) === HotelSearchType.OpenSearch;
  const [dateFrom, dateTo] = buildDates(
    SearchProductType.dp,
    getSanitizedDpSearchPreferences(preferences),
    '',
    buildFlexibleDatesParametersForHostrove,
  );
  const { adults, childrenAges } = adaptWydexTravellersSearchParameters(
    wyDexTravellersSearchParametersBuilder(rooms),
  );
  return toSearchQuery([
    ['origin', origin?.code],
    ['destination', adaptDestination(destination)],
    ['leisure', adaptLeisure(destination)],
    ['datefrom', dateFrom],
    ['dateto', dateTo || undefined],
    ['adults', adults],
    ['ch_ages', childrenAges],
    ['flight_class', flightClass === FlightClass.Any ? undefined : flightClass],
    ['lang', localizedTranslationRepository.getCurrentDisplayedLanguageCode()],
    ['nocontent', isOpenSearch || undefined],
    ['group', options.group || undefined],
    ['group', isOpenSearch ? DestinationGroupTypes.UniqueTagsAndCityId : undefined],
    ['crn', getDpMarketOptions().currency],
    ['bp', languageAndPlatformBusinessProfileRetriever.getBusinessProfile(BusinessProfileType.dp)],
    ['stateful', true],
    ['enable_alternative_dates', destination?.hotelId ? true : undefined],
    ['limit', limit || undefined],
    ['highlight_hotel_id', highlightHotelId || undefined],
    ['user_is_authorized', options.isUserAuthorized],
    ['user_id', await getSearchUserId()],
    ['is_map_search', Boolean(mapBounds)],
    ['filter_coordinates', getHotelSearchFilterCoordinatesQueryParameter(mapBounds)],
    ['highlight_hotel_id', destination?.type === SearchLocationType.Hotel ? destination.hotelId : undefined],
    ['mobile_rates', true],
    ...Object.entries(adaptFilters(options)),
  ]);
}
