import { FeatureFlagKey } from '../../../core/config/featureFlags/featureFlagKey';
import type { IsFeatureFlagEnabled } from '../../../core/config/featureFlags/featureFlags';
import type { FirebaseRemoteConfiguration } from '../../../core/config/firebaseRemoteConfiguration';
import type { JSONConfigDeviceLanguageExtractor } from '../../../core/config/jsonConfigDeviceLanguageExtractor';
import { type NeedHelpProduct, readNeedHelpProducts } from './needHelpProducts';

type NeedHelpView = { show: (products: NeedHelpProduct[], showChat: boolean) => void };

/** Reads once what the help page of a trip offers. */
export class NeedHelpPresenter {
  constructor(
    private readonly view: NeedHelpView,
    private readonly configuration: Pick<FirebaseRemoteConfiguration, 'getConfigurationAsJson'>,
    private readonly extractor: Pick<
      JSONConfigDeviceLanguageExtractor,
      'getTypedConfigBasedOnDeviceLanguage'
    >,
    private readonly isFeatureFlagEnabled: IsFeatureFlagEnabled,
  ) {}

  onStart(): void {
    this.view.show(
      readNeedHelpProducts(this.configuration, this.extractor),
      this.isFeatureFlagEnabled(FeatureFlagKey.IsChatEligible),
    );
  }
}
