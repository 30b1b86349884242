import { atomicAction } from '../../../core/di/atomicAction';
import { type GivenConsent, PredefinedConsent } from '../../../core/services/consent/consentVocabulary';

export type GetAdaptedGivenConsent = (
  consents: readonly GivenConsent[],
  choice: PredefinedConsent,
) => GivenConsent[] | undefined;

/** Accept all accepts every category; any other choice keeps what the traveller has set. */
export const _getAdaptedGivenConsent = function getAdaptedGivenConsent(
  consents: readonly GivenConsent[],
  choice: PredefinedConsent,
): GivenConsent[] {
  return consents.map(({ consentType, accepted }) => ({
    consentType,
    accepted: choice === PredefinedConsent.All || accepted,
  }));
};

export const getAdaptedGivenConsent: GetAdaptedGivenConsent = atomicAction(_getAdaptedGivenConsent);
