import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { AnalyticsParameters } from '../../../core/services/analytics/analyticsTracker';
import type { AttributionState } from '../../../core/stores/attributionStore';

/** Adds which advertisement led to the installation. */
export const _attributionParamModifier = function attributionParamModifier(
  store: { getState(): AttributionState },
  parameters: AnalyticsParameters,
): AnalyticsParameters {
  const { user, channel, mediaSource, campaign, gclidInfo } = store.getState();
  return {
    ...parameters,
    mmp_user: user || '',
    mmp_channel: channel || '',
    mmp_media_source: mediaSource || '',
    mmp_campaign: campaign || '',
    mmp_click_id: gclidInfo?.gclid || '',
  };
};

export const attributionParamModifier = withDependencies(
  _attributionParamModifier,
  ServiceKeys.AttributionStore,
);
