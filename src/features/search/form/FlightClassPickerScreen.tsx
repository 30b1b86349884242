import { StyleSheet, View } from 'react-native';
import { getLocalizedValueFor } from '../../../localization/localize';
import { AlertBox } from '../../../ui/components/alerts/AlertBox';
import { AlertType } from '../../../ui/components/alerts/alertType';
import { CommonCheckmarkItemList } from '../../../ui/components/lists/CommonCheckmarkItemList';
import { CommonCheckmarkItem } from '../../../ui/components/lists/commonCheckmarkItem';
import { Device } from '../../../ui/tokens/device';
import { LayoutDimensions } from '../../../ui/tokens/layoutDimensions';
import { getAviqorKeyFromFlightClass, getFlightClassFromAviqorKey } from '../model/flightClassKeys';
import type { SearchMask } from '../model/searchRecords';
import { DatesSelectionType, FlightClasses, type FlightClassOption } from '../model/searchVocabulary';

type Props = {
  searchMask: SearchMask;
  onUpdateSearchMask: (part: SearchMask) => void;
  onFlightClassSelectionSave: () => void;
};

/** The cabin classes. With flexible dates no class can be chosen. */
export function FlightClassPickerScreen({
  searchMask,
  onUpdateSearchMask,
  onFlightClassSelectionSave,
}: Props) {
  const isFlexible = searchMask.datesSelectionType === DatesSelectionType.FlexibleDates;
  const selected = getFlightClassFromAviqorKey(searchMask.flightClass);
  const options: FlightClassOption[] = Object.values(FlightClasses);
  return (
    <View style={styles.list}>
      <CommonCheckmarkItemList
        HeaderComponent={
          isFlexible ? (
            <AlertBox
              type={AlertType.informative}
              body={getLocalizedValueFor('mobile_app.search.flight_class.error.message')}
              style={[styles.alert, { marginHorizontal: Device.getHorizontalMarginValueBasedOnScreenSize() }]}
            />
          ) : undefined
        }
        commonCheckmarkItems={options.map(
          (option) =>
            new CommonCheckmarkItem(
              getLocalizedValueFor(option.labelKey),
              option.key === selected.key,
              option,
              undefined,
              isFlexible && option.key !== FlightClasses.any.key,
            ),
        )}
        onPress={({ key }) => {
          onUpdateSearchMask({ flightClass: getAviqorKeyFromFlightClass(key) });
          onFlightClassSelectionSave();
        }}
      />
    </View>
  );
}

const styles = StyleSheet.create({
  list: { paddingVertical: LayoutDimensions.spacing4x },
  alert: { marginBottom: LayoutDimensions.spacing4x },
});
