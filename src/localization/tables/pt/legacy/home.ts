import type { ENHome } from '../../en/legacy/home';

export const PTHome: Record<keyof typeof ENHome, string> = {
  'app.show.cta.title': 'Mostrar',
  'app.webview.generic_error.body': 'Aperte o cinto e tente novamente',
  'app.webview.offline_error.title': 'Não podemos mostrar isto offline',
  'app.webview.offline_error.body': 'Ligue-se à internet para ter acesso total à app.',
  'app.webview.offline_error.cta': 'Entendido',
  'app.welcome_voucher.title': 'Bem-vindo à app!',
  'app.welcome_voucher.body': 'Poupe {0} na sua próxima reserva de voo acima de {1} com o código',
  'app.welcome_voucher.validity': 'Válido até:',
  'app.welcome_voucher.copy_code': 'Copiar código',
  'app.update_modal.force_title': 'Atualização necessária',
  'app.update_modal.flex_title': 'Atualização pronta para descolar',
  'app.update_modal.force_message': 'Fizemos algumas alterações para melhorar a sua experiência. Atualize a app para continuar a usá-la.',
  'app.update_modal.flex_message': 'Fizemos algumas alterações para melhorar a sua experiência. Atualize a app para ter a versão mais recente.',
  'app.update_modal.update_now': 'Atualizar agora',
  'app.update_modal.update_later': 'Mais tarde',
};
