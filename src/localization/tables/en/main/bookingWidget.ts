/**
 * English texts for a trips widget, with or without an upcoming booking. Singular and plural stops
 * are separate keys that both hold %d, so the caller picks one: 1 gives "1 stop", 2 gives "2
 * stops".
 */
export const bookingWidget = {
  'mobile_app.booking_widget.config_subtitle': 'Check your upcoming trip details.',
  'mobile_app.booking_widget.config_title': 'My trips',
  'mobile_app.booking_widget.flight.stop': '%d stop',
  'mobile_app.booking_widget.flight.stops': '%d stops',
  'mobile_app.booking_widget.flight.title': 'Upcoming flight',
  'mobile_app.booking_widget.hotel.default': 'Your hotel',
  'mobile_app.booking_widget.search.dp': 'Flight + Hotel',
  'mobile_app.booking_widget.search.flight': 'Flights',
  'mobile_app.booking_widget.search.hotel': 'Hotels',
  'mobile_app.booking_widget.search.title': 'Where to next?',
};
