import type { ENTravellers } from '../../en/legacy/travellers';

export const ITTravellers: Record<keyof typeof ENTravellers, string> = {
  'flights_app.trip_search.too_many_travellers.error.title': 'Troppi viaggiatori',
  'flights_app.trip_search.too_many_travellers.error.body': 'Ogni prenotazione può includere al massimo 5 viaggiatori. Modifica la ricerca e riprova.',
  'flights_app.trip_search.child_age.required.error.title': 'Manca l’età dei bambini',
  'flights_app.trip_search.child_age.required.error.body': 'Indica l’età dei bambini al momento del viaggio.',
  'flights_app.trip_search.too_many_infants.error.title': 'Neonati non accompagnati',
  'flights_app.trip_search.too_many_infants.error.body': 'Il numero di neonati non può superare il numero di adulti.',
  'flights_app.trip_search.travellers': 'Viaggiatori',
  'flights_app.trip_search.infant': 'Neonato',
  'flights_app.trip_search.infants': 'Neonati',
  'flights_app.travellers.confirm.confirm': 'Conferma',
  'flights_app.hotel.search_form.child': 'Bambino',
  'flights_app.hotel.search_form.children': 'Bambini',
  'flights_app.hotel.search_form.adult': 'Adulto',
  'flights_app.hotel.search_form.adults': 'Adulti',
};
