import { FeatureFlagKey } from '../../../core/config/featureFlags/featureFlagKey';
import type { IsFeatureFlagEnabled } from '../../../core/config/featureFlags/featureFlags';
import type { JsonConfiguration } from '../../../core/config/firebaseRemoteConfiguration';
import type { LanguageEntryReader } from '../../../core/config/jsonConfigDeviceLanguageExtractor';
import { type NeedHelpProduct, readNeedHelpProducts } from './needHelpProducts';

type NeedHelpView = { show: (products: NeedHelpProduct[], showChat: boolean) => void };

/** Reads once what the help page of a trip offers. */
export class NeedHelpPresenter {
  constructor(
    private readonly view: NeedHelpView,
    private readonly configuration: JsonConfiguration,
    private readonly extractor: LanguageEntryReader,
    private readonly isFeatureFlagEnabled: IsFeatureFlagEnabled,
  ) {}

  onStart(): void {
    this.view.show(
      readNeedHelpProducts(this.configuration, this.extractor),
      this.isFeatureFlagEnabled(FeatureFlagKey.IsChatEligible),
    );
  }
}
