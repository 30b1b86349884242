import { isRecord } from '../../../core/isRecord';
import { readField, readList } from '../../../core/readField';
import { CheckoutStep } from './checkoutStep';

const prefixes: Readonly<Record<CheckoutStep, string>> = {
  [CheckoutStep.flight]: '',
  [CheckoutStep.contactInfo]: 'CONTACT_',
  [CheckoutStep.travellers]: 'TRAVELLER_',
  [CheckoutStep.fares]: '',
  [CheckoutStep.webview]: '',
  [CheckoutStep.thankYouPage]: '',
};

export const flightFunnelInputErrorFormatterHelper = {
  /** The refused fields out of whatever a request of the cart failed with. */
  parseInputErrors(failure: unknown): string[] {
    return readList(readField(failure, 'data'), 'errors').flatMap((error) =>
      isRecord(error) && typeof error.type === 'string' && error.type ? error.type : [],
    );
  },

  removePrefixFromInputErrors: (inputErrors: readonly string[], step: CheckoutStep): string =>
    inputErrors.map((inputError) => inputError.replace(prefixes[step], '')).join(','),
};
export type FlightFunnelInputErrorFormatterHelper = typeof flightFunnelInputErrorFormatterHelper;
