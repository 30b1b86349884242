import type { corvantaDeals as english } from '../../en/main/corvantaDeals';

export const corvantaDeals: Record<keyof typeof english, string> = {
  'mobile_app.corvanta_deals.header.subtitle': 'Vite, réservez',
  'mobile_app.corvanta_deals.header.title': 'Offres Cor Vanta',
  'mobile_app.corvanta_deals.info.exclusive.subtitle': 'Des prix introuvables ailleurs',
  'mobile_app.corvanta_deals.info.exclusive.title': 'Offres exclusives',
  'mobile_app.corvanta_deals.info.header.subtitle': 'Nos meilleures offres au même endroit',
  'mobile_app.corvanta_deals.info.header.title': 'Cor Vanta',
  'mobile_app.corvanta_deals.info.save.subtitle': 'Payez moins cher votre vol et votre hôtel',
  'mobile_app.corvanta_deals.info.save.title': 'Économisez au moins 15\u00a0%',
  'mobile_app.corvanta_deals.info.title': 'Qu’est-ce qui rend les Offres Cor Vanta si spéciales\u00a0?',
  'mobile_app.corvanta_deals.info.wait.subtitle': 'Nos offres se terminent bientôt\u00a0: réservez tant qu’il est encore temps',
  'mobile_app.corvanta_deals.info.wait.title': 'N’attendez plus',
  'mobile_app.corvanta_deals.results.count': '{0}\u00a0résultats pour les Offres Cor Vanta',
  'mobile_app.corvanta_deals.results.count.singular': '1\u00a0résultat pour les Offres Cor Vanta',
};
