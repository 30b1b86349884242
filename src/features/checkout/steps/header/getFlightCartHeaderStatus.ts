import { CheckoutStep } from '../../store/checkoutStep';

export const CheckoutStepStatus = { completed: 'completed', active: 'active', next: 'next' } as const;
export type CheckoutStepStatus = (typeof CheckoutStepStatus)[keyof typeof CheckoutStepStatus];

/** Whether a step lies behind the traveller. On the last page, which is no step of its own, all of them do. */
export function getFlightCartHeaderStatus(
  steps: readonly CheckoutStep[],
  currentStep: CheckoutStep,
  step: CheckoutStep,
): CheckoutStepStatus {
  const current = currentStep === CheckoutStep.thankYouPage ? steps.length : steps.indexOf(currentStep);
  const position = steps.indexOf(step);
  if (position === current) {
    return CheckoutStepStatus.active;
  }
  return position < current ? CheckoutStepStatus.completed : CheckoutStepStatus.next;
}
