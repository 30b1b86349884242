import { languageAndCountryHelper } from '../../../../core/config/languageAndCountryHelper';
import { isRecord } from '../../../../core/isRecord';
import { aviqorPriceFormatter } from '../../../../core/services/price/aviqorPriceFormatter';
import { isCurrency } from '../../../../core/services/price/isCurrency';
import type { HotelPoint } from '../../hotelProduct';
import { PromotionType } from '../../promotionType';

export type AdaptHotelPoints = (reply: unknown, isPerNight: boolean) => HotelPoint[];

type PointReply = {
  hid: number;
  lat: number;
  lng: number;
  /** Of the stay. */
  price: number;
  nights?: number;
  flashsale?: boolean;
  selvane?: boolean;
};

const isPoint = (value: unknown): value is PointReply =>
  isRecord(value) &&
  [value.hid, value.lat, value.lng, value.price].every((field) => typeof field === 'number');

const readRecord = (value: unknown) => (isRecord(value) ? value : {});

function getPromotionType({ flashsale, selvane }: PointReply): PromotionType | undefined {
  if (flashsale) {
    return PromotionType.FlashSales;
  }
  return selvane ? PromotionType.Selvane : undefined;
}

/** The hotels of a search beyond those of the reply's own page. */
export const adaptHotelPoints = (
  reply: unknown,
  isPerNight: boolean,
  priceFormatter: Pick<typeof aviqorPriceFormatter, 'formatPriceWithoutDecimals'> = aviqorPriceFormatter,
  languageHelper: Pick<typeof languageAndCountryHelper, 'getLanguage'> = languageAndCountryHelper,
): HotelPoint[] => {
  const { data, points } = readRecord(reply);
  const { products } = readRecord(data);
  const page = Array.isArray(products) ? products.map(readRecord) : [];
  // Points have no currency of their own.
  const currency = page.map(({ rate }) => readRecord(readRecord(rate).price).currency).find(isCurrency);
  if (!Array.isArray(points) || !currency) {
    return [];
  }
  const hotelsOfPage = new Set(page.map((product) => readRecord(product.accomodation).internal_id_hotel));
  const language = languageHelper.getLanguage();
  return points
    .filter(isPoint)
    .filter(({ hid }) => !hotelsOfPage.has(hid))
    .map((point) => {
      const nights = point.nights || 1;
      const amount = isPerNight ? point.price / nights : point.price;
      return {
        hotelId: point.hid,
        lat: point.lat,
        lng: point.lng,
        price: priceFormatter.formatPriceWithoutDecimals(language, currency, amount),
        nights,
        promotionType: getPromotionType(point),
      };
    });
};
