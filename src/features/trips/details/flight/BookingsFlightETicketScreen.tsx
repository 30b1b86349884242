import { type RouteProp, useRoute } from '@react-navigation/native';
import { Fragment } from 'react';
import { StyleSheet, View } from 'react-native';
import { useAnalyticsTracker } from '../../../../core/services/analytics/useAnalyticsTracker';
import { getLocalizedValueFor } from '../../../../localization/localize';
import type { TranslationKey } from '../../../../localization/translationKey';
import { HorizontalDivider } from '../../../../ui/components/layout/HorizontalDivider';
import { TemplateCardScreen } from '../../../../ui/components/layout/TemplateCardScreen';
import { Text } from '../../../../ui/components/Text';
import { useCopyToastOverlay } from '../../../../ui/components/toast/useCopyToastOverlay';
import { Color } from '../../../../ui/tokens/color';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';
import { BookingFlightETicketStatus, type BookingFlightLeg, EMPTY_PROP_STR } from '../../bookingRecords';
import {
  BookingTrackingAppScreen,
  BookingTrackingEventAction,
  BookingTrackingEventName,
} from '../../bookingTracking';
import { getArrival, getDeparture } from '../../data/bookingFlightLegHelpers';
import type { BookingDetailsRoutes } from '../../routes';
import { ActionItem, ActionItemType } from '../ActionItem';
import { detailStyles } from '../detailStyles';
import { flatActionItem } from '../flatActionItem';
import { getDetailsTrackingParameters } from '../getDetailsTrackingParameters';
import { useBookedTrip } from '../useBookedTrip';

const { None, PendingManual, PendingPayment, Pending, OnDalvique, Ready } = BookingFlightETicketStatus;

/** Why there are no tickets yet. */
const disclaimerKeys: Record<Exclude<BookingFlightETicketStatus, 0 | 5>, TranslationKey> = {
  [PendingManual]: 'mobile_app.bookings.details.flight.eticket.disclaimer.manual',
  [PendingPayment]: 'mobile_app.bookings.details.flight.eticket.disclaimer.payment',
  [Pending]: 'mobile_app.bookings.details.flight.eticket.disclaimer',
  [OnDalvique]: 'mobile_app.bookings.details.flight.eticket.disclaimer.dalvique',
};

/** The e-ticket numbers of a flight leg, or when they come. */
export default function BookingsFlightETicketScreen() {
  const { params } = useRoute<RouteProp<BookingDetailsRoutes, 'BookingsFlightETicketScreen'>>();
  const { booking, leg } = useBookedTrip(params.bookingId, params.legId);
  const analytics = useAnalyticsTracker();
  const [copy, toast] = useCopyToastOverlay();

  const copyNumber = (eTicket: string) => {
    if (booking && leg) {
      void analytics.log(BookingTrackingEventName.FlightETicketCtaTap, {
        ...getDetailsTrackingParameters(booking, BookingTrackingAppScreen.BookingFlightETickets, leg),
        event_action: BookingTrackingEventAction.Copy,
      });
    }
    copy(eTicket);
  };

  const status = leg?.eTicketStatus ?? PendingManual;
  if (status === None) {
    return null;
  }
  return (
    <>
      <TemplateCardScreen>
        {status === Ready
          ? leg && <FlightPassengerETickets leg={leg} onCopy={copyNumber} />
          : getLocalizedValueFor(disclaimerKeys[status])}
      </TemplateCardScreen>
      {toast}
    </>
  );
}

type FlightPassengerETicketsProps = {
  leg: Pick<BookingFlightLeg, 'segments' | 'passengers'>;
  onCopy: (eTicket: string) => void;
};

export function FlightPassengerETickets({ leg, onCopy }: FlightPassengerETicketsProps) {
  return (
    <View style={styles.tickets}>
      <Text role="heading" style={detailStyles.cardTitle}>
        {`${getDeparture(leg).airport.city} - ${getArrival(leg).airport.city}`}
      </Text>
      {leg.passengers.map(({ passengerId, name, eTicket }, index) => (
        <Fragment key={passengerId}>
          {index > 0 && <HorizontalDivider />}
          <ActionItem
            label={name}
            content={eTicket || EMPTY_PROP_STR}
            iconSource="eTicket"
            action={ActionItemType.Copy}
            disabled={!eTicket}
            style={flatActionItem}
            valueStyle={styles.number}
            onPress={() => eTicket && onCopy(eTicket)}
          />
        </Fragment>
      ))}
    </View>
  );
}

const styles = StyleSheet.create({
  tickets: { paddingTop: LayoutDimensions.spacing4x, paddingBottom: LayoutDimensions.spacing },
  number: { color: Color.gray400 },
});
