import { useDatePressCallback } from '../../search/form/useDatePressCallback';
import { getSanitizedDpSearchPreferences } from '../../search/model/getSanitizedDpSearchPreferences';
import type { DpSearchPreferences } from '../../search/model/searchRecords';
import { DatesSelectionType, SearchProductType } from '../../search/model/searchVocabulary';
import { isFlashSalesSearch, updatePreferences } from './flashSalesPreferences';
import { formattedSelectedDates } from './formattedSelectedDates';

/** Shows the dates that are searched: stored ones may have passed since, and have given way to others. */
export function useFlashSalesCalendarCallback(preferences: Partial<DpSearchPreferences>) {
  const searched = getSanitizedDpSearchPreferences(preferences);
  const { departureDate, returnDate, datesSelectionType } = searched;
  const { flexibleDates = preferences.flexibleDates } = searched;
  const onDatePress = useDatePressCallback(
    SearchProductType.dp,
    {
      departureDate,
      returnDate,
      datesSelectionType,
      flexibleDates,
      travellers: preferences.rooms,
      flightClass: preferences.flightClass,
    },
    true,
    (departure, end) =>
      updatePreferences({
        datesSelectionType: DatesSelectionType.Calendar,
        regularDates: { departureDate: departure, returnDate: end },
      }),
    (chosen) =>
      updatePreferences({ datesSelectionType: DatesSelectionType.FlexibleDates, flexibleDates: chosen }),
  );
  const selectedDates = isFlashSalesSearch(preferences)
    ? formattedSelectedDates({
        datesSelectionType,
        flexibleDates,
        regularDates: { departureDate, returnDate },
      })
    : '';
  return { state: { selectedDates }, actions: { onDatePress } };
}
