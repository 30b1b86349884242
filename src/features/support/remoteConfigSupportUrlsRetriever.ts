import { FirebaseRemoteConfigKeys as Keys } from '../../core/config/firebaseRemoteConfigKeys';
import {
  type FirebaseRemoteConfiguration,
  firebaseRemoteConfiguration,
} from '../../core/config/firebaseRemoteConfiguration';
import {
  jsonConfigDeviceLanguageExtractor,
  type LanguageEntryReader,
} from '../../core/config/jsonConfigDeviceLanguageExtractor';
import { isRecord } from '../../core/isRecord';
import { readText } from '../../core/readText';
import type { SupportUrls } from './supportUrls';

type Configuration = Pick<FirebaseRemoteConfiguration, 'getConfigurationAsJson' | 'getConfigurationAsString'>;

export class RemoteConfigSupportUrlsRetriever {
  constructor(
    private readonly configuration: Configuration,
    private readonly extractor: LanguageEntryReader,
  ) {}

  /** Reads the values in force now. An address that can't be read is missing; the others stay. */
  get(): SupportUrls {
    const feedback = this.readEntry(Keys.ShareFeedbackUrl);
    const legal = this.readEntry(Keys.TermsAndConditionsAndPrivacyPolicyUrlsConfiguration);
    return {
      shareFeedback: readText(feedback.url),
      generalTermsAndConditions: readText(legal.generalTermsAndConditions),
      generalPrivacyPolicy: readText(legal.generalPrivacyPolicy),
      loginTermsAndConditions: readText(legal.loginTermsAndConditions),
      loginPrivacyPolicy: readText(legal.loginPrivacyPolicy),
      plusTermsAndConditions: this.configuration.getConfigurationAsString(Keys.PlusTermsAndConditionsUrl),
      callCenterPrivacyPolicy: this.configuration.getConfigurationAsString(Keys.CallCenterPrivacyPolicyUrl),
    };
  }

  private readEntry(key: string): Record<string, unknown> {
    const entry = this.extractor.getTypedConfigBasedOnDeviceLanguage(
      this.configuration.getConfigurationAsJson(key),
    );
    return isRecord(entry) ? entry : {};
  }
}

export const remoteConfigSupportUrlsRetriever = new RemoteConfigSupportUrlsRetriever(
  firebaseRemoteConfiguration,
  jsonConfigDeviceLanguageExtractor,
);
