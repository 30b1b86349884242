import type { SearchLocation } from '../../search/model/searchRecords';
import { SearchLocationType } from '../../search/model/searchVocabulary';
import type { LocationDetailsItem } from './locationDetailsService';

/** "Rome (FCO) - Fiumicino", also in the place picker. */
export const originDestinationLocationAirportDisplayNameFormatter = {
  format: (city: string, code: string, name: string) => `${city} (${code})${name && ` - ${name}`}`,
};

export function adaptAirportDetails(
  { name, code, location, additionalInfo, countryCode }: LocationDetailsItem,
  formatter = originDestinationLocationAirportDisplayNameFormatter,
): SearchLocation {
  return {
    displayTitle: formatter.format(location, code, name),
    displaySubtitle: additionalInfo,
    name,
    code,
    country: countryCode,
    city: location,
    type: SearchLocationType.Airports,
    children: [],
  };
}
