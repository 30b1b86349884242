/*
 * Spanish texts for web view errors, the welcome voucher and the app update dialog, keyed by the
 * English table.
 */
import type { ENHome } from '../../en/legacy/home';

/**
 * The voucher body takes the saving as {0} and the minimum spend as {1}: 10 € and 100 € give
 * "Ahorra 10 € en tu próxima reserva de vuelo de más de 100 € con el código", and the code has to
 * follow it. The force message makes updating a condition of using the app; the flex one does not.
 */
export const ESHome: Record<keyof typeof ENHome, string> = {
  'app.show.cta.title': 'Mostrar',
  'app.webview.generic_error.body': 'Abróchate el cinturón e inténtalo de nuevo',
  'app.webview.offline_error.title': 'No podemos mostrar esto sin conexión',
  'app.webview.offline_error.body': 'Conéctate a internet para acceder a toda la app.',
  'app.webview.offline_error.cta': 'OK',
  'app.welcome_voucher.title': '¡Te damos la bienvenida a la app!',
  'app.welcome_voucher.body': 'Ahorra {0} en tu próxima reserva de vuelo de más de {1} con el código',
  'app.welcome_voucher.validity': 'Válido hasta:',
  'app.welcome_voucher.copy_code': 'Copiar código',
  'app.update_modal.force_title': 'Actualización necesaria',
  'app.update_modal.flex_title': 'Actualización lista para despegar',
  'app.update_modal.force_message': 'Hemos hecho algunos cambios para mejorar tu experiencia. Actualiza la app para seguir usándola.',
  'app.update_modal.flex_message': 'Hemos hecho algunos cambios para mejorar tu experiencia. Actualiza la app para tener la última versión.',
  'app.update_modal.update_now': 'Actualizar ahora',
  'app.update_modal.update_later': 'Más tarde',
};
