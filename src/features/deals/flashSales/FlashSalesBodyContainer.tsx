import { useScrollToTop } from '@react-navigation/native';
import type { FlashListRef } from '@shopify/flash-list';
import { useMemo, useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { flashSalesStore } from '../../../core/stores/flashSalesStore';
import { searchStore } from '../../../core/stores/searchStore';
import { getLocalizedValueFor } from '../../../localization/localize';
import { Skeleton, SkeletonBar } from '../../../ui/components/loaders/Skeleton';
import { ErrorScreen } from '../../../ui/components/states/ErrorScreen';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { selectInspirationSearchMask } from '../../home/inspiration/selectInspirationSearchMask';
import type { HotelCardModel } from '../../hotels/cards/hotelCard';
import type { HotelNoResultsScreenProps } from '../../hotels/results/HotelNoResultsScreen';
import { HotelResultsBody } from '../../hotels/results/HotelResultsBody';
import { HotelResultsListFooter } from '../../hotels/results/HotelResultsFooters';
import {
  HotelResultsSkeleton,
  type HotelResultsSkeletonProps,
} from '../../hotels/results/HotelResultsSkeleton';
import { PreferencesContextProvider } from '../../hotels/results/PreferencesContext';
import { HotelTrackingEventAction } from '../../hotels/results/useHotel1SDPNavCallback';
import { PaginationOffsetTypeValueMap, useHotelPagination } from '../../hotels/results/useHotelPagination';
import { useNoResultsCallback } from '../../hotels/results/useNoResultsCallback';
import { useResultCards } from '../../hotels/results/useResultCards';
import { useDp1SdpNavCallback } from '../../packages/results/useDp1SdpNavCallback';
import { adaptHotelCardsFromDpProducts } from '../../packages/search/adaptHotelCardsFromDpProducts';
import { HotelSearchType } from '../../search/model/hotelSearchType';
import { travellerHelper } from '../../search/model/travellerHelper';
import { areThereFlashSalesFiltersApplied } from './flashSalesFilters';
import { isFlashSalesSearch } from './flashSalesPreferences';
import { flashSalesResultsHelper } from './flashSalesResultsHelper';
import { resetFlashSalesError, searchFlashSales, updateFlashSales } from './flashSalesSearch';
import { useKeptPlace } from './useKeptPlace';
import { useSearchAfterEnd } from './useSearchAfterEnd';

const PAGE = PaginationOffsetTypeValueMap[HotelSearchType.Regular];

/** The deals that were found. The header searches them. */
export function FlashSalesBodyContainer() {
  const items = flashSalesStore((state) => state.items);
  const { pagination } = flashSalesStore((state) => state.searchOptions);
  const preferences = flashSalesStore((state) => state.preferences);
  const appSearchId = flashSalesStore((state) => state.trackingFields?.appSearchId);
  const travellers = useInspirationTravellers();
  const products = items.data?.products;

  const listRef = useRef<FlashListRef<HotelCardModel>>(null);
  useScrollToTop(listRef);
  useKeptPlace(listRef);
  const cards = useResultCards(products, undefined, adaptHotelCardsFromDpProducts);
  useSearchAfterEnd(cards);
  const { isFetchingMore, shouldShowListFooter, hasNextPageFailed, fetchNextPage } = useHotelPagination({
    pagination,
    offsetValue: PAGE,
    cardsLength: products?.length,
    resource: items,
    fetchNextPage: () =>
      void updateFlashSales({ pagination: { ...pagination, offset: pagination.offset + PAGE } }),
  });
  const onCardPress = useDp1SdpNavCallback({
    products,
    travellers,
    appSearchId,
    hotelTrackingEventAction: HotelTrackingEventAction.CardDp,
  });
  const noResults = useNoResultsCallback(areThereFlashSalesFiltersApplied, () => {
    void updateFlashSales({ appliedFilters: {} });
  });
  const context = useMemo(
    () => ({ searchPreferences: isFlashSalesSearch(preferences) ? preferences : undefined }),
    [preferences],
  );

  return (
    <PreferencesContextProvider value={context}>
      <HotelResultsBody
        {...noResults}
        noResultsComponent={FlashSalesNoResultsBody}
        listRef={listRef}
        cards={cards}
        resource={items}
        roomsCount={travellers.length}
        travellersCount={travellerHelper.getTotalNumber(travellers)}
        isInPromotionSection
        hideFullPrice
        showProductLabel
        isFetchingMore={isFetchingMore}
        fetchNextPage={fetchNextPage}
        resetError={resetFlashSalesError}
        loadingComponent={FlashSalesResultsSkeleton}
        loadingComponentProps={{ hasChildren: true }}
        listHeaderComponent={<FlashSalesResultsNumber count={pagination.totalNumberOfResults} />}
        listFooterComponent={
          <HotelResultsListFooter
            shouldShowSkeleton={shouldShowListFooter}
            onRetryPress={hasNextPageFailed ? fetchNextPage : undefined}
            testID="FlashSales"
          />
        }
        testID="FlashSales"
        onCardPress={onCardPress}
        onErrorPress={() => void searchFlashSales()}
      />
    </PreferencesContextProvider>
  );
}

/** Cards and hotel pages of the deals are for the travellers of the inspiration section. */
function useInspirationTravellers() {
  const inspiration = searchStore((state) => state.inspirationSearchPreferences);
  return useMemo(
    () => selectInspirationSearchMask({ inspirationSearchPreferences: inspiration }).travellers ?? [],
    [inspiration],
  );
}

export function FlashSalesResultsNumber({ count }: { count: number }) {
  const label = flashSalesResultsHelper.getNumberOfFlashSalesResultsLabel(count);
  return label ? (
    <Text aria-live="polite" style={styles.count}>
      {label}
    </Text>
  ) : null;
}

export const FlashSalesResultsSkeleton = (properties: HotelResultsSkeletonProps) => (
  <HotelResultsSkeleton
    {...properties}
    header={
      <Skeleton style={styles.countSkeleton}>
        <SkeletonBar width={250} height={24} />
      </Skeleton>
    }
    testID="FlashSalesSkeleton"
  />
);

export const FlashSalesNoResultsBody = ({ areThereFiltersApplied, onPress }: HotelNoResultsScreenProps) => (
  <View style={styles.noResults}>
    <ErrorScreen
      image={areThereFiltersApplied ? 'hotelNoResultsAfterFilters' : 'hotelNoResults'}
      title={getLocalizedValueFor('mobile_app.flash_sales.no_results_found.title')}
      body={getLocalizedValueFor(
        areThereFiltersApplied
          ? 'mobile_app.flash_sales.no_results_found_with_filters.body'
          : 'mobile_app.flash_sales.no_results_found.body',
      )}
      ctaTitleKey={areThereFiltersApplied ? 'mobile_app.hdp.no_results_found.filters.cta' : undefined}
      onPress={areThereFiltersApplied ? onPress : undefined}
    />
  </View>
);

const styles = StyleSheet.create({
  count: {
    ...generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, FontAlignment.center, Color.gray400),
    paddingVertical: LayoutDimensions.spacing4x,
  },
  countSkeleton: { alignItems: 'center', paddingVertical: LayoutDimensions.spacing3x },
  noResults: { paddingTop: LayoutDimensions.spacing6x },
});
