import { useRef } from 'react';
import type { MapBounds } from '../../../core/stores/searchDefaults';
import type { Bounds } from '../../../platform/map/mapTypes';
import { toMapBounds } from './mapGeometry';

/**
 * Tells when the traveller has moved the map to another place. The opening view, and one that frames new hotels, show
 * what was searched already.
 */
export function useMapIdle(onMove: (visible: MapBounds) => void) {
  const last = useRef<Bounds | undefined>(undefined);
  return (visible: Bounds, isTravellersMove: boolean): void => {
    const isNew = visible.some((side, index) => side !== last.current?.[index]);
    last.current = visible;
    if (isNew && isTravellersMove) {
      onMove(toMapBounds(visible));
    }
  };
}
