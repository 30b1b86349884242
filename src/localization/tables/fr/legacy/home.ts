import type { ENHome } from '../../en/legacy/home';

export const FRHome: Record<keyof typeof ENHome, string> = {
  'app.show.cta.title': 'Voir',
  'app.webview.generic_error.body': 'Attachez votre ceinture de sécurité et réessayez',
  'app.webview.offline_error.title': 'Infos indisponibles hors ligne',
  'app.webview.offline_error.body': "Connectez-vous à internet pour avoir un accès complet à l'app.",
  'app.webview.offline_error.cta': 'OK',
  'app.welcome_voucher.title': "Bienvenue sur l'app!",
  'app.welcome_voucher.body': 'Économisez {0} sur votre prochain vol de plus de {1}, en utilisant le code de réduction',
  'app.welcome_voucher.validity': "Valable jusqu'au:",
  'app.welcome_voucher.copy_code': 'Copier le code',
  'app.update_modal.force_title': 'Mise à jour requise',
  'app.update_modal.flex_title': 'Mise à jour prête au décollage',
  'app.update_modal.force_message': "Nous avons apporté quelques modifications pour une meilleure expérience. Mettez à jour l'app afin de pouvoir l'utiliser.",
  'app.update_modal.flex_message': "Nous avons apporté quelques modifications pour une meilleure expérience. Mettez à jour l'app afin de les découvrir.",
  'app.update_modal.update_now': 'Mettre à jour',
  'app.update_modal.update_later': 'Plus tard',
};
