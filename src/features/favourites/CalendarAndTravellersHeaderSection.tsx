import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { getLocalizedValueFor } from '../../localization/localize';
import { lowerCaseInSentence } from '../../localization/lowerCaseInSentence';
import type { TranslationKey } from '../../localization/translationKey';
import {
  type ChipWithIconAndLabelType,
  ChipWithIconsAndLabels,
} from '../../ui/components/chips/ChipWithIconsAndLabels';
import { LayoutDimensions } from '../../ui/tokens/layoutDimensions';
import { useFormattedDateDisplay } from '../search/header/useFormattedDateDisplay';
import type { SearchMask, TravellersRoom } from '../search/model/searchRecords';
import { SearchProductType } from '../search/model/searchVocabulary';
import { travellerHelper } from '../search/model/travellerHelper';

export type CalendarAndTravellersHeaderSectionProps = Pick<
  SearchMask,
  'departureDate' | 'returnDate' | 'flexibleDates' | 'datesSelectionType'
> & {
  searchProductType: SearchProductType;
  /** Names the return date too. */
  isRoundTrip: boolean;
  travellers: readonly TravellersRoom[];
  chipsType: ChipWithIconAndLabelType;
  disabled?: boolean;
  onDatePress: () => void;
  onTravellersPress: () => void;
  /** Guests and rooms in words instead of numbers beside icons. */
  expandedTravellers?: boolean;
  testID?: string;
  calendarChipStyle?: StyleProp<ViewStyle>;
  travellersChipStyle?: StyleProp<ViewStyle>;
};

/** A search's dates and travellers; each opens its picker. */
export function CalendarAndTravellersHeaderSection({
  searchProductType,
  departureDate,
  returnDate,
  flexibleDates,
  datesSelectionType,
  isRoundTrip,
  travellers,
  chipsType,
  disabled = false,
  onDatePress,
  onTravellersPress,
  expandedTravellers = false,
  testID = '',
  calendarChipStyle,
  travellersChipStyle,
}: CalendarAndTravellersHeaderSectionProps) {
  const dates = useFormattedDateDisplay(
    departureDate,
    returnDate,
    flexibleDates,
    datesSelectionType,
    isRoundTrip,
  );
  const total = travellerHelper.getTotalNumber(travellers);
  const description = describeTravellers(travellers);
  const chip = { type: chipsType, touchableDisabled: disabled };
  return (
    <View style={styles.row}>
      <ChipWithIconsAndLabels
        {...chip}
        iconsAndLabels={[{ icon: 'calendar', label: dates }]}
        style={[styles.dates, calendarChipStyle]}
        testID={`${testID}ResultsHeaderDates`}
        onPress={onDatePress}
      />
      <ChipWithIconsAndLabels
        {...chip}
        iconsAndLabels={
          expandedTravellers
            ? [{ icon: 'aIconsAccount', label: description }]
            : countTravellers(searchProductType, travellers)
        }
        accessibilityLabel={description}
        style={travellersChipStyle}
        testID={`${testID}ResultsHeaderNumberOfTravellers${total}`}
        onPress={onTravellersPress}
      />
    </View>
  );
}

function countTravellers(productType: SearchProductType, travellers: readonly TravellersRoom[]) {
  const guests = {
    icon: 'aIconsAccount' as const,
    label: String(travellerHelper.getTotalNumber(travellers)),
  };
  const rooms = { icon: 'hotel' as const, label: String(travellerHelper.getRoomsNumber(travellers)) };
  return productType === SearchProductType.flight ? [guests] : [guests, rooms];
}

const countOf = (count: number, one: TranslationKey, many: TranslationKey) =>
  `${count} ${getLocalizedValueFor(count > 1 ? many : one)}`;

const describeTravellers = (travellers: readonly TravellersRoom[]) =>
  lowerCaseInSentence(
    [
      countOf(
        travellerHelper.getTotalNumber(travellers),
        'app.my_bookings.details.hotel.room.guest',
        'app.my_bookings.details.hotel.room.guests',
      ),
      countOf(
        travellerHelper.getRoomsNumber(travellers),
        'app.my_bookings.timeline.room',
        'app.my_bookings.timeline.rooms',
      ),
    ].join(', '),
  );

const styles = StyleSheet.create({
  // Long words go below the dates instead of being cut.
  row: { flexDirection: 'row', flexWrap: 'wrap', rowGap: LayoutDimensions.spacing },
  dates: { maxWidth: '70%', marginRight: LayoutDimensions.spacing2x },
});
