import type { LanguageAndCountryHelper } from '../../../../core/config/languageAndCountryHelper';
import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import type { AviqorPriceFormatter } from '../../../../core/services/price/aviqorPriceFormatter';
import type { AccommodationRatingType } from '../../cards/accommodationRatingType';
import type { HotelPromotion } from '../../cards/hotelCard';
import type { HotelDetailData } from '../../hotelDetailRecords';
import type { HotelProduct } from '../../hotelProduct';
import type { CVProduct } from '../../search/client/cvProduct';

export type AdaptPromotionsFromHotelProduct = (product: HotelProduct) => HotelPromotion[];
export type AdaptHotelDetailFromHotelProduct = (product: HotelProduct) => HotelDetailData;

export const adaptPromotionsFromHotelProduct: AdaptPromotionsFromHotelProduct = withDependencies(
  (
    adaptProduct: (product: HotelProduct) => CVProduct,
    adaptPromotions: (product: CVProduct) => HotelPromotion[],
    product: HotelProduct,
  ) => adaptPromotions(adaptProduct(product)),
  ServiceKeys.AdaptCVProductFromHotel,
  ServiceKeys.AdaptHotelPromotions,
);

export function _adaptHotelDetailFromHotelProduct(
  adaptRatingType: (product: HotelProduct) => AccommodationRatingType | undefined,
  adaptPromotions: AdaptPromotionsFromHotelProduct,
  priceFormatter: Pick<AviqorPriceFormatter, 'formatPriceWithoutDecimals'>,
  languageHelper: Pick<LanguageAndCountryHelper, 'getLanguage'>,
  product: HotelProduct,
): HotelDetailData {
  const { id, accommodation, dates, rate } = product;
  const { currency, price } = rate.price;
  return {
    staticData: {
      id,
      gallery: accommodation.gallery,
      name: accommodation.name,
      stars: accommodation.starsCount,
      rating: {
        rating: accommodation.rating,
        reviewsCount: accommodation.reviewsCount,
        reviewsClass: adaptRatingType(product),
      },
      departureDate: dates.checkin,
      returnDate: dates.checkout,
      nights: dates.nights,
      isVelamaskHotel: rate.flags.velaMaskHotel,
      fallbackPrice: priceFormatter.formatPriceWithoutDecimals(languageHelper.getLanguage(), currency, price),
      promotions: adaptPromotions(product),
    },
  };
}

/** What a result list knows of a hotel, which its page shows at once. */
export const adaptHotelDetailFromHotelProduct: AdaptHotelDetailFromHotelProduct = withDependencies(
  _adaptHotelDetailFromHotelProduct,
  ServiceKeys.AdaptRatingTypeFromHotelProduct,
  ServiceKeys.AdaptPromotionsFromHotelProduct,
  ServiceKeys.PriceFormatter,
  ServiceKeys.LanguageAndCountryHelper,
);
