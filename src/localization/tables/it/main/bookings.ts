import type { bookings as english } from '../../en/main/bookings';

type Untranslated =
  | 'mobile_app.bookings.calendar.dp.description'
  | 'mobile_app.bookings.calendar.dp.flights'
  | 'mobile_app.bookings.calendar.dp.flights.outbound'
  | 'mobile_app.bookings.calendar.dp.flights.return'
  | 'mobile_app.bookings.calendar.dp.hotel'
  | 'mobile_app.bookings.calendar.dp.signoff'
  | 'mobile_app.bookings.calendar.event.booking_id'
  | 'mobile_app.bookings.calendar.event.title'
  | 'mobile_app.bookings.calendar.flight.airline'
  | 'mobile_app.bookings.calendar.flight.arrival_terminal'
  | 'mobile_app.bookings.calendar.flight.check_in_closing_time'
  | 'mobile_app.bookings.calendar.flight.check_in_opening_time'
  | 'mobile_app.bookings.calendar.flight.departure_terminal'
  | 'mobile_app.bookings.calendar.flight.description'
  | 'mobile_app.bookings.calendar.flight.pnr'
  | 'mobile_app.bookings.calendar.flight.signoff'
  | 'mobile_app.bookings.calendar.flight.title'
  | 'mobile_app.bookings.calendar.hotel.check_in_from'
  | 'mobile_app.bookings.calendar.hotel.check_out_by'
  | 'mobile_app.bookings.calendar.hotel.description'
  | 'mobile_app.bookings.calendar.hotel.name'
  | 'mobile_app.bookings.calendar.hotel.ref'
  | 'mobile_app.bookings.calendar.hotel.signoff'
  | 'mobile_app.bookings.calendar.hotel.telephone'
  | 'mobile_app.bookings.details.flight.check_in.manual.disclaimer.check_failed.test';

