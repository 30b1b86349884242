import { atomicAction } from '../../../core/di/atomicAction';
import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { CleanOngoingRequests } from '../../hotels/search/actions/cleanOngoingHotelRequests';
import { cleanOngoingSearch } from '../../hotels/search/liveSearch/cleanOngoingSearch';
import {
  DpSearchAndFiltersRequestIdTypeMap,
  FlashSalesSearchAndFiltersRequestIds,
  DpSearchAndFiltersRequestIdType as Searches,
} from './dpRequestIds';

type CancelRequest = (requestId: string) => void;

// Each ends the search of one list, also between two of its requests.

export const cleanOngoingDpRequests: CleanOngoingRequests = withDependencies(
  atomicAction(function cleanOngoingDpRequests(cancelRequest: CancelRequest): void {
    cleanOngoingSearch(cancelRequest, DpSearchAndFiltersRequestIdTypeMap[Searches.Regular]);
  }),
  ServiceKeys.CancelRequest,
);

export const cleanOngoingOpenDpRequests: CleanOngoingRequests = withDependencies(
  atomicAction(function cleanOngoingOpenDpRequests(cancelRequest: CancelRequest): void {
    cleanOngoingSearch(cancelRequest, DpSearchAndFiltersRequestIdTypeMap[Searches.Open]);
  }),
  ServiceKeys.CancelRequest,
);

export const cleanOngoingDpFiltersRequest: CleanOngoingRequests = withDependencies(
  atomicAction(function cleanOngoingDpFiltersRequest(cancelRequest: CancelRequest): void {
    cleanOngoingSearch(cancelRequest, DpSearchAndFiltersRequestIdTypeMap[Searches.Filters]);
  }),
  ServiceKeys.CancelRequest,
);

export const cleanOngoingDpMapRequests: CleanOngoingRequests = withDependencies(
  atomicAction(function cleanOngoingDpMapRequests(cancelRequest: CancelRequest): void {
    cleanOngoingSearch(cancelRequest, DpSearchAndFiltersRequestIdTypeMap[Searches.Map]);
  }),
  ServiceKeys.CancelRequest,
);

export const cleanOngoingFlashSalesRequests: CleanOngoingRequests = withDependencies(
  atomicAction(function cleanOngoingFlashSalesRequests(cancelRequest: CancelRequest): void {
    cleanOngoingSearch(cancelRequest, FlashSalesSearchAndFiltersRequestIds);
  }),
  ServiceKeys.CancelRequest,
);
