import type { StackScreenProps } from '@react-navigation/stack';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useShallow } from 'zustand/react/shallow';
import { languageAndPlatformBusinessProfileRetriever } from '../../../../core/config/languageAndPlatformBusinessProfileRetriever';
import { BetaFeatureKey } from '../../../../core/services/betaFeatures/betaFeature';
import { useBetaToggle } from '../../../../core/services/betaFeatures/useBetaToggle';
import { flightStore } from '../../../../core/stores/flightStore';
import { userStore } from '../../../../core/stores/userStore';
import { UserSubscription } from '../../../../core/user/userSubscription';
import { CheckoutFunnelNavigationHelper } from '../../../../navigation/helpers/checkoutFunnelNavigationHelper';
import type { RootParamList } from '../../../../navigation/rootParamList';
import { useCleanUpOnClose } from '../../../../navigation/useCleanUpOnClose';
import { clipboard } from '../../../../platform/clipboard';
import type { FormScrollHandle } from '../../../../ui/forms/FormScrollView';
import { AddressFieldType, ContactInfoFieldType } from '../../../../ui/forms/fieldTypes';
import { FlightFunnelInputError } from '../../../../ui/forms/flightFunnelInputError';
import { flightFunnelTrackingHelper } from '../../../flights/tracking/flightFunnelTrackingHelper';
import {
  FlightFunnelTrackingAppScreen as AppScreen,
  FlightFunnelTrackingEvent,
  FlightFunnelTrackingPageSection,
  FlightFunnelTrackingParam as Param,
} from '../../../flights/tracking/flightFunnelTrackingVocabulary';
import type { CartContactFields } from '../../cart/cartConfiguration';
import { CheckoutContactInfo } from '../../cart/checkoutContactInfo';
import { getContactFields } from '../../cart/usualFields';
import { describeStep } from '../../store/describeFunnelCall';
import { getFlightFunnelFailure } from '../../store/flightFunnelFailure';
import { flightFunnelStore } from '../../store/flightFunnelStore';
import { FlightCheckoutCartContainer } from '../FlightCheckoutCartContainer';
import { loadCartPrice, quoteAgain } from '../quoteAgain';
import { useFlightFunnelErrorHandling } from '../useFlightFunnelErrorHandling';
import { useStepSubmission } from '../useStepSubmission';
import type { ContactFormHandle } from './CheckoutContactInfoSection';
import { ContactDetailsBody } from './ContactDetailsBody';
import { getTypedContactInfo } from './typedContactInfo';

type Props = StackScreenProps<RootParamList, 'FlightContactInfo'>;

const NO_ERRORS: readonly string[] = [];

