import { NavigationContext } from '@react-navigation/native';
import { use, useCallback, useEffect, useInsertionEffect, useRef, useState } from 'react';
import { Platform } from 'react-native';
import { type ResourceRecord, resourceHelper } from '../../../core/resourceHelper';
import { createStore } from '../../../core/stores/createStore';
import { HotelSearchType } from '../../search/model/hotelSearchType';

/** How many products a page holds. */
export const PaginationOffsetTypeValueMap: Readonly<Record<HotelSearchType, number>> = {
  [HotelSearchType.Regular]: 20,
  [HotelSearchType.OpenSearch]: 16,
};

export type HotelPaginationOptions = {
  pagination: { offset: number; totalNumberOfResults: number };
  /** Products on a page. */
  offsetValue: number;
  /** Products that the list holds. */
  cardsLength?: number;
  /** What the list holds; every request for it puts another record here. */
  resource: ResourceRecord<unknown>;
  /** Asks for the page that begins at `offset` plus `offsetValue`. */
  fetchNextPage: () => void;
};

type NextPage = { isAsked: boolean; hasFailed: boolean };

export function useHotelPagination(options: HotelPaginationOptions) {
  const { pagination, offsetValue, cardsLength = 0, resource } = options;
  const hasNextPage = cardsLength > 0 && pagination.totalNumberOfResults > pagination.offset + offsetValue;

  // A store like the one of the results, so that both change in one drawing: in between, the list would give way to
  // the skeleton of a new search and lose its place.
  const [nextPage] = useState(() => createStore<NextPage>({ isAsked: false, hasFailed: false }));
  const isAsked = nextPage((state) => state.isAsked);
  const hasFailed = nextPage((state) => state.hasFailed);
  const request = useRef<ResourceRecord<unknown>>(undefined);
  useEffect(() => {
    const { isAsked: wasAsked } = nextPage.getState();
    if (resource.isLoading && wasAsked && !request.current) {
      request.current = resource;
    } else if (resource.isLoading || wasAsked) {
      // The page has come or failed, or a new search or another order takes its place.
      request.current = undefined;
      nextPage.setState({ isAsked: false, hasFailed: resourceHelper.hasError(resource) });
    }
  }, [resource, nextPage]);

  const latest = useRef({ ...options, hasNextPage });
  const isEndAwaited = useRef(false);
  // Before a list lays out what has changed: one that a new search has just emptied reports its end at once.
  useInsertionEffect(() => {
    isEndAwaited.current &&= latest.current.resource === resource;
    latest.current = { ...options, hasNextPage };
  });
  const navigation = use(NavigationContext);
  const fetchNextPage = useCallback(() => {
    const { current } = latest;
    const isPossible = current.hasNextPage && !current.resource.isLoading && !nextPage.getState().isAsked;
    if (isPossible && navigation?.isFocused() === false) {
      // A list reports its end once. A browser hides it below another screen: without a height it is always there.
      isEndAwaited.current = Platform.OS !== 'web';
    } else if (isPossible) {
      nextPage.setState({ isAsked: true, hasFailed: false });
      current.fetchNextPage();
    }
  }, [nextPage, navigation]);
  useEffect(
    () =>
      navigation?.addListener('focus', () => {
        if (isEndAwaited.current) {
          isEndAwaited.current = false;
          fetchNextPage();
        }
      }),
    [navigation, fetchNextPage],
  );

  return {
    /** The list stays as it is meanwhile. A new search empties it, and counts as one. */
    isFetchingMore: isAsked && cardsLength > 0,
    shouldShowListFooter: hasNextPage,
    hasNextPageFailed: hasFailed && hasNextPage,
    fetchNextPage,
  };
}
