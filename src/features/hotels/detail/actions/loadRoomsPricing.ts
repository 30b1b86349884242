import { atomicAction } from '../../../../core/di/atomicAction';
import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import type { UUIDGenerator } from '../../../../core/services/tools/uuidGenerator';
import { type PricingTools, priceRooms } from './priceRooms';

export type LoadRoomsPricing = (tracksSearch?: boolean) => Promise<void>;

// Both pricings of the page report their faults under one name.
export const _loadRoomsPricing = async function getPricing(
  getRoomsPricing: PricingTools['getRoomsPricing'],
  uuidGenerator: Pick<UUIDGenerator, 'generate'>,
  getTracking: PricingTools['getTracking'],
  searchTracking: PricingTools['searchTracking'],
  sanitize: PricingTools['sanitize'],
  store: PricingTools['store'],
  tracksSearch = false,
): Promise<void> {
  const productDetailKey = uuidGenerator.generate();
  const productDetailRoomKey = uuidGenerator.generate();
  await priceRooms(
    { getRoomsPricing, getTracking, searchTracking, sanitize, store },
    {
      appSearchId: store.getState().trackingIds.appSearchId,
      tracksSearch,
      newIds: { afterSuccess: { productDetailKey, productDetailRoomKey }, afterFailure: {} },
    },
  );
};

/** For the search that the page was opened with, also when its prices are too old or could not be loaded. */
export const loadRoomsPricing: LoadRoomsPricing = withDependencies(
  atomicAction(_loadRoomsPricing),
  ServiceKeys.GetRoomsPricingRepository,
  ServiceKeys.UUIDGenerator,
  ServiceKeys.HotelDetailTrackingHelper,
  ServiceKeys.SearchTrackingHelper,
  ServiceKeys.GetSanitizedHotelSearchPreferences,
  ServiceKeys.HotelDetailStore,
);
