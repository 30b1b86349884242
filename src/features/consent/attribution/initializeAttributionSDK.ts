import { Attributes } from '../../../core/config/attributes';
import { atomicAction } from '../../../core/di/atomicAction';
import { localDeviceUtility } from '../../../core/services/device/localDeviceUtility';
import { type ConversionResult, installAttribution } from '../../../platform/installAttribution';
import { type AttributionAnalyticsHelper, attributionAnalyticsHelper } from './attributionAnalyticsHelper';
import { updateAttributionMmpParams } from './updateAttributionMmpParams';

export type InitializeAttributionSDK = () => Promise<void>;

export const AttributionConfigurations = { WAIT_ATT_IN_SECONDS: 5 } as const;

/** The advertisement that led to the installation is told at every launch; only the first one counts. */
export function onConversionData({ data }: ConversionResult): void {
  if (data?.is_first_launch === true) {
    updateAttributionMmpParams(data);
  }
}

// Once in a run, and before the service begins to tell.
installAttribution.onInstallConversionData(onConversionData);

export const _initializeAttributionSDK = async function initializeAttributionSDK(
  device: Pick<typeof localDeviceUtility, 'isAndroid'> = localDeviceUtility,
  analyticsHelper: Pick<AttributionAnalyticsHelper, 'logAttributionSdkInit'> = attributionAnalyticsHelper,
): Promise<void> {
  await installAttribution.initSdk({
    devKey: Attributes.appsFlyerDevKey,
    isDebug: false,
    appId: Attributes.appStoreAppId,
    onInstallConversionDataListener: true,
    onDeepLinkListener: true,
    timeToWaitForATTUserAuthorization: AttributionConfigurations.WAIT_ATT_IN_SECONDS,
    manualStart: true,
  });
  if (device.isAndroid()) {
    await installAttribution.performOnDeepLinking();
  }
  analyticsHelper.logAttributionSdkInit();
};

export const initializeAttributionSDK: InitializeAttributionSDK = atomicAction(_initializeAttributionSDK);
