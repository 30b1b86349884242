import type { SearchLocation } from '../model/searchRecords';
import { SearchLocationType } from '../model/searchVocabulary';

function makeLocation(code: string, type: SearchLocationType): SearchLocation {
  return { code, type, displayTitle: '', displaySubtitle: '', name: '', country: '', city: '', children: [] };
}

/** A widget knows places by their codes alone. */
export class WidgetSearchMaskLocationCreator {
  create(originCode: string, destinationCode: string, destinationType?: string) {
    const type = destinationType === 'tag' ? SearchLocationType.Tag : SearchLocationType.HotelCity;
    return {
      origin: makeLocation(originCode, SearchLocationType.Airports),
      destination: makeLocation(destinationCode, type),
    };
  }
}
