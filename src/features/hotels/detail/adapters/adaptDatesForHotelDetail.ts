import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import type { UnixDateFormatter } from '../../../../core/services/dates/unixDateFormatter';
import type { UnixDateGenerator } from '../../../../core/services/dates/unixDateGenerator';
import type { UnixSeconds } from '../../../search/model/searchRecords';
import type { HotelDetailStaticData } from '../../hotelDetailRecords';

export type AdaptDatesForHotelDetail = (
  departureDate: UnixSeconds,
  returnDate: UnixSeconds,
) => Pick<HotelDetailStaticData, 'departureDate' | 'returnDate' | 'nights'>;

/** The nights are counted between days in UTC: on the device's clock a day may lack an hour, even its first one. */
export function _adaptDatesForHotelDetail(
  datesInUtc: Pick<UnixDateGenerator, 'getDaysInBetween'>,
  dateFormatter: Pick<UnixDateFormatter, 'formatToYearMonthDayWithDash'>,
  ...days: Parameters<AdaptDatesForHotelDetail>
): ReturnType<AdaptDatesForHotelDetail> {
  const [departureDate, returnDate] = days.map((day) => dateFormatter.formatToYearMonthDayWithDash(day));
  return { departureDate, returnDate, nights: datesInUtc.getDaysInBetween(departureDate, returnDate) };
}

export const adaptDatesForHotelDetail: AdaptDatesForHotelDetail = withDependencies(
  _adaptDatesForHotelDetail,
  ServiceKeys.UnixDateGeneratorUtc,
  ServiceKeys.UnixDateFormatter,
);
