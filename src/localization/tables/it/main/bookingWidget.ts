import type { bookingWidget as english } from '../../en/main/bookingWidget';

export const bookingWidget: Record<keyof typeof english, string> = {
  'mobile_app.booking_widget.config_subtitle': 'Controlla i dettagli dei tuoi prossimi viaggi.',
  'mobile_app.booking_widget.config_title': 'I miei viaggi',
  'mobile_app.booking_widget.flight.stop': '%d scalo',
  'mobile_app.booking_widget.flight.stops': '%d scali',
  'mobile_app.booking_widget.flight.title': 'Prossimo volo',
  'mobile_app.booking_widget.hotel.default': 'Il tuo hotel',
  'mobile_app.booking_widget.search.dp': 'Volo + Hotel',
  'mobile_app.booking_widget.search.flight': 'Voli',
  'mobile_app.booking_widget.search.hotel': 'Hotel',
  'mobile_app.booking_widget.search.title': 'Qual è la prossima meta?',
};
