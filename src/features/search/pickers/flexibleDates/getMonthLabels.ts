import { DateFormat } from '../../../../core/services/dates/dateFormat';
import { dayjs, formatDate } from '../../../../core/services/dates/dateLibrary';
import { languageDateFormatAdapter, unixDateGenerator } from '../../../../core/services/dates/dateServices';
import { getLocalizedValueFor } from '../../../../localization/localize';

/** "Any time", then the current month and those after it: "Mar '26". */
export function getMonthLabels(count: number): string[] {
  const now = unixDateGenerator.now();
  const pattern = languageDateFormatAdapter.adapt(DateFormat.ShortMonthShortYear);
  return [
    getLocalizedValueFor('mobile_app.search.any_time'),
    ...Array.from({ length: count }, (_, months) =>
      formatDate(dayjs.unix(unixDateGenerator.addMonths(now, months)), pattern),
    ),
  ];
}
