import type { IsFeatureFlagEnabled } from '../../../core/config/featureFlags/featureFlags';
import type { LocalDeviceUtility } from '../../../core/services/device/localDeviceUtility';
import { appendDealsSwitch, appendToQuery } from './webViewAddress';

/** Tells the page that it runs inside the app. */
export class CustomParametersUrlGenerator {
  constructor(
    private readonly deviceUtility: Pick<LocalDeviceUtility, 'isiOS'>,
    private readonly isFeatureFlagEnabled: IsFeatureFlagEnabled,
  ) {}

  generate(address: string): string {
    const inApp = appendToQuery(address, 'utm_medium=app&app=true&headless=true&cvsrc=MOBILE_APP');
    const withSource = address.includes('utm_source')
      ? inApp
      : appendToQuery(inApp, `utm_source=${this.deviceUtility.isiOS() ? 'ios' : 'android'}`);
    return appendDealsSwitch(withSource, this.isFeatureFlagEnabled);
  }
}
