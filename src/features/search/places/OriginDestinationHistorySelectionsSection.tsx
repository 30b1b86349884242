import { useIsFocused } from '@react-navigation/native';
import { useRef } from 'react';
import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { Text } from '../../../ui/components/Text';
import { Color } from '../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { SelectorCard } from '../form/SelectorCard';
import type { SearchLocation } from '../model/searchRecords';
import type { SearchProductType } from '../model/searchVocabulary';
import { OriginDestinationResultCard } from './OriginDestinationResultCard';
import { filteredHistoryLocations } from './saveSearchLocationToHistory';
import { searchLocationHistoryStore, selectSearchLocationHistoryByType } from './searchLocationHistoryStore';

type Props = {
  isSelectingOrigin: boolean;
  /** The product whose search the place is for: its places are shown where they were chosen. */
  productType: SearchProductType;
  onPress: (location: SearchLocation) => void;
  showTags?: boolean;
};

/** The places chosen last for the same field. */
export function OriginDestinationHistorySelectionsSection({
  isSelectingOrigin,
  productType,
  onPress,
  showTags = true,
}: Props) {
  const history = searchLocationHistoryStore(
    selectSearchLocationHistoryByType(productType, isSelectingOrigin),
  );
  // The chosen place would jump to the top while the picker slides away.
  const shownHistory = useRef(history);
  if (useIsFocused()) {
    shownHistory.current = history;
  }
  const locations = filteredHistoryLocations(shownHistory.current, showTags);
  if (locations.length === 0) {
    return null;
  }
  return (
    <SelectorCard>
      <Text role="heading" style={styles.heading}>
        {getLocalizedValueFor('flights_app.trip_search.origin_destination.recent_searches')}
      </Text>
      <View style={styles.list}>
        {locations.map((location, index) => (
          <OriginDestinationResultCard
            key={location.code}
            searchLocation={location}
            index={index}
            isSelectingOrigin={isSelectingOrigin}
            productType={productType}
            onPress={onPress}
            fromHistory
          />
        ))}
      </View>
    </SelectorCard>
  );
}

const styles = StyleSheet.create({
  heading: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.title4, FontAlignment.left, Color.gray800),
    paddingTop: LayoutDimensions.spacing4x,
    paddingHorizontal: LayoutDimensions.spacing4x,
  },
  list: { paddingVertical: LayoutDimensions.spacing },
});
