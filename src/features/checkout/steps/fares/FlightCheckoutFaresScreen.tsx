import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect, useEffectEvent, useState } from 'react';
import { useShallow } from 'zustand/react/shallow';
import { flightStore } from '../../../../core/stores/flightStore';
import { CheckoutFunnelNavigationHelper } from '../../../../navigation/helpers/checkoutFunnelNavigationHelper';
import type { RootParamList } from '../../../../navigation/rootParamList';
import { useCleanUpOnClose } from '../../../../navigation/useCleanUpOnClose';
import { FlightError } from '../../../flights/flightError';
import { flightFunnelTrackingHelper } from '../../../flights/tracking/flightFunnelTrackingHelper';
import {
  FlightFunnelTrackingAppScreen,
  FlightFunnelTrackingEvent,
  FlightFunnelTrackingParam as Param,
} from '../../../flights/tracking/flightFunnelTrackingVocabulary';
import type { CheckoutFare } from '../../cart/checkoutFare';
import { flightCheckoutFaresTrackingHelper } from '../../store/flightCheckoutFaresTrackingHelper';
import { flightFunnelStore } from '../../store/flightFunnelStore';
import { FlightCheckoutCartContainer } from '../FlightCheckoutCartContainer';
import { returnToResults } from '../returnToResults';
import { getFailureText, useStepSubmission } from '../useStepSubmission';
import { FaresBody } from './FaresBody';

type Props = StackScreenProps<RootParamList, 'FlightCartFareScreen'>;

/** Lets the traveller choose how to buy the flight, with everything that each fare includes. */
export default function FlightCheckoutFaresScreen({ navigation, route }: Props) {
  const shouldCreateCart = route.params?.shouldCreateCart ?? false;
  const { fares, selectedFare, hasPriceIncreased, priceDifference, hasCartFailed, isGone } =
    flightFunnelStore(
      useShallow((state) => ({
        fares: state.fares,
        selectedFare: state.selectedFare,
        hasPriceIncreased: state.hasPriceIncreased,
        priceDifference: state.priceDifference,
        hasCartFailed: state.cartConfiguration.hasError() || state.cartQuotation.hasError(),
        isGone: [state.cartConfiguration, state.fares].some(({ error }) => error === FlightError.NO_RESULTS),
      })),
    );
  const { createCart, loadFares, addFare, clearCartId } = flightFunnelStore.getState();
  const submission = useStepSubmission();
  const [hasSelectionError, setHasSelectionError] = useState(false);
  const [markedFare, setMarkedFare] = useMarkedFare(selectedFare);
  /** Until then the store holds the fares of another visit. */
  const [isStarted, setIsStarted] = useState(false);

  const open = useEffectEvent(async (isOpen: () => boolean) => {
    const { searchPreferences, searchId, appSearchId, clickId } = flightStore.getState();
    if (shouldCreateCart) {
      await createCart(searchPreferences, searchId, appSearchId, clickId);
    }
    if (isOpen()) {
      void loadFares(searchId, clickId, appSearchId);
      setIsStarted(true);
    }
  });
  useEffect(() => {
    if (isStarted) {
      return;
    }
    let isOpen = true;
    void open(() => isOpen);
    return () => {
      isOpen = false;
    };
  }, [isStarted]);
  useCleanUpOnClose(() => {
    if (shouldCreateCart) {
      clearCartId();
    }
  });

  const list = fares.data;
  useEffect(() => {
    if (list?.length) {
      logPageShown(list);
    }
  }, [list]);

  const hasFareError = selectedFare.hasError();
  const tellFareError = useEffectEvent(() => submission.handleErrorWithToast(getFailureText()));
  useEffect(() => {
    if (hasFareError) {
      tellFareError();
    }
  }, [hasFareError]);

  const markFare = (fare: CheckoutFare) => {
    setMarkedFare(fare);
    setHasSelectionError(false);
    submission.hideToast();
  };

  const onContinue = async () => {
    if (!submission.begin()) {
      return;
    }
    if (!markedFare) {
      setHasSelectionError(true);
      submission.handleErrorWithToast('app.flight.checkout.field.gender.mandatory');
      return;
    }
    const { searchId, appSearchId, clickId } = flightStore.getState();
    const isInCart = await addFare(markedFare, searchId, clickId, appSearchId);
    submission.end();
    // Who has gone back meanwhile isn't led on.
    if (isInCart && navigation.isFocused()) {
      flightFunnelTrackingHelper.logEvent(FlightFunnelTrackingEvent.FlightBeginCheckout, {
        [Param.SearchId]: searchId,
      });
      CheckoutFunnelNavigationHelper.navigateToFlightCartWebViewScreenFromTravellers();
    }
  };

  return (
    <FlightCheckoutCartContainer
      hasCriticalError={fares.hasError() || (shouldCreateCart && hasCartFailed)}
      isLoading={fares.isLoading || !isStarted}
      toastNotification={submission.toastNotification}
      continueCtaTapped={submission.continueCtaTapped || selectedFare.isLoading}
      flightPrice={markedFare?.totalPrice}
      canRetry={!isGone}
      onErrorCtaTap={() => (isGone ? returnToResults(navigation) : setIsStarted(false))}
      onContinueTap={() => void onContinue()}
      onToastNotificationTap={submission.hideToast}
    >
      <FaresBody
        fares={list}
        selectedFare={markedFare}
        flightPriceDifference={priceDifference}
        flightPriceIncreased={hasPriceIncreased}
        selectionError={hasSelectionError}
        onItemTap={markFare}
      />
    </FlightCheckoutCartContainer>
  );
}

type SelectedFare = ReturnType<typeof flightFunnelStore.getState>['selectedFare'];

/** Follows the cart, except while a fare is on its way there or couldn't be added: then the traveller's mark stays. */
function useMarkedFare(selectedFare: SelectedFare) {
  const inCart = selectedFare.data;
  const [markedFare, setMarkedFare] = useState(inCart);
  const follow = useEffectEvent((fare: CheckoutFare | undefined) => {
    if (!selectedFare.isLoading && !selectedFare.hasError()) {
      setMarkedFare(fare);
    }
  });
  useEffect(() => follow(inCart), [inCart]);
  return [markedFare, setMarkedFare] as const;
}

function logPageShown(fares: readonly CheckoutFare[]): void {
  const { searchId, appSearchId, clickId } = flightStore.getState();
  const { cartId } = flightFunnelStore.getState();
  flightFunnelTrackingHelper.logPageShown(
    FlightFunnelTrackingAppScreen.FlightFares,
    searchId,
    appSearchId,
    flightCheckoutFaresTrackingHelper.getFlightCheckoutFaresPageShownEventParams({ cartId, clickId, fares }),
  );
}
