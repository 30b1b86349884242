import { aviqorPriceFormatter } from '../../../core/services/price/aviqorPriceFormatter';
import { localizedTranslationRepository } from '../../../localization/localizedTranslationRepository';
import type { HotelCardModel } from '../cards/hotelCard';
import { getHotelMarketOptions } from '../search/query/getHotelMarketOptions';

let cards: readonly HotelCardModel[] | undefined;

/**
 * Cards that nobody sees, for the list below the placeholders. The first card takes much longer than all later ones: its
 * code has to be read, its styles and number formats have to be made. A search gives the time for that. There are as many
 * as are in view at first, which then become the hotels that were found.
 */
export function getRehearsalCards(): readonly HotelCardModel[] {
  const price = () =>
    aviqorPriceFormatter.formatPriceWithoutDecimals(
      localizedTranslationRepository.getCurrentDisplayedLanguageCode(),
      getHotelMarketOptions().currency ?? 'EUR',
      0,
    );
  cards ??= [createCard(0, price()), createCard(1, price())];
  return cards;
}

const createCard = (productId: number, price: string): HotelCardModel => ({
  productId,
  productLabel: '',
  accommodation: {
    location: '',
    name: '',
    gallery: [],
    accNights: 1,
    hotelId: 0,
    latitude: 0,
    longitude: 0,
  },
  promotions: [],
  usp: [],
  lengthOfStay: '',
  hasLondonEye: false,
  rating: { hotelReviewTitle: '', hotelReviewClass: 'good', hotelRating: 0, hotelReviewCount: 0, stars: 1 },
  priceDetails: {
    isPerPerson: false,
    age: 0,
    price,
    priceBeforeDiscount: price,
    priceTotal: price,
    priceBeforeDiscountTotal: price,
    areTaxesIncluded: true,
  },
  highlight: false,
  alternativeDates: [],
  internalIdCity: 0,
});
