import { useCallback, useEffect, useRef, useState } from 'react';
import {
  type LayoutChangeEvent,
  type LayoutRectangle,
  type NativeScrollEvent,
  type NativeSyntheticEvent,
  ScrollView,
  StyleSheet,
  View,
} from 'react-native';
import { capitalize } from '../../../core/capitalize';
import { getLocalizedValueFor } from '../../../localization/localize';
import { LinearGradient } from '../../../platform/LinearGradient';
import { Icon } from '../../../ui/components/icons/Icon';
import { Color } from '../../../ui/tokens/color';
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
  const { row, hasMore, onTabLayout } = useCentredTab(selectedFilterType);
  if (!searchOptions?.filters) {
    return null;
  }
  return (
    <View>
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
      {hasMore && (
        <LinearGradient
          colors={[Color.transparent, Color.gray0, Color.gray0]}
          start={LEFT}
          end={RIGHT}
          style={styles.more}
        >
          <Icon name="aControlsDisclosureExpand24Ios" size={16} color={Color.gray400} style={styles.arrow} />
        </LinearGradient>
      )}
    </View>
  );
}

/** Brings the selected tab into the middle: a chip can open one that lies beyond the edge. */
function useCentredTab(selectedType: FilterType | null) {
  const row = useRef<ScrollView>(null);
  const rowWidth = useRef(0);
  const contentWidth = useRef(0);
  const [hasMore, setHasMore] = useState(false);
  const updateHasMore = (x: number) => setHasMore(x + rowWidth.current < contentWidth.current - TAB_PADDING);
  const tabs = useRef<Partial<Record<FilterType, LayoutRectangle>>>({});

  const centre = useCallback(() => {
    const tab = selectedType && tabs.current[selectedType];
    if (tab && rowWidth.current > 0) {
      row.current?.scrollTo({ x: Math.max(0, tab.x + (tab.width - rowWidth.current) / 2) });
    }
  }, [selectedType]);
  useEffect(centre, [centre]);

  return {
    hasMore,
    row: {
      ref: row,
      onLayout: ({ nativeEvent }: LayoutChangeEvent) => {
        rowWidth.current = nativeEvent.layout.width;
        updateHasMore(0);
        centre();
      },
      onContentSizeChange: (width: number) => {
        contentWidth.current = width;
        updateHasMore(0);
      },
      onScroll: ({ nativeEvent }: NativeSyntheticEvent<NativeScrollEvent>) =>
        updateHasMore(nativeEvent.contentOffset.x),
      scrollEventThrottle: 16,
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

const LEFT = { x: 0, y: 0.5 };
const RIGHT = { x: 1, y: 0.5 };

const styles = StyleSheet.create({
  tabs: { flexGrow: 1, gap: LayoutDimensions.spacing2x },
  // Lies over the tabs at the edge, which can be pressed through it.
  more: {
    position: 'absolute',
    top: 0,
    right: 0,
    bottom: 3,
    alignItems: 'flex-end',
    justifyContent: 'center',
    width: LayoutDimensions.spacing12x,
    paddingRight: LayoutDimensions.spacing,
    pointerEvents: 'none',
  },
  arrow: { transform: [{ rotate: '-90deg' }] },
});
