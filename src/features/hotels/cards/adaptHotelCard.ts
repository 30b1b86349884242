import type { CVProduct } from '../search/client/cvProduct';
import { adaptHotelAlternativeDates } from './adaptHotelAlternativeDates';
import { adaptHotelPriceDetails } from './adaptHotelPriceDetails';
import { adaptHotelPromotions } from './adaptHotelPromotions';
import { adaptHotelRating } from './adaptHotelRating';
import { adaptHotelUsp } from './adaptHotelUsp';
import { getCVAccommodationType } from './getAccommodationType';
import type { HotelCardModel } from './hotelCard';
import type { HotelCardsConfiguration } from './hotelCardsConfiguration';
import type { HotelCardsDictionary } from './hotelCardsDictionary';
import { USPType } from './uspType';

/** What all cards of a list share. Each part costs more than a card, so it is made once for a list. */
export type HotelCardsContext = {
  productLabel: string;
  /** The market's prices include taxes. */
  taxesIncluded: boolean;
  dictionary: HotelCardsDictionary;
  configuration: HotelCardsConfiguration;
  language: string;
  /** The hotel that the traveller searched for by name. */
  highlightHotelId?: string;
};

export function adaptHotelCard(product: CVProduct, context: HotelCardsContext): HotelCardModel {
  const { accommodation, dates, geo, promotions } = product;
  const { configuration, dictionary, language } = context;
  const usps = adaptHotelUsp(product, dictionary, configuration);
  const isStay = ({ type }: { type: USPType }) => type === USPType.LengthOfStay;
  return {
    productId: accommodation.hotelId,
    productLabel: context.productLabel,
    accommodation: {
      location: getCVAccommodationType(product, dictionary),
      name: accommodation.name,
      gallery: accommodation.gallery,
      accNights: dates.accNights ?? 1,
      hotelId: accommodation.hotelId,
      latitude: accommodation.latitude,
      longitude: accommodation.longitude,
    },
    promotions: adaptHotelPromotions(product),
    usp: usps.filter((usp) => !isStay(usp)),
    lengthOfStay: usps.find(isStay)?.text ?? '',
    hasLondonEye: Boolean(promotions.londonEye),
    rating: adaptHotelRating(product, dictionary),
    priceDetails: adaptHotelPriceDetails(product, language, context.taxesIncluded),
    soldOut: dates.soldOut,
    highlight: String(accommodation.hotelId) === context.highlightHotelId,
    alternativeDates: adaptHotelAlternativeDates(product, language),
    internalIdCity: geo.internalIdCity,
  };
}
