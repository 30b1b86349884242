import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { useShallow } from 'zustand/react/shallow';
import type { Toast } from '../../../core/services/events/toast';
import type { RootParamList } from '../../../navigation/rootParamList';
import { useInertWhileCovered } from '../../../navigation/useInertWhileCovered';
import { BasicStatusBarStyle } from '../../../ui/statusBar/setStatusBarStyle';
import { useStatusBar } from '../../../ui/statusBar/useStatusBar';
import type { CheckoutPrice } from '../../flights/checkoutFlight';
import { FlightError } from '../../flights/flightError';
import { FlightFunnelErrorScreen } from '../../flights/results/FlightFunnelErrorScreen';
import { shouldShowCheckoutFares } from '../shouldShowCheckoutFares';
import type { FlightFunnelState } from '../store/flightFunnelState';
import { flightFunnelStore } from '../store/flightFunnelStore';
import { isSearchExpired } from '../store/isSearchExpired';
import { CartErrorScreen } from './CartErrorScreen';
import { FlightCartContainer } from './FlightCartContainer';
import { FaresPriceUpdateBanner } from './fares/FaresPriceUpdateBanner';
import { refreshResults } from './returnToResults';

type FlightCheckoutCartContainerProps = {
  hasCriticalError: boolean;
  /** Whether the error's button tries again, rather than leads back to the flights. */
  canRetry?: boolean;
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
  canRetry,
  isLoading,
  toastNotification,
  onErrorCtaTap,
  flightPrice,
  ...properties
}: FlightCheckoutCartContainerProps) {
  const flight = flightFunnelStore((state) => state.flight);
  const chosenPrice = flightFunnelStore((state) => state.flightPrice);
  const isExpired = flightFunnelStore(isSearchExpired);
  const navigation = useNavigation<StackNavigationProp<RootParamList>>();
  const priceChange = flightFunnelStore(useShallow(getPriceChange));
  const screen = useInertWhileCovered();
  useStatusBar(BasicStatusBarStyle.dark);
  return (
    <View ref={screen} style={styles.screen}>
      <FlightCartContainer
        {...properties}
        flight={flight}
        flightPrice={flightPrice ?? chosenPrice}
        criticalError={
          isExpired ? (
            <FlightFunnelErrorScreen
              error={FlightError.SESSION_EXPIRED}
              onPress={() => refreshResults(navigation)}
            />
          ) : (
            hasCriticalError && <CartErrorScreen canRetry={canRetry} onPress={onErrorCtaTap} />
          )
        }
        // It would advise to try again.
        toastNotification={isExpired ? null : toastNotification}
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
