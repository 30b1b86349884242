import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import type { Toast } from '../../../core/services/events/toast';
import { useInertWhileCovered } from '../../../navigation/useInertWhileCovered';
import { BasicStatusBarStyle } from '../../../ui/statusBar/setStatusBarStyle';
import { useStatusBar } from '../../../ui/statusBar/useStatusBar';
import type { CheckoutPrice } from '../cart/checkoutFlight';
import { flightFunnelStore } from '../store/flightFunnelStore';
import { FlightCartContainer } from './FlightCartContainer';

export type FlightCheckoutCartContainerProps = {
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
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1 } });
