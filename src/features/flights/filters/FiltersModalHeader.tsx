import { useEffect, useRef } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { capitalize } from '../../../core/capitalize';
import { getLocalizedValueFor } from '../../../localization/localize';
import { Device } from '../../../ui/tokens/device';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import type { FilterType } from '../flightFilterVocabulary';
import type { SearchOptions } from '../flightRecords';
import { FilterHeaderTabItem } from './FilterHeaderTabItem';
import { filterTitleKeys, getOfferedTabs } from './filterTabs';

/** How much of the tab before the selected one stays in sight. */
const PEEK = 48;

type Props = {
  searchOptions?: SearchOptions;
  selectedFilterType: FilterType | null;
  onTabPress: (type: FilterType) => void;
};

/** A tab for everything that the back end offers to filter by. */
export function FiltersModalHeader({ searchOptions, selectedFilterType, onTabPress }: Props) {
  const row = useRef<ScrollView>(null);
  const tabPlaces = useRef<Partial<Record<FilterType, number>>>({});
  /** The selected tab may lie beyond the edge when a chip has opened it. */
  const showSelectedTab = () => {
    const place = selectedFilterType && tabPlaces.current[selectedFilterType];
    if (place) {
      row.current?.scrollTo({ x: place - PEEK });
    }
  };
  useEffect(showSelectedTab, [selectedFilterType]);

  if (!searchOptions?.filters) {
    return null;
  }
  return (
    <ScrollView
      ref={row}
      horizontal
      role="tablist"
      showsHorizontalScrollIndicator={false}
      contentContainerStyle={[
        styles.tabs,
        { paddingHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize() - TAB_PADDING },
      ]}
    >
      {getOfferedTabs(searchOptions.filters).map((type) => (
        <FilterHeaderTabItem
          key={type}
          title={getLocalizedValueFor(filterTitleKeys[type])}
          selected={type === selectedFilterType}
          testID={capitalize(type)}
          onLayout={({ nativeEvent }) => {
            tabPlaces.current[type] = nativeEvent.layout.x;
            if (type === selectedFilterType) {
              showSelectedTab();
            }
          }}
          onPress={() => onTabPress(type)}
        />
      ))}
    </ScrollView>
  );
}

const TAB_PADDING = LayoutDimensions.spacing2x;

const styles = StyleSheet.create({ tabs: { flexGrow: 1, gap: LayoutDimensions.spacing2x } });
