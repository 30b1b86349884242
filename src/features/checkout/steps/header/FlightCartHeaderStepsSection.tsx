import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { Icon } from '../../../../ui/components/icons/Icon';
import type { IconName } from '../../../../ui/components/icons/icons';
import { Color } from '../../../../ui/tokens/color';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { CheckoutStep } from '../../store/checkoutStep';
import { CheckoutStepStatus, getFlightCartHeaderStatus } from './getFlightCartHeaderStatus';

const icons: Readonly<Partial<Record<CheckoutStep, IconName>>> = {
  [CheckoutStep.flight]: 'checkout_header_flight',
  [CheckoutStep.contactInfo]: 'checkout_header_contact',
  [CheckoutStep.travellers]: 'checkout_header_account',
  [CheckoutStep.fares]: 'checkout_header_fares',
  [CheckoutStep.webview]: 'checkout_header_webview',
};

type Props = { currentCheckoutStep: CheckoutStep; checkoutSteps: readonly CheckoutStep[] };

/** How far the traveller has come. The title names the step, so a screen reader passes over the pictures. */
export function FlightCartHeaderStepsSection({ currentCheckoutStep, checkoutSteps }: Props) {
  const statuses = checkoutSteps.map((step) =>
    getFlightCartHeaderStatus(checkoutSteps, currentCheckoutStep, step),
  );
  return (
    <View aria-hidden style={styles.row} testID="FlightCartHeaderSteps">
      {checkoutSteps.map((step, index) => {
        const icon = icons[step];
        return (
          <Fragment key={step}>
            {index > 0 && (
              <FlightCartHeaderDivider highlighted={statuses[index - 1] === CheckoutStepStatus.completed} />
            )}
            {icon && <FlightCartHeaderStep icon={icon} status={statuses[index]} />}
          </Fragment>
        );
      })}
    </View>
  );
}

const colors: Record<CheckoutStepStatus, string> = {
  completed: Color.gray800,
  active: Color.primary400,
  next: Color.gray200,
};

function FlightCartHeaderStep({ icon, status }: { icon: IconName; status: CheckoutStepStatus }) {
  const color = colors[status];
  return (
    <View style={styles.step} testID={`FlightCartHeaderStep-${status}`}>
      <Icon name={icon} size={ICON_SIZE} color={color} />
      <View style={styles.mark}>
        {status === CheckoutStepStatus.completed ? (
          <Icon name="checkout_header_check" size={MARK_SIZE} color={color} />
        ) : (
          <View
            style={[
              styles.dot,
              status === CheckoutStepStatus.active && styles.activeDot,
              { backgroundColor: color },
            ]}
          />
        )}
      </View>
    </View>
  );
}

function FlightCartHeaderDivider({ highlighted }: { highlighted: boolean }) {
  return <View style={[styles.divider, highlighted && styles.highlighted]} />;
}

const ICON_SIZE = 18;
const MARK_SIZE = 12;
const STEP_WIDTH = 24;
const DIVIDER_WIDTH = 32;

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'center' },
  step: { alignItems: 'center', gap: LayoutDimensions.spacingHalf, width: STEP_WIDTH },
  mark: { alignItems: 'center', justifyContent: 'center', height: MARK_SIZE },
  dot: { width: 6, height: 6, borderRadius: 3 },
  activeDot: { width: 8, height: 8, borderRadius: 4 },
  // At the height of the marks, and reaching a little below their neighbours.
  divider: {
    width: DIVIDER_WIDTH,
    height: 1,
    marginHorizontal: -LayoutDimensions.spacing,
    marginBottom: MARK_SIZE / 2,
    backgroundColor: Color.gray200,
  },
  highlighted: { backgroundColor: Color.gray800 },
});
