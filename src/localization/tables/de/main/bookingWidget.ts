/*
 * German texts for the booking widget, typed by the English keys.
 */
import type { bookingWidget as english } from '../../en/main/bookingWidget';

export const bookingWidget: Record<keyof typeof english, string> = {
  'mobile_app.booking_widget.config_subtitle': 'Sehen Sie die Details Ihrer be\u00advor\u00adste\u00adhen\u00adden Reisen.',
  'mobile_app.booking_widget.config_title': 'Meine Reisen',
  'mobile_app.booking_widget.flight.stop': '%d Stopp',
  'mobile_app.booking_widget.flight.stops': '%d Stopps',
  'mobile_app.booking_widget.flight.title': 'Be\u00advor\u00adste\u00adhen\u00adder Flug',
  'mobile_app.booking_widget.hotel.default': 'Ihr Hotel',
  'mobile_app.booking_widget.search.dp': 'Flug\u00a0+\u00a0Hotel',
  'mobile_app.booking_widget.search.flight': 'Flüge',
  'mobile_app.booking_widget.search.hotel': 'Hotels\n',
  'mobile_app.booking_widget.search.title': 'Wohin als Nächstes?',
};
