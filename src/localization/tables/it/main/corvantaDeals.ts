import type { corvantaDeals as english } from '../../en/main/corvantaDeals';

export const corvantaDeals: Record<keyof typeof english, string> = {
  'mobile_app.corvanta_deals.header.subtitle': 'Affrettati a prenotare',
  'mobile_app.corvanta_deals.header.title': 'Offerte Cor Vanta',
  'mobile_app.corvanta_deals.info.exclusive.subtitle': 'Prezzi che non troverai da nessun’altra parte',
  'mobile_app.corvanta_deals.info.exclusive.title': 'Offerte esclusive',
  'mobile_app.corvanta_deals.info.header.subtitle': 'Le nostre migliori offerte in un unico posto',
  'mobile_app.corvanta_deals.info.header.title': 'Cor Vanta',
  'mobile_app.corvanta_deals.info.save.subtitle': 'Spendi meno per volo e hotel',
  'mobile_app.corvanta_deals.info.save.title': 'Risparmia almeno il 15%',
  'mobile_app.corvanta_deals.info.title': 'Cosa rende così speciali le Offerte Cor Vanta?',
  'mobile_app.corvanta_deals.info.wait.subtitle': 'Le nostre offerte scadono presto: prenota finché ci sono',
  'mobile_app.corvanta_deals.info.wait.title': 'Non aspettare',
  'mobile_app.corvanta_deals.results.count': '{0} risultati per le Offerte Cor Vanta',
  'mobile_app.corvanta_deals.results.count.singular': '1 risultato per le Offerte Cor Vanta',
};
