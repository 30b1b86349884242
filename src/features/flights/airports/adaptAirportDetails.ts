import type { SearchLocation } from '../../search/model/searchRecords';
import { SearchLocationType } from '../../search/model/searchVocabulary';
import type { LocationDetailsItem } from './locationDetailsService';
import { originDestinationLocationAirportDisplayNameFormatter } from './originDestinationLocationAirportDisplayNameFormatter';

export function adaptAirportDetails(
  item: LocationDetailsItem | undefined,
  formatter = originDestinationLocationAirportDisplayNameFormatter,
): SearchLocation | undefined {
  if (!item) {
    return undefined;
  }
  const { name, code, location, additionalInfo, countryCode } = item;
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
