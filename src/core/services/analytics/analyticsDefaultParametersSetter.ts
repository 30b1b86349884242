import {
  type LanguageAndPlatformBusinessProfileRetriever,
  languageAndPlatformBusinessProfileRetriever,
} from '../../config/languageAndPlatformBusinessProfileRetriever';
import {
  type TargetBrandAttributesRetriever,
  targetBrandAttributesRetriever,
} from '../../config/targetBrandAttributesRetriever';
import { type Analytics, AnalyticsTrackerApi } from './analyticsTrackerApi';

/** Lets every event tell the traveller's market and the brand. */
export class AnalyticsDefaultParametersSetter {
  constructor(
    private readonly analytics: Pick<Analytics, 'setDefaultEventParameters'>,
    private readonly businessProfile: Pick<
      LanguageAndPlatformBusinessProfileRetriever,
      'getLanguageAndCountry'
    >,
    private readonly brandAttributes: Pick<TargetBrandAttributesRetriever, 'getBrandForAnalytics'>,
  ) {}

  async set(): Promise<void> {
    const { language, country, region } = this.businessProfile.getLanguageAndCountry();
    const brand = this.brandAttributes.getBrandForAnalytics();
    void this.analytics.setDefaultEventParameters({
      lang: language,
      country: country.toLowerCase(),
      region,
      page_brand: brand,
      app_name: brand,
    });
  }
}

export const analyticsDefaultParametersSetter = new AnalyticsDefaultParametersSetter(
  AnalyticsTrackerApi.getInstance(),
  languageAndPlatformBusinessProfileRetriever,
  targetBrandAttributesRetriever,
);
