import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { CallToActionWithShadow } from '../../../ui/components/buttons/CallToActionWithShadow';
import { LiveRegion } from '../../../ui/components/LiveRegion';
import { BottomBar } from '../../../ui/components/layout/BottomBar';
import type { AppliedFilters } from '../hotelFilters';
import { getNumberOfHotelResultsLabel } from '../results/getNumberOfHotelResultsLabel';
import type { UseFilters } from './FiltersListContainer';

type FiltersActionProps = { isLoading: boolean; totalNumberOfResults: number; onPress: () => void };

/** The bar below the filters: "Show 57 results". */
function FiltersAction({ isLoading, totalNumberOfResults, onPress }: FiltersActionProps) {
  const title = getNumberOfHotelResultsLabel(
    totalNumberOfResults,
    'mobile_app.hdp.filters.show_result',
    'mobile_app.hdp.filters.show_results',
  );
  return (
    <BottomBar style={styles.bar}>
      {/* Every choice above changes the number, which is told while the choice keeps the focus. */}
      <LiveRegion text={title} isNew={false}>
        <CallToActionWithShadow title={title} loading={isLoading} testID="ApplyFilters" onPress={onPress} />
      </LiveRegion>
    </BottomBar>
  );
}

type Props = { useFilters: UseFilters; applyFilters: (appliedFilters: AppliedFilters) => void };

/** Applies what was counted last, and closes the screen. */
export function FiltersActionContainer({ useFilters, applyFilters }: Props) {
  const isLoading = useFilters(({ productsResource }) => productsResource.isLoading);
  const { appliedFilters, pagination } = useFilters(({ searchOptions }) => searchOptions);
  const isApplied = useRef(false);
  return (
    <FiltersAction
      isLoading={isLoading}
      totalNumberOfResults={pagination.totalNumberOfResults}
      onPress={() => {
        // A second tap, while the screen closes, would close the one below as well.
        if (!isApplied.current) {
          isApplied.current = true;
          applyFilters(appliedFilters);
          diContainer.get(ServiceKeys.NavigationService).goBack();
        }
      }}
    />
  );
}

const styles = StyleSheet.create({
  bar: { zIndex: 1 },
});
