import type { IsFeatureFlagEnabled } from '../../../core/config/featureFlags/featureFlags';
import type { LocalDeviceUtility } from '../../../core/services/device/localDeviceUtility';
import { appendDealsSwitch, appendToQuery } from './webViewAddress';

/** Tells the page that the app has asked for the consents already. */
export class ConsentsUrlGenerator {
  constructor(
    private readonly deviceUtility: Pick<LocalDeviceUtility, 'isiOS'>,
    private readonly isFeatureFlagEnabled: IsFeatureFlagEnabled,
  ) {}

  generate(address?: string): string {
    if (!address) {
      return '';
    }
    const source = this.deviceUtility.isiOS() ? 'iosapp' : 'androidapp';
    return appendDealsSwitch(
      appendToQuery(address, `consents=25&source=${source}`),
      this.isFeatureFlagEnabled,
    );
  }
}
