import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Toast } from '../../../core/services/events/toast';
import { flightStore } from '../../../core/stores/flightStore';
import { OpaqueLoader } from '../../../ui/components/loaders/OpaqueLoader';
import { RandomMessageOverlayLoader } from '../../../ui/components/loaders/RandomMessageOverlayLoader';
import { RandomMessageType } from '../../../ui/components/loaders/randomMessages';
import { useFullScreenModalHeight } from '../../../ui/components/sheets/useFullScreenModalHeight';
import { ToastNotification } from '../../../ui/components/toast/ToastNotification';
import { Color } from '../../../ui/tokens/color';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import type { CheckoutFlight, CheckoutPrice } from '../../flights/checkoutFlight';
import { travellerHelper } from '../../search/model/travellerHelper';
import { FlightCartFooter, FOOTER_OVERLAP } from './FlightCartFooter';
import { FlightCartTripInfoModal } from './FlightCartTripInfoModal';

type FlightCartContainerProps = {
  flight: CheckoutFlight | null;
  /** Of one traveller. */
  flightPrice: CheckoutPrice | null;
  /** In the place of a step that can't go on. */
  criticalError: ReactNode;
  loader: boolean;
  toastNotification: Toast | null;
  /** What was entered is on its way. */
  continueCtaTapped: boolean;
  onContinueTap: () => void;
  onToastNotificationTap: () => void;
  /** Between the step's content and the price. */
  notice?: ReactNode;
  children: ReactNode;
};

/** What all steps have around their own content: waiting, failure, price, the trip's details and messages. */
export function FlightCartContainer({
  flight,
  flightPrice,
  criticalError,
  loader,
  toastNotification,
  continueCtaTapped,
  onContinueTap,
  onToastNotificationTap,
  notice,
  children,
}: FlightCartContainerProps) {
  const { bottom } = useSafeAreaInsets();
  // That of the flight in the cart: a link can begin another one while the payment lies above.
  const [{ searchPreferences }] = useState(flightStore.getState);
  const { origin, destination, adultsNumber = 0, children: childTravellers = [] } = searchPreferences ?? {};
  const height = useFullScreenModalHeight();
  const [isTripInfoVisible, setIsTripInfoVisible] = useState(false);
  const [footerHeight, setFooterHeight] = useState(0);
  const hasFooter = !loader && !criticalError;

  return (
    <View style={styles.screen}>
      {loader && flightsLoader}
      {!loader && criticalError}
      {hasFooter && (
        <>
          <View style={styles.body}>
            {children}
            {continueCtaTapped && <OpaqueLoader />}
          </View>
          {notice && <View style={styles.notice}>{notice}</View>}
          {flightPrice && (
            <View onLayout={({ nativeEvent }) => setFooterHeight(nativeEvent.layout.height)}>
              <FlightCartFooter
                bottomInset={bottom}
                price={flightPrice}
                numberOfTravellers={travellerHelper.getTotalNumber([
                  { adultsNumber, children: childTravellers },
                ])}
                loading={continueCtaTapped}
                onTripInfoTap={() => setIsTripInfoVisible(true)}
                onContinue={onContinueTap}
              />
            </View>
          )}
        </>
      )}
      {origin && destination && (
        <FlightCartTripInfoModal
          isVisible={isTripInfoVisible}
          height={height}
          flight={flight}
          locations={[origin, destination]}
          onClose={() => setIsTripInfoVisible(false)}
        />
      )}
      <ToastNotification
        {...toastNotification}
        visible={toastNotification !== null}
        // Above the footer: Continue must stay within reach.
        bottom={LayoutDimensions.spacing3x + (hasFooter ? footerHeight + FOOTER_OVERLAP : bottom)}
        onPress={onToastNotificationTap}
      />
    </View>
  );
}

/** Made once: it would draw another message whenever the frame does. */
const flightsLoader = (
  <RandomMessageOverlayLoader type={RandomMessageType.Flights} backgroundColor={Color.transparent} />
);

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Color.gray0 },
  body: { flex: 1 },
  notice: {
    paddingHorizontal: LayoutDimensions.spacing4x,
    paddingBottom: LayoutDimensions.spacing3x + FOOTER_OVERLAP,
  },
});
