import { atomicAction } from '../../../core/di/atomicAction';
import { consentAnalyticsHelper } from '../analytics/consentAnalyticsHelper';

export const _onConsentBeingShown = function onConsentBeingShown(): void {
  consentAnalyticsHelper.logPageShown();
};

export const onConsentBeingShown: () => void = atomicAction(_onConsentBeingShown);
