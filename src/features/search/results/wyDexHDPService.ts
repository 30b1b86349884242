/*
 * Turns a search mask into the address of the hotel and package results page. buildUrl picks the
 * business profile, has the dates builder work out the two date values, then lists the query
 * fields in order, drops those that don't apply and joins the rest onto the web view address. The
 * collaborators come in through the constructor, and the instance at the end wires in the real
 * ones. The service keeps no state between calls, so the address depends on the mask and on what
 * the collaborators answer at that moment.
 */
import {
  type LanguageAndPlatformBusinessProfileRetriever,
  languageAndPlatformBusinessProfileRetriever,
} from '../../../core/config/languageAndPlatformBusinessProfileRetriever';
import { BusinessProfileType } from '../../../core/config/marketVocabulary';
import { BetaFeatureKey } from '../../../core/services/betaFeatures/betaFeature';
import { getValueForBetaFeatureKey } from '../../../core/services/betaFeatures/getValueForBetaFeatureKey';
import { unixDateFormatter, unixDateGenerator } from '../../../core/services/dates/dateServices';
import type { UnixDateFormatter } from '../../../core/services/dates/unixDateFormatter';
import type { UnixDateGenerator } from '../../../core/services/dates/unixDateGenerator';
import { canHandleFlexibleDates } from '../model/canHandleFlexibleDates';
import type { SearchMask } from '../model/searchRecords';
import { SearchLocationType, SearchProductType } from '../model/searchVocabulary';
import { buildFlexibleDatesParametersForWydex } from './buildFlexibleDatesParametersForWydex';
import { buildSearchDatesParameters } from './buildSearchDatesParameters';
import { getWebviewHotelResultsUrl } from './getWebviewHotelResultsUrl';
import { wyDexTravellersSearchParametersBuilder } from './wyDexTravellersSearchParametersBuilder';

/**
 * Handed to the dates builder as an argument; buildUrl itself doesn't put it into a field.
 */
const MONTHS_PREFIX = 'M,';
const TAG_PREFIX = 'TAG_';

/** Builds the address of the results web page, which carries the whole search. */
export class WydexHDPService {
  /**
   * The instance at the end of the module passes these by position, so a change of order has to be
   * made in both places.
   */
  constructor(
    private readonly getWebviewUrl: () => string,
    private readonly unixDateFormatter: UnixDateFormatter,
    private readonly unixDateGenerator: UnixDateGenerator,
    private readonly businessProfileRetriever: Pick<
      LanguageAndPlatformBusinessProfileRetriever,
      'getBusinessProfile'
    >,
    private readonly getValueForBetaFeatureKey: (key: BetaFeatureKey) => boolean | undefined,
    private readonly canHandleFlexibleDates: (productType: SearchProductType) => boolean,
    private readonly searchDatesParametersBuilder: typeof buildSearchDatesParameters,
    private readonly travellersSearchParametersBuilder: typeof wyDexTravellersSearchParametersBuilder,
    private readonly flexDatesParametersBuilder: typeof buildFlexibleDatesParametersForWydex,
  ) {}

  buildUrl(productType: SearchProductType, searchMask: SearchMask): string {
    const { origin, destination, flexibleDates, flightClass, travellers, vtSubSource } = searchMask;
    const isPackage = productType === SearchProductType.dp;
    // For a tag the prefix is put before the encoded code: a tag with code 'a b' is sent as
    // 'destination=TAG_a%20b'.
    const isTag = destination?.type === SearchLocationType.Tag;
    // The profile tests for hotel, whereas isPackage tests for dp. The two agree for exactly these
    // products, which are the ones that showWebViewHDPResults lets through; a third product would
    // get the dp profile together with the hotel search mode.
    const businessProfile = this.businessProfileRetriever.getBusinessProfile(
      productType === SearchProductType.hotel ? BusinessProfileType.hotel : BusinessProfileType.dp,
    );
    const [dateFrom, dateTo] = this.searchDatesParametersBuilder(
      productType,
      searchMask,
      MONTHS_PREFIX,
      this.flexDatesParametersBuilder,
      this.canHandleFlexibleDates,
      this.unixDateGenerator,
      this.unixDateFormatter,
    );
    // An entry that comes out false, undefined or empty is removed by the filter below, so a
    // condition and its field can share a line. A field with an empty value stays: without a
    // sub-source the query still holds 'vtSubSource='. The flight class is sent only when the mask
    // has no flexible dates. The last entry brings its own ampersand when there are children, as
    // in 'adults=2;1&ages=3,10;'.
    const fields = [
      this.getValueForBetaFeatureKey(BetaFeatureKey.WydexWebviewDebug) && 'debug=true',
      'appEnableWidget=true',
      `businessProfileId=${businessProfile}`,
      `utm_source=${businessProfile}`,
      `vtSubSource=${encode(vtSubSource)}`,
      'sort=recommended',
      'source=pods_wydex',
      `destination=${isTag ? TAG_PREFIX : ''}${encode(destination?.code)}`,
      isPackage && `origin=${encode(origin?.code)}`,
      `search_mode=${isPackage ? 'DP' : 'HO'}`,
      `acntb=${isPackage ? 'dp' : 'hotel'}`,
      !flexibleDates && flightClass && `flight_class=${flightClass}`,
      destination?.hotelId && `highlight_hotel_id=${encode(destination.hotelId)}`,
      `datefrom=${dateFrom}`,
      `dateto=${dateTo}`,
      this.travellersSearchParametersBuilder(travellers),
    ];
    // The question mark is added here, so the web view address has to come without a query.
    return `${this.getWebviewUrl()}?${fields.filter(Boolean).join('&')}`;
  }
}

/** Codes may have come with a link: they must not add fields of their own. */
const encode = (code = '') => encodeURIComponent(code);

export const wyDexHDPService = new WydexHDPService(
  getWebviewHotelResultsUrl,
  unixDateFormatter,
  unixDateGenerator,
  languageAndPlatformBusinessProfileRetriever,
  getValueForBetaFeatureKey,
  canHandleFlexibleDates,
  buildSearchDatesParameters,
  wyDexTravellersSearchParametersBuilder,
  buildFlexibleDatesParametersForWydex,
);
