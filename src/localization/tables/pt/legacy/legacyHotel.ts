import type { ENLegacyHotel } from '../../en/legacy/legacyHotel';

type Untranslated =
  | 'flights_app.hotel.close'
  | 'flights_app.hotel.currency_warning'
  | 'flights_app.hotel.current_location'
  | 'flights_app.hotel.error.zero_results.title'
  | 'flights_app.hotel.guests'
  | 'flights_app.hotel.search'
  | 'flights_app.hotel.tomorrow'
  | 'flights_app.hotel.tonight'
  | 'flights_app.hotel.calendar.error.31_day_search.title'
  | 'flights_app.hotel.calendar.select_dates'
  | 'flights_app.hotel.homepage.multiple_guests'
  | 'flights_app.hotel.homepage.multiple_nights'
  | 'flights_app.hotel.homepage.one_guest'
  | 'flights_app.hotel.homepage.one_night'
  | 'flights_app.hotel.search_form.guests.multiple_adults'
  | 'flights_app.hotel.search_form.guests.single_adult'
  | 'flights_app.hotel.search_form.location.placeholder'
  | 'flights_app.hotel.search_form.title.age_of_child'
  | 'flights_app.travellers.confirm.confirm_traveller'
  | 'flights_app.travellers.edit.page'
  | 'flights_app.travellers.add.add'
  | 'flights_app.travellers.add.add_contact_details'
  | 'flights_app.travellers.add.deleted'
  | 'flights_app.travellers.add.deleted_undo'
  | 'flights_app.travellers.add.saved'
  | 'flights_app.travellers.add.skip'
  | 'flights_app.travellers.contact_details.email'
  | 'flights_app.travellers.contact_details.email_invalid'
  | 'flights_app.travellers.contact_details.info'
  | 'flights_app.travellers.contact_details.phone'
  | 'flights_app.travellers.contact_details.title'
  | 'flights_app.travellers.document_details.country'
  | 'flights_app.travellers.document_details.documentnumber'
  | 'flights_app.travellers.document_details.documentnumber_invalid'
  | 'flights_app.travellers.document_details.expirydate_invalid'
  | 'flights_app.travellers.document_details.idcard'
  | 'flights_app.travellers.document_details.number'
  | 'flights_app.travellers.document_details.title'
  | 'flights_app.travellers.document_details.type'
  | 'flights_app.travellers.list.body'
  | 'flights_app.travellers.list.title'
  | 'flights_app.travellers.personal_details.dob_invalid'
  | 'flights_app.travellers.personal_details.female'
  | 'flights_app.travellers.personal_details.first_name'
  | 'flights_app.travellers.personal_details.first_name_invalid'
  | 'flights_app.travellers.personal_details.last_name'
  | 'flights_app.travellers.personal_details.last_name_invalid'
  | 'flights_app.travellers.personal_details.male';
type PortugueseOnly = `flights_app.hotel.search_form.child_age_${2 | 3 | 4 | 5 | 6 | 7 | 8 | 9 | 10 | 11 | 12}`;

export const PTLegacyHotel: Record<Exclude<keyof typeof ENLegacyHotel, Untranslated> | PortugueseOnly, string> = {
  'flights_app.hotel.title': 'Hotel',
  'flights_app.hotel.calendar.error.31_day_search.message': 'Vai ficar mais de %@ dias? Consulte a nossa equipa de viagens através do %@',
  'flights_app.hotel.search_form.adult': 'Adulto',
  'flights_app.hotel.search_form.adults': 'Adultos',
  'flights_app.hotel.search_form.check_in': 'Check-in',
  'flights_app.hotel.search_form.check_out': 'Check-out',
  'flights_app.hotel.search_form.child': 'Criança',
  'flights_app.hotel.search_form.child_title.label1': 'Primeira criança',
  'flights_app.hotel.search_form.child_title.label2': 'Segunda criança',
  'flights_app.hotel.search_form.child_title.label3': 'Terceira criança',
  'flights_app.hotel.search_form.child_title.label4': 'Quarta criança',
  'flights_app.hotel.search_form.children': 'Crianças',
  'flights_app.hotel.search_form.going_to': 'Destino',
  'flights_app.hotel.search_form.guests.multiple_children': '%@ crianças',
  'flights_app.hotel.search_form.guests.single_child': '1 criança',
  'flights_app.hotel.search_form.leaving_from': 'Partida de',
  'flights_app.hotel.search_form.leaving_on': 'Partida em',
  'flights_app.hotel.search_form.returning_on': 'Regresso em',
  'flights_app.travellers.confirm.confirm': 'Confirmar',
  'flights_app.travellers.list.add': 'Adicionar um viajante',
  'flights_app.travellers.personal_details.title': 'Dados pessoais',
  'flights_app.passengers_list.adult': 'Adulto',
  'flights_app.passengers_list.birthday': 'Data de nascimento',
  'flights_app.passengers_list.child': 'Criança',
  'flights_app.passengers_list.doc_id_card': 'Cartão de identidade',
  'flights_app.passengers_list.doc_issued_by': 'Emitido por',
  'flights_app.passengers_list.doc_number': 'Número de documento',
  'flights_app.passengers_list.female': 'Feminino',
  'flights_app.passengers_list.infant': 'Bebé',
  'flights_app.passengers_list.male': 'Masculino',
  'flights_app.passengers_list.passenger_gender_type': 'Sexo',
  'flights_app.passengers_list.passenger_lastname': 'Apelido(s)',
  'flights_app.passengers_list.passenger_name': 'Nome(s) próprio(s)',
  'flights_app.passenger.adult_age_descr': 'A idade do adulto deve ser: >12 anos',
  'flights_app.passenger.child_age_descr1': 'A idade da criança deve ser: >2 anos',
  'flights_app.passenger.child_age_descr2': 'A idade da criança deve ser: <12 anos',
  'flights_app.passenger.infant_age_descr': 'A idade do bebé deve ser: 0-24 meses',
  'flights_app.passenger.years': 'anos',
  'flights_app.hotel.search_form.child_age_2': '2 anos',
  'flights_app.hotel.search_form.child_age_3': '3 anos',
  'flights_app.hotel.search_form.child_age_4': '4 anos',
  'flights_app.hotel.search_form.child_age_5': '5 anos',
  'flights_app.hotel.search_form.child_age_6': '6 anos',
  'flights_app.hotel.search_form.child_age_7': '7 anos',
  'flights_app.hotel.search_form.child_age_8': '8 anos',
  'flights_app.hotel.search_form.child_age_9': '9 anos',
  'flights_app.hotel.search_form.child_age_10': '10 anos',
  'flights_app.hotel.search_form.child_age_11': '11 anos',
  'flights_app.hotel.search_form.child_age_12': '12 anos',
};
