import { type Bound, diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { getWebviewCheckoutUrl } from '../store/getWebviewCheckoutUrl';
import {
  buildCheckoutAdditionalDataParameters,
  buildCheckoutCartCreationParameters,
  buildCheckoutCartRequestParameters,
  buildCheckoutIdRequest,
  buildCheckoutPriceShownParameters,
  buildCheckoutShoppingDataParameters,
  buildCheckoutTravellersParameters,
  buildCheckoutUserParameters,
} from './checkoutCartCreationParameters';
import {
  checkoutCreateQuotedCartRepository,
  checkoutCreateQuotedCartService,
} from './checkoutCreateQuotedCart';
import { createHotelCheckoutWebviewParams } from './createHotelCheckoutWebviewParams';
import { showHotelNativeCheckout } from './hotelCheckoutActions';
import { adaptHotelQuotedCheckoutCartError, handleHotelCheckoutError } from './hotelCheckoutErrors';
import { hotelCheckoutStore } from './hotelCheckoutStore';

const services = {
  [ServiceKeys.HotelCheckoutStore]: () => hotelCheckoutStore,
  [ServiceKeys.ShowHotelNativeCheckout]: () => showHotelNativeCheckout,
  [ServiceKeys.AdaptHotelQuotedCheckoutCartError]: () => adaptHotelQuotedCheckoutCartError,
  [ServiceKeys.HandleHotelCheckoutError]: () => handleHotelCheckoutError,
  [ServiceKeys.CreateHotelCheckoutWebviewParams]: () => createHotelCheckoutWebviewParams,
  [ServiceKeys.BuildCheckoutUserParameters]: () => buildCheckoutUserParameters,
  [ServiceKeys.BuildCheckoutTravellersParameters]: () => buildCheckoutTravellersParameters,
  [ServiceKeys.BuildCheckoutShoppingDataParameters]: () => buildCheckoutShoppingDataParameters,
  [ServiceKeys.BuildCheckoutIdRequest]: () => buildCheckoutIdRequest,
  [ServiceKeys.BuildCheckoutCartRequestParameters]: () => buildCheckoutCartRequestParameters,
  [ServiceKeys.BuildCheckoutPriceShownParameters]: () => buildCheckoutPriceShownParameters,
  [ServiceKeys.BuildCheckoutAdditionalDataParameters]: () => buildCheckoutAdditionalDataParameters,
  [ServiceKeys.BuildCheckoutCartCreationParameters]: () => buildCheckoutCartCreationParameters,
  [ServiceKeys.CheckoutCreateQuotedCartService]: () => checkoutCreateQuotedCartService,
  [ServiceKeys.CheckoutCreateQuotedCartRepository]: () => checkoutCreateQuotedCartRepository,
  [ServiceKeys.GetWebviewCheckoutUrl]: () => getWebviewCheckoutUrl,
};

declare module '../../../core/di/container' {
  interface ServiceRegistry extends Bound<typeof services> {}
}

diContainer.registerAll(services);
