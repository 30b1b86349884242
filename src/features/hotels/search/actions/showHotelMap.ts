import { languageAndCountryHelper } from '../../../../core/config/languageAndCountryHelper';
import { atomicAction } from '../../../../core/di/atomicAction';
import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import { Resource } from '../../../../core/resource';
import { aviqorPriceFormatter } from '../../../../core/services/price/aviqorPriceFormatter';
import type { HotelResultsState } from '../../../../core/stores/hotelStore';
import { HotelFunnelNavigationHelper } from '../../hotelFunnelNavigationHelper';
import type { HotelPoint, HotelProduct } from '../../hotelProduct';
import { getProductsCenterCoordinates, getProductsMapBounds } from '../adapters/productGeometry';
import type { CleanOngoingRequests } from './cleanOngoingHotelRequests';
import type { SetHotelMapInitialState } from './hotelStateSetters';

const MARKERS = 20;

const isSecret = ({ rate }: HotelProduct) => rate.flags.velaMaskHotel;

const toPoint = ({ id, accommodation, dates, rate }: HotelProduct): HotelPoint => ({
  hotelId: id,
  lat: accommodation.latitude,
  lng: accommodation.longitude,
  price: aviqorPriceFormatter.formatPriceWithoutDecimals(
    languageAndCountryHelper.getLanguage(),
    rate.price.currency,
    rate.price.price,
  ),
  nights: dates.accNights,
});

/**
 * Divides what a list holds for its map: the first hotels get a marker with their price, all others a dot. The points of
 * a list are those beyond its last page, and so may name hotels of earlier pages. Secret hotels show on no map.
 */
export function divideForMap<Product>(
  products: readonly Product[],
  points: readonly HotelPoint[],
  getHotel: (product: Product) => HotelProduct,
): { products: Product[]; points: HotelPoint[] } {
  const shown = products.filter((product) => !isSecret(getHotel(product)));
  const held = new Set(products.map((product) => getHotel(product).id));
  return {
    products: shown.slice(0, MARKERS),
    points: [
      ...shown.slice(MARKERS).map((product) => toPoint(getHotel(product))),
      ...points.filter(({ hotelId }) => !held.has(hotelId)),
    ],
  };
}

export const _showHotelMap = function showHotelMap(
  cleanUp: CleanOngoingRequests,
  setInitialState: SetHotelMapInitialState,
  { productsResource, searchOptions, ...results }: HotelResultsState,
): void {
  const { products, points } = productsResource.data ?? {};
  const map = divideForMap(products ?? [], points ?? [], (product) => product);
  // A late answer to the map before would overwrite this one.
  cleanUp();
  setInitialState({
    productsResource: new Resource(map),
    availableFilters: results.availableFilters,
    searchOptions: { ...searchOptions, pagination: { ...searchOptions.pagination, offset: 0 } },
    searchPreferences: results.searchPreferences,
    trackingFields: results.trackingFields,
    cityCenterCoordinates: getProductsCenterCoordinates(map.products),
    mapBounds: getProductsMapBounds(map.products),
  });
  HotelFunnelNavigationHelper.navigateToHotelMapScreen();
};

export type ShowHotelMap = (results: HotelResultsState) => void;

/** Opens the map with the hotels of the results. */
export const showHotelMap: ShowHotelMap = withDependencies(
  atomicAction(_showHotelMap),
  ServiceKeys.CleanOngoingHotelMapRequests,
  ServiceKeys.SetHotelMapInitialState,
);
