import { BusinessProfileType } from '../../../core/config/marketVocabulary';
import { getLocalizedValueFor } from '../../../localization/localize';
import { localizedTranslationRepository } from '../../../localization/localizedTranslationRepository';
import { flightHelper } from '../../flights/offer/flightHelper';
import { adaptCVProductFromHotel } from '../../hotels/cards/adaptCVProductFromHotel';
import { adaptHotelCard } from '../../hotels/cards/adaptHotelCard';
import type { HotelCardModel } from '../../hotels/cards/hotelCard';
import { getHotelCardsConfiguration } from '../../hotels/cards/hotelCardsConfiguration';
import { getHotelCardsDictionary } from '../../hotels/cards/hotelCardsDictionary';
import type { CVProduct } from '../../hotels/search/client/cvProduct';
import type { DpProduct } from '../dpProduct';
import { getDpMarketOptions } from './getDpMarketOptions';

/** The way out alone decides whether a package counts as direct. */
export const adaptCvProductFromDp = ({ hotel, transport }: DpProduct): CVProduct => ({
  ...adaptCVProductFromHotel(hotel),
  transport: transport && { direct: flightHelper.isDirect(transport.outbound.segments) },
});

/** A card for each package, in the same order. */
export function adaptHotelCardsFromDpProducts(
  products?: readonly DpProduct[] | null,
  searchedHotelId?: string,
): HotelCardModel[] {
  if (!products?.length) {
    return [];
  }
  const context = {
    productLabel: getLocalizedValueFor('mobile_app.general.products.dp'),
    taxesIncluded: getDpMarketOptions().taxesIncluded,
    dictionary: getHotelCardsDictionary(),
    configuration: getHotelCardsConfiguration(BusinessProfileType.dp),
    language: localizedTranslationRepository.getCurrentDisplayedLanguageCode(),
    highlightHotelId: searchedHotelId,
  };
  return products.map((product) => adaptHotelCard(adaptCvProductFromDp(product), context));
}
