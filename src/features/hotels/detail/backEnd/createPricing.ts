import type { LanguageAndPlatformBusinessProfileRetriever } from '../../../../core/config/languageAndPlatformBusinessProfileRetriever';
import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import { isRecord } from '../../../../core/isRecord';
import type { networkingClientOptionsFactory } from '../../../../core/networking/client/networkingClientOptionsFactory';
import type { NetworkingClientWithCache } from '../../../../core/networking/client/networkingClientWithCache';
import type { HotelDetailClientServiceProvider } from '../../../../core/networking/endpoints/hotelDetailClientServiceProvider';
import type { getBpTypeFromProductType } from '../../../search/model/getBpTypeFromProductType';
import type { TravellersRoom } from '../../../search/model/searchRecords';
import { SearchProductType } from '../../../search/model/searchVocabulary';

export type PricingParameters = {
  hotelId: number;
  /** "YYYY-MM-DD", as the return. */
  departureDate: string;
  returnDate: string;
  travellers: readonly TravellersRoom[];
  /** The search that led to the hotel. */
  searchId?: string;
};

type TravellerGroup = { adults: string; childrenAges: (number | null)[] };

type CreatePricingRequest = {
  searchParameters: {
    businessProfileId: string;
    destination: { hotelIds: number[] };
    interval: { start: { date: string }; end: { date: string } };
    travellerGroups: TravellerGroup[];
    currency?: string;
  };
  searchId?: string;
};

export type GetCreatePricingTravellerGroupsRequestBody = (
  rooms: readonly TravellersRoom[],
) => TravellerGroup[];
export type GetCreatePricingRequestBody = (parameters: PricingParameters) => CreatePricingRequest;
export type CreatePricingService = (parameters: PricingParameters, requestId: string) => Promise<unknown>;
export type CreatePricingRepository = (parameters: PricingParameters, requestId: string) => Promise<string>;

/** The back end reads the adults as text and the ages as numbers. */
export const getCreatePricingTravellerGroupsRequestBody: GetCreatePricingTravellerGroupsRequestBody = (
  rooms,
) =>
  rooms.map(({ adultsNumber, children }) => ({
    adults: String(adultsNumber),
    childrenAges: children.map(({ age }) => age),
  }));

export function _getCreatePricingRequestBody(
  describeTravellers: GetCreatePricingTravellerGroupsRequestBody,
  getBusinessProfileType: typeof getBpTypeFromProductType,
  getMarketOptions: () => { currency?: string },
  businessProfileRetriever: Pick<LanguageAndPlatformBusinessProfileRetriever, 'getBusinessProfile'>,
  { hotelId, departureDate, returnDate, travellers, searchId }: PricingParameters,
): CreatePricingRequest {
  return {
    searchParameters: {
      businessProfileId: businessProfileRetriever.getBusinessProfile(
        getBusinessProfileType(SearchProductType.hotel),
      ),
      destination: { hotelIds: [hotelId] },
      interval: { start: { date: departureDate }, end: { date: returnDate } },
      travellerGroups: describeTravellers(travellers),
      currency: getMarketOptions().currency,
    },
    ...(searchId && searchId !== '0' && { searchId }),
  };
}

export const getCreatePricingRequestBody: GetCreatePricingRequestBody = withDependencies(
  _getCreatePricingRequestBody,
  ServiceKeys.GetCreatePricingTravellerGroupsRequestBody,
  ServiceKeys.GetBpTypeFromProductType,
  ServiceKeys.GetHotelMarketOptions,
  ServiceKeys.BusinessProfileRetriever,
);

export const _createPricingService = (
  buildBody: GetCreatePricingRequestBody,
  client: Pick<NetworkingClientWithCache, 'post'>,
  createOptions: typeof networkingClientOptionsFactory,
  getEndpoint: typeof HotelDetailClientServiceProvider.CreatePricing,
  parameters: PricingParameters,
  requestId: string,
): Promise<unknown> => client.post(getEndpoint(), [], [], createOptions(requestId), buildBody(parameters));

export const createPricingService: CreatePricingService = withDependencies(
  _createPricingService,
  ServiceKeys.GetCreatePricingRequestBody,
  ServiceKeys.NetworkingClientWithCache,
  ServiceKeys.NetworkingClientOptionsFactory,
  ServiceKeys.CreatePricingClientServiceProviderFactory,
);

/** The id of what a call has created. */
export function readCreatedId(reply: unknown): string {
  const id = isRecord(reply) && isRecord(reply.id) ? reply.id.value : undefined;
  if (typeof id !== 'string' && typeof id !== 'number') {
    throw new Error('The reply names no id');
  }
  return String(id);
}

export const createPricingRepository: CreatePricingRepository = withDependencies(
  async (create: CreatePricingService, parameters: PricingParameters, requestId: string) =>
    readCreatedId(await create(parameters, requestId)),
  ServiceKeys.CreatePricingService,
);
