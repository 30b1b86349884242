import type { BusinessProfileType } from '../../../core/config/marketVocabulary';
import type { TravellersRoom } from '../../search/model/searchRecords';
import type { SearchProductType } from '../../search/model/searchVocabulary';

/** Which back end knows the shopping id. */
export const CheckoutShoppingDataType = { Flight: 'FLIGHT', Hdp: 'SHOPPING_HDP_API' } as const;
export type CheckoutShoppingDataType =
  (typeof CheckoutShoppingDataType)[keyof typeof CheckoutShoppingDataType];

export const CheckoutProductCategory = { Hotel: 'H', DP: 'DP' } as const;
export type CheckoutProductCategory = (typeof CheckoutProductCategory)[keyof typeof CheckoutProductCategory];

/** What a cart is made of. The price is the one that the traveller has seen, in minor units. */
export type QuotedCartInputs = [
  productType: SearchProductType,
  businessProfileType: BusinessProfileType,
  rooms: readonly TravellersRoom[],
  price: number,
  priceScale: number,
  shoppingId: string,
  actionId: string,
  appSearchId: string,
  productCategory: CheckoutProductCategory,
];
