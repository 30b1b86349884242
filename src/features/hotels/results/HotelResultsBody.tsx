import type { FlashListRef } from '@shopify/flash-list';
import type { ComponentType, ReactElement, Ref } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ResourceRecord } from '../../../core/resourceHelper';
import {
  SkeletonListControlledView,
  type SkeletonListControlledViewProps,
} from '../../../ui/components/states/SkeletonListControlledView';
import type { HotelCardModel } from '../cards/hotelCard';
import { HotelNoResultsScreen, type HotelNoResultsScreenProps } from './HotelNoResultsScreen';
import { HotelResultsList, type HotelResultsListProps } from './HotelResultsList';
import { getRehearsalCards } from './rehearsalCards';
import { useHdpGenericErrorToast } from './useHdpGenericErrorToast';

type Loading = { isLoading: boolean };

export type HotelResultsBodyProps<P extends Loading> = Omit<
  HotelResultsListProps,
  'listEmptyComponent' | 'listHeaderComponent' | 'listFooterComponent' | 'onEndReached' | 'isCovered' | 'ref'
> & {
  resource: ResourceRecord<unknown>;
  isFetchingMore: boolean;
  fetchNextPage: () => void;
  /** Searches again after a failure that left nothing to show. */
  onErrorPress: () => void;
  /** Forgets a failure that has been shown. */
  resetError: () => void;
  areThereFiltersApplied: boolean;
  onNoResultsPress: () => void;
  /** In place of the cards when nothing was found. */
  noResultsComponent?: ComponentType<HotelNoResultsScreenProps>;
  listRef?: Ref<FlashListRef<HotelCardModel>>;
  loadingComponent: ComponentType<P>;
  loadingComponentProps: SkeletonListControlledViewProps<P>['loadingComponentProps'];
  listHeaderComponent?: ReactElement;
  listFooterComponent?: ReactElement;
};

/** The results of a hotel or package search: skeleton, cards, nothing found, or an error. */
export function HotelResultsBody<P extends Loading>({
  resource,
  isFetchingMore,
  fetchNextPage,
  onErrorPress,
  resetError,
  areThereFiltersApplied,
  onNoResultsPress,
  noResultsComponent: NoResultsScreen = HotelNoResultsScreen,
  listRef,
  loadingComponent,
  loadingComponentProps,
  listHeaderComponent,
  listFooterComponent,
  cards,
  ...list
}: HotelResultsBodyProps<P>) {
  useHdpGenericErrorToast({ resource, resetError });
  const hasData = (resource.data ?? null) !== null;
  const isFirstSearch = resource.isLoading && cards.length === 0;
  return (
    <SkeletonListControlledView
      resource={resource}
      isRefreshing={isFetchingMore}
      loadingComponent={loadingComponent}
      loadingComponentProps={loadingComponentProps}
      onErrorCtaPress={onErrorPress}
    >
      <View style={styles.list} testID="HotelResultsListContainer">
        <HotelResultsList
          {...list}
          ref={listRef}
          // A card that nobody sees has no name by which a test would find it.
          {...(isFirstSearch ? { cards: getRehearsalCards(), testID: undefined } : { cards })}
          listHeaderComponent={hasData ? listHeaderComponent : undefined}
          listEmptyComponent={
            hasData ? (
              <NoResultsScreen areThereFiltersApplied={areThereFiltersApplied} onPress={onNoResultsPress} />
            ) : undefined
          }
          listFooterComponent={listFooterComponent}
          onEndReached={fetchNextPage}
          isCovered={resource.isLoading && !isFetchingMore}
        />
      </View>
    </SkeletonListControlledView>
  );
}

const styles = StyleSheet.create({ list: { flex: 1 } });
