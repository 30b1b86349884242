import { CloseUrlParameters } from '../../../navigation/webViewParameters';
import { askForStoreRating as askOnHome } from '../../home/storeRating/askForStoreRating';
import type { SearchProductType } from './searchVocabulary';

const ORDERS_PATH = 'checkout/orders';

const trackingEventNames: Readonly<Partial<Record<SearchProductType, string>>> = {
  flight: 'flight_thankyou_page_shown',
  hotel: 'hotel_thankyou_page_shown',
  dp: 'dp_thankyou_page_shown',
  holiday: 'holiday_thankyou_page_shown',
};

/** How a web checkout of the product recognises its last page, and what happens there. */
export function createCloseUrlParametersForSearch(
  product: SearchProductType,
  askForStoreRating: (product: SearchProductType) => void = askOnHome,
): CloseUrlParameters {
  return new CloseUrlParameters(ORDERS_PATH, trackingEventNames[product], product, () =>
    askForStoreRating(product),
  );
}
