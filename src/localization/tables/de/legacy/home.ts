/*
 * German texts for web view errors, the welcome voucher and the update prompt, checked against the
 * English keys.
 */
import type { ENHome } from '../../en/legacy/home';

/**
 * In welcome_voucher.body, {0} is the saving and {1} the minimum price. formatString fills them by
 * index, so a new wording may swap their order but must keep the numbers: "10 %" and "100 €" give
 * "Sparen Sie 10 % Ihrer nächsten Flugbuchung (ab Mindestreisepreis 100 €)".
 */
export const DEHome: Record<keyof typeof ENHome, string> = {
  'app.show.cta.title': 'Anzeigen',
  'app.webview.generic_error.body': 'Schnall Dich an und versuche es noch einmal.',
  'app.webview.offline_error.title': 'Infos offline nicht verfügbar',
  'app.webview.offline_error.body': 'Für vollen Zugriff auf die App bitte mit dem Internet verbinden.',
  'app.webview.offline_error.cta': 'Okay',
  'app.welcome_voucher.title': 'Willkommen zur App!',
  'app.welcome_voucher.body': 'Sparen Sie {0} Ihrer nächsten Flugbuchung (ab Mindestreisepreis {1}) mit dem Gutscheincode',
  'app.welcome_voucher.validity': 'Gültig bis:',
  'app.welcome_voucher.copy_code': 'Gutscheincode kopieren',
  'app.update_modal.force_title': 'Update erforderlich',
  'app.update_modal.flex_title': 'Update startbereit',
  'app.update_modal.force_message': 'Wir haben einige Verbesserungen vorgenommen. Bitte aktualisieren Sie die App, um sie weiterhin zu nutzen.',
  'app.update_modal.flex_message': 'Wir haben die App verbessert. Aktualisieren Sie jetzt auf die neue Version.',
  'app.update_modal.update_now': 'Jetzt aktualisieren',
  'app.update_modal.update_later': 'Später',
};
