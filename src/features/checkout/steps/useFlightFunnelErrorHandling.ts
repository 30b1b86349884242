import { useEffect, useEffectEvent, useRef } from 'react';
import type { TranslationKey } from '../../../localization/translationKey';
import type { FlightFunnelFailure } from '../store/flightFunnelFailure';
import { getFailureText } from './useStepSubmission';

type Options = {
  /** Why the cart hasn't taken what the step sent. */
  errors: FlightFunnelFailure | undefined;
  /** Shows the text, and lets the traveller go on. */
  handleErrorWithToast: (message: TranslationKey) => void;
  /** Marks the refused fields. */
  checkErrors: (inputErrors: readonly string[]) => void;
  /** Run when the step closes. */
  clearErrors: () => void;
};

/** Tells what went wrong with a step's details, once each time they were sent. */
export function useFlightFunnelErrorHandling({
  errors,
  handleErrorWithToast,
  checkErrors,
  clearErrors,
}: Options): void {
  const close = useEffectEvent(clearErrors);
  useEffect(() => () => close(), []);

  const tell = useEffectEvent(({ inputErrors }: FlightFunnelFailure) => {
    if (inputErrors.length) {
      handleErrorWithToast('mobile_app.checkout.general.input_errors');
      checkErrors(inputErrors);
    } else {
      handleErrorWithToast(getFailureText());
    }
  });
  const known = useRef<FlightFunnelFailure>(undefined);
  useEffect(() => {
    // One that only names fewer fields is being mended.
    const isMended = errors && known.current && errors.inputErrors.length < known.current.inputErrors.length;
    if (errors && !isMended) {
      tell(errors);
    }
    known.current = errors;
  }, [errors]);
}
