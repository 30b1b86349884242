/*
 * Spanish home screen texts: the case for booking flight and hotel together, travel ideas by type
 * of place, and recent searches. Keys come from the English table, minus one.
 */
import type { home as english } from '../../en/main/home';

/**
 * The one English key with no Spanish text; take it out of this type when adding one.
 */
type Untranslated = 'mobile_app.home.dp_upsell.atol.link_uk';

/**
 * Some texts are pieces of a sentence. The atol description has {0} where the link text fits:
 * "está cubierto por la normativa de viajes combinados de la UE." Likewise title opens a question
 * with ¿ and title_dp closes it, giving "¿Qué ventajas tiene Vuelo + Hotel?", so edit the two
 * together.
 */
export const home: Record<Exclude<keyof typeof english, Untranslated>, string> = {
  'mobile_app.home.dp_upsell.atol.description': 'Relájate... tu paquete de Vuelo + Hotel está cubierto {0}.',
  'mobile_app.home.dp_upsell.atol.link': 'por la normativa de viajes combinados de la UE',
  'mobile_app.home.dp_upsell.atol.title': 'Derechos de los viajes combinados',
  'mobile_app.home.dp_upsell.flexible.description': 'Elige los vuelos, el hotel y las fechas que mejor te vengan.',
  'mobile_app.home.dp_upsell.flexible.title': 'Flexibilidad total',
  'mobile_app.home.dp_upsell.flight_hotel': 'Vuelo + Hotel?',
  'mobile_app.home.dp_upsell.payment_plans.description': 'Asegura tu viaje hoy y reparte el pago en el tiempo.',
  'mobile_app.home.dp_upsell.payment_plans.title': 'Reserva ahora, paga después',
  'mobile_app.home.dp_upsell.special_prices.description': 'Ahorra dinero al reservar el vuelo y el hotel juntos.',
  'mobile_app.home.dp_upsell.special_prices.title': 'Precios especiales',
  'mobile_app.home.dp_upsell.title': '¿Qué ventajas tiene',
  'mobile_app.home.dp_upsell.title_dp': 'Vuelo + Hotel?',
  'mobile_app.home.inspiration.description': 'Paquetes de Vuelo + Hotel para tus próximas vacaciones',
  'mobile_app.home.inspiration.from': 'Desde:',
  'mobile_app.home.inspiration.places.anywhere': 'Cualquier lugar',
  'mobile_app.home.inspiration.places.beach': 'Playa',
  'mobile_app.home.inspiration.places.city': 'Ciudad',
  'mobile_app.home.inspiration.places.exotic': 'Exótico',
  'mobile_app.home.inspiration.places.ski': 'Esquí',
  'mobile_app.home.inspiration.places.spa': 'Spa',
  'mobile_app.home.inspiration.title': 'Inspírate',
  'mobile_app.home.recent_searches.title': 'Búsquedas recientes',
};
