import { atomicAction } from '../../../../core/di/atomicAction';
import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import { Resource } from '../../../../core/resource';
import type { HotelResultsState } from '../../../../core/stores/hotelStore';
import { HotelFunnelNavigationHelper } from '../../../../navigation/helpers/hotelFunnelNavigationHelper';
import { divideForMap } from '../adapters/divideForMap';
import { getProductsCenterCoordinates, getProductsMapBounds } from '../adapters/productGeometry';
import type { SetHotelMapInitialState } from './hotelStateSetters';

export const _showHotelMap = function showHotelMap(
  setInitialState: SetHotelMapInitialState,
  { productsResource, searchOptions, ...results }: HotelResultsState,
): void {
  const { products, points } = productsResource.data ?? {};
  const map = divideForMap(products ?? [], points ?? [], (product) => product);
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

type ShowHotelMap = (results: HotelResultsState) => void;

/** Opens the map with the hotels of the results. */
export const showHotelMap: ShowHotelMap = withDependencies(
  atomicAction(_showHotelMap),
  ServiceKeys.SetHotelMapInitialState,
);
