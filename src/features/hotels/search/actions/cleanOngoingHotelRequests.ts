import { atomicAction } from '../../../../core/di/atomicAction';
import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import {
  HotelSearchAndFiltersRequestIdTypeMap,
  HotelSearchAndFiltersRequestIdType as Searches,
} from '../hotelRequestIds';
import { cleanOngoingSearch } from '../liveSearch/cleanOngoingSearch';

type CancelRequest = (requestId: string) => void;
export type CleanOngoingRequests = () => void;

// Each ends the search of one list, also between two of its requests.

export const cleanOngoingHotelRequests: CleanOngoingRequests = withDependencies(
  atomicAction(function cleanOngoingHotelRequests(cancelRequest: CancelRequest): void {
    cleanOngoingSearch(cancelRequest, HotelSearchAndFiltersRequestIdTypeMap[Searches.Regular]);
  }),
  ServiceKeys.CancelRequest,
);

export const cleanOngoingHotelFiltersRequest: CleanOngoingRequests = withDependencies(
  atomicAction(function cleanOngoingHotelFiltersRequest(cancelRequest: CancelRequest): void {
    cleanOngoingSearch(cancelRequest, HotelSearchAndFiltersRequestIdTypeMap[Searches.Filters]);
  }),
  ServiceKeys.CancelRequest,
);

export const cleanOngoingHotelMapRequests: CleanOngoingRequests = withDependencies(
  atomicAction(function cleanOngoingHotelMapRequests(cancelRequest: CancelRequest): void {
    cleanOngoingSearch(cancelRequest, HotelSearchAndFiltersRequestIdTypeMap[Searches.Map]);
  }),
  ServiceKeys.CancelRequest,
);

export const cleanOngoingOpenHotelRequests: CleanOngoingRequests = withDependencies(
  atomicAction(function cleanOngoingOpenHotelRequests(cancelRequest: CancelRequest): void {
    cleanOngoingSearch(cancelRequest, HotelSearchAndFiltersRequestIdTypeMap[Searches.Open]);
  }),
  ServiceKeys.CancelRequest,
);