/** The first step: makes the flight's cart, and asks who gets the confirmation. */
export default function FlightCheckoutContactDetailsScreen({ navigation }: Props) {
  const { cartId, cartConfiguration, contactInfo } = flightFunnelStore(
    useShallow(({ cartId, cartConfiguration, contactInfo }) => ({ cartId, cartConfiguration, contactInfo })),
  );
  const { createCart, addContactInfo, clearCartId, clearContactInfoErrors, clearContactInfoErrorByType } =
    flightFunnelStore.getState();
  const user = userStore((state) => state.user.data);
  const subscription = userStore((state) => state.userSubscription);
  // The membership outlives the sign-out.
  const isPlusUser = user !== undefined && subscription === UserSubscription.plus;
  const isCheckoutDebugged = useBetaToggle(BetaFeatureKey.CheckoutDebug);
  /** What the form edits. The account's details are taken once: later ones would replace what was typed. */
  const [contact] = useState(() => (user ? CheckoutContactInfo.from(user) : getTypedContactInfo()));
  const form = useRef<ContactFormHandle>(null);
  const body = useRef<FormScrollHandle>(null);
  const submission = useStepSubmission();
  const contactFields = cartConfiguration.data ? getContactFields(cartConfiguration.data) : undefined;
  const failure = getFlightFunnelFailure(contactInfo);

  /** Until then the store holds the checkout before. */
  const [isStarted, setIsStarted] = useState(false);
  const open = useEffectEvent(async () => {
    const { searchPreferences, searchId, appSearchId, clickId } = flightStore.getState();
    const creation = createCart(searchPreferences, searchId, appSearchId, clickId);
    setIsStarted(true);
    await creation;
    void loadCartPrice();
  });
  useEffect(() => void open(), []);
  useCleanUpOnClose(clearCartId);

  useEffect(() => {
    if (cartId) {
      logPageShown(cartId);
    }
  }, [cartId]);
  useEffect(() => {
    if (contactFields?.mandatoryAddressFields.length) {
      const { appSearchId } = flightStore.getState();
      flightFunnelTrackingHelper.logAdditionalFieldsShown(appSearchId, AppScreen.FlightContactInfo);
    }
  }, [contactFields]);

  const checkErrors = (inputErrors: readonly string[]): boolean => {
    const isWrong = form.current?.checkErrors(inputErrors) ?? false;
    if (isWrong) {
      body.current?.showFirstError();
    }
    return isWrong;
  };

  useFlightFunnelErrorHandling({
    errors: failure,
    handleErrorWithToast: submission.handleErrorWithToast,
    checkErrors: (inputErrors) => {
      checkErrors(inputErrors);
      // Nobody could mend these, and they would hold Continue back for good.
      for (const inputError of inputErrors.filter((code) => !isEditable(code, contactFields))) {
        clearContactInfoErrorByType(inputError);
      }
    },
    clearErrors: clearContactInfoErrors,
  });

  const onContinue = async () => {
    if (!submission.begin()) {
      return;
    }
    const { searchId, appSearchId, clickId } = flightStore.getState();
    flightFunnelTrackingHelper.logEvent(FlightFunnelTrackingEvent.FlightContactInfoTapContinue, {
      ...describeStep(AppScreen.FlightContactInfo, { searchId, appSearchId, clickId, cartId }),
      [Param.PageSection]: FlightFunnelTrackingPageSection.FlightContactInfo,
    });
    if (checkErrors(failure?.inputErrors ?? NO_ERRORS)) {
      submission.handleErrorWithToast('app.flight.checkout.travellers.toast.error');
      return;
    }
    // Without a quotation the next step would be a dead end.
    void quoteAgain();
    const isSent = await addContactInfo(contact, searchId, appSearchId, clickId);
    submission.end();
    // Who has gone back meanwhile isn't led on.
    if (isSent && navigation.isFocused()) {
      CheckoutFunnelNavigationHelper.navigateToFlightCartTravellersScreen();
    }
  };

  return (
    <FlightCheckoutCartContainer
      // A cart that doesn't say what it has to know can't be filled in either.
      hasCriticalError={cartConfiguration.hasError() || cartConfiguration.data === null}
      isLoading={cartConfiguration.isLoading || !isStarted}
      toastNotification={submission.toastNotification}
      continueCtaTapped={submission.continueCtaTapped}
      onErrorCtaTap={() => navigation.goBack()}
      onContinueTap={() => void onContinue()}
      onToastNotificationTap={submission.hideToast}
    >
      {contactFields && (
        <ContactDetailsBody
          formRef={form}
          scrollRef={body}
          initialValue={contact}
          configuration={contactFields}
          copyCTAEnabled={isCheckoutDebugged}
          onCopy={() => clipboard.setString(cartId ?? '')}
          isPlusUser={isPlusUser}
          isUserLogged={user !== undefined}
          inputErrors={failure?.inputErrors ?? NO_ERRORS}
          clearError={clearContactInfoErrorByType}
        />
      )}
    </FlightCheckoutCartContainer>
  );
}

function logPageShown(cartId: string): void {
  const { searchId, appSearchId, clickId } = flightStore.getState();
  flightFunnelTrackingHelper.logPageShown(AppScreen.FlightContactInfo, searchId, appSearchId, {
    [Param.ClickId]: clickId,
    [Param.CartId]: cartId,
    [Param.PageSection]: FlightFunnelTrackingPageSection.FlightContactInfo,
    [Param.BusinessProfile]: languageAndPlatformBusinessProfileRetriever.getBusinessProfile(),
  });
}

const fieldsByError: Readonly<Partial<Record<string, ContactInfoFieldType>>> = {
  [FlightFunnelInputError.Name]: ContactInfoFieldType.name,
  [FlightFunnelInputError.Surname]: ContactInfoFieldType.surname,
  [FlightFunnelInputError.Email]: ContactInfoFieldType.email,
  [FlightFunnelInputError.PhoneNumber]: ContactInfoFieldType.phone,
  [FlightFunnelInputError.PhoneLength]: ContactInfoFieldType.phone,
};

/** Whether a refused field is on the screen. A locked one can be edited as soon as it is refused. */
function isEditable(code: string, fields: CartContactFields | undefined): boolean {
  const field = fieldsByError[code];
  return code === FlightFunnelInputError.StreetName
    ? (fields?.mandatoryAddressFields.includes(AddressFieldType.address) ?? false)
    : field !== undefined && (fields?.mandatoryBaseFields.includes(field) ?? false);
}
