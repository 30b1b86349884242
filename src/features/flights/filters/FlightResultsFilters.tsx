import { ScrollView, StyleSheet } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { ChipWithStateAndClearButton } from '../../../ui/components/chips/ChipWithStateAndClearButton';
import { Device } from '../../../ui/tokens/device';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { FilterType } from '../flightFilterVocabulary';
import type { SearchOptions } from '../flightRecords';
import { filterTitleKeys, getEditedGroups } from './filterTabs';
import { TextLink } from './TextLink';

type FlightResultsFiltersProps = {
  searchOptions?: SearchOptions;
  /** The filter that is open in the modal. */
  selectedFilterType: FilterType | null;
  onChipPress: (type: FilterType) => void;
  onClearPress: (type: FilterType) => void;
  onClearAllPress: () => void;
};

/** A chip for every filter that is in force. */
export function FlightResultsFilters({
  searchOptions,
  selectedFilterType,
  onChipPress,
  onClearPress,
  onClearAllPress,
}: FlightResultsFiltersProps) {
  const editedGroups = searchOptions?.filters ? getEditedGroups(searchOptions.filters) : [];
  if (editedGroups.length === 0) {
    return null;
  }
  const margin = Device.getHorizontalMarginValueBasedOnScreenSize();
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      style={[styles.row, { marginHorizontal: -margin }]}
      contentContainerStyle={[styles.content, { paddingHorizontal: margin }]}
    >
      <TextLink
        title={getLocalizedValueFor('app.flight.results.filters.clear_all')}
        style={styles.clearAll}
        testID="FlightFiltersClearAllPressableTestID"
        onPress={onClearAllPress}
      />
      {editedGroups.map((type) => (
        <ChipWithStateAndClearButton
          key={type}
          title={getLocalizedValueFor(filterTitleKeys[type])}
          edited
          selected={type === selectedFilterType}
          testID={type === FilterType.stops ? 'FlightResultsFiltersStop' : undefined}
          onPress={() => onChipPress(type)}
          onClearPress={() => onClearPress(type)}
        />
      ))}
    </ScrollView>
  );
}

const styles = StyleSheet.create({
  // Scrolls to the edges of the screen, over the margins of the list.
  row: { marginBottom: LayoutDimensions.spacing3x },
  content: { alignItems: 'center', minHeight: LayoutDimensions.spacing11x },
  clearAll: { marginRight: LayoutDimensions.spacing2x },
});
