import { useRef } from 'react';
import { UnixDateGenerator } from '../../../core/services/dates/unixDateGenerator';
import { SearchSelectorsNavigationHelper } from '../../../navigation/helpers/searchSelectorsNavigationHelper';
import type { Calendar } from '../model/calendar';
import { ProductsSearchCalendarDatesFactory } from '../model/productsSearchCalendarDatesFactory';
import type { SearchMask } from '../model/searchRecords';
import type { SearchProductType } from '../model/searchVocabulary';
import type { CalendarProps, FlexibleDatesProps } from '../routes';

type DatesSource = Pick<
  SearchMask,
  'departureDate' | 'returnDate' | 'flexibleDates' | 'travellers' | 'flightClass' | 'datesSelectionType'
>;
type SaveFlexibleDates = (
  flexibleDates: NonNullable<SearchMask['flexibleDates']>,
  flightClass?: SearchMask['flightClass'],
) => void;

/** What a tap on a date field does. Without a callback for flexible dates only exact ones are offered. */
export function useDatePressCallback(
  productType: SearchProductType,
  source: DatesSource,
  isDeparture: boolean,
  onDateSelectionSave: CalendarProps['onDateSelectionSave'],
  onFlexibleDatesSave?: SaveFlexibleDates,
  dateGenerator = new UnixDateGenerator(),
): () => void {
  // Building 13 months takes a moment, so it waits for the first tap and serves every later one in this time zone.
  const calendar = useRef<Calendar | null>(null);
  const getCalendar = () => {
    const start = calendar.current?.months[0].date;
    if (!calendar.current || dateGenerator.getNoon(start) !== start) {
      calendar.current = new ProductsSearchCalendarDatesFactory(dateGenerator).get(dateGenerator.getNoon());
    }
    return calendar.current;
  };
  const saveFlexibleDates: FlexibleDatesProps['onFlexibleDateSelectionSave'] = (
    flexibleDates,
    flightClass,
  ) => {
    if (flexibleDates) {
      onFlexibleDatesSave?.(flexibleDates, flightClass);
    }
  };

  return () =>
    SearchSelectorsNavigationHelper.navigateToSearchDatesSelectionScreen(
      productType,
      {
        departureDate: source.departureDate,
        returnDate: source.returnDate,
        calendar: getCalendar(),
        isDeparture,
        onDateSelectionSave,
      },
      {
        flexibleDates: source.flexibleDates,
        rooms: source.travellers,
        flightClass: source.flightClass,
        onFlexibleDateSelectionSave: saveFlexibleDates,
      },
      source.datesSelectionType,
      Boolean(onFlexibleDatesSave),
    );
}
