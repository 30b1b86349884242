import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { ConsentType } from '../../../core/services/consent/consentVocabulary';
import type { HasSpecificConsentsInStore } from '../../../core/services/consent/hasSpecificConsentsInStore';
import type { ErrorMonitoring } from '../../../core/services/errorMonitoring/errorMonitoringApi';
import type { DispatchLink } from '../../../navigation/links/dispatchLink';
import { type DeepLinkResult, installAttribution } from '../../../platform/installAttribution';
import type { HandleAppTrackingTransparency } from '../choice/handleAppTrackingTransparency';
import type { AttributionAnalyticsHelper } from './attributionAnalyticsHelper';
import type { GetDeepLinkParamsIfAvailable } from './getDeepLinkParamsIfAvailable';
import type { UpdateAttributionMmpParams } from './updateAttributionMmpParams';

export type SetDeepLinkListener = () => Promise<void>;

export const DeepLinkStatusTypes = { Found: 'FOUND', NotFound: 'NOT_FOUND', Error: 'Error' } as const;

let removeListener: unknown;

/** Opens what an advertising link leads to. */
export const _setDeepLinkListener = async function _setDeepLinkListener(
  dispatchLink: DispatchLink,
  getDeepLinkParams: GetDeepLinkParamsIfAvailable,
  handleAppTrackingTransparency: HandleAppTrackingTransparency,
  hasConsents: HasSpecificConsentsInStore,
  analyticsHelper: Pick<AttributionAnalyticsHelper, 'logAppOpen'>,
  updateMmpParams: UpdateAttributionMmpParams,
  errorMonitoring: Pick<ErrorMonitoring, 'recordErrorByName'>,
): Promise<void> {
  const onDeepLink = async ({ deepLinkStatus, status, type, data }: DeepLinkResult = {}) => {
    if (!data) {
      return;
    }
    if (deepLinkStatus === DeepLinkStatusTypes.Error) {
      const attributes = { status, type, data: JSON.stringify(data) };
      void errorMonitoring.recordErrorByName('AppOpenDeepLinkFailure', attributes);
      return;
    }
    if (deepLinkStatus !== DeepLinkStatusTypes.Found) {
      return;
    }
    updateMmpParams(data);
    analyticsHelper.logAppOpen(data);
    const link = data.deep_link_value;
    if (typeof link === 'string' && link) {
      const params = getDeepLinkParams(data);
      if (hasConsents([ConsentType.Measurement])) {
        await handleAppTrackingTransparency();
      }
      await dispatchLink(link, params);
    }
  };

  // A launch may follow another one, and each link must open once.
  if (typeof removeListener === 'function') {
    removeListener();
  }
  removeListener = installAttribution.onDeepLink(onDeepLink);
};

export const setDeepLinkListener: SetDeepLinkListener = withDependencies(
  atomicAction(_setDeepLinkListener),
  ServiceKeys.DispatchLink,
  ServiceKeys.GetDeepLinkParamsIfAvailable,
  ServiceKeys.HandleAppTrackingTransparency,
  ServiceKeys.HasSpecificConsentsInStore,
  ServiceKeys.AttributionAnalyticsHelper,
  ServiceKeys.UpdateAttributionMmpParams,
  ServiceKeys.ErrorMonitoring,
);
