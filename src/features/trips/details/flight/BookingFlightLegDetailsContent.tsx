import type { AnalyticsParameters } from '../../../../core/services/analytics/analyticsTracker';
import { DateFormat } from '../../../../core/services/dates/dateFormat';
import {
  getLocalizedValueFor,
  getLocalizedWithPlaceHoldersValueFor,
} from '../../../../localization/localize';
import { LoadableSectionTitle } from '../../../../ui/components/lists/LoadableSectionTitle';
import { Text } from '../../../../ui/components/Text';
import type { BookingFlightPnrType } from '../../bookingFlightPnrType';
import type { BookingFlightLeg } from '../../bookingRecords';
import { getArrival, getDeparture } from '../../data/bookingFlightLegHelpers';
import { BookingScrollView } from '../../timeline/BookingScrollView';
import { useFormattedDate } from '../../timeline/useFormattedDate';
import { SectionHeading } from '../DetailsPage';
import { detailStyles } from '../detailStyles';
import { useDetailsInsets } from '../useDetailsInsets';
import { FlightAddLuggageCard } from './FlightAddLuggageCard';
import { FlightLegScheduleCard } from './FlightLegScheduleCard';
import { FlightLuggageDisclaimer } from './FlightLuggageDisclaimer';
import { FlightPassengerCard } from './FlightPassengerCard';

type BookingFlightLegDetailsContentProps = {
  bookingId: number;
  isRefreshing?: boolean;
  contactEmail: string;
  leg: BookingFlightLeg;
  onPnrPress: (type: BookingFlightPnrType) => void;
  /** Absent when no more luggage can be bought. */
  onAddLuggage?: () => void;
  onEticketPress: () => void;
  trackingParams: AnalyticsParameters;
};

export function BookingFlightLegDetailsContent({
  bookingId,
  isRefreshing = false,
  contactEmail,
  leg,
  onPnrPress,
  onAddLuggage,
  onEticketPress,
  trackingParams,
}: BookingFlightLegDetailsContentProps) {
  const date = useFormattedDate(leg.departureTime, DateFormat.ShortDayDateMonth, false);
  return (
    <BookingScrollView
      bookingId={bookingId}
      contactEmail={contactEmail}
      trackingParams={trackingParams}
      showMoreOptions={false}
      contentContainerStyle={useDetailsInsets()}
    >
      <LoadableSectionTitle isRefreshing={isRefreshing}>{date ?? ''}</LoadableSectionTitle>
      <Text style={detailStyles.subtitle}>
        {getLocalizedWithPlaceHoldersValueFor('app.my_bookings.details.flight.from_to', [
          getDeparture(leg).airport.city,
          getArrival(leg).airport.city,
        ])}
      </Text>
      <FlightLegScheduleCard leg={leg} onPnrPress={onPnrPress} onEticketPress={onEticketPress} />
      <SectionHeading>{getLocalizedValueFor('app.my_bookings.details.flight.passengers')}</SectionHeading>
      {leg.passengers.map((passenger) => (
        <FlightPassengerCard key={passenger.passengerId} leg={leg} passenger={passenger} />
      ))}
      <FlightLuggageDisclaimer leg={leg} />
      {onAddLuggage && <FlightAddLuggageCard onCtaPress={onAddLuggage} />}
    </BookingScrollView>
  );
}
