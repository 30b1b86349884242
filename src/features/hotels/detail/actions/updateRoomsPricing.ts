import { atomicAction } from '../../../../core/di/atomicAction';
import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import type { HotelDetailUuidGenerator } from '../backEnd/hotelDetailUuidGenerator';
import { type PricingTools, priceRooms } from './priceRooms';

export const _updateRoomsPricing = async function getPricing(
  getRoomsPricing: PricingTools['getRoomsPricing'],
  generateIds: HotelDetailUuidGenerator,
  sanitize: PricingTools['sanitize'],
  searchTracking: PricingTools['searchTracking'],
  getTracking: PricingTools['getTracking'],
  store: PricingTools['store'],
): Promise<void> {
  const ids = generateIds();
  await priceRooms(
    { getRoomsPricing, getTracking, searchTracking, sanitize, store },
    { appSearchId: ids.appSearchId, tracksSearch: true, newIds: { afterSuccess: ids, afterFailure: ids } },
  );
};

/** After a change of dates or rooms, which counts as a search of its own. */
export const updateRoomsPricing: () => Promise<void> = withDependencies(
  atomicAction(_updateRoomsPricing),
  ServiceKeys.GetRoomsPricingRepository,
  ServiceKeys.HotelDetailUuidGenerator,
  ServiceKeys.GetSanitizedHotelSearchPreferences,
  ServiceKeys.SearchTrackingHelper,
  ServiceKeys.HotelDetailTrackingHelper,
  ServiceKeys.HotelDetailStore,
);
