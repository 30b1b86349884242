import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { Analytics } from '../../../core/services/analytics/analyticsTrackerApi';
import {
  FlightFunnelTrackingEvent,
  FlightFunnelTrackingPageSection,
  type FunnelId,
  FlightFunnelTrackingParam as Param,
} from '../../flights/tracking/flightFunnelTrackingVocabulary';
import { SearchProductType } from '../../search/model/searchVocabulary';
import type { CheckoutFare } from '../cart/checkoutFare';

/** What an event tells of a price that was written for a traveller. */
const keep = (text: string, signs: RegExp) => text.match(signs)?.join('') || undefined;

function logPriceIncrease(
  analytics: Pick<Analytics, 'log'>,
  appSearchId: FunnelId,
  cartId: FunnelId,
  newPrice: string,
  changeAmount: string,
  currency: string,
): void {
  void analytics.log(FlightFunnelTrackingEvent.FlightChangeAmount, {
    [Param.AppSearchId]: appSearchId,
    [Param.CartId]: cartId,
    [Param.NewPrice]: keep(newPrice, /[\d.,-]/g),
    [Param.ChangeAmount]: keep(changeAmount, /[\d.,]/g),
    [Param.Currency]: currency,
  });
}

export const flightCheckoutFaresTrackingHelper = {
  getFlightCheckoutFaresPageShownEventParams({
    cartId,
    clickId,
    fares,
  }: {
    cartId: FunnelId;
    clickId: FunnelId;
    fares: readonly CheckoutFare[] | undefined;
  }): Record<string, unknown> {
    if (!fares?.length) {
      return {};
    }
    return {
      [Param.Category]: SearchProductType.flight,
      [Param.CartId]: cartId,
      [Param.ClickId]: clickId,
      [Param.UserCurrency]: fares[0].totalPrice.currencyCode,
      ...Object.fromEntries(
        fares.flatMap(({ name, totalPrice }, index) => [
          [`option_${index + 1}_name`, name],
          [`option_${index + 1}_price`, totalPrice.displayValue.replace(/[^0-9.]/g, '')],
        ]),
      ),
      [Param.PageSection]: FlightFunnelTrackingPageSection.FlightFares,
    };
  },

  logPriceIncrease: withDependencies(logPriceIncrease, ServiceKeys.AnalyticsTrackerApi),
};
export type FlightCheckoutFaresTrackingHelper = typeof flightCheckoutFaresTrackingHelper;
