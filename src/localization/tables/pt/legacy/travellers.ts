import type { ENTravellers } from '../../en/legacy/travellers';

export const PTTravellers: Record<keyof typeof ENTravellers, string> = {
  'flights_app.trip_search.too_many_travellers.error.title': 'Demasiados viajantes',
  'flights_app.trip_search.too_many_travellers.error.body': 'Pode incluir no máximo 5 viajantes por reserva. Altere a pesquisa e tente novamente.',
  'flights_app.trip_search.child_age.required.error.title': 'Idade das crianças em falta',
  'flights_app.trip_search.child_age.required.error.body': 'Indique a idade das crianças no momento da viagem.',
  'flights_app.trip_search.too_many_infants.error.title': 'Bebé(s) não acompanhado(s)',
  'flights_app.trip_search.too_many_infants.error.body': 'O número de bebés de 0-1 anos não pode ser superior ao de adultos.',
  'flights_app.trip_search.travellers': 'Viajantes',
  'flights_app.trip_search.infant': 'Bebé',
  'flights_app.trip_search.infants': 'Bebés',
  'flights_app.travellers.confirm.confirm': 'Confirmar',
  'flights_app.hotel.search_form.child': 'Criança',
  'flights_app.hotel.search_form.children': 'Crianças',
  'flights_app.hotel.search_form.adult': 'Adulto',
  'flights_app.hotel.search_form.adults': 'Adultos',
};
