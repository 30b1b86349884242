import { languageAndPlatformBusinessProfileRetriever } from '../../../../core/config/languageAndPlatformBusinessProfileRetriever';
import { BusinessProfileType } from '../../../../core/config/marketVocabulary';
import type { HotelSearchOptions } from '../../../../core/stores/searchDefaults';
import { localizedTranslationRepository } from '../../../../localization/localizedTranslationRepository';
import { HotelSearchType } from '../../../search/model/hotelSearchType';
import type { HotelSearchPreferences } from '../../../search/model/searchRecords';
import { SearchLocationType, SearchProductType } from '../../../search/model/searchVocabulary';
import { buildSearchDatesParameters } from '../../../search/results/buildSearchDatesParameters';
import { wyDexTravellersSearchParametersBuilder } from '../../../search/results/wyDexTravellersSearchParametersBuilder';
import { getHotelSearchType } from '../../getHotelSearchType';
import type { GetSearchQuery } from '../liveSearch/liveSearchReply';
import { DestinationGroupTypes } from '../liveSearch/liveSearchVocabulary';
import { adaptDestination, adaptLeisure } from './adaptDestination';
import { adaptHotelSelectedFilters } from './adaptSelectedFilters';
import { adaptWydexTravellersSearchParameters } from './adaptWydexTravellersSearchParameters';
import { buildFlexibleDatesParametersForHostrove } from './buildFlexibleDatesParametersForHostrove';
import { getHotelMarketOptions } from './getHotelMarketOptions';
import { getHotelSearchFilterCoordinatesQueryParameter } from './getHotelSearchFilterCoordinatesQueryParameter';
import { getSearchUserId } from './getSearchUserId';
import { toSearchQuery } from './searchQuery';

export type GetHotelSearchQueryParameters = GetSearchQuery<HotelSearchPreferences, HotelSearchOptions>;

const collaborators = {
  getUserId: getSearchUserId,
  getMarketOptions: getHotelMarketOptions,
  businessProfileRetriever: languageAndPlatformBusinessProfileRetriever as Pick<
    typeof languageAndPlatformBusinessProfileRetriever,
    'getBusinessProfile'
  >,
  translations: localizedTranslationRepository as Pick<
    typeof localizedTranslationRepository,
    'getCurrentDisplayedLanguageCode'
  >,
};

/** The whole hotel search in the terms of the back end. */
export async function getHotelSearchQueryParameters(
  { destinationCity: destination, regularDates, ...preferences }: HotelSearchPreferences,
  options: HotelSearchOptions,
  {
    getUserId,
    getMarketOptions,
    businessProfileRetriever,
    translations,
  }: typeof collaborators = collaborators,
): ReturnType<GetHotelSearchQueryParameters> {
  const { mapBounds, limit, highlightHotelId } = options.mapOptions;
  const { currency, taxesIncluded } = getMarketOptions();
  const isOpenSearch = getHotelSearchType(destination?.type) === HotelSearchType.OpenSearch;
  const [dateFrom, dateTo] = buildSearchDatesParameters(
    SearchProductType.hotel,
    { ...preferences, ...regularDates },
    '',
    buildFlexibleDatesParametersForHostrove,
  );
  const { adults, childrenAges } = adaptWydexTravellersSearchParameters(
    wyDexTravellersSearchParametersBuilder(preferences.rooms),
  );
  return toSearchQuery([
    ['destination', adaptDestination(destination)],
    ['leisure', adaptLeisure(destination)],
    ['datefrom', dateFrom],
    ['dateto', dateTo],
    ['adults', adults],
    ['ch_ages', childrenAges],
    ['lang', translations.getCurrentDisplayedLanguageCode()],
    ['crn', currency],
    ['bp', businessProfileRetriever.getBusinessProfile(BusinessProfileType.hotel)],
    ['stateful', true],
    ['enable_alternative_dates', destination?.hotelId ? true : undefined],
    ['user_is_authorized', options.isUserAuthorized],
    ['user_id', await getUserId()],
    ['is_map_search', Boolean(mapBounds)],
    ['filter_coordinates', getHotelSearchFilterCoordinatesQueryParameter(mapBounds)],
    ['limit', limit || undefined],
    ['highlight_hotel_id', highlightHotelId || undefined],
    ['mobile_rates', true],
    ['incl_taxes', taxesIncluded || undefined],
    ['nocontent', isOpenSearch || undefined],
    ['group', options.group || undefined],
    ['group', isOpenSearch ? DestinationGroupTypes.UniqueTagsAndCityId : undefined],
    ['highlight_hotel_id', destination?.type === SearchLocationType.Hotel ? destination.hotelId : undefined],
    ...Object.entries(adaptHotelSelectedFilters(options)),
  ]);
}
