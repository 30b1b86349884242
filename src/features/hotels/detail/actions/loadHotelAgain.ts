import { atomicAction } from '../../../../core/di/atomicAction';
import { hotelDetailStore } from '../../../../core/stores/hotelDetailStore';
import { HotelDetailRoomPricingError } from '../backEnd/hotelDetailRequests';
import { loadHotelDynamicData } from './hotelDynamicData';
import { loadRoomsPricing } from './loadRoomsPricing';

/** Another try for all that the page lacks: without a connection both its facts and its prices have failed. */
export const loadHotelAgain = atomicAction(function loadHotelAgain(tracksSearch: boolean): void {
  const { hotelDetail, rooms } = hotelDetailStore.getState();
  if (hotelDetail.hasError()) {
    void loadHotelDynamicData();
  }
  if (rooms.error === HotelDetailRoomPricingError.Generic) {
    void loadRoomsPricing(tracksSearch);
  }
});
