import { type RouteProp, useRoute } from '@react-navigation/native';
import { TemplateCardScreen } from '../../../../ui/components/layout/TemplateCardScreen';
import type { BookingDetailsRoutes } from '../../routes';
import { useBookedTrip } from '../useBookedTrip';

/** What the booked hotel says about itself. */
export default function BookingHotelDescriptionScreen() {
  const { params } = useRoute<RouteProp<BookingDetailsRoutes, 'BookingsHotelDescriptionScreen'>>();
  const { booking } = useBookedTrip(params?.bookingId);
  return <HotelDescriptionScreen description={booking?.hotel?.description ?? ''} />;
}

export const HotelDescriptionScreen = ({ description }: { description: string }) => (
  <TemplateCardScreen>{description}</TemplateCardScreen>
);
