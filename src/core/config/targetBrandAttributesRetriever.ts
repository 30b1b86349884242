import { BetaFeatureKey } from '../services/betaFeatures/betaFeature';
import { getValueForBetaFeatureKey } from '../services/betaFeatures/getValueForBetaFeatureKey';
import { Attributes } from './attributes';
import {
  jsonConfigDeviceLanguageExtractor,
  type LanguageEntryReader,
} from './jsonConfigDeviceLanguageExtractor';

/** The one way to the brand's attributes. */
export class TargetBrandAttributesRetriever {
  constructor(
    private readonly getBetaFeature: (key: BetaFeatureKey) => boolean | undefined,
    private readonly languageExtractor: LanguageEntryReader,
  ) {}

  getKestFrontEndBaseUrl = () => Attributes.kestFrontEndBaseUrl;
  getKestBackEndBaseUrl = () => Attributes.kestBackendBaseUrl;
  getHolidayUrl = () => Attributes.holidayUrl;
  getHotelSunriseUrl = () => Attributes.hotelSunriseUrl;
  getBusinessProfiles = () => Attributes.businessProfiles;
  getFlightCartWebViewBaseUrl = () =>
    this.getBetaFeature(BetaFeatureKey.QaEnv)
      ? Attributes.flightCartWebViewQABaseUrl
      : Attributes.flightCartWebViewBaseUrl;
  getGoogleSignInClientID = () => Attributes.googleSignInClientID;
  getFacebookAppID = () => Attributes.facebookAppID;
  getAppleSignInAndroidConfiguration = () => Attributes.appleSignInAndroidConfiguration;
  getCallCenterBrandNameConfiguration = () => Attributes.callCenterBrandNameConfiguration;
  getAppStoreUrl = () => Attributes.appStoreUrl;
  getPlayStoreUrl = () => Attributes.playStoreUrl;
  getAppGroupName = () => Attributes.appGroupName;
  getAuth0EnvAttributes = () => Attributes.auth0EnvParams;
  getBrand = () => Attributes.brand;
  getAudience = () => Attributes.audience;
  areWidgetsSupported = () => Attributes.areWidgetsSupported;
  getEmarsysProdAppId = () => this.ofDisplayedLanguage(Attributes.emarsysProdAppId);
  getEmarsysSandboxAppId = () => Attributes.emarsysSandboxAppId;
  getBrandForAnalytics = () => this.ofDisplayedLanguage(Attributes.brandForAnalytics);
  getSecureAssociatedDomains = () => Attributes.secureAssociatedDomains;
  getSecureBaseUrl = () => this.ofDisplayedLanguage(Attributes.secureBaseUrl);

  private ofDisplayedLanguage<T>(config: Readonly<Record<string, T>>): T | undefined {
    return this.languageExtractor.getTypedConfigBasedOnDeviceLanguage(config);
  }
}

export const targetBrandAttributesRetriever = new TargetBrandAttributesRetriever(
  getValueForBetaFeatureKey,
  jsonConfigDeviceLanguageExtractor,
);
