import { UnixDateFormatter } from '../../../core/services/dates/unixDateFormatter';
import { getFlexibleDatesDisplay } from '../../search/model/getFlexibleDatesDisplay';
import type { DpSearchPreferences } from '../../search/model/searchRecords';
import { DatesSelectionType } from '../../search/model/searchVocabulary';

/** "Weekend, Any time", or "6 Jun - 8 Jun". */
export function formattedSelectedDates(
  preferences?: Partial<DpSearchPreferences>,
  dateFormatter = new UnixDateFormatter(),
  describeFlexibleDates = getFlexibleDatesDisplay,
): string {
  const { regularDates, datesSelectionType, flexibleDates } = preferences ?? {};
  if (!regularDates) {
    return '';
  }
  if (datesSelectionType === DatesSelectionType.FlexibleDates && flexibleDates) {
    return describeFlexibleDates(flexibleDates);
  }
  return [regularDates.departureDate, regularDates.returnDate]
    .flatMap((date) => (date ? dateFormatter.formatToDayMonthInWords(date) : []))
    .join(' - ');
}
