import { businessProfiles } from './businessProfiles';
import { getConfigurationByLanguageAndCountry } from './getConfigurationByLanguageAndCountry';
import { type BusinessProfileConfiguration, BusinessProfileType } from './marketVocabulary';

/** What requests and events tell of the traveller's market. */
export class LanguageAndPlatformBusinessProfileRetriever {
  constructor(private readonly getConfiguration: () => BusinessProfileConfiguration | undefined) {}

  getBusinessProfile(type: BusinessProfileType = BusinessProfileType.flight): string {
    return this.configuration()[type];
  }

  getLanguageAndCountry(): Pick<BusinessProfileConfiguration, 'language' | 'country' | 'region'> {
    const { language, country, region } = this.configuration();
    return { language, country, region };
  }

  /** Nothing in a market whose requests carry no currency. */
  getCurrency(): BusinessProfileConfiguration['currency'] {
    return this.configuration().currency;
  }

  /** A failed choice has been recorded; the traveller then counts as a worldwide one. */
  private configuration(): BusinessProfileConfiguration {
    return this.getConfiguration() ?? businessProfiles[0];
  }
}

export const languageAndPlatformBusinessProfileRetriever = new LanguageAndPlatformBusinessProfileRetriever(
  getConfigurationByLanguageAndCountry,
);
