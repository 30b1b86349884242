import { Attributes } from '../../../core/config/attributes';
import { lazyOverlay } from '../../../navigation/lazyScreen';
import type { MapProps } from '../../../platform/map/mapTypes';

const MapView = lazyOverlay(() => import('../../../platform/map/MapView'));

/** The map of streets. Its code is large and loads with the first use; `CityMap.preload` fetches it ahead. */
export function CityMap(properties: Omit<MapProps, 'mapStyle'>) {
  return <MapView mapStyle={Attributes.mapStyleUrl} {...properties} />;
}
CityMap.preload = MapView.preload;
