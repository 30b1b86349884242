import { dateToUnixConverter } from '../../../core/services/dates/dateServices';
import { UTCTimestampAdapter } from '../../../core/services/dates/timestampAdapter';
import { UnixDateGenerator } from '../../../core/services/dates/unixDateGenerator';
import { aviqorPriceFormatter } from '../../../core/services/price/aviqorPriceFormatter';
import { keepCalendarDay } from '../../search/model/keepCalendarDay';
import type { CVProduct } from '../search/client/cvProduct';
import type { HotelAlternativeDate } from './hotelCard';

/** On the device's clock, a night is an hour short when summer time begins, and counts for none. */
const utcDays = new UnixDateGenerator(new UTCTimestampAdapter());

/** Other stays at a hotel that is sold out. */
export function adaptHotelAlternativeDates(
  { dates: { alternative }, rate }: Pick<CVProduct, 'dates' | 'rate'>,
  language: string,
): HotelAlternativeDate[] {
  if (!Array.isArray(alternative)) {
    return [];
  }
  return alternative.map(({ dateFrom, dateTo, price }) => {
    const [from, to] = [dateFrom, dateTo].map((day) => dateToUnixConverter.convertFromFullDate(day));
    return {
      amountNights: utcDays.getDaysInBetween(from, to),
      dateFrom: keepCalendarDay(from),
      dateTo: keepCalendarDay(to),
      price: aviqorPriceFormatter.formatPriceWithoutDecimals(language, rate.price.currency, price),
    };
  });
}
