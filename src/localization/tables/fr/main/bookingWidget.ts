import type { bookingWidget as english } from '../../en/main/bookingWidget';

export const bookingWidget: Record<keyof typeof english, string> = {
  'mobile_app.booking_widget.config_subtitle': 'Consultez les détails de vos prochains voyages.',
  'mobile_app.booking_widget.config_title': 'Mes voyages',
  'mobile_app.booking_widget.flight.stop': '%d\u00a0escale',
  'mobile_app.booking_widget.flight.stops': '%d\u00a0escales',
  'mobile_app.booking_widget.flight.title': 'Prochain vol',
  'mobile_app.booking_widget.hotel.default': 'Votre hôtel',
  'mobile_app.booking_widget.search.dp': 'Vol + Hôtel',
  'mobile_app.booking_widget.search.flight': 'Vols',
  'mobile_app.booking_widget.search.hotel': 'Hôtels',
  'mobile_app.booking_widget.search.title': 'Prochaine destination\u00a0?',
};
