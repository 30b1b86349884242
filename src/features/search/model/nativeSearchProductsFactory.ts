/*
 * Turns the remote configuration into the tabs of the search form. make() reads the raw codes of
 * the displayed language, maps each one to a tab, drops what has no tab and falls back to flights.
 * A failed read and an entry that is no object take the same way: one report and an empty list, so
 * make() still returns a tab. The shared instance keeps no result, so each call of make() reads
 * the configuration again.
 */
import { FirebaseRemoteConfigKeys } from '../../../core/config/firebaseRemoteConfigKeys';
import {
  FirebaseRemoteConfiguration,
  type JsonConfiguration,
} from '../../../core/config/firebaseRemoteConfiguration';
import {
  JSONConfigDeviceLanguageExtractor,
  type LanguageEntryReader,
} from '../../../core/config/jsonConfigDeviceLanguageExtractor';
import { readList } from '../../../core/readField';
import {
  type ErrorMonitoring,
  ErrorMonitoringApi,
} from '../../../core/services/errorMonitoring/errorMonitoringApi';
import { LocalizedTranslationRepository } from '../../../localization/localizedTranslationRepository';
import { SearchProductViewModel } from './searchProductViewModel';
import { SearchProductType } from './searchVocabulary';

/** Makes the tabs of the products that the displayed language's market offers. */
export class NativeSearchProductsFactory {
  constructor(
    private readonly languageExtractor: LanguageEntryReader,
    private readonly exceptionTracker: Pick<ErrorMonitoring, 'recordErrorByName'>,
    private readonly remoteConfiguration: JsonConfiguration,
  ) {}

  /** Never empty: a market without a product that the app knows still offers flights. */
  make(): SearchProductViewModel[] {
    const products = this.readProductCodes()
      .map((code) => this.makeProduct(code))
      .filter((product) => product !== undefined);
    // The codes holiday and cruise give the holiday tab alone; cruise by itself leaves nothing and
    // so gives flights.
    return products.length > 0 ? products : [SearchProductViewModel.getFlightSearchProduct()];
  }

  /** Nothing for a product that the app doesn't know. */
  makeProduct(code: unknown): SearchProductViewModel | undefined {
    // The codes come unchecked from the configuration. The comparison is strict, so a number, null
    // or a code in other letter case ends in the default.
    switch (code) {
      case SearchProductType.flight:
        return SearchProductViewModel.getFlightSearchProduct();
      case SearchProductType.hotel:
        return SearchProductViewModel.getHotelSearchProduct();
      case SearchProductType.dp:
        return SearchProductViewModel.getDPSearchProduct();
      case SearchProductType.holiday:
        return SearchProductViewModel.getHolidaySearchProduct();
      case SearchProductType.hotelSunrise:
        return SearchProductViewModel.getHotelSunriseSearchProduct();
      case SearchProductType.frenchTo:
        return SearchProductViewModel.getFrenchToSearchProduct();
      default:
        return undefined;
    }
  }

  private readProductCodes(): unknown[] {
    const offer = this.readOffer();
    // The type of null is also 'object', so it needs its own test before the list is read from it.
    if (typeof offer !== 'object' || offer === null) {
      // Not awaited, so that make() stays synchronous and the tabs don't wait for the report.
      void this.exceptionTracker.recordErrorByName('FailedRetrievalOfSearchProducts');
      return [];
    }
    // An entry without products is not reported: it counts as an empty list, and make() then
    // offers flights.
    return readList(offer, 'products');
  }

  private readOffer(): unknown {
    // Both calls lie inside the try. A throw while reading the configuration or while picking the
    // language becomes undefined, which readProductCodes reports.
    try {
      return this.languageExtractor.getTypedConfigBasedOnDeviceLanguage(
        this.remoteConfiguration.getConfigurationAsJson(FirebaseRemoteConfigKeys.SearchProducts),
      );
    } catch {
      return undefined;
    }
  }
}

export const nativeSearchProductsFactory = new NativeSearchProductsFactory(
  new JSONConfigDeviceLanguageExtractor(new LocalizedTranslationRepository()),
  ErrorMonitoringApi.getInstance(),
  new FirebaseRemoteConfiguration(),
);
