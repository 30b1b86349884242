import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { ParameterModifier } from '../../../core/services/analytics/analyticsTrackerApi';
import { ConsentType } from '../../../core/services/consent/consentVocabulary';
import type { GetConsentDetails } from '../../../core/services/consent/getConsentDetails';
import type { HasSpecificConsentsInStore } from '../../../core/services/consent/hasSpecificConsentsInStore';
import { attributionParamModifier } from './attributionParamModifier';
import { paramPurger } from './paramPurger';

export type SolveModifiers = (getDetails: GetConsentDetails) => ParameterModifier[];

const purge: ParameterModifier = (parameters) => paramPurger(parameters);

/** What product analytics may learn under a choice. Purging comes first, so it leaves the attribution alone. */
export const _solveModifiers = function solveModifiers(
  hasConsents: HasSpecificConsentsInStore,
  getDetails: GetConsentDetails,
): ParameterModifier[] {
  const isMeasured = hasConsents([ConsentType.Measurement], getDetails);
  const mayIdentify = isMeasured && hasConsents([ConsentType.NonEU], getDetails);
  const modifiers: ParameterModifier[] = [];
  if (!mayIdentify) {
    modifiers.push(purge);
  }
  if (isMeasured) {
    modifiers.push(attributionParamModifier);
  }
  return modifiers;
};

export const solveModifiers: SolveModifiers = withDependencies(
  atomicAction(_solveModifiers, [purge]),
  ServiceKeys.HasSpecificConsentsInStore,
);
