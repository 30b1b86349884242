import {
  ConsentAction,
  type ConsentDetails,
  ConsentTouchpoint,
  consentAppToRemoteStorageMap,
  type GivenConsent,
  SubConsentValue,
} from '../../../core/services/consent/consentVocabulary';
import { UTCTimestampAdapter } from '../../../core/services/dates/timestampAdapter';
import { UnixDateFormatter } from '../../../core/services/dates/unixDateFormatter';

/** The moment is told in UTC: the "Z" behind it says so, and it is the legal time of the consent. */
export function adaptConsentActionPoints(
  consents: readonly GivenConsent[],
  creation: number,
  formatter = new UnixDateFormatter(new UTCTimestampAdapter()),
) {
  const subConsents = consents.map(({ consentType, accepted }) => [
    consentAppToRemoteStorageMap[consentType],
    accepted ? SubConsentValue.Granted : SubConsentValue.Denied,
  ]);
  return [
    {
      timestamp: formatter.formatToFullTimezoneDate(creation),
      action: ConsentAction.APP,
      status: SubConsentValue.Granted,
      subConsents: Object.fromEntries(subConsents),
    },
  ];
}

/** A choice as the consent hub takes it. */
export function getConsentBodyParameters(
  details: ConsentDetails | undefined,
  crmDeviceId = '',
  adaptActionPoints = adaptConsentActionPoints,
) {
  if (!details) {
    return undefined;
  }
  return {
    specialNeedsRequired: false,
    language: details.language,
    touchPoint: ConsentTouchpoint.App,
    brand: details.brand,
    country: details.country,
    clientId: details.udid,
    actionPoints: adaptActionPoints(details.consents, details.creation),
    externalId: crmDeviceId,
  };
}
