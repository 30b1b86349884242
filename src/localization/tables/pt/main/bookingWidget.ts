import type { bookingWidget as english } from '../../en/main/bookingWidget';

export const bookingWidget: Record<keyof typeof english, string> = {
  'mobile_app.booking_widget.config_subtitle': 'Consulte os detalhes da sua próxima viagem.',
  'mobile_app.booking_widget.config_title': 'As minhas viagens',
  'mobile_app.booking_widget.flight.stop': '%d escala',
  'mobile_app.booking_widget.flight.stops': '%d escalas',
  'mobile_app.booking_widget.flight.title': 'Próximo voo',
  'mobile_app.booking_widget.hotel.default': 'O seu hotel',
  'mobile_app.booking_widget.search.dp': 'Voo + Hotel',
  'mobile_app.booking_widget.search.flight': 'Voos',
  'mobile_app.booking_widget.search.hotel': 'Hotéis',
  'mobile_app.booking_widget.search.title': 'Qual é o próximo destino?',
};
