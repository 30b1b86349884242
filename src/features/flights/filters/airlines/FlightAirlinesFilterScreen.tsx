import { StyleSheet, View } from 'react-native';
import { NetworkAssets } from '../../../../core/networking/networkAssets';
import { getLocalizedValueFor } from '../../../../localization/localize';
import { CommonCheckmarkItemWithIconList } from '../../../../ui/components/lists/CommonCheckmarkItemWithIconList';
import {
  CommonCheckmarkItemWithIcon,
  CommonCheckmarkType,
} from '../../../../ui/components/lists/commonCheckmarkItem';
import { Device } from '../../../../ui/tokens/device';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { FlightFilterAirlines } from '../../flightFilters';
import type { FilterScreenProps } from '../filterScreen';
import { TextLink } from '../TextLink';

export function FlightAirlinesFilterScreen({ flightFilters, onFlightFiltersChange }: FilterScreenProps) {
  const { airlines } = flightFilters;
  if (!airlines) {
    return null;
  }
  const { available } = airlines;
  const handOver = () =>
    onFlightFiltersChange(flightFilters.with({ airlines: new FlightFilterAirlines([...available]) }));

  const areAllSelected = available.every(({ selected }) => selected);
  const toggleAll = () => {
    for (const airline of available) {
      airline.selected = !areAllSelected;
    }
    handOver();
  };

  return (
    <View style={styles.screen}>
      <CommonCheckmarkItemWithIconList
        type={CommonCheckmarkType.boxedCheckmark}
        placeholderIcon="atomsCarrierLogosACarrierLogosAirlinesNoimage"
        HeaderComponent={
          <TextLink
            title={getLocalizedValueFor(
              areAllSelected
                ? 'app.flight.results.filters.airlines.unselect_all'
                : 'app.flight.results.filters.airlines.select_all',
            )}
            style={[
              styles.toggleAll,
              { marginHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize() },
            ]}
            onPress={toggleAll}
          />
        }
        commonCheckmarkItemsWithIcon={available.map(
          (airline) =>
            new CommonCheckmarkItemWithIcon(
              airline.title,
              Boolean(airline.selected),
              `${NetworkAssets.airlineIcons}${airline.key}.png`,
              airline,
            ),
        )}
        onPress={(airline) => {
          airline.selected = !airline.selected;
          handOver();
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  screen: { paddingVertical: LayoutDimensions.spacing4x },
  toggleAll: { alignSelf: 'flex-end', marginBottom: LayoutDimensions.spacing3x },
});
