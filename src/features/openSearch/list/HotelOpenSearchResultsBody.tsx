import type { ReactElement } from 'react';
import { StyleSheet, View } from 'react-native';
import type { ResourceRecord } from '../../../core/resourceHelper';
import { SkeletonListControlledView } from '../../../ui/components/states/SkeletonListControlledView';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { HotelNoResultsScreen } from '../../hotels/results/HotelNoResultsScreen';
import { useHdpGenericErrorToast } from '../../hotels/results/useHdpGenericErrorToast';
import {
  HotelOpenSearchResultsList,
  type HotelOpenSearchResultsListProps,
} from './HotelOpenSearchResultsList';
import type { OpenDestination } from './HotelOpenSearchResultsListHeader';
import { HotelOpenSearchResultsSkeleton } from './openSearchSkeletons';

type HotelOpenSearchResultsBodyProps = Pick<
  HotelOpenSearchResultsListProps,
  'cards' | 'onCardPress' | 'testID'
> & {
  resource: ResourceRecord<unknown>;
  destination: OpenDestination;
  isFetchingMore: boolean;
  fetchNextPage: () => void;
  /** Searches again after a failure that left nothing to show. */
  onErrorPress: () => void;
  /** Forgets a failure that has been shown. */
  resetError: () => void;
  areThereFiltersApplied: boolean;
  onNoResultsPress: () => void;
  listHeaderComponent: ReactElement;
  listFooterComponent: ReactElement;
};

/** The results of an open search: skeleton, destinations, nothing found, or an error. */
export function HotelOpenSearchResultsBody({
  resource,
  destination,
  isFetchingMore,
  fetchNextPage,
  onErrorPress,
  resetError,
  areThereFiltersApplied,
  onNoResultsPress,
  listHeaderComponent,
  listFooterComponent,
  ...list
}: HotelOpenSearchResultsBodyProps) {
  useHdpGenericErrorToast({ resource, resetError });
  const hasData = (resource.data ?? null) !== null;
  return (
    <SkeletonListControlledView
      resource={resource}
      isRefreshing={isFetchingMore}
      loadingComponent={HotelOpenSearchResultsSkeleton}
      loadingComponentProps={{ destination }}
      onErrorCtaPress={onErrorPress}
    >
      <View style={styles.list}>
        <HotelOpenSearchResultsList
          {...list}
          listHeaderComponent={hasData ? listHeaderComponent : undefined}
          listEmptyComponent={
            hasData ? (
              <HotelNoResultsScreen
                areThereFiltersApplied={areThereFiltersApplied}
                onPress={onNoResultsPress}
              />
            ) : undefined
          }
          listFooterComponent={<View style={styles.footer}>{listFooterComponent}</View>}
          onEndReached={fetchNextPage}
        />
      </View>
    </SkeletonListControlledView>
  );
}

const styles = StyleSheet.create({
  list: { flex: 1 },
  /** Keeps the last card clear of the pills that float over the list. */
  footer: { paddingBottom: LayoutDimensions.spacing18x + LayoutDimensions.spacing6x },
});
