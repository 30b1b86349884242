import { useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { rememberMonth } from '../../../../core/stores/chosenMonths';
import { getLocalizedValueFor } from '../../../../localization/localize';
import { Color } from '../../../../ui/tokens/color';
import { Device } from '../../../../ui/tokens/device';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { FlightClass } from '../../../flights/flightClass';
import { defaultSearchParametersRetriever } from '../../model/defaultSearchParametersRetriever';
import { FlexibleDatesChipHelper } from '../../model/flexibleDatesChipHelper';
import { SearchProductType } from '../../model/searchVocabulary';
import { travellerHelper } from '../../model/travellerHelper';
import type { FlexibleDatesProps } from '../../routes';
import { useCloseSelector } from '../../useCloseSelector';
import { PickerButton } from '../PickerButton';
import { FlightClassWarningModal } from '../warnings/FlightClassWarningModal';
import { MultiRoomsWarningModal } from '../warnings/MultiRoomsWarningModal';
import { FlexibleDatesHowLongSection } from './FlexibleDatesHowLongSection';
import { FlexibleDatesWhenSection } from './FlexibleDatesWhenSection';

const { getDefaultFlexibleDates } = defaultSearchParametersRetriever;

type Props = FlexibleDatesProps & { productType: SearchProductType };

/** Chooses a length of stay and up to three months in a row instead of exact dates. */
export function FlexibleDatesView({
  productType,
  flexibleDates,
  rooms,
  flightClass,
  onFlexibleDateSelectionSave,
}: Props) {
  const close = useCloseSelector();
  const [choice, setChoice] = useState(
    flexibleDates ?? getDefaultFlexibleDates(productType) ?? getDefaultFlexibleDates(SearchProductType.dp),
  );
  const [keepMonths] = useState(rememberMonth);
  const [warning, setWarning] = useState<'rooms' | 'flightClass' | null>(null);
  const hideWarning = () => setWarning(null);

  if (!choice) {
    return null;
  }
  const confirm = () => {
    if (travellerHelper.getTotalNumberOfRooms(rooms) > 1) {
      setWarning('rooms');
    } else if (flightClass && flightClass !== FlightClass.Any) {
      setWarning('flightClass');
    } else {
      onFlexibleDateSelectionSave(keepMonths(choice));
      close();
    }
  };
  const confirmWithAnyClass = () => {
    onFlexibleDateSelectionSave(keepMonths(choice), FlightClass.Any);
    hideWarning();
    close();
  };

  return (
    <View style={styles.view}>
      <ScrollView
        bounces={false}
        contentContainerStyle={[
          styles.sections,
          { paddingHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize() },
        ]}
      >
        <FlexibleDatesHowLongSection
          selectedChip={choice.lengthOfStay}
          onChipSelected={(lengthOfStay) => setChoice({ ...choice, lengthOfStay })}
        />
        <FlexibleDatesWhenSection
          selectedMonthIndices={choice.monthsIndexSelection}
          onChipSelected={(month) =>
            setChoice({
              ...choice,
              monthsIndexSelection: FlexibleDatesChipHelper.generateMultiSelectFlexibleDateState(
                month,
                choice.monthsIndexSelection,
              ),
            })
          }
        />
      </ScrollView>
      <PickerButton
        title={getLocalizedValueFor('mobile_app.search.confirm')}
        testID="CalendarScreenCallToAction"
        onPress={confirm}
      />
      <MultiRoomsWarningModal isVisible={warning === 'rooms'} onDismiss={hideWarning} />
      <FlightClassWarningModal
        isVisible={warning === 'flightClass'}
        onPrimaryCtaPress={confirmWithAnyClass}
        onDismiss={hideWarning}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  view: { flex: 1, backgroundColor: Color.gray50 },
  sections: { gap: LayoutDimensions.spacing4x, paddingVertical: LayoutDimensions.spacing4x },
});
