import { atomicAction } from '../../core/di/atomicAction';
import { ConsentType, type GivenConsent } from '../../core/services/consent/consentVocabulary';
import { type GetConsentDetails, getConsentDetails } from '../../core/services/consent/getConsentDetails';
import type { TranslationKey } from '../../localization/translationKey';

/** A category as travellers see it. */
export type GivenConsentDetails = GivenConsent & {
  /** It can't be refused. */
  isRequired: boolean;
  titleKey: TranslationKey;
  descriptionKey: TranslationKey;
};

const categories: Record<ConsentType, GivenConsentDetails> = {
  [ConsentType.Technical]: {
    consentType: ConsentType.Technical,
    isRequired: true,
    accepted: true,
    titleKey: 'mobile_app.consent.management.technical_title',
    descriptionKey: 'mobile_app.consent.management.technical_description',
  },
  [ConsentType.NonEU]: {
    consentType: ConsentType.NonEU,
    isRequired: false,
    accepted: false,
    titleKey: 'mobile_app.consent.management.non_eu_title',
    descriptionKey: 'mobile_app.consent.management.non_eu_description',
  },
  [ConsentType.Measurement]: {
    consentType: ConsentType.Measurement,
    isRequired: false,
    accepted: false,
    titleKey: 'mobile_app.consent.management.measurement_title',
    descriptionKey: 'mobile_app.consent.management.measurement_description',
  },
  [ConsentType.Personalization]: {
    consentType: ConsentType.Personalization,
    isRequired: false,
    accepted: false,
    titleKey: 'mobile_app.consent.management.personalization_title',
    descriptionKey: 'mobile_app.consent.management.personalization_description',
  },
};

/** The stored choice, or for a traveller who hasn't chosen the categories with only the necessary one accepted. */
export const _getAllGivenConsentDetails = function getAllGivenConsentDetails(
  getDetails: GetConsentDetails = getConsentDetails,
): GivenConsentDetails[] {
  const stored = getDetails()?.consents;
  return stored
    ? stored.map(({ consentType, accepted }) => ({ ...categories[consentType], accepted }))
    : Object.values(categories);
};

export const getAllGivenConsentDetails = atomicAction(_getAllGivenConsentDetails);
