import { useCallback, useEffect, useRef } from 'react';
import { type LayoutChangeEvent, type LayoutRectangle, ScrollView, StyleSheet } from 'react-native';
import { capitalize } from '../../../core/capitalize';
import { getLocalizedValueFor } from '../../../localization/localize';
import { Device } from '../../../ui/tokens/device';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import type { FilterType } from '../flightFilterVocabulary';
import type { SearchOptions } from '../flightRecords';
import { FilterHeaderTabItem } from './FilterHeaderTabItem';
import { filterTitleKeys, getOfferedTabs } from './filterTabs';

type Props = {
  searchOptions?: SearchOptions;
  selectedFilterType: FilterType | null;
  onTabPress: (type: FilterType) => void;
};

/** A tab for everything that the back end offers to filter by. */
export function FiltersModalHeader({ searchOptions, selectedFilterType, onTabPress }: Props) {
  const { row, onTabLayout } = useCentredTab(selectedFilterType);
  if (!searchOptions?.filters) {
    return null;
  }
  return (
    <ScrollView
      {...row}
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
          onLayout={(event) => onTabLayout(type, event)}
          onPress={() => onTabPress(type)}
        />
      ))}
    </ScrollView>
  );
}

/** Brings the selected tab into the middle: a chip can open one that lies beyond the edge. */
function useCentredTab(selectedType: FilterType | null) {
  const row = useRef<ScrollView>(null);
  const rowWidth = useRef(0);
  const tabs = useRef<Partial<Record<FilterType, LayoutRectangle>>>({});

  const centre = useCallback(() => {
    const tab = selectedType && tabs.current[selectedType];
    if (tab && rowWidth.current > 0) {
      row.current?.scrollTo({ x: Math.max(0, tab.x + (tab.width - rowWidth.current) / 2) });
    }
  }, [selectedType]);
  useEffect(centre, [centre]);

  return {
    row: {
      ref: row,
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
        rowWidth.current = nativeEvent.layout.width;
        centre();
      },
    },
    onTabLayout: (type: FilterType, { nativeEvent }: LayoutChangeEvent) => {
      tabs.current[type] = nativeEvent.layout;
      if (type === selectedType) {
        centre();
      }
    },
  };
}

const TAB_PADDING = LayoutDimensions.spacing2x;

const styles = StyleSheet.create({ tabs: { flexGrow: 1, gap: LayoutDimensions.spacing2x } });
