import { unixDateFormatter } from '../../../core/services/dates/dateServices';
import { canHandleFlexibleDates } from '../model/canHandleFlexibleDates';
import { getFlexibleDatesDisplay } from '../model/getFlexibleDatesDisplay';
import type { SearchMask } from '../model/searchRecords';
import { DatesSelectionType, SearchProductType } from '../model/searchVocabulary';
import { SearchScreenDoubleFieldSelectorCard } from './SearchScreenDoubleFieldSelectorCard';
import { SearchScreenSingleFieldSelectorCard } from './SearchScreenSingleFieldSelectorCard';
import { useDatePressCallback } from './useDatePressCallback';
import { useVtSubSource } from './useVtSubSource';

const TEST_ID = 'SearchScreenDepartingReturningSelectorCardTestID';

type Props = {
  searchMask: SearchMask;
  productType: SearchProductType;
  onUpdateSearchMask: (part: SearchMask) => void;
};

export function SearchScreenDepartingReturningSelectorCard({
  searchMask,
  productType,
  onUpdateSearchMask,
}: Props) {
  const vtSubSource = useVtSubSource(searchMask, productType);
  const saveDates = (departureDate: number, returnDate?: number | null) =>
    onUpdateSearchMask({ departureDate, returnDate, datesSelectionType: DatesSelectionType.Calendar });
  const saveFlexibleDates = (
    flexibleDates: SearchMask['flexibleDates'],
    flightClass: SearchMask['flightClass'],
  ) =>
    onUpdateSearchMask({
      flexibleDates,
      flightClass,
      vtSubSource,
      datesSelectionType: DatesSelectionType.FlexibleDates,
    });
  const onDeparturePress = useDatePressCallback(productType, searchMask, true, saveDates, saveFlexibleDates);
  const onReturnPress = useDatePressCallback(productType, searchMask, false, saveDates, saveFlexibleDates);

  const { departureDate, returnDate, datesSelectionType, flexibleDates } = searchMask;
  if (
    flexibleDates &&
    datesSelectionType === DatesSelectionType.FlexibleDates &&
    canHandleFlexibleDates(productType)
  ) {
    return (
      <SearchScreenSingleFieldSelectorCard
        titleKey="mobile_app.search.flexible_dates"
        value={getFlexibleDatesDisplay(flexibleDates)}
        onPress={onDeparturePress}
        testID={TEST_ID}
      />
    );
  }
  const isHotel = productType === SearchProductType.hotel;
  return (
    <SearchScreenDoubleFieldSelectorCard
      firstFieldTitleKey={
        isHotel ? 'flights_app.hotel.search_form.check_in' : 'flights_app.trip_search.departing'
      }
      secondFieldTitleKey={
        isHotel ? 'flights_app.hotel.search_form.check_out' : 'flights_app.trip_search.returning'
      }
      firstFieldValue={toText(departureDate)}
      secondFieldValue={toText(returnDate)}
      onFirstFieldPress={onDeparturePress}
      onSecondFieldPress={onReturnPress}
      canRemoveSecondField={productType === SearchProductType.flight}
      onRemoveSecondFieldPress={() => onUpdateSearchMask({ returnDate: null })}
      ctaTitleKey="mobile_app.search.add_return"
      onCtaPress={onReturnPress}
      testID={TEST_ID}
    />
  );
}

const toText = (date?: number | null) =>
  date ? unixDateFormatter.formatToDowDayMonthInWords(date) : undefined;
