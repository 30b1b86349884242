import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useShallow } from 'zustand/react/shallow';
import type { Toast } from '../../../core/services/events/toast';
import { useInertWhileCovered } from '../../../navigation/useInertWhileCovered';
import { BasicStatusBarStyle } from '../../../ui/statusBar/setStatusBarStyle';
import { useStatusBar } from '../../../ui/statusBar/useStatusBar';
import type { CheckoutPrice } from '../cart/checkoutFlight';
import { shouldShowCheckoutFares } from '../shouldShowCheckoutFares';
import type { FlightFunnelState } from '../store/flightFunnelState';
import { flightFunnelStore } from '../store/flightFunnelStore';
import { FlightCartContainer } from './FlightCartContainer';
import { FaresPriceUpdateBanner } from './fares/FaresPriceUpdateBanner';

type FlightCheckoutCartContainerProps = {
  hasCriticalError: boolean;
  isLoading: boolean;
  toastNotification: Toast | null;
  continueCtaTapped: boolean;
  onErrorCtaTap: () => void;
  onContinueTap: () => void;
  onToastNotificationTap: () => void;
  /** Instead of the price of the chosen flight. */
  flightPrice?: CheckoutPrice;
  children: ReactNode;
};

/** The frame of a step, with the flight that is being bought. */
export function FlightCheckoutCartContainer({
  hasCriticalError,
  isLoading,
  flightPrice,
  ...properties
}: FlightCheckoutCartContainerProps) {
  const flight = flightFunnelStore((state) => state.flight);
  const chosenPrice = flightFunnelStore((state) => state.flightPrice);
  const priceChange = flightFunnelStore(useShallow(getPriceChange));
  const screen = useInertWhileCovered();
  useStatusBar(BasicStatusBarStyle.dark);
  return (
    <View ref={screen} style={styles.screen}>
      <FlightCartContainer
        {...properties}
        flight={flight}
        flightPrice={flightPrice ?? chosenPrice}
        criticalError={hasCriticalError}
        loader={isLoading}
        notice={priceChange && <FaresPriceUpdateBanner {...priceChange} />}
      />
    </View>
  );
}

/** The fares step shows it above its list. */
function getPriceChange({ fares, priceDifference, hasPriceIncreased }: FlightFunnelState) {
  return fares.hasData() && priceDifference && !shouldShowCheckoutFares()
    ? { flightPriceDifference: priceDifference, hasIncreased: hasPriceIncreased }
    : undefined;
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