export const bookings: Record<Exclude<keyof typeof english, Untranslated>, string> = {
  'mobile_app.bookings.bottom_info_banner.addresses': 'I tuoi indirizzi email',
  'mobile_app.bookings.bottom_info_banner.body': 'Mostriamo solo i viaggi prenotati con gli indirizzi email collegati al tuo account. Hai prenotato con un altro indirizzo? Aggiungilo per vedere il tuo viaggio.',
  'mobile_app.bookings.bottom_info_banner.manage': 'Gestisci indirizzi email',
  'mobile_app.bookings.bottom_info_banner.title': 'Non trovi il tuo viaggio?',
  'mobile_app.bookings.calendar.add_to_calendar': 'Aggiungi al calendario',
  'mobile_app.bookings.calendar.add_to_calendar_success': 'Viaggio aggiunto al calendario!',
  'mobile_app.bookings.calendar.already_added': 'Il viaggio è già nel calendario.',
  'mobile_app.bookings.create_account.continue': 'Continua',
  'mobile_app.bookings.create_account.instructions.1': 'Controlla con quale indirizzo email hai prenotato.',
  'mobile_app.bookings.create_account.instructions.2': 'Tocca “Continua”.',
  'mobile_app.bookings.create_account.instructions.3': 'Crea il tuo account con lo stesso indirizzo email.',
  'mobile_app.bookings.create_account.instructions.4': 'Apri l’email che ti inviamo e conferma l’indirizzo.',
  'mobile_app.bookings.create_account.instructions.5': 'Torna nell’app e accedi per vedere il tuo viaggio.',
  'mobile_app.bookings.create_account.title': 'Crea un account per vedere il tuo viaggio',
  'mobile_app.bookings.cross_selling.find_a_hotel': 'Trova un hotel',
  'mobile_app.bookings.cross_selling.find_hotels': 'Trova hotel: {0}',
  'mobile_app.bookings.cross_selling.great_hotel_deals': 'Ottime offerte sugli hotel',
  'mobile_app.bookings.cross_selling.great_hotel_deals_description': 'Non hai ancora un posto dove stare? Trova l’hotel giusto per il tuo viaggio.',
  'mobile_app.bookings.cross_selling.hotel_title': 'Alloggio',
  'mobile_app.bookings.details.banner.ryanair.body': 'Per le ultime informazioni sul volo o per fare modifiche, accedi su ryanair.com con le credenziali di prenotazione della compagnia aerea.',
  'mobile_app.bookings.details.banner.ryanair.cta': 'Vedi credenziali',
  'mobile_app.bookings.details.banner.ryanair.title': 'Il tuo volo con Ryanair',
  'mobile_app.bookings.details.document.error.cta': 'Riprova',
  'mobile_app.bookings.details.document.error.title': 'Purtroppo c’è un problema tecnico',
  'mobile_app.bookings.details.flight.boarding_pass.passenger': 'Passeggero',
  'mobile_app.bookings.details.flight.boarding_pass.view.pdf': 'Vedi PDF',
  'mobile_app.bookings.details.flight.boarding_passes.error.body': 'Ricarica la pagina per connetterti. Non funziona ancora? Trovi le carte d’imbarco nella tua email.',
  'mobile_app.bookings.details.flight.boarding_passes.error.title': 'Non riusciamo a caricare le tue carte d’imbarco',
  'mobile_app.bookings.details.flight.boarding_passes.pending.empty': 'Hai il servizio Check-in Zorvell, quindi faremo noi il check-in per te. Le tue carte d’imbarco saranno disponibili al più tardi 20 ore prima della partenza.',
  'mobile_app.bookings.details.flight.boarding_passes.pending.filled': 'Le tue carte d’imbarco saranno disponibili entro le ore {0} del giorno {1}',
  'mobile_app.bookings.details.flight.check_in.actions.check_closed.cta': 'Check-in in aeroporto',
  'mobile_app.bookings.details.flight.check_in.actions.check_closed.link': 'Come faccio il check-in?',
  'mobile_app.bookings.details.flight.check_in.actions.check_closed.title': 'Il check-in online è chiuso',
  'mobile_app.bookings.details.flight.check_in.actions.check_failed.cta': 'Fai subito il check-in',
  'mobile_app.bookings.details.flight.check_in.actions.check_failed.description': 'Devi fare il check-in prima della partenza.',
  'mobile_app.bookings.details.flight.check_in.actions.check_failed.title': 'Azione richiesta: check-in non riuscito',
  'mobile_app.bookings.details.flight.check_in.actions.check_in.cta': 'Fai il check-in',
  'mobile_app.bookings.details.flight.check_in.check_closed.description': 'Vai al banco della compagnia aerea in aeroporto per fare il check-in e ritirare le carte d’imbarco. La compagnia aerea potrebbe applicare un costo aggiuntivo.',
  'mobile_app.bookings.details.flight.check_in.manual.airline': 'della compagnia aerea',
  'mobile_app.bookings.details.flight.check_in.manual.cta.go_to_website': 'Vai al sito',
  'mobile_app.bookings.details.flight.check_in.manual.disclaimer.check_failed': 'Non siamo riusciti a fare il check-in per te a causa di un problema tecnico.\n\nPer avere le carte d’imbarco devi fare il check-in sul sito della compagnia aerea. Se lo fai in aeroporto, la compagnia aerea potrebbe applicare un costo aggiuntivo.\n\nRiceverai un rimborso per questo servizio. Ci scusiamo sinceramente per il disagio.',
  'mobile_app.bookings.details.flight.check_in.manual.disclaimer.open_times.description': 'Puoi fare il check-in dalle ore {0} del giorno {1}',
  'mobile_app.bookings.details.flight.check_in.manual.disclaimer.open_times.title': 'Il check-in non è ancora aperto',
  'mobile_app.bookings.details.flight.check_in.manual.field.email': 'Indirizzo email',
  'mobile_app.bookings.details.flight.check_in.manual.field.pnr': 'PNR',
  'mobile_app.bookings.details.flight.check_in.manual.field.surname': 'Cognome',
  'mobile_app.bookings.details.flight.check_in.manual.operator.cta': 'Vai al sito di {0}',
  'mobile_app.bookings.details.flight.check_in.manual.operator.description': 'Questo volo {0} è operato da {1}. Prova a fare il check-in sul loro sito.',
  'mobile_app.bookings.details.flight.check_in.manual.operator.title': 'Non trovi la tua prenotazione?',
  'mobile_app.bookings.details.flight.check_in.manual.title.airline': 'Per fare il check-in, vai sul sito {0}, cerca l’opzione per il check-in e inserisci i tuoi dati:',
  'mobile_app.bookings.details.flight.check_in.manual.title.ryanair': 'Per avere le carte d’imbarco, fai il check-in sul sito di Ryanair:\n\n### 1. Trova la tua prenotazione\n\n* Vai su "Le mie prenotazioni" e seleziona "Numero di prenotazione"\n* Inserisci il PNR e l’indirizzo email indicati sotto\n\n### 2. Fai il check-in\n\n* Seleziona "Check-in" e segui i passaggi\n* **Ryanair ti chiederà di accedere o di creare un account. Usa il tuo indirizzo email personale.**',
  'mobile_app.bookings.details.flight.eticket': 'E-ticket',
  'mobile_app.bookings.details.flight.eticket.disclaimer': 'I tuoi e-ticket saranno disponibili entro 96 ore dalla prenotazione oppure, se paghi a rate, dopo l’elaborazione del pagamento finale.',
  'mobile_app.bookings.details.flight.eticket.disclaimer.dalvique': 'La tua prenotazione è confermata e il codice PNR per il check-in online è pronto.\n\nI tuoi e-ticket saranno disponibili entro 4 giorni, mentre cerchiamo le tariffe migliori, o prima se il volo parte prima.\n\nSe troviamo un volo più economico, ti rimborseremo la differenza con un voucher.',
  'mobile_app.bookings.details.flight.eticket.disclaimer.manual': 'La tua prenotazione non è ancora confermata. I tuoi e-ticket saranno disponibili dopo la conferma.',
  'mobile_app.bookings.details.flight.eticket.disclaimer.payment': 'I tuoi e-ticket saranno disponibili dopo l’elaborazione dell’ultima rata del tuo piano di pagamento.',
  'mobile_app.bookings.details.flight.luggage.disclaimer.multi': 'Per maggiori informazioni sul bagaglio consentito, consulta il sito di ogni compagnia aerea:',
  'mobile_app.bookings.details.flight.luggage.disclaimer.none': 'Per maggiori informazioni sul bagaglio consentito, consulta il sito della compagnia aerea.',
  'mobile_app.bookings.details.flight.luggage.disclaimer.ryanair': 'Se vuoi acquistare altri bagagli o vedere i dettagli del bagaglio consentito, consulta il [sito di Ryanair]({0}).',
  'mobile_app.bookings.details.flight.luggage.disclaimer.single': 'Per maggiori informazioni sul bagaglio consentito, consulta il sito di {0}.',
  'mobile_app.bookings.details.ota_verification.body': 'Ryanair ha introdotto una nuova verifica dell’identità che potrebbe riguardare il tuo volo. Se ti viene richiesto, verifica la tua identità: eviterai costi aggiuntivi in aeroporto e potrai gestire senza problemi la prenotazione e il check-in online.',
  'mobile_app.bookings.details.ota_verification.link': 'Maggiori informazioni',
  'mobile_app.bookings.details.ota_verification.title': 'Nuova regola di Ryanair',
  'mobile_app.bookings.past_trips.title': 'Passati',
  'mobile_app.bookings.see_credentials.body': 'Per trovare la tua prenotazione, vai sul **sito di Ryanair**, seleziona "Le mie prenotazioni", poi "Numero di prenotazione" e inserisci questi dati:',
  'mobile_app.bookings.see_credentials.cta.fr': 'Vai a Ryanair',
  'mobile_app.bookings.see_credentials.disclaimer.body': 'Ryanair potrebbe chiederti di accedere o di creare un account prima di mostrarti la prenotazione.',
  'mobile_app.bookings.see_credentials.title': 'Gestisci prenotazione',
  'mobile_app.bookings.sign_in.text.1': 'Accedi al tuo account con la **stessa email che hai usato per prenotare** il viaggio.',
  'mobile_app.bookings.sign_in.text.2': 'Se hai prenotato il viaggio come ospite, per vederlo nell’app devi creare un account **{0}**.',
  'mobile_app.bookings.sign_in.title': 'Accedi per vedere i tuoi viaggi',
  'mobile_app.bookings.signin.subtitle': 'Tieni tutte le tue prenotazioni in un unico posto e controlla i dettagli del viaggio quando vuoi.',
  'mobile_app.bookings.signin.title': 'Accedi per vedere i tuoi viaggi',
  'mobile_app.bookings.timeline.assistance_code': 'PNR assistenza',
  'mobile_app.bookings.timeline.assistance_code.description': 'Usa questo codice se devi contattare la compagnia aerea per ricevere assistenza.',
  'mobile_app.bookings.timeline.assistance_code.description.multi': 'Usa questo codice se devi contattare la compagnia aerea per ricevere assistenza. Viaggi con più compagnie aeree, ma quella da contattare è {0}.',
  'mobile_app.bookings.timeline.assistance_code.title': 'PNR assistenza',
  'mobile_app.bookings.timeline.confirmation_code': 'PNR compagnia aerea',
  'mobile_app.bookings.timeline.confirmation_code.description': 'Usa questo codice per fare il check-in e gestire la prenotazione sul sito della compagnia aerea.',
  'mobile_app.bookings.timeline.confirmation_code.title': 'PNR compagnia aerea',
  'mobile_app.bookings.trip.cancellation_policy': 'Condizioni di cancellazione',
  'mobile_app.bookings.trip.empty.cta.title': 'Trova il tuo prossimo viaggio',
  'mobile_app.bookings.trip.empty.snippet': 'È ora di organizzare la prossima fuga! Dopo la prenotazione troverai qui il tuo viaggio.',
  'mobile_app.bookings.trip.empty.title': 'Nessun viaggio in programma',
  'mobile_app.bookings.trip.missing.body': 'Un viaggio appena prenotato può impiegare qualche minuto per comparire qui.',
  'mobile_app.bookings.trip.missing.title': 'Non è stato possibile caricare alcuni viaggi',
  'mobile_app.bookings.trip_details.notifications.ryanair_supplier.action': 'Vedi credenziali',
  'mobile_app.bookings.trip_details.notifications.ryanair_supplier.message': 'Per le ultime informazioni sul volo o per fare modifiche, accedi su ryanair.com con le credenziali di prenotazione della compagnia aerea.',
  'mobile_app.bookings.trip_details.notifications.ryanair_supplier.title': 'Il tuo volo con Ryanair',
  'mobile_app.bookings.upcoming_trips.title': 'In programma',
};
