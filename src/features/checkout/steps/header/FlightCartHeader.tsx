import { useState } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { ShadowView } from '../../../../ui/components/ShadowView';
import { Color } from '../../../../ui/tokens/color';
import { ShadowType } from '../../../../ui/tokens/shadows';
import { isNativeFlightCheckoutEnabled } from '../../../flights/isNativeFlightCheckoutEnabled';
import { shouldShowCheckoutFares } from '../../shouldShowCheckoutFares';
import { CheckoutStep } from '../../store/checkoutStep';
import { finishCheckout } from '../finishCheckout';
import { FlightCartHeaderStepsSection } from './FlightCartHeaderStepsSection';
import { FlightCartHeaderTitleSection } from './FlightCartHeaderTitleSection';
import { HEADER_HEIGHT } from './headerHeight';

type FlightCartHeaderProps = {
  navigation: { goBack: () => void; popToTop: () => void };
  route: { params?: { currentCheckoutStep?: CheckoutStep } };
};

/** The one header of all steps: what this step is, the way back, and how far it is to the payment. */
export function FlightCartHeader({ navigation, route }: FlightCartHeaderProps) {
  const { top } = useSafeAreaInsets();
  const checkoutSteps = useCheckoutSteps();
  const currentCheckoutStep = route.params?.currentCheckoutStep ?? CheckoutStep.flight;
  const leave = () =>
    currentCheckoutStep === CheckoutStep.thankYouPage ? finishCheckout(navigation) : navigation.goBack();
  return (
    <ShadowView
      borderless
      type={ShadowType.shadow10}
      viewStyle={[styles.header, { paddingTop: top, height: top + HEADER_HEIGHT }]}
    >
      <FlightCartHeaderTitleSection currentCheckoutStep={currentCheckoutStep} onPress={leave} />
      <FlightCartHeaderStepsSection currentCheckoutStep={currentCheckoutStep} checkoutSteps={checkoutSteps} />
    </ShadowView>
  );
}

const allSteps = [
  CheckoutStep.flight,
  CheckoutStep.contactInfo,
  CheckoutStep.travellers,
  CheckoutStep.fares,
  CheckoutStep.webview,
];

/** A step that has once been left out doesn't come back while the header shows. */
function useCheckoutSteps(): readonly CheckoutStep[] {
  const [steps, setSteps] = useState(allSteps);
  const missing = [
    ...(shouldShowCheckoutFares() ? [] : [CheckoutStep.fares]),
    ...(isNativeFlightCheckoutEnabled() ? [] : [CheckoutStep.contactInfo, CheckoutStep.travellers]),
  ];
  const shown = steps.filter((step) => !missing.includes(step));
  if (shown.length < steps.length) {
    setSteps(shown);
  }
  return shown;
}

const styles = StyleSheet.create({ header: { zIndex: 1, backgroundColor: Color.gray0 } });
