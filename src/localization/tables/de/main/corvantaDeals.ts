/*
 * German texts for the deals header, its explanation and the result count.
 */
import type { corvantaDeals as english } from '../../en/main/corvantaDeals';

/**
 * A single result has its own text with the 1 written out, because "Ergebnis" and "Ergebnisse"
 * differ. The other text takes the count at {0}, so 12 gives "12 Ergebnisse für ...". The 15 in
 * save.title is fixed text, joined to its percent sign by a no-break space.
 */
export const corvantaDeals: Record<keyof typeof english, string> = {
  'mobile_app.corvanta_deals.header.subtitle': 'Jetzt schnell buchen',
  'mobile_app.corvanta_deals.header.title': 'Cor Vanta Deals',
  'mobile_app.corvanta_deals.info.exclusive.subtitle': 'Preise, die Sie sonst nirgends finden',
  'mobile_app.corvanta_deals.info.exclusive.title': 'Exklusive Angebote',
  'mobile_app.corvanta_deals.info.header.subtitle': 'Unsere besten Deals an einem Ort',
  'mobile_app.corvanta_deals.info.header.title': 'Cor Vanta',
  'mobile_app.corvanta_deals.info.save.subtitle': 'Zahlen Sie weniger für Flug und Hotel',
  'mobile_app.corvanta_deals.info.save.title': 'Mindestens 15\u00a0% sparen',
  'mobile_app.corvanta_deals.info.title': 'Was macht Cor Vanta Deals so besonders?',
  'mobile_app.corvanta_deals.info.wait.subtitle': 'Unsere Angebote enden bald. Buchen Sie, solange es sie gibt',
  'mobile_app.corvanta_deals.info.wait.title': 'Nicht warten',
  'mobile_app.corvanta_deals.results.count': '{0} Ergebnisse für Cor Vanta Deals',
  'mobile_app.corvanta_deals.results.count.singular': '1 Ergebnis für Cor Vanta Deals',
};
