import { unixDateFormatter, unixDateGenerator } from '../../../core/services/dates/dateServices';
import type { UnixDateFormatter } from '../../../core/services/dates/unixDateFormatter';
import type { UnixDateGenerator } from '../../../core/services/dates/unixDateGenerator';
import { canHandleFlexibleDates } from '../model/canHandleFlexibleDates';
import type { FlexibleDates, SearchMask, UnixSeconds } from '../model/searchRecords';
import {
  DatesSelectionType,
  type LengthOfStay,
  MonthsIndexTypes,
  type SearchProductType,
} from '../model/searchVocabulary';

const ANY_TIME = 'A';

const stayCodes: Readonly<Record<LengthOfStay, string>> = {
  Weekend: 'W',
  '1Night': 'T,1,1',
  '2-3Nights': 'T,2,3',
  '4-6Nights': 'T,4,6',
  '7-10Nights': 'T,7,10',
  '11-14Nights': 'T,11,14',
};

type SearchDates = Pick<SearchMask, 'datesSelectionType' | 'flexibleDates' | 'departureDate' | 'returnDate'>;

type FlexibleMonthsBuilder = (
  flexibleDates: FlexibleDates | undefined,
  dateGenerator: UnixDateGenerator,
  dateFormatter: UnixDateFormatter,
) => string | undefined;

/** The pair from and to: two days, or the chosen months and the length of the stay. */
export function buildSearchDatesParameters(
  productType: SearchProductType,
  { datesSelectionType, flexibleDates, departureDate, returnDate }: SearchDates,
  monthsPrefix: string,
  buildMonths: FlexibleMonthsBuilder,
  acceptsFlexibleDates = canHandleFlexibleDates,
  dateGenerator = unixDateGenerator,
  dateFormatter = unixDateFormatter,
): [from: string, to: string] {
  if (
    flexibleDates &&
    datesSelectionType === DatesSelectionType.FlexibleDates &&
    acceptsFlexibleDates(productType)
  ) {
    const months =
      flexibleDates.monthsIndexSelection[0] === MonthsIndexTypes.Anytime
        ? ANY_TIME
        : `${monthsPrefix}${buildMonths(flexibleDates, dateGenerator, dateFormatter)}`;
    const { lengthOfStay } = flexibleDates;
    return [months, lengthOfStay ? stayCodes[lengthOfStay] : ''];
  }
  const toDay = (date?: UnixSeconds | null) => (date ? dateFormatter.formatToYearMonthDayWithDash(date) : '');
  return [toDay(departureDate), toDay(returnDate)];
}
