/*
 * Joins the bare consent choice with what the screens need to show it: texts and whether a
 * category can be refused. The constants hold the state before any choice, and the map finds them
 * by consent type. The reader at the end lays a stored choice over them, so texts aren't taken
 * from the store.
 */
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

/**
 * Accepted from the start because it is required; the management screen locks its switch and
 * leaves it out of "select all".
 */
export const GivenConsentDetailsTechnical: GivenConsentDetails = {
  consentType: ConsentType.Technical,
  isRequired: true,
  accepted: true,
  titleKey: 'mobile_app.consent.management.technical_title',
  descriptionKey: 'mobile_app.consent.management.technical_description',
};

export const GivenConsentDetailsNonEU: GivenConsentDetails = {
  consentType: ConsentType.NonEU,
  isRequired: false,
  accepted: false,
  titleKey: 'mobile_app.consent.management.non_eu_title',
  descriptionKey: 'mobile_app.consent.management.non_eu_description',
};

export const GivenConsentDetailsMeasurement: GivenConsentDetails = {
  consentType: ConsentType.Measurement,
  isRequired: false,
  accepted: false,
  titleKey: 'mobile_app.consent.management.measurement_title',
  descriptionKey: 'mobile_app.consent.management.measurement_description',
};

export const GivenConsentDetailsPersonalization: GivenConsentDetails = {
  consentType: ConsentType.Personalization,
  isRequired: false,
  accepted: false,
  titleKey: 'mobile_app.consent.management.personalization_title',
  descriptionKey: 'mobile_app.consent.management.personalization_description',
};

/** In the order in which they are shown and stored. */
export const mappedGivenConsentDetails: Record<ConsentType, GivenConsentDetails> = {
  [ConsentType.Technical]: GivenConsentDetailsTechnical,
  [ConsentType.NonEU]: GivenConsentDetailsNonEU,
  [ConsentType.Measurement]: GivenConsentDetailsMeasurement,
  [ConsentType.Personalization]: GivenConsentDetailsPersonalization,
};

/** The stored choice, or for a traveller who hasn't chosen the categories with only the necessary one accepted. */
export const _getAllGivenConsentDetails = function getAllGivenConsentDetails(
  getDetails: GetConsentDetails = getConsentDetails,
): GivenConsentDetails[] {
  // Undefined both without a stored choice and without a list in it. An empty list still counts as
  // a choice and gives an empty result.
  const stored = getDetails()?.consents;
  // A stored { Measurement, accepted: true } becomes a copy of the Measurement entry with accepted
  // turned to true, in the stored order. The other branch hands out the shared constants
  // themselves, so callers must copy an entry before changing it.
  return stored
    ? stored.map(({ consentType, accepted }) => ({ ...mappedGivenConsentDetails[consentType], accepted }))
    : Object.values(mappedGivenConsentDetails);
};

export const getAllGivenConsentDetails = atomicAction(_getAllGivenConsentDetails);
