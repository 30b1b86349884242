import { withDependencies } from '../../../core/di/container';
import { ServiceKeys } from '../../../core/di/serviceKeys';
import type { Analytics } from '../../../core/services/analytics/analyticsTrackerApi';
import { BookingTrackingAppScreen } from '../bookingTracking';

const BookingEventAction = { Login: 'login', Register: 'register' } as const;
const BookingEventLabel = { Click: 'click', Cancel: 'cancel' } as const;

/** An operation that logs always the same event. */
const logging = (event: string, parameters: Record<string, string>) =>
  withDependencies(
    (analytics: Pick<Analytics, 'log'>) => void analytics.log(event, parameters),
    ServiceKeys.AnalyticsTrackerApi,
  );

/** What the trips tab tells of travellers without an account. */
export const bookingAnalyticsHelper = {
  logMyBookingsSignIn: logging(BookingEventAction.Login, {
    app_screen_name: BookingTrackingAppScreen.BookingsList,
    event_action: BookingEventLabel.Click,
    event_label: BookingEventAction.Login,
  }),
  logMyBookingsCreateAccount: logging(BookingEventAction.Register, {
    app_screen_name: BookingTrackingAppScreen.BookingsList,
    event_action: BookingEventLabel.Click,
    event_label: BookingEventAction.Register,
  }),
  logMyBookingsCreateAccountCancel: logging(BookingEventLabel.Cancel, {
    app_screen_name: BookingTrackingAppScreen.BookingCreateAccount,
    event_action: BookingEventLabel.Cancel,
  }),
  logMyBookingsCreateAccountCTA: logging(BookingEventAction.Register, {
    app_screen_name: BookingTrackingAppScreen.BookingCreateAccount,
    event_action: BookingEventLabel.Click,
  }),
};
