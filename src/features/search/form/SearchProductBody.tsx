import { useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { HapticFeedbackType, triggerHapticFeedback } from '../../../ui/components/hapticFeedback';
import { HalfScreenModal } from '../../../ui/components/sheets/HalfScreenModal';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import type { SearchMaskError } from '../model/searchMaskError';
import type { SearchLocation, SearchMask } from '../model/searchRecords';
import { SearchProductType } from '../model/searchVocabulary';
import { FittingRow } from './FittingText';
import { FlightClassPickerScreen } from './FlightClassPickerScreen';
import { SearchProductsCTA } from './SearchProductsCTA';
import { SearchScreenDepartingReturningSelectorCard } from './SearchScreenDepartingReturningSelectorCard';
import { SearchScreenFlightClassSelectorCard } from './SearchScreenFlightClassSelectorCard';
import { SearchScreenOriginDestinationSelectorCard } from './SearchScreenOriginDestinationSelectorCard';
import { SearchScreenTravellersSelectorCard } from './SearchScreenTravellersSelectorCard';
import { useVtSubSource } from './useVtSubSource';

export type SearchProductBodyProps = {
  productType: SearchProductType;
  searchMask: SearchMask;
  searchMaskError?: SearchMaskError | null;
  setSearchMaskError: (error?: SearchMaskError | null) => void;
  /** Merges the given fields into the search. */
  onUpdateSearchMask: (part: SearchMask) => void;
  /** Starts the search. */
  onTap: () => void;
  containerStyle?: StyleProp<ViewStyle>;
  testID?: string;
};

/** The fields of a flight, hotel or package search, and the button that starts it. */
export function SearchProductBody({
  productType,
  searchMask,
  searchMaskError,
  setSearchMaskError,
  onUpdateSearchMask,
  onTap,
  containerStyle,
  testID = '',
}: SearchProductBodyProps) {
  const [isClassSheetVisible, setIsClassSheetVisible] = useState(false);
  const vtSubSource = useVtSubSource(searchMask, productType);
  const { origin, destination } = searchMask;

  const swap = () => {
    onUpdateSearchMask({ origin: destination, destination: origin });
    triggerHapticFeedback(HapticFeedbackType.light);
  };
  const saveLocation = (location: SearchLocation, isOrigin: boolean) =>
    onUpdateSearchMask({ [isOrigin ? 'origin' : 'destination']: location, vtSubSource });

  return (
    <View style={[styles.body, containerStyle]} testID={`${testID}ProductBody`}>
      <SearchScreenOriginDestinationSelectorCard
        productType={productType}
        origin={origin}
        destination={destination}
        searchMaskError={searchMaskError}
        setSearchMaskError={setSearchMaskError}
        onSwap={swap}
        onSearchLocationSave={saveLocation}
      />
      <SearchScreenDepartingReturningSelectorCard
        searchMask={searchMask}
        productType={productType}
        onUpdateSearchMask={onUpdateSearchMask}
      />
      <FittingRow>
        <View style={styles.row}>
          <View style={styles.half}>
            <SearchScreenTravellersSelectorCard
              searchMask={searchMask}
              productType={productType}
              onUpdateSearchMask={onUpdateSearchMask}
            />
          </View>
          {productType !== SearchProductType.hotel && (
            <View style={styles.half}>
              <SearchScreenFlightClassSelectorCard
                searchMask={searchMask}
                onPress={() => setIsClassSheetVisible(true)}
              />
            </View>
          )}
        </View>
      </FittingRow>
      <SearchProductsCTA primary onTap={onTap} style={styles.button} testID="SearchMaskFind" />
      <HalfScreenModal
        isVisible={isClassSheetVisible}
        headerTitle={getLocalizedValueFor('flights_app.trip_search.class')}
        close={() => setIsClassSheetVisible(false)}
      >
        <FlightClassPickerScreen
          searchMask={searchMask}
          onUpdateSearchMask={onUpdateSearchMask}
          onFlightClassSelectionSave={() => setIsClassSheetVisible(false)}
        />
      </HalfScreenModal>
    </View>
  );
}

const styles = StyleSheet.create({
  body: { gap: LayoutDimensions.spacing3x },
  row: { flexDirection: 'row', gap: LayoutDimensions.spacing3x },
  half: { flex: 1 },
  button: { marginTop: LayoutDimensions.spacing3x },
});
