/*
 * Loads the facts of the shown hotel that the static data lack, and offers a reset of the page's
 * resources. The load takes the id and dates from the static data in the store, marks the hotel as
 * loading and stores both parts together when the answer comes.
 */
import { askFor } from '../../../../core/askFor';
import { atomicAction } from '../../../../core/di/atomicAction';
import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import { Resource } from '../../../../core/resource';
import type { hotelDetailStore } from '../../../../core/stores/hotelDetailStore';
import type { HotelDetailAccommodationRepository } from '../backEnd/accommodation';
import { HotelDetailRequestId } from '../backEnd/hotelDetailRequests';
import { accommodationRuns } from './pricingRuns';

type DetailStore = Pick<typeof hotelDetailStore, 'getState' | 'setState'>;

export const _loadHotelDynamicData = async function loadHotelDynamicData(
  getAccommodation: HotelDetailAccommodationRepository,
  store: DetailStore,
): Promise<void> {
  const { hotelDetail } = store.getState();
  // The static data must be in the store first; without them there is no id to ask for, and the
  // call ends quietly.
  if (!hotelDetail.data) {
    return;
  }
  const { staticData } = hotelDetail.data;
  // Each load begins a run; cleanOngoingAccommodationRequest begins another to outdate it.
  const isCurrent = accommodationRuns.begin();
  const loading = hotelDetail.load();
  store.setState({ hotelDetail: loading });
  const dynamicData = await askFor(
    store,
    isCurrent,
    () =>
      getAccommodation(
        staticData.id,
        staticData.departureDate,
        staticData.returnDate,
        HotelDetailRequestId.Accommodation,
      ),
    (failure) => ({ hotelDetail: loading.failure(failure) }),
  );
  // Without a result there is nothing to complete, and the success is not written.
  if (dynamicData) {
    store.setState({ hotelDetail: loading.success({ staticData, dynamicData }) });
  }
};

/** Completes what the result list knew of the hotel: address, facilities, times, all pictures. */
export const loadHotelDynamicData: () => Promise<void> = withDependencies(
  atomicAction(_loadHotelDynamicData),
  ServiceKeys.HotelDetailAccommodationRepository,
  ServiceKeys.HotelDetailStore,
);

/** The stay, the ids and the last chosen room stay. */
export const resetHotelDetailResource: () => void = withDependencies(
  atomicAction(function resetHotelDetailResource(store: DetailStore): void {
    // Both go in one update, so no subscriber sees the rooms of a hotel that is already gone.
    store.setState({ hotelDetail: new Resource(), rooms: new Resource() });
  }),
  ServiceKeys.HotelDetailStore,
);
