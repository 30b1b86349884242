import { BusinessProfileType } from '../../../core/config/marketVocabulary';
import { getLocalizedValueFor } from '../../../localization/localize';
import { localizedTranslationRepository } from '../../../localization/localizedTranslationRepository';
import type { HotelProduct } from '../hotelProduct';
import { getHotelMarketOptions } from '../search/query/getHotelMarketOptions';
import { adaptCVProductFromHotel } from './adaptCVProductFromHotel';
import { adaptHotelCard, type HotelCardsContext } from './adaptHotelCard';
import type { HotelCardModel } from './hotelCard';
import { getHotelCardsConfiguration } from './hotelCardsConfiguration';
import { getHotelCardsDictionary } from './hotelCardsDictionary';

const getHotelCardsContext = (highlightHotelId?: string): HotelCardsContext => ({
  productLabel: getLocalizedValueFor('mobile_app.general.products.hotel'),
  taxesIncluded: getHotelMarketOptions().taxesIncluded,
  dictionary: getHotelCardsDictionary(),
  configuration: getHotelCardsConfiguration(BusinessProfileType.hotel),
  language: localizedTranslationRepository.getCurrentDisplayedLanguageCode(),
  highlightHotelId,
});

/** A card for each hotel, in the same order. */
export function adaptHotelCardsFromHotelProducts(
  products?: readonly HotelProduct[] | null,
  highlightHotelId?: string,
): HotelCardModel[] {
  if (!products?.length) {
    return [];
  }
  const context = getHotelCardsContext(highlightHotelId);
  return products.map((product) => adaptHotelCard(adaptCVProductFromHotel(product), context));
}
