import type { HotelDetailData, RoomSelection, RoomsPricing } from '../../features/hotels/hotelDetailRecords';
import type { HotelProduct } from '../../features/hotels/hotelProduct';
import type { HotelSearchPreferences } from '../../features/search/model/searchRecords';
import { Resource } from '../resource';
import { createStore } from './createStore';
import type { InitialPreferences } from './searchDefaults';

export type HotelDetailState = {
  hotelDetail: Resource<HotelDetailData>;
  rooms: Resource<RoomsPricing>;
  /** The search that the detail was opened for. */
  searchPreferences: InitialPreferences<HotelSearchPreferences>;
  /** The result that the detail was opened from. */
  hotelProduct?: HotelProduct;
  searchId?: string;
  pricingId?: string;
  roomSelection: Resource<RoomSelection>;
  trackingIds: {
    appSearchId: string;
    actionId: string;
    productDetailKey: string;
    productDetailRoomKey: string;
    responseCode: number;
    clickId?: string;
  };
};

export const initialState: HotelDetailState = {
  hotelDetail: new Resource(),
  rooms: new Resource(),
  searchPreferences: { rooms: [], vtSubSource: '' },
  searchId: undefined,
  pricingId: undefined,
  roomSelection: new Resource(),
  trackingIds: {
    appSearchId: '',
    actionId: '',
    productDetailKey: '',
    productDetailRoomKey: '',
    responseCode: 0,
  },
};

export const hotelDetailStore = createStore(initialState);
