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

export function _adaptDatesForHotelDetail(
  dateGenerator: Pick<UnixDateGenerator, 'subtractTime' | 'getDaysInBetween'>,
  dateFormatter: Pick<UnixDateFormatter, 'formatToYearMonthDayWithDash'>,
  departureDate: UnixSeconds,
  returnDate: UnixSeconds,
): ReturnType<AdaptDatesForHotelDetail> {
  const departureDay = dateGenerator.subtractTime(departureDate);
  const returnDay = dateGenerator.subtractTime(returnDate);
  return {
    departureDate: dateFormatter.formatToYearMonthDayWithDash(departureDay),
    returnDate: dateFormatter.formatToYearMonthDayWithDash(returnDay),
    nights: dateGenerator.getDaysInBetween(departureDay, returnDay),
  };
}

export const adaptDatesForHotelDetail: AdaptDatesForHotelDetail = withDependencies(
  _adaptDatesForHotelDetail,
  ServiceKeys.UnixDateGenerator,
  ServiceKeys.UnixDateFormatter,
);
