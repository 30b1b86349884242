/*
 * Spanish names for resident fares and cabin classes, spread into the Spanish search table. The
 * English table fixes the keys. Two codes, rbi and rdc, share the text "Residente", so the label
 * cannot be used to work back to a fare type; keep the code.
 */
import type { ENFaresAndClass } from '../../en/legacy/faresAndClass';

export const ESFaresAndClass: Record<keyof typeof ENFaresAndClass, string> = {
  'flights_app.trip_search.fare_type.rba': 'Residente en Baleares',
  'flights_app.trip_search.fare_type.rbi': 'Residente',
  'flights_app.trip_search.fare_type.rca': 'Residente en Canarias',
  'flights_app.trip_search.fare_type.rdc': 'Residente',
  'flights_app.trip_search.fare_type.rsd': 'Residente en Ceuta o Melilla',
  'flights_app.trip_search.fare_type.std': 'Sin descuento',
  'flights_app.trip_search.fare_type.title': 'Tarifa de residente',
  'flights_app.trip_search.flight_class.any': 'Cualquier clase',
  'flights_app.trip_search.flight_class.business': 'Business',
  'flights_app.trip_search.flight_class.economy': 'Turista',
  'flights_app.trip_search.flight_class.first': 'Primera clase',
  'flights_app.trip_search.flight_class.premium_economy': 'Turista superior',
  'flights_app.trip_search.class': 'Clase',
};
