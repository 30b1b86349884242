import { useEffect, useEffectEvent, useRef } from 'react';
import type { TranslationKey } from '../../../localization/translationKey';
import { FlightError } from '../store/flightError';
import type { FlightFunnelFailure } from '../store/flightFunnelFailure';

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
  const code = errors?.code;
  const isGeneric = code !== undefined && code !== FlightError.INPUT_ERROR;
  const tellFailure = useEffectEvent(() => handleErrorWithToast('app.account.toast.error'));
  useEffect(() => {
    if (isGeneric) {
      tellFailure();
    }
  }, [isGeneric]);

  const close = useEffectEvent(clearErrors);
  useEffect(() => () => close(), []);

  const inputErrors = errors?.inputErrors;
  const knownErrors = useRef<readonly string[]>([]);
  const tellInputErrors = useEffectEvent((refused: readonly string[]) => {
    handleErrorWithToast('mobile_app.checkout.general.input_errors');
    checkErrors(refused);
  });
  useEffect(() => {
    // A list that only gets shorter is one whose fields are being mended.
    if (inputErrors?.length && !knownErrors.current.length) {
      tellInputErrors(inputErrors);
    }
    knownErrors.current = inputErrors ?? [];
  }, [inputErrors]);
}
