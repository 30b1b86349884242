import { getLocalizedValueFor } from '../../../../localization/localize';
import { TemplateCardScreen } from '../../../../ui/components/layout/TemplateCardScreen';

/** What is left to do once the check-in has closed. */
export default function BookingFlightCheckInClosedScreen() {
  return (
    <TemplateCardScreen>
      {getLocalizedValueFor('mobile_app.bookings.details.flight.check_in.check_closed.description')}
    </TemplateCardScreen>
  );
}
