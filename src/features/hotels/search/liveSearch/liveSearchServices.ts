import type { networkingClientOptionsFactory } from '../../../../core/networking/client/networkingClientOptionsFactory';
import type { NetworkingClientWithCache } from '../../../../core/networking/client/networkingClientWithCache';
import { pollWithFixedDelay } from '../../../../core/networking/toolkit/pollWithFixedDelay';
import { createCancellation } from './liveSearchFailure';
import {
  type GetSearchPath,
  type GetSearchQuery,
  type LiveSearchReply,
  readLiveSearchReply,
} from './liveSearchReply';
import { getLiveSearchRuns } from './liveSearchRuns';
import { type HostroveSearchAPIType, LiveSearchStatus } from './liveSearchVocabulary';
import { HDPSearchNetworkingClientServiceProvider } from './searchNetworkingClientServiceProvider';

export const POLLING_PAUSE_IN_MILLISECONDS = 1000;

type Client = Pick<NetworkingClientWithCache, 'get'>;
type CreateOptions = typeof networkingClientOptionsFactory;

export type SearchService<P, O> = (preferences: P, options: O, requestId: string) => Promise<LiveSearchReply>;
export type SearchProgressStatus<P, O> = (preferences: P, options: O, requestId: string) => Promise<string>;

/** Asks for the results of a search, or for the counts of its filters. */
export const createSearchService =
  <P, O>(apiType: HostroveSearchAPIType) =>
  async (
    getPath: GetSearchPath,
    getQuery: GetSearchQuery<P, O>,
    client: Client,
    createOptions: CreateOptions,
    preferences: P,
    options: O,
    requestId: string,
  ): Promise<LiveSearchReply> => {
    const query = await getQuery(preferences, options);
    const endpoint = HDPSearchNetworkingClientServiceProvider.SearchAndFilters();
    return readLiveSearchReply(await client.get(endpoint, getPath(apiType), query, createOptions(requestId)));
  };

/** Asks once a second how far the search is, and gives the first status that isn't "wait". */
export const createSearchProgressStatusService =
  <P, O>() =>
  async (
    getQuery: GetSearchQuery<P, O>,
    client: Client,
    createOptions: CreateOptions,
    preferences: P,
    options: O,
    requestId: string,
  ): Promise<string> => {
    const isCurrent = getLiveSearchRuns(requestId).join();
    const query = await getQuery(preferences, options);
    let status: string = LiveSearchStatus.Wait;
    await pollWithFixedDelay({
      delay: POLLING_PAUSE_IN_MILLISECONDS,
      task: async () => {
        // The next request would cancel that of a newer search.
        if (!isCurrent()) {
          throw createCancellation();
        }
        const endpoint = HDPSearchNetworkingClientServiceProvider.ProgressStatus();
        return readLiveSearchReply(await client.get(endpoint, [], query, createOptions(requestId)));
      },
      handlePolled: (reply) => {
        status = reply.status;
      },
      stopPolling: (reply) => reply.status !== LiveSearchStatus.Wait,
    });
    return status;
  };

export const createGetSearchProgressStatusQuery =
  <P, O>(searchMode: 'HO' | 'DP') =>
  async (getQuery: GetSearchQuery<P, O>, preferences: P, options: O) => [
    ...(await getQuery(preferences, options)),
    { key: 'search_mode', value: searchMode },
  ];
