import { FirebaseRemoteConfigKeys } from '../../../core/config/firebaseRemoteConfigKeys';
import { firebaseRemoteConfiguration } from '../../../core/config/firebaseRemoteConfiguration';
import { languageAndPlatformBusinessProfileRetriever } from '../../../core/config/languageAndPlatformBusinessProfileRetriever';
import type { BusinessProfileType } from '../../../core/config/marketVocabulary';
import { atomicAction } from '../../../core/di/atomicAction';
import { unixDateFormatterUtc } from '../../../core/services/dates/dateServices';
import type { CVProduct } from '../../hotels/search/client/cvProduct';
import type { TravellersRoom } from '../../search/model/searchRecords';
import { travellerHelper } from '../../search/model/travellerHelper';
import { getWebviewHotelBaseUrl } from '../../search/results/getWebviewHotelResultsUrl';

const REFERENCE_LENGTH = 3;

type RemoteConfiguration = Pick<typeof firebaseRemoteConfiguration, 'getConfigurationAsString'>;

const createGetPath =
  (key: string) =>
  (hotelId: number, remoteConfiguration: RemoteConfiguration = firebaseRemoteConfiguration): string =>
    remoteConfiguration.getConfigurationAsString(key).replace('{hotelId}', () => String(hotelId));

export const getWebViewDpUrl1SdpPath = createGetPath(FirebaseRemoteConfigKeys.WebviewHDPUrl1SDPPackagePath);
export const getWebviewHotelUrl1SDPPath = createGetPath(FirebaseRemoteConfigKeys.WebviewHDPUrl1SDPHotelsPath);

const writeDay = (day?: string) => (day ? unixDateFormatterUtc.formatToYearMonthDay(day) : '');

/** Lists stay readable. Whatever else would end a value or begin another one is escaped. */
const writeValue = (value: unknown) => encodeURIComponent(String(value ?? '')).replaceAll('%2C', ',');

/** What the hotel's page needs to show the stay and the price of the card. The page knows its parameters in this order. */
export function getCV1SDPQueryString(
  travellers: readonly TravellersRoom[],
  { dates, geo, rate, transport }: CVProduct,
  type: BusinessProfileType,
  appSearchId: string,
  eventId: string,
  businessProfile: Pick<
    typeof languageAndPlatformBusinessProfileRetriever,
    'getBusinessProfile'
  > = languageAndPlatformBusinessProfileRetriever,
): string {
  const parameter = (name: string, value: unknown) => {
    const text = writeValue(value);
    return text === '' ? '' : `${name}=${text}`;
  };
  return [
    parameter('businessProfileId', businessProfile.getBusinessProfile(type)),
    parameter('loadOffersOnClient', rate.flags.selVane ? 'true' : ''),
    travellerHelper.getRoomsQueryParameter(travellers, 'rooms'),
    parameter('currency', rate.price.currency),
    parameter('departureIntervals', `${writeDay(dates.dateFrom)}-${writeDay(dates.dateTo)}`),
    parameter('checkin', writeDay(dates.checkin)),
    parameter('checkout', writeDay(dates.checkout)),
    parameter('double-price', 'true'),
    parameter('accomodationOnly', String(!transport)),
    parameter('departureAirports', geo.origin),
    geo.tagId ? parameter('destinationTag', geo.tagId) : parameter('destinationCity', geo.internalIdCity),
    parameter('hdpSearchId', appSearchId),
    parameter('extReferenceId', appSearchId),
    parameter('extReferenceType', 'APP'),
    parameter('referenceEventId', eventId + appSearchId.slice(0, REFERENCE_LENGTH)),
  ]
    .filter((text) => text !== '')
    .join('&');
}

/** The address of a hotel's web page for the stay of a card. */
export const getHotelCV1SDPUrl = atomicAction(function getHotelCV1SDPUrl(
  travellers: readonly TravellersRoom[],
  type: BusinessProfileType,
  product: CVProduct | undefined,
  appSearchId: string = '',
  eventId: string = '',
  getPath: (hotelId: number) => string = getWebviewHotelUrl1SDPPath,
): string | undefined {
  if (!product) {
    return undefined;
  }
  const query = getCV1SDPQueryString(travellers, product, type, appSearchId, eventId);
  return `${getWebviewHotelBaseUrl()}${getPath(product.accommodation.hotelId)}?${query}`;
});

/** The address of a package's web page: the hotel with its flight. */
export const getDpCv1SdpUrl = (
  travellers: readonly TravellersRoom[],
  type: BusinessProfileType,
  product: CVProduct | undefined,
  appSearchId?: string,
  eventId?: string,
): string | undefined =>
  getHotelCV1SDPUrl(travellers, type, product, appSearchId, eventId, getWebViewDpUrl1SdpPath);
