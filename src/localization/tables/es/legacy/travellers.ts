/*
 * Spanish texts for choosing travellers and for the errors that choice can raise. The limits are
 * plain words in the messages, not placeholders: at most 5 travellers per booking, and no more
 * infants aged 0-1 than adults, so 2 infants with 1 adult breaks the stated rule. If a limit
 * changes, these sentences must be edited by hand.
 */
import type { ENTravellers } from '../../en/legacy/travellers';

export const ESTravellers: Record<keyof typeof ENTravellers, string> = {
  'flights_app.trip_search.too_many_travellers.error.title': 'Demasiados viajeros',
  'flights_app.trip_search.too_many_travellers.error.body': 'Se pueden incluir 5 viajeros como máximo por reserva. Cambia la búsqueda e inténtalo de nuevo.',
  'flights_app.trip_search.child_age.required.error.title': 'Falta la edad de los niños',
  'flights_app.trip_search.child_age.required.error.body': 'Indica la edad de los niños en el momento del viaje.',
  'flights_app.trip_search.too_many_infants.error.title': 'Bebé(s) no acompañado(s)',
  'flights_app.trip_search.too_many_infants.error.body': 'El número de bebés de 0-1 años no puede ser superior al de adultos.',
  'flights_app.trip_search.travellers': 'Viajeros',
  'flights_app.trip_search.infant': 'Bebé',
  'flights_app.trip_search.infants': 'Bebés',
  'flights_app.travellers.confirm.confirm': 'Confirmar',
  'flights_app.hotel.search_form.child': 'Niño',
  'flights_app.hotel.search_form.children': 'Niños',
  'flights_app.hotel.search_form.adult': 'Adulto',
  'flights_app.hotel.search_form.adults': 'Adultos',
};
