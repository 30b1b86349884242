import { flightStore } from '../../../core/stores/flightStore';
import { CheckoutFunnelNavigationHelper } from '../../../navigation/helpers/checkoutFunnelNavigationHelper';
import { linkLookups } from '../../../navigation/links/linkLookups';
import { shouldShowCheckoutFares } from '../../checkout/shouldShowCheckoutFares';
import { flightFunnelStore } from '../../checkout/store/flightFunnelStore';
import { FlightFunnelNavigationHelper } from '../flightFunnelNavigationHelper';
import { isNativeFlightCheckoutEnabled } from '../isNativeFlightCheckoutEnabled';
import { flightFunnelTrackingHelper } from '../tracking/flightFunnelTrackingHelper';
import {
  FlightFunnelTrackingEvent as Event,
  FlightFunnelTrackingPageSection,
  FlightFunnelTrackingParam as Param,
} from '../tracking/flightFunnelTrackingVocabulary';
import { describeFlight } from './resultsTracking';

/** Leads with the chosen flight to the app's own checkout, to the choice of its fare or to the web page. */
export function continueToCheckout(priceType: string): void {
  linkLookups.leaveBehind();
  flightFunnelStore.getState().chooseFlightPriceType(priceType);
  const { flight } = flightFunnelStore.getState();
  const { searchId, clickId } = flightStore.getState();
  const parameters = describeFlight(flight);
  flightFunnelTrackingHelper.logEvent(Event.FlightDetailContinueTap, {
    ...parameters,
    [Param.ClickId]: clickId,
    [Param.PageSection]: FlightFunnelTrackingPageSection.FlightDetails,
  });
  if (isNativeFlightCheckoutEnabled()) {
    flightFunnelTrackingHelper.logEvent(Event.FlightBeginTravellers, parameters);
    CheckoutFunnelNavigationHelper.navigateToFlightContactInfoScreen();
  } else if (shouldShowCheckoutFares()) {
    CheckoutFunnelNavigationHelper.navigateToFlightCartFareScreen(true);
  } else if (searchId && flight) {
    flightFunnelTrackingHelper.logEvent(Event.FlightBeginCheckout, parameters);
    FlightFunnelNavigationHelper.navigateToFlightCheckoutScreen(searchId, flight, priceType);
  }
}
