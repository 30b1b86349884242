import { HotelSearchType } from '../search/model/hotelSearchType';
import { SearchLocationType } from '../search/model/searchVocabulary';

/** Themes and whole countries are searched for destinations first. */
export function getHotelSearchType(destinationType?: SearchLocationType): HotelSearchType {
  return destinationType === SearchLocationType.SpecialDestination ||
    destinationType === SearchLocationType.Country
    ? HotelSearchType.OpenSearch
    : HotelSearchType.Regular;
}
