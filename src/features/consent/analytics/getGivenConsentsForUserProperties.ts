import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { ConsentType, type GivenConsent } from '../../../core/services/consent/consentVocabulary';
import { PermissionAuthorizationStatus } from '../../../core/services/permissions/permissionAuthorizationStatus';

const codes: Record<ConsentType, string> = {
  [ConsentType.Technical]: '0',
  [ConsentType.NonEU]: '2',
  [ConsentType.Measurement]: '3',
  [ConsentType.Personalization]: '4',
};
const TRACKING_CODE = '1';

export type GetGivenConsentsForUserProperties = (
  consents?: readonly GivenConsent[],
  separator?: string,
) => Promise<string>;

/** What was accepted, the system's tracking permission included, as codes in ascending order. */
export const _getGivenConsentsForUserProperties = async function getGivenConsentsForUserProperties(
  permissionHandler: { getAuthorizationStatus(): Promise<PermissionAuthorizationStatus | undefined> },
  consents: readonly GivenConsent[] = [],
  separator = ',',
): Promise<string> {
  const accepted = consents
    .filter((consent) => consent.accepted)
    .map(({ consentType }) => codes[consentType]);
  const status = await permissionHandler.getAuthorizationStatus();
  const all = status === PermissionAuthorizationStatus.granted ? [TRACKING_CODE, ...accepted] : accepted;
  return all.sort().join(separator);
};

export const getGivenConsentsForUserProperties: GetGivenConsentsForUserProperties = withDependencies(
  _getGivenConsentsForUserProperties,
  ServiceKeys.PermissionHandler,
);
