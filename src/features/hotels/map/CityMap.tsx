import { useState } from 'react';
import { Attributes } from '../../../core/config/attributes';
import { getLocalizedValueFor } from '../../../localization/localize';
import { lazyOverlay } from '../../../navigation/lazyScreen';
import type { MapProps } from '../../../platform/map/mapTypes';
import { MotionErrorScreen } from '../../../ui/components/states/MotionErrorScreen';

const MapView = lazyOverlay(() => import('../../../platform/map/MapView'));

/** The map of streets. Its code is large and loads with the first use; `CityMap.preload` fetches it ahead. */
export function CityMap(properties: Omit<MapProps, 'mapStyle' | 'onFailure'>) {
  const [hasFailed, setHasFailed] = useState(false);
  return hasFailed ? (
    <MotionErrorScreen
      source="error"
      loop={false}
      title={getLocalizedValueFor('mobile_app.general.error.retry.title')}
      body={getLocalizedValueFor('mobile_app.general.error.retry.body')}
      ctaTitleKey="mobile_app.general.error.retry.cta"
      onPress={() => setHasFailed(false)}
    />
  ) : (
    <MapView mapStyle={Attributes.mapStyleUrl} onFailure={() => setHasFailed(true)} {...properties} />
  );
}
CityMap.preload = MapView.preload;
