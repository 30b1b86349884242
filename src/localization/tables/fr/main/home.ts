import type { home as english } from '../../en/main/home';

type Untranslated = 'mobile_app.home.dp_upsell.atol.link_uk';

export const home: Record<Exclude<keyof typeof english, Untranslated>, string> = {
  'mobile_app.home.dp_upsell.atol.description': 'Partez l’esprit tranquille\u00a0: votre voyage Vol + Hôtel est protégé par {0}.',
  'mobile_app.home.dp_upsell.atol.link': 'la directive européenne sur les voyages à forfait',
  'mobile_app.home.dp_upsell.atol.title': 'Droits des voyages à forfait',
  'mobile_app.home.dp_upsell.flexible.description': 'Choisissez les vols, l’hôtel et les dates qui vous conviennent le mieux.',
  'mobile_app.home.dp_upsell.flexible.title': 'Flexibilité totale',
  'mobile_app.home.dp_upsell.flight_hotel': 'Vol + Hôtel\u00a0?',
  'mobile_app.home.dp_upsell.payment_plans.description': 'Garantissez votre voyage dès aujourd’hui et étalez vos paiements.',
  'mobile_app.home.dp_upsell.payment_plans.title': 'Réservez maintenant, payez plus tard',
  'mobile_app.home.dp_upsell.special_prices.description': 'Économisez en réservant votre vol et votre hôtel ensemble.',
  'mobile_app.home.dp_upsell.special_prices.title': 'Prix spéciaux',
  'mobile_app.home.dp_upsell.title': 'Pourquoi réserver un',
  'mobile_app.home.dp_upsell.title_dp': 'Vol + Hôtel\u00a0?',
  'mobile_app.home.inspiration.description': 'Des formules Vol + Hôtel pour vos prochaines vacances',
  'mobile_app.home.inspiration.from': 'Départ\u00a0:',
  'mobile_app.home.inspiration.places.anywhere': 'Partout',
  'mobile_app.home.inspiration.places.beach': 'Plage',
  'mobile_app.home.inspiration.places.city': 'Ville',
  'mobile_app.home.inspiration.places.exotic': 'Exotique',
  'mobile_app.home.inspiration.places.ski': 'Ski',
  'mobile_app.home.inspiration.places.spa': 'Spa',
  'mobile_app.home.inspiration.title': 'Laissez-vous inspirer',
  'mobile_app.home.recent_searches.title': 'Recherches récentes',
};
