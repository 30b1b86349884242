import { useNavigation } from '@react-navigation/native';
import type { StackNavigationProp } from '@react-navigation/stack';
import { useCallback, useLayoutEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { unixDateGenerator } from '../../../../core/services/dates/dateServices';
import { getLocalisedValueForCount, getLocalizedValueFor } from '../../../../localization/localize';
import type { RootParamList } from '../../../../navigation/rootParamList';
import { Color } from '../../../../ui/tokens/color';
import type { CalendarDay, OptionalDate } from '../../model/calendar';
import type { UnixSeconds } from '../../model/searchRecords';
import { SearchProductType } from '../../model/searchVocabulary';
import type { CalendarProps } from '../../routes';
import { useCloseSelector } from '../../useCloseSelector';
import { CalendarContextProvider } from '../calendar/CalendarContext';
import { CalendarDatesSection } from '../calendar/CalendarDatesSection';
import { CalendarWeekdaysStrip } from '../calendar/CalendarWeekdaysStrip';
import { PickerButton } from '../PickerButton';
import { CalendarDateTabSelectorHeader } from './CalendarDateTabSelectorHeader';
import { getNights, onCalendarDaySelected, tooManyDaysSelected } from './daySelection';
import { TooManyDaysErrorModal } from './TooManyDaysErrorModal';

type ExactDatesViewProps = CalendarProps & {
  productType: SearchProductType;
  /** The screen has tabs, and a title of its own. */
  isFlexibleDatesEnabled: boolean;
};

type Selection = { departureDate: UnixSeconds; returnDate: OptionalDate; isSelectingDeparture: boolean };

/** The two chosen dates above the calendar. A tap on a day sets one of them and goes on to the other. */
export function ExactDatesView({
  productType,
  isFlexibleDatesEnabled,
  calendar,
  isDeparture = false,
  onDateSelectionSave,
  ...initialDates
}: ExactDatesViewProps) {
  const navigation = useNavigation<StackNavigationProp<RootParamList>>();
  const close = useCloseSelector();
  const [selection, setSelection] = useState<Selection>(() => ({
    departureDate: initialDates.departureDate || unixDateGenerator.addDays(unixDateGenerator.getNoon(), 1),
    returnDate: initialDates.returnDate || null,
    isSelectingDeparture: isDeparture,
  }));
  const [isStayTooLong, setIsStayTooLong] = useState(false);
  const { departureDate, returnDate, isSelectingDeparture } = selection;
  const departureTitle = getDateTitle(productType, true);
  const returnTitle = getDateTitle(productType, false);

  useLayoutEffect(
    function setNavigationBarTitle() {
      if (!isFlexibleDatesEnabled) {
        navigation.setOptions({ title: isSelectingDeparture ? departureTitle : returnTitle });
      }
    },
    [navigation, isFlexibleDatesEnabled, isSelectingDeparture, departureTitle, returnTitle],
  );

  // Stays the same function, so that a tap redraws only the days that it changes.
  const selectDay = useCallback(
    ({ date }: CalendarDay) =>
      setSelection((current) => (date ? applyTap(productType, date, current) : current)),
    [productType],
  );
  const onConfirmCTAPress = () => {
    if (tooManyDaysSelected(departureDate, returnDate, productType)) {
      setIsStayTooLong(true);
      return;
    }
    onDateSelectionSave(departureDate, returnDate);
    close();
  };

  return (
    <View style={styles.view} testID="CalendarScreenTestID">
      <CalendarContextProvider>
        <CalendarDateTabSelectorHeader
          isDepartureSelected={isSelectingDeparture}
          departureDate={departureDate}
          returnDate={returnDate}
          departureTitle={departureTitle}
          returnTitle={returnTitle}
          productType={productType}
          onPress={(isDepartureSide) => setSelection({ ...selection, isSelectingDeparture: isDepartureSide })}
          onRemoveReturnDate={() => setSelection({ ...selection, returnDate: null })}
        />
        <CalendarWeekdaysStrip />
        {calendar ? (
          <CalendarDatesSection
            months={calendar.months}
            departureDate={departureDate}
            returnDate={returnDate}
            isSelectingDeparture={isSelectingDeparture}
            departureTitle={departureTitle}
            returnTitle={returnTitle}
            onPress={selectDay}
          />
        ) : (
          <View style={styles.view} />
        )}
      </CalendarContextProvider>
      <PickerButton
        title={getConfirmTitle(productType, getNights(departureDate, returnDate))}
        testID="CalendarScreenCallToActionTestID"
        onPress={onConfirmCTAPress}
      />
      <TooManyDaysErrorModal isVisible={isStayTooLong} onClose={() => setIsStayTooLong(false)} />
    </View>
  );
}

function applyTap(productType: SearchProductType, date: UnixSeconds, current: Selection): Selection {
  let next = current;
  onCalendarDaySelected(
    productType,
    date,
    current.isSelectingDeparture,
    current.departureDate,
    current.returnDate,
    (departureDate, returnDate, isSelectingDeparture) => {
      next = { departureDate, returnDate, isSelectingDeparture };
    },
  );
  return next;
}

/** What the product calls the first or the last day. */
function getDateTitle(productType: SearchProductType, isDeparture: boolean): string {
  if (productType === SearchProductType.hotel) {
    return getLocalizedValueFor(
      isDeparture ? 'flights_app.hotel.search_form.check_in' : 'flights_app.hotel.search_form.check_out',
    );
  }
  return getLocalizedValueFor(
    isDeparture ? 'flights_app.trip_search.departing' : 'flights_app.trip_search.returning',
  );
}

function getConfirmTitle(productType: SearchProductType, nights: number | undefined): string {
  const title = getLocalizedValueFor('mobile_app.search.confirm');
  if (productType === SearchProductType.flight || nights === undefined) {
    return title;
  }
  const many = 'mobile_app.search.duration.nights';
  return `${title} (${getLocalisedValueForCount(nights, { zero: many, one: 'mobile_app.search.duration.night', many })})`;
}

const styles = StyleSheet.create({ view: { flex: 1, backgroundColor: Color.gray0 } });
