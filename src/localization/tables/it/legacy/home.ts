import type { ENHome } from '../../en/legacy/home';

export const ITHome: Record<keyof typeof ENHome, string> = {
  'app.show.cta.title': 'Mostra',
  'app.webview.generic_error.body': 'Allaccia la cintura e riprova',
  'app.webview.offline_error.title': 'Non disponibile offline',
  'app.webview.offline_error.body': 'Connettiti a Internet per usare tutte le funzioni dell’app.',
  'app.webview.offline_error.cta': 'OK',
  'app.welcome_voucher.title': 'Ti diamo il benvenuto nell’app!',
  'app.welcome_voucher.body': 'Risparmia {0} sulla tua prossima prenotazione di voli superiore a {1} con il codice',
  'app.welcome_voucher.validity': 'Valido fino al giorno',
  'app.welcome_voucher.copy_code': 'Copia il codice',
  'app.update_modal.force_title': 'Aggiornamento necessario',
  'app.update_modal.flex_title': 'Aggiornamento pronto al decollo',
  'app.update_modal.force_message': 'Abbiamo introdotto alcune novità per migliorare la tua esperienza. Aggiorna l’app per continuare a usarla.',
  'app.update_modal.flex_message': 'Abbiamo introdotto alcune novità per migliorare la tua esperienza. Aggiorna l’app per avere l’ultima versione.',
  'app.update_modal.update_now': 'Aggiorna ora',
  'app.update_modal.update_later': 'Più tardi',
};
