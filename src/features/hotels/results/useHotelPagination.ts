import { NavigationContext } from '@react-navigation/native';
import { use, useCallback, useEffect, useInsertionEffect, useRef, useState } from 'react';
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
  isLoading: boolean;
  /** Asks for the page that begins at `offset` plus `offsetValue`. */
  fetchNextPage: () => void;
};

type NextPage = { askedOffset?: number; hasFailed: boolean };

export function useHotelPagination(options: HotelPaginationOptions) {
  const { pagination, offsetValue, cardsLength = 0, isLoading } = options;
  const { offset, totalNumberOfResults } = pagination;
  const hasNextPage = cardsLength > 0 && totalNumberOfResults > offset + offsetValue;

  // A store like the one of the results, so that both change in one drawing: in between, the list would give way to
  // the skeleton of a new search and lose its place.
  const [nextPage] = useState(() => createStore<NextPage>({ hasFailed: false }));
  const { askedOffset, hasFailed } = nextPage();
  // A new search empties the list. The page that was on its way to the old one has not failed.
  const isReplaced = isLoading && cardsLength === 0;
  useEffect(() => {
    if (isReplaced) {
      nextPage.setState({ askedOffset: undefined, hasFailed: false });
    } else if (!isLoading) {
      const { askedOffset: asked } = nextPage.getState();
      nextPage.setState({ askedOffset: undefined, hasFailed: asked !== undefined && offset < asked });
    }
  }, [isReplaced, isLoading, offset, nextPage]);

  const latest = useRef({ ...options, hasNextPage });
  // Before a list lays out what has changed: one that a new search has just emptied reports its end at once.
  useInsertionEffect(() => {
    latest.current = { ...options, hasNextPage };
  });
  const navigation = use(NavigationContext);
  const fetchNextPage = useCallback(() => {
    const { current } = latest;
    const isPossible =
      current.hasNextPage && !current.isLoading && nextPage.getState().askedOffset === undefined;
    // A browser hides the list below another screen. Without a height it is always at its end.
    if (isPossible && navigation?.isFocused() !== false) {
      nextPage.setState({ askedOffset: current.pagination.offset + current.offsetValue, hasFailed: false });
      current.fetchNextPage();
    }
  }, [nextPage, navigation]);

  return {
    /** The list stays as it is meanwhile. A new search empties it, and counts as one. */
    isFetchingMore: askedOffset !== undefined && cardsLength > 0,
    shouldShowListFooter: hasNextPage,
    hasNextPageFailed: hasFailed && hasNextPage,
    fetchNextPage,
  };
}
