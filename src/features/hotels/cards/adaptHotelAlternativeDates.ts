import { dateToUnixConverter, unixDateGeneratorUtc } from '../../../core/services/dates/dateServices';
import { aviqorPriceFormatter } from '../../../core/services/price/aviqorPriceFormatter';
import { keepCalendarDay } from '../../search/model/keepCalendarDay';
import type { CVProduct } from '../search/client/cvProduct';
import type { HotelAlternativeDate } from './hotelCard';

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
      // On the device's clock, a night is an hour short when summer time begins, and counts for none.
      amountNights: unixDateGeneratorUtc.getDaysInBetween(from, to),
      dateFrom: keepCalendarDay(from),
      dateTo: keepCalendarDay(to),
      price: aviqorPriceFormatter.formatPriceWithoutDecimals(language, rate.price.currency, price),
    };
  });
}
