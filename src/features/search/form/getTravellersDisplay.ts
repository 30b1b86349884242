import { getLocalizedValueFor } from '../../../localization/localize';
import { lowerCaseInSentence } from '../../../localization/lowerCaseInSentence';
import type { TranslationKey } from '../../../localization/translationKey';
import type { TravellersRoom } from '../model/searchRecords';
import { SearchProductType } from '../model/searchVocabulary';
import { travellerHelper } from '../model/travellerHelper';

const countOf = (count: number, one: TranslationKey, many: TranslationKey) =>
  `${count} ${getLocalizedValueFor(count > 1 ? many : one)}`;

/** Who travels, in words. Flights know one group of travellers; the other products count rooms. */
export function getTravellersDisplay(
  productType: SearchProductType,
  rooms?: readonly TravellersRoom[],
): string | undefined {
  const [room] = rooms ?? [];
  if (!rooms || !room) {
    return undefined;
  }
  if (productType === SearchProductType.flight) {
    const adults = countOf(
      room.adultsNumber,
      'flights_app.hotel.search_form.adult',
      'flights_app.hotel.search_form.adults',
    );
    const children = countOf(
      room.children.length,
      'flights_app.hotel.search_form.child',
      'flights_app.hotel.search_form.children',
    );
    return room.children.length > 0 ? `${adults}, ${children}` : adults;
  }
  const travellers = countOf(
    travellerHelper.getTotalNumber(rooms),
    'mobile_app.general.traveller',
    'mobile_app.search.travellers',
  );
  return lowerCaseInSentence(
    `${travellers}, ${countOf(rooms.length, 'mobile_app.search.room', 'mobile_app.search.rooms')}`,
  );
}
