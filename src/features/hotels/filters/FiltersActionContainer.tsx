import { useRef } from 'react';
import { StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { diContainer } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import { CallToActionWithShadow } from '../../../ui/components/buttons/CallToActionWithShadow';
import { ShadowView } from '../../../ui/components/ShadowView';
import { Color } from '../../../ui/tokens/color';
import { Device } from '../../../ui/tokens/device';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { ShadowType } from '../../../ui/tokens/shadows';
import type { AppliedFilters } from '../hotelFilters';
import { getNumberOfHotelResultsLabel } from '../results/getNumberOfHotelResultsLabel';
import type { UseFilters } from './FiltersListContainer';

type FiltersActionProps = { isLoading: boolean; totalNumberOfResults: number; onPress: () => void };

/** The bar below the filters: "Show 57 results". */
function FiltersAction({ isLoading, totalNumberOfResults, onPress }: FiltersActionProps) {
  const { bottom } = useSafeAreaInsets();
  return (
    <ShadowView
      type={ShadowType.shadow10reverted}
      viewStyle={[
        styles.bar,
        {
          paddingHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize(),
          paddingBottom: Math.max(bottom, LayoutDimensions.spacing4x),
        },
      ]}
    >
      <CallToActionWithShadow
        title={getNumberOfHotelResultsLabel(
          totalNumberOfResults,
          'mobile_app.hdp.filters.show_result',
          'mobile_app.hdp.filters.show_results',
        )}
        loading={isLoading}
        testID="ApplyFilters"
        onPress={onPress}
      />
    </ShadowView>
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
  bar: { zIndex: 1, paddingTop: LayoutDimensions.spacing4x, backgroundColor: Color.gray0 },
});
