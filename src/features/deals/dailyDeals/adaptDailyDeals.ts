import { TargetSizeType } from '../../../core/networking/images/adaptCloudinaryImageToTargetSize';
import { adaptPlaceImageToTargetSize } from '../../../core/networking/images/adaptPlaceImageToTargetSize';
import { getPlaceImagesByPlaceIds } from '../../../core/networking/images/getPlaceImagesByPlaceIds';
import { PlaceIdType } from '../../../core/networking/images/placeImage';
import { unixDateFormatterUtc } from '../../../core/services/dates/dateServices';
import { isDateText } from '../../../core/services/dates/isDateText';
import { aviqorPriceFormatter } from '../../../core/services/price/aviqorPriceFormatter';
import { localizedTranslationRepository } from '../../../localization/localizedTranslationRepository';
import { adaptProductList } from '../../hotels/search/adapters/adaptProductList';
import type { DpProduct } from '../../packages/dpProduct';
import { SearchLocationType } from '../../search/model/searchVocabulary';
import type { DailyDeal } from '../dailyDeal';
import { getDefaultDailyDealsMaxOffersConfiguration } from './dailyDealsConfiguration';

/**
 * The first products that can be read, in their order, with pictures of their cities. Fails when there is none, and when
 * the pictures can't be asked for.
 */
export async function adaptDPProductsToDailyDeals(
  products: readonly DpProduct[],
  addImages = adaptDailyDealsImages,
): Promise<DailyDeal[]> {
  const language = localizedTranslationRepository.getCurrentDisplayedLanguageCode();
  const adapt = (product: DpProduct) => adaptDailyDeal(product, language);
  const deals = adaptProductList(products, adapt, 'adaptDailyDeals') ?? [];
  const shown = deals.slice(0, getDefaultDailyDealsMaxOffersConfiguration());
  return shown.length > 0 ? addImages(shown) : [];
}

function adaptDailyDeal({ hotel }: DpProduct, language: string): DailyDeal {
  const { geo, dates, rate } = hotel;
  const { price, currency } = rate.price;
  if (!isDateText(dates.dateFrom) || !isDateText(dates.dateTo)) {
    throw new Error('A deal without its days');
  }
  return {
    destination: {
      displayTitle: geo.cityName,
      displaySubtitle: geo.cityDisplayName,
      name: geo.cityName,
      // Fails without an id: a tap would search nowhere.
      code: geo.cityId.toString(),
      country: geo.countryName,
      city: geo.cityName,
      type: SearchLocationType.HotelCity,
      children: [],
    },
    price,
    currency,
    priceFormatted: aviqorPriceFormatter.formatPriceWithoutDecimals(language, currency, price),
    nights: dates.nights,
    dateFrom: dates.dateFrom,
    dateTo: dates.dateTo,
    monthFormatted: unixDateFormatterUtc.formatToFullMonth(dates.dateFrom),
    productTypeKey: 'mobile_app.general.products.dp',
  };
}

export async function adaptDailyDealsImages(
  deals: readonly DailyDeal[],
  getImages = getPlaceImagesByPlaceIds,
  adaptImage = adaptPlaceImageToTargetSize,
): Promise<DailyDeal[]> {
  const cityIds = deals.map(({ destination }) => Number(destination.code));
  const images = await getImages(cityIds.map((value) => ({ type: PlaceIdType.CityId, value })));
  if (!images) {
    throw new Error('No pictures of the cities');
  }
  return deals.map((deal, index) => {
    const image = images.find(({ id }) => Number(id.value) === cityIds[index]);
    return { ...deal, image: image && adaptImage(image, TargetSizeType.LONG_HEADER) };
  });
}
