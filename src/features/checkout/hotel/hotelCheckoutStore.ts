import { Resource } from '../../../core/resource';
import { createStore } from '../../../core/stores/createStore';
import type { WebViewParameters } from '../../../navigation/webViewParameters';
import type { TravellersRoom } from '../../search/model/searchRecords';

type HotelCheckoutRoomSelection = {
  roomId: string;
  /** The rate's total as the traveller has seen it, in minor units. */
  price: number;
  priceScale: number;
  /** Under which the cart finds the room. */
  shoppingId: string;
};

export type HotelCheckoutState = {
  webViewParameters: Resource<WebViewParameters>;
  roomSelection: HotelCheckoutRoomSelection;
  travellers: readonly TravellersRoom[];
  trackingIds: { actionId: string; appSearchId: string };
};

/** The room that is being booked, and the page on which it is paid. */
export const hotelCheckoutStore = createStore<HotelCheckoutState>({
  webViewParameters: new Resource(),
  roomSelection: { roomId: '', price: 0, priceScale: 0, shoppingId: '' },
  travellers: [],
  trackingIds: { actionId: '', appSearchId: '' },
});
