import type { SearchMask } from '../model/searchRecords';
import { SearchProductType } from '../model/searchVocabulary';

/** Where a search leads, in one line. A place without a city is told by its title. */
export function getOriginDestinationDisplay(
  { origin, destination }: Pick<SearchMask, 'origin' | 'destination'>,
  productType: SearchProductType,
): string | undefined {
  const originCity = origin?.city || origin?.displayTitle;
  const destinationCity = destination?.city || destination?.displayTitle;
  const join = (...places: (string | undefined)[]) => places.filter(Boolean).join(' - ');
  switch (productType) {
    case SearchProductType.hotel:
      return destination?.displayTitle;
    case SearchProductType.flight:
      return join(originCity, destinationCity);
    case SearchProductType.dp:
      return join(originCity, destination?.displayTitle);
    default:
      return undefined;
  }
}
