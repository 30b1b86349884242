import { StyleSheet, View } from 'react-native';
import type { AnalyticsParameters } from '../../../../core/services/analytics/analyticsTracker';
import { DateFormat } from '../../../../core/services/dates/dateFormat';
import {
  getLocalizedValueFor,
  getLocalizedWithPlaceHoldersValueFor,
} from '../../../../localization/localize';
import { LoadableSectionTitle } from '../../../../ui/components/lists/LoadableSectionTitle';
import { Text } from '../../../../ui/components/Text';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { totalAdultsCount } from '../../data/bookingGuests';
import { BookingScrollView } from '../../timeline/BookingScrollView';
import { useFormattedDate } from '../../timeline/useFormattedDate';
import { SectionHeading } from '../DetailsPage';
import { detailStyles } from '../detailStyles';
import { useDetailsInsets } from '../useDetailsInsets';
import { HotelDetailsInfoCard, type HotelDetailsInfoCardProps } from './HotelDetailsInfoCard';
import { HotelDetailsGuestsCard, HotelDetailsRoomCard } from './HotelDetailsRoomCards';

type BookingHotelDetailsContentProps = HotelDetailsInfoCardProps & {
  bookingId: number;
  isRefreshing?: boolean;
  contactEmail: string;
  trackingParams: AnalyticsParameters;
};

export function BookingHotelDetailsContent({
  bookingId,
  isRefreshing = false,
  contactEmail,
  trackingParams,
  ...infoCard
}: BookingHotelDetailsContentProps) {
  const { startDate, endDate, nights, address, room } = infoCard.hotel;
  const start = useFormattedDate(startDate, DateFormat.ShortDayDateMonth, false);
  const end = useFormattedDate(endDate, DateFormat.ShortDayDateMonth, false);
  const dates = `${start} - ${end}`;
  return (
    <BookingScrollView
      bookingId={bookingId}
      contactEmail={contactEmail}
      trackingParams={trackingParams}
      showMoreOptions={false}
      contentContainerStyle={useDetailsInsets()}
    >
      <LoadableSectionTitle isRefreshing={isRefreshing}>{dates}</LoadableSectionTitle>
      <Text style={detailStyles.subtitle}>
        {getLocalizedWithPlaceHoldersValueFor(
          nights > 1 ? 'app.my_bookings.details.hotel.nights_in' : 'app.my_bookings.details.hotel.night_in',
          [String(nights), address.city],
        )}
      </Text>
      <View style={styles.card}>
        <HotelDetailsInfoCard {...infoCard} />
      </View>
      <SectionHeading>{getLocalizedValueFor('app.my_bookings.details.hotel.room.details')}</SectionHeading>
      <HotelDetailsRoomCard room={room} />
      <SectionHeading>
        {getLocalizedValueFor(
          totalAdultsCount(room) > 1
            ? 'app.my_bookings.details.hotel.room.guests'
            : 'app.my_bookings.details.hotel.room.guest',
        )}
      </SectionHeading>
      {room.display.map((display, index) => (
        <HotelDetailsGuestsCard key={display.id} index={index} display={display} />
      ))}
    </BookingScrollView>
  );
}

const styles = StyleSheet.create({ card: { marginTop: LayoutDimensions.spacing4x } });
