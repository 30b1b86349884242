import {
  EcoCloudinaryConfiguration,
  TargetSizeType,
} from '../../../../core/networking/images/adaptCloudinaryImageToTargetSize';
import { adaptPlaceImageToTargetSize } from '../../../../core/networking/images/adaptPlaceImageToTargetSize';
import { getPlaceImagesByPlaceIds } from '../../../../core/networking/images/getPlaceImagesByPlaceIds';
import { PlaceIdType } from '../../../../core/networking/images/placeImage';
import type { HotelProduct } from '../../hotelProduct';

/** Gives every item the picture of its city. When the pictures can't be loaded, the items stay as they are. */
export async function adaptImages<Item>(
  items: readonly Item[],
  getCityId: (item: Item) => number | string,
  attach: (item: Item, image: string | undefined) => Item,
  getImages = getPlaceImagesByPlaceIds,
  adaptSize = adaptPlaceImageToTargetSize,
): Promise<Item[]> {
  const images = await getImages(
    items.map((item) => ({ type: PlaceIdType.CityId, value: Number(getCityId(item)) })),
  );
  if (!images) {
    return [...items];
  }
  return items.map((item) => {
    const image = images.find(({ id }) => Number(id.value) === Number(getCityId(item)));
    return attach(item, adaptSize(image, TargetSizeType.CARD, EcoCloudinaryConfiguration));
  });
}

/** A city without a picture shows none, instead of one of its hotels. */
export const withCityImage = (product: HotelProduct, image = ''): HotelProduct => ({
  ...product,
  accommodation: { ...product.accommodation, gallery: [image] },
});

export type AdaptHotelOpenSearchImages = (products: readonly HotelProduct[]) => Promise<HotelProduct[]>;

/** For lists of destinations, where each product stands for its city. */
export const adaptHotelOpenSearchImages: AdaptHotelOpenSearchImages = (products) =>
  adaptImages(products, ({ geo }) => geo.cityId, withCityImage);
