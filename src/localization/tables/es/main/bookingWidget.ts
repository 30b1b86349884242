/*
 * Spanish texts for the trips widget, with keys bound to the English table. Both stop texts must
 * keep %d, which the type does not check: 1 with the singular key gives "1 escala", 2 with the
 * plural gives "2 escalas".
 */
import type { bookingWidget as english } from '../../en/main/bookingWidget';

export const bookingWidget: Record<keyof typeof english, string> = {
  'mobile_app.booking_widget.config_subtitle': 'Consulta los detalles de tu próximo viaje.',
  'mobile_app.booking_widget.config_title': 'Mis viajes',
  'mobile_app.booking_widget.flight.stop': '%d escala',
  'mobile_app.booking_widget.flight.stops': '%d escalas',
  'mobile_app.booking_widget.flight.title': 'Próximo vuelo',
  'mobile_app.booking_widget.hotel.default': 'Tu hotel',
  'mobile_app.booking_widget.search.dp': 'Vuelo + Hotel',
  'mobile_app.booking_widget.search.flight': 'Vuelos',
  'mobile_app.booking_widget.search.hotel': 'Hoteles',
  'mobile_app.booking_widget.search.title': '¿Cuál es el próximo destino?',
};
