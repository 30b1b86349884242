import { atomicAction } from '../../core/di/atomicAction';
import { readAddress } from '../../core/readAddress';
import {
  type ErrorMonitoring,
  ErrorMonitoringApi,
} from '../../core/services/errorMonitoring/errorMonitoringApi';
import { installAttribution } from '../../platform/installAttribution';

const SHORT_LINK_DOMAIN = process.env.EXPO_PUBLIC_SHORT_LINK_DOMAIN || 'go.vantoro.example';

export const _isAttributionUrl = function isAttributionUrl(address: string): boolean {
  return `.${readAddress(address)?.hostname}`.endsWith(`.${SHORT_LINK_DOMAIN}`);
};

export type IsAttributionUrl = (address: string) => boolean;
/** Tells the attribution provider's short links, whose targets only the provider knows. */
export const isAttributionUrl: IsAttributionUrl = atomicAction(_isAttributionUrl, false);

export const _performAppAttribution = function performAppAttribution(
  address: string,
  attribution: Pick<typeof installAttribution, 'performOnAppAttribution'> = installAttribution,
  errorMonitoring: Pick<ErrorMonitoring, 'recordErrorByName'> = ErrorMonitoringApi.getInstance(),
): void {
  attribution.performOnAppAttribution(
    address,
    () => undefined,
    ({ message }) => void errorMonitoring.recordErrorByName('FailedToProcessOneLink', { message }),
  );
};

export const performAppAttribution = atomicAction(_performAppAttribution);
