import { useNavigation } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { Resource } from '../../../core/resource';
import { hideToast, showToast } from '../../../core/services/events/showToast';
import { ToastNotificationType } from '../../../core/services/events/toast';
import { getLocalizedValueFor } from '../../../localization/localize';
import { useCleanUpOnClose } from '../../../navigation/useCleanUpOnClose';
import { Device } from '../../../ui/tokens/device';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import type { AppliedFilters, AvailableFilters } from '../hotelFilters';
import { areThereHotelSelectedFilters } from '../search/adapters/hasFilterValidValue';
import { FilterSection, type FilterSectionProps } from './FilterSection';
import { DpFiltersToDisplay, HotelDealsFiltersType } from './filterVocabulary';
import { useResetFilters } from './useResetFilters';

/** The working copy that a filter screen counts in. */
type FiltersState = {
  productsResource: Resource<unknown>;
  availableFilters?: AvailableFilters;
  /** The filters are those of the last successful count. */
  searchOptions: { appliedFilters: AppliedFilters; pagination: { totalNumberOfResults: number } };
};
/** A store of hotel or package filters. */
export type UseFilters = <T>(selector: (state: FiltersState) => T) => T;

type FiltersListContainerProps = Pick<FilterSectionProps, 'currency' | 'dealsToDisplay'> & {
  useFilters: UseFilters;
  filtersToShow: readonly DpFiltersToDisplay[];
  showFilterCounters: boolean;
  /** Counts what a choice would leave. */
  countResults: (appliedFilters: AppliedFilters) => void;
  resetError: () => void;
  /** Ends a count that nobody waits for any more. */
  cleanUp: () => void;
  /** Gets the last choice on the screen. */
  onClose?: (appliedFilters: AppliedFilters) => void;
};

const RESET_AFTER = 500;
/** Above the bar that applies the filters. */
const TOAST_OFFSET = 72;

const noDeals: AppliedFilters = Object.fromEntries(
  Object.values(HotelDealsFiltersType).map((deal) => [deal, false]),
);

/** The sections of a filter screen. Every change is counted at once; nothing else changes until it is applied. */
export function FiltersListContainer({
  useFilters,
  filtersToShow,
  showFilterCounters,
  countResults,
  resetError,
  cleanUp,
  onClose,
  ...sections
}: FiltersListContainerProps) {
  const { bottom } = useSafeAreaInsets();
  const isLoading = useFilters(({ productsResource }) => productsResource.isLoading);
  const hasFailed = useFilters(({ productsResource }) => productsResource.hasError());
  const countedFilters = useFilters(({ searchOptions }) => searchOptions.appliedFilters);
  const availableFilters = useFilters((state) => state.availableFilters);
  const [selection, setSelection] = useState(countedFilters);

  const choose = (appliedFilters: AppliedFilters) => {
    hideToast();
    setSelection(appliedFilters);
    countResults(appliedFilters);
  };

  useEffect(hideToast, []);
  useCleanUpOnClose(cleanUp);
  const tellChoice = useEffectEvent(() => onClose?.(selection));
  useEffect(() => () => tellChoice(), []);

  // Apply applies what was counted last: the sections must show the same.
  const goBackToCounted = useEffectEvent(() => {
    if (selection !== countedFilters) {
      setSelection(countedFilters);
      showToast({
        type: ToastNotificationType.error,
        message: getLocalizedValueFor('app.account.toast.error'),
        bottom: Math.max(bottom, LayoutDimensions.spacing4x) + TOAST_OFFSET,
      });
      // The next failure counts as a new one.
      setTimeout(resetError, RESET_AFTER);
    }
  });
  useEffect(() => {
    if (hasFailed) {
      goBackToCounted();
    }
  }, [hasFailed]);

  // Where deals have no section, they belong to the search itself and are nobody's choice.
  const choice = filtersToShow.includes(DpFiltersToDisplay.Deals) ? selection : { ...selection, ...noDeals };
  useResetFilters(() => choose({}), useNavigation(), !isLoading && areThereHotelSelectedFilters(choice));

  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={[
        styles.content,
        { paddingHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize() },
      ]}
      testID="FiltersList"
    >
      {filtersToShow.map((section) => (
        <FilterSection
          {...sections}
          key={section}
          section={section}
          appliedFilters={selection}
          availableFilters={showFilterCounters ? availableFilters : undefined}
          isLoading={isLoading}
          onFiltersChange={(changes) => choose({ ...selection, ...changes })}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({ content: { paddingTop: LayoutDimensions.spacing6x } });
