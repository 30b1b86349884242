import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getLocalizedWithPlaceHoldersValueFor } from '../../../../localization/localize';
import { Text } from '../../../../ui/components/Text';
import { Touchable } from '../../../../ui/components/Touchable';
import { Color } from '../../../../ui/tokens/color';
import { Device } from '../../../../ui/tokens/device';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import type { Tour } from '../tour';
import { TourPlannerDetailsTimeline } from './TourPlannerDetailsTimeline';

type ContainerProps = { tour: Tour; style?: StyleProp<ViewStyle> };

export function TourPlannerDetailsTabsContainer({ tour, style }: ContainerProps) {
  const [selectedTabIndex, setSelectedTabIndex] = useState(0);
  const tourDay = tour.days.at(selectedTabIndex);
  return (
    <View style={style}>
      <TourPlannerDetailsTabs
        tour={tour}
        selectedTabIndex={selectedTabIndex}
        onTabPress={setSelectedTabIndex}
      />
      {/* Every day begins at its top. */}
      {tourDay && <TourPlannerDetailsTimeline key={selectedTabIndex} tourDay={tourDay} />}
    </View>
  );
}

type Props = { tour: Tour; selectedTabIndex: number; onTabPress: (index: number) => void };

export function TourPlannerDetailsTabs({ tour, selectedTabIndex, onTabPress }: Props) {
  return (
    <View
      role="tablist"
      style={[styles.tabs, { paddingHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize() }]}
    >
      {tour.days.map(({ day }, index) => {
        const isSelected = index === selectedTabIndex;
        return (
          <Touchable
            // biome-ignore lint/suspicious/noArrayIndexKey: two days can have the same name
            key={index}
            role="tab"
            aria-selected={isSelected}
            style={[styles.tab, isSelected && styles.selectedTab]}
            onPress={() => onTabPress(index)}
          >
            <Text style={[styles.label, isSelected && styles.selectedLabel]}>
              {getLocalizedWithPlaceHoldersValueFor('app.tour_planner.detail.day', [String(day)])}
            </Text>
          </Touchable>
        );
      })}
    </View>
  );
}

const styles = StyleSheet.create({
  tabs: {
    flexDirection: 'row',
    gap: LayoutDimensions.spacing6x,
    borderBottomWidth: 1,
    borderBottomColor: Color.gray100,
  },
  tab: {
    justifyContent: 'center',
    height: LayoutDimensions.spacing12x,
    paddingHorizontal: LayoutDimensions.spacing,
    borderBottomWidth: 2,
    borderBottomColor: 'transparent',
  },
  selectedTab: { borderBottomColor: Color.primary400 },
  label: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body1, FontAlignment.center, Color.gray800),
  selectedLabel: { color: Color.primary400 },
});
