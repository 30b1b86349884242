import dayjs, { type Dayjs } from 'dayjs';
import 'dayjs/locale/de';
import 'dayjs/locale/es';
import 'dayjs/locale/fr';
import 'dayjs/locale/it';
import 'dayjs/locale/pt';
import utc from 'dayjs/plugin/utc';
import { getDisplayedLanguage } from '../../../localization/languages';
import { getDeviceLocale } from '../../../platform/deviceLocale';

dayjs.extend(utc);
// Month and weekday names are those of the displayed language, which is fixed when the app starts.
dayjs.locale(getDisplayedLanguage(getDeviceLocale()).slice(0, 2));

/** Writes a date with one of the library's patterns; the full year may also be spelt "yyyy" or "Y". */
export function formatDate(date: Dayjs, pattern: string): string {
  return date.format(pattern.replace(/Y+|yyyy/g, (year) => (year === 'YY' ? year : 'YYYY')));
}

/** The date library, set up. Import it from here, so that plug-ins and language are in place. */
export { type Dayjs, dayjs };
