import type { SearchProductType } from '../../search/model/searchVocabulary';
import { appStore } from '../appStore';
import { StoreRatingTouchPoint } from './storeRatingTouchPoint';

const touchPoints: Readonly<Partial<Record<SearchProductType, StoreRatingTouchPoint>>> = {
  flight: StoreRatingTouchPoint.FlightCheckout,
  hotel: StoreRatingTouchPoint.HotelCheckout,
  dp: StoreRatingTouchPoint.DPCheckout,
};

/** A traveller has booked: once back on the home, they may be asked how it was. */
export function askForStoreRating(product: SearchProductType): void {
  appStore.getState().showModal(touchPoints[product]);
}
