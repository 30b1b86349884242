import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect, useEffectEvent, useLayoutEffect, useState } from 'react';
import { Keyboard } from 'react-native';
import { useShallow } from 'zustand/react/shallow';
import { localNetworkUtility } from '../../../core/services/device/localNetworkUtility';
import { flightStore } from '../../../core/stores/flightStore';
import { userStore } from '../../../core/stores/userStore';
import { CheckoutFunnelNavigationHelper } from '../../../navigation/helpers/checkoutFunnelNavigationHelper';
import type { RootParamList } from '../../../navigation/rootParamList';
import { NO_ANSWER } from '../../flights/flightError';
import { flightFunnelTrackingHelper } from '../../flights/tracking/flightFunnelTrackingHelper';
import {
  FlightFunnelTrackingAppScreen,
  FlightFunnelTrackingEvent,
  FlightFunnelTrackingPageSection,
  FlightFunnelTrackingParam as Param,
} from '../../flights/tracking/flightFunnelTrackingVocabulary';
import { shouldShowCheckoutFares } from '../shouldShowCheckoutFares';
import { FlightCheckoutCartContainer } from '../steps/FlightCheckoutCartContainer';
import { canBePaid, quoteAgain } from '../steps/quoteAgain';
import { useFlightFunnelErrorHandling } from '../steps/useFlightFunnelErrorHandling';
import { useStepSubmission } from '../steps/useStepSubmission';
import { getFlightFunnelFailure } from '../store/flightFunnelFailure';
import { flightFunnelStore } from '../store/flightFunnelStore';
import { saveAsBuddies } from './saveAsBuddies';
import { TravellersBody } from './TravellersBody';
import { useTravellerForms } from './useTravellerForms';

type Props = StackScreenProps<RootParamList, 'FlightCartTravellers'>;

const NO_ERRORS: readonly string[] = [];

/** The second step: who flies. */
export default function FlightCheckoutTravellersScreen({ navigation }: Props) {
  // Those of the flight in the cart: a link can begin another search while the payment lies above.
  const [{ searchPreferences, searchId, appSearchId, clickId }] = useState(flightStore.getState);
  const { cartId, cartConfiguration, failure, isQuotationRefused } = flightFunnelStore(
    useShallow((state) => ({
      cartId: state.cartId,
      cartConfiguration: state.cartConfiguration,
      failure: getFlightFunnelFailure(state.travellers),
      isQuotationRefused: state.cartQuotation.hasError() && state.cartQuotation.error !== NO_ANSWER,
    })),
  );
  const { addTravellers, clearTravellersErrorByType } = flightFunnelStore.getState();
  const { user, travelBuddies, userSubscription } = userStore(
    useShallow((state) => ({
      user: state.user.data,
      travelBuddies: state.travelBuddies,
      userSubscription: state.userSubscription,
    })),
  );
  const submission = useStepSubmission();
  const { body, forms, getHandles, keepEntries, checkErrors } = useTravellerForms(searchPreferences);
  const [hasCriticalError, setHasCriticalError] = useState(isQuotationRefused);
  const end = useEffectEvent(() => {
    // The forms go with this, and the header's arrow leads back into the same cart.
    keepEntries();
    setHasCriticalError(true);
  });
  useLayoutEffect(() => {
    if (isQuotationRefused) {
      end();
    }
  }, [isQuotationRefused]);
  useEffect(
    () => localNetworkUtility.subscribe({ onOnline: () => void quoteAgain(), onOffline: () => undefined }),
    [],
  );

  useEffect(() => {
    flightFunnelTrackingHelper.logPageShown(
      FlightFunnelTrackingAppScreen.FlightTravellers,
      searchId,
      flightStore.getState().appSearchId,
      {
        [Param.ClickId]: clickId,
        [Param.CartId]: cartId,
        [Param.PageSection]: FlightFunnelTrackingPageSection.FlightTravellers,
      },
    );
  }, [searchId, clickId, cartId]);

  useFlightFunnelErrorHandling({
    errors: failure,
    handleErrorWithToast: submission.handleErrorWithToast,
    checkErrors,
    // The error went when the entries were kept.
    clearErrors: () => undefined,
  });

  const onContinue = async () => {
    if (!submission.begin()) {
      return;
    }
    Keyboard.dismiss();
    if (checkErrors(failure?.inputErrors ?? NO_ERRORS)) {
      submission.handleErrorWithToast('app.flight.checkout.travellers.toast.error');
      return;
    }
    const { flightPrice } = flightFunnelStore.getState();
    flightFunnelTrackingHelper.logEvent(FlightFunnelTrackingEvent.FlightTravellersContinue, {
      travellers_doc: Boolean(cartConfiguration.data?.travellers.adult.mandatoryTravelDocumentFields.length),
      [Param.SearchId]: searchId,
      [Param.AppSearchId]: appSearchId,
      [Param.Price]: flightPrice?.netPrice.amount,
      [Param.UserCurrency]: flightPrice?.currencyCode,
      cartId,
      [Param.ClickId]: clickId,
      [Param.PageSection]: FlightFunnelTrackingPageSection.FlightTravellers,
    });
    const entries = getHandles().map((form) => ({
      form,
      traveller: form.getValidatedCartTraveller(),
      isNewBuddy: user !== undefined && form.shouldSaveItAsABuddy(),
    }));
    const travellers = entries.map(({ traveller }) => traveller);
    // They are sent once the cart is quoted.
    void quoteAgain();
    if (await addTravellers(travellers, searchId, appSearchId, clickId)) {
      const newBuddies = entries.filter(({ isNewBuddy }) => isNewBuddy);
      if (newBuddies.length) {
        const saved = await saveAsBuddies(newBuddies.map(({ traveller }) => traveller));
        for (const buddy of saved ?? []) {
          newBuddies.find(({ traveller }) => traveller.is(buddy))?.form.displayTravelBuddy(buddy);
        }
      }
      const isPayable = await canBePaid(flightPrice);
      // Who has gone back meanwhile isn't led on, and who sees a higher price only now decides anew.
      if (navigation.isFocused() && isPayable) {
        openNextStep(searchId);
      }
    }
    submission.end();
  };

  return (
    <FlightCheckoutCartContainer
      hasCriticalError={hasCriticalError}
      isLoading={cartConfiguration.isLoading}
      toastNotification={submission.toastNotification}
      continueCtaTapped={submission.continueCtaTapped}
      onErrorCtaTap={() => navigation.pop(2)}
      onContinueTap={onContinue}
      onToastNotificationTap={submission.hideToast}
    >
      {cartConfiguration.data && searchPreferences && (
        <TravellersBody
          ref={body}
          formRefs={forms}
          searchId={searchId}
          appSearchId={appSearchId}
          cartConfiguration={cartConfiguration.data.travellers}
          flightDate={searchPreferences.returnDate || searchPreferences.departureDate || 0}
          user={user}
          travelBuddies={travelBuddies}
          userSubscription={userSubscription}
          inputErrors={failure?.inputErrors}
          clearError={clearTravellersErrorByType}
        />
      )}
    </FlightCheckoutCartContainer>
  );
}

function openNextStep(searchId: string | null | undefined): void {
  if (shouldShowCheckoutFares()) {
    CheckoutFunnelNavigationHelper.navigateToFlightCartFareScreen();
  } else {
    flightFunnelTrackingHelper.logEvent(FlightFunnelTrackingEvent.FlightBeginCheckout, {
      [Param.SearchId]: searchId,
    });
    CheckoutFunnelNavigationHelper.navigateToFlightCartWebViewScreenFromTravellers();
  }
}
