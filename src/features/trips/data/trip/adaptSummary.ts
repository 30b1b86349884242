import { withDependencies } from '../../../../core/di/container';
import { ServiceKeys } from '../../../../core/di/serviceKeys';
import type { DateToUnixConverter } from '../../../../core/services/dates/dateToUnixConverter';
import type { TripSummary } from '../../tripRecords';
import type { LabelReply, SummaryReply } from '../tripReplies';
import { type AdaptPlaceholders, adaptLabel } from './adaptPlaceholdersForTripApiResponse';

export type AdaptSummary = (summary: SummaryReply) => TripSummary;

export function _adaptSummary(
  adaptPlaceholders: AdaptPlaceholders,
  dateReader: Pick<DateToUnixConverter, 'convertFromFullDate'>,
  { destination, startJourneyDate, endJourneyDate, products, travellers, bookingId }: SummaryReply,
): TripSummary {
  const adaptText = (label: LabelReply) =>
    adaptLabel(adaptPlaceholders, 'mobile_app.trip_details.summary.', label);
  return {
    destination,
    startJourneyDate: dateReader.convertFromFullDate(startJourneyDate),
    endJourneyDate: endJourneyDate ? dateReader.convertFromFullDate(endJourneyDate) : undefined,
    products: products.map(({ label, type }) => ({ label: adaptText(label), type })),
    travellers: { label: adaptText(travellers.label), count: travellers.count },
    bookingId: adaptText(bookingId),
  };
}

export const adaptSummary: AdaptSummary = withDependencies(
  _adaptSummary,
  ServiceKeys.AdaptPlaceholdersForTripApiResponse,
  ServiceKeys.DateToUnixConverter,
);
