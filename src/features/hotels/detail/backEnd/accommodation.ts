import type { LanguageAndPlatformBusinessProfileRetriever } from '../../../../core/config/languageAndPlatformBusinessProfileRetriever';
import { BusinessProfileType } from '../../../../core/config/marketVocabulary';
import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import type { networkingClientOptionsFactory } from '../../../../core/networking/client/networkingClientOptionsFactory';
import type { NetworkingClientWithCache } from '../../../../core/networking/client/networkingClientWithCache';
import { HotelDetailClientServiceProvider } from '../../../../core/networking/endpoints/hotelDetailClientServiceProvider';
import type { NetworkingClientParameter } from '../../../../core/networking/endpoints/networkingClientParameter';
import type { HotelDetailDynamicData } from '../../hotelDetailRecords';
import { adaptHotelDetailDynamicData } from '../adapters/adaptHotelDetailDynamicData';
import { readAccommodationReply } from './accommodationReply';

const HOTEL_SEARCH_TYPE = 'HO';

type BusinessProfileRetriever = Pick<LanguageAndPlatformBusinessProfileRetriever, 'getBusinessProfile'>;

/** The days are texts such as "2030-06-12". */
type HotelDetailAccommodationService = (
  hotelId: number,
  checkIn: string,
  checkOut: string,
  requestId: string,
) => Promise<unknown>;

export type HotelDetailAccommodationRepository = (
  ...stay: Parameters<HotelDetailAccommodationService>
) => Promise<HotelDetailDynamicData>;

export const getHotelDetailAccommodationPathParameters = (hotelId: number): NetworkingClientParameter[] => [
  { key: '{hotelId}', value: hotelId },
];

export const getHotelDetailAccommodationQueryParameters = (
  checkIn: string,
  checkOut: string,
  businessProfileRetriever: BusinessProfileRetriever,
): NetworkingClientParameter[] => [
  { key: 'businessProfileId', value: businessProfileRetriever.getBusinessProfile(BusinessProfileType.hotel) },
  { key: 'searchType', value: HOTEL_SEARCH_TYPE },
  { key: 'checkIn', value: checkIn },
  { key: 'checkOut', value: checkOut },
];

export const _hotelDetailAccommodationService = (
  businessProfileRetriever: BusinessProfileRetriever,
  client: Pick<NetworkingClientWithCache, 'get'>,
  createOptions: typeof networkingClientOptionsFactory,
  hotelId: number,
  checkIn: string,
  checkOut: string,
  requestId: string,
): Promise<unknown> =>
  client.get(
    HotelDetailClientServiceProvider.Accommodation(),
    getHotelDetailAccommodationPathParameters(hotelId),
    getHotelDetailAccommodationQueryParameters(checkIn, checkOut, businessProfileRetriever),
    createOptions(requestId),
  );

export const hotelDetailAccommodationService: HotelDetailAccommodationService = withDependencies(
  _hotelDetailAccommodationService,
  ServiceKeys.BusinessProfileRetriever,
  ServiceKeys.NetworkingClientWithCache,
  ServiceKeys.NetworkingClientOptionsFactory,
);

export const hotelDetailAccommodationRepository: HotelDetailAccommodationRepository = async (...stay) =>
  adaptHotelDetailDynamicData(readAccommodationReply(await hotelDetailAccommodationService(...stay)));
