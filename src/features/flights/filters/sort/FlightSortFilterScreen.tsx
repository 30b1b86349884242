/*
 * Offers the sorting orders as a list in which the present one is checked. A press puts the chosen
 * order into a copy of the filters and asks the parent to close the filter at once. Unlike the
 * groups that are changed in place, the order is a plain value, so nothing in the given filters is
 * touched.
 */
import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../../localization/localize';
import type { TranslationKey } from '../../../../localization/translationKey';
import { CommonCheckmarkItemList } from '../../../../ui/components/lists/CommonCheckmarkItemList';
import { CommonCheckmarkItem } from '../../../../ui/components/lists/commonCheckmarkItem';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import type { FlightFilters } from '../../flightFilters';
import { FlightSortingStrategy } from '../../flightFilterVocabulary';

/**
 * A strategy added to the type has to get a title here, or this does not compile.
 */
const titleKeys: Readonly<Record<FlightSortingStrategy, TranslationKey>> = {
  [FlightSortingStrategy.best]: 'app.flight.results.filters.best',
  [FlightSortingStrategy.fastest]: 'app.flight.results.filters.fastest',
  [FlightSortingStrategy.cheapest]: 'app.flight.results.filters.cheapest',
};

type Props = {
  flightFilters: FlightFilters;
  /**
   * The second argument asks for the filter to be closed; this screen passes true with each press.
   */
  onFlightFiltersChange: (flightFilters: FlightFilters, shouldClose: boolean) => void;
};

/** A choice of the order is complete with one press, also of the present one. */
export function FlightSortFilterScreen({ flightFilters, onFlightFiltersChange }: Props) {
  // The rows come in the order in which the strategies are declared. Comparing with the current
  // strategy checks one row, and the best one alone has a line of explanation.
  const items = Object.values(FlightSortingStrategy).map(
    (strategy) =>
      new CommonCheckmarkItem(
        getLocalizedValueFor(titleKeys[strategy]),
        strategy === flightFilters.sortingStrategy,
        strategy,
        strategy === FlightSortingStrategy.best
          ? getLocalizedValueFor('app.flight.results.fast_and_cheap.description')
          : undefined,
      ),
  );
  return (
    <View role="radiogroup" style={styles.screen}>
      <CommonCheckmarkItemList
        commonCheckmarkItems={items}
        onPress={(sortingStrategy) => onFlightFiltersChange(flightFilters.with({ sortingStrategy }), true)}
      />
    </View>
  );
}

const styles = StyleSheet.create({ screen: { paddingVertical: LayoutDimensions.spacing4x } });
