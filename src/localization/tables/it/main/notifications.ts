import type { notifications as english } from '../../en/main/notifications';

type Untranslated = 'mobile_app.notifications.ios.alert';

export const notifications: Record<Exclude<keyof typeof english, Untranslated>, string> = {
  'mobile_app.notifications.channels.default.description': 'Novità sui tuoi viaggi, sulle nostre offerte e sui nostri servizi',
  'mobile_app.notifications.channels.default.name': 'Generale',
  'mobile_app.notifications.go_to_settings': 'Vai alle impostazioni',
  'mobile_app.notifications.instructions': 'Per ricevere le notifiche push:\n1. Vai su "Impostazioni"\n2. Tocca "Notifiche"\n3. Attiva le notifiche',
  'mobile_app.notifications.instructions.disabled': 'Per ricevere le notifiche push:\n1. Vai su "Impostazioni"\n2. Tocca "Notifiche"\n3. Attiva le notifiche',
  'mobile_app.notifications.instructions.enabled': 'Per non ricevere più le notifiche push:\n1. Vai su "Impostazioni"\n2. Tocca "Notifiche"\n3. Disattiva le notifiche',
  'mobile_app.notifications.instructions.not_set': 'Per ricevere le notifiche push:\n1. Tocca "Attiva notifiche"\n2. Alla richiesta, seleziona "Consenti".\n',
  'mobile_app.notifications.modal.cta.enable': 'Attiva notifiche',
  'mobile_app.notifications.modal.cta.not_now': 'Non ora',
  'mobile_app.notifications.modal.cta.turn_on': 'Attiva',
  'mobile_app.notifications.modal.deals.body': 'Attiva le notifiche per non perderti le nostre **offerte esclusive**.',
  'mobile_app.notifications.modal.deals.title': 'Non perdere più nessuna offerta!',
  'mobile_app.notifications.modal.default.body': 'Ricevi notifiche sulle novità dei nostri servizi e prodotti. Per i dettagli consulta la nostra [Informativa sulla privacy]({0}).',
  'mobile_app.notifications.modal.default.title': 'Vuoi attivare le notifiche?',
  'mobile_app.notifications.modal.flash_sales.body': 'Attiva le notifiche per sapere subito quando inizia un’offerta lampo.',
  'mobile_app.notifications.modal.full_screen_deals.cookie_policy': 'Toccando "Attiva notifiche" acconsenti all’uso dei tuoi dati come indicato nella nostra [Informativa sui cookie]({0}). Puoi cambiare le tue preferenze in "Impostazioni cookie".',
  'mobile_app.notifications.modal.full_screen_deals.discover': 'Scopri nuove destinazioni',
  'mobile_app.notifications.modal.full_screen_deals.get_early_access': 'Accedi in anteprima alle offerte',
  'mobile_app.notifications.modal.full_screen_deals.personalised_recommendations': 'Ricevi consigli su misura per te',
  'mobile_app.notifications.modal.full_screen_deals.title': 'Viaggia di più, spendi meno!',
  'mobile_app.notifications.off': 'NON ATTIVE',
  'mobile_app.notifications.on': 'ATTIVE',
  'mobile_app.notifications.push_notifications': 'Notifiche push',
  'mobile_app.notifications.title': 'Notifiche',
  'mobile_app.notifications.turn_on': 'Attiva notifiche',
};
