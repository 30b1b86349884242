import type { MapBounds } from '../../../../core/stores/searchDefaults';

/** North, west, south, east. */
export const getHotelSearchFilterCoordinatesQueryParameter = (bounds?: MapBounds): string | undefined =>
  bounds && [bounds.ne.latitude, bounds.sw.longitude, bounds.sw.latitude, bounds.ne.longitude].join(',');
