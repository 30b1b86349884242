/*
 * German home screen texts: the advantages of booking flight and hotel together, the inspiration
 * themes and the recent searches. The keys follow the English object except for the one in
 * Untranslated.
 */
import type { home as english } from '../../en/main/home';

/**
 * Exclude drops this key from the required ones, so its absence compiles, while a gap at another
 * key is still an error.
 */
type Untranslated = 'mobile_app.home.dp_upsell.atol.link_uk';

/**
 * The words of atol.link fit the {0} in atol.description. With a link element as the value,
 * formatString returns a list of the text before it, the element and the closing full stop; with a
 * string, it returns the whole sentence.
 */
export const home: Record<Exclude<keyof typeof english, Untranslated>, string> = {
  'mobile_app.home.dp_upsell.atol.description': 'Ganz entspannt\u00a0… Ihr Flug\u00a0+\u00a0Hotel-Paket ist geschützt durch die {0}.',
  'mobile_app.home.dp_upsell.atol.link': 'EU-Pauschalreiserichtlinie',
  'mobile_app.home.dp_upsell.atol.title': 'Ihre Rechte bei Pauschalreisen',
  'mobile_app.home.dp_upsell.flexible.description': 'Wählen Sie Flüge, Hotel und Reisedaten, die am besten zu Ihnen passen.',
  'mobile_app.home.dp_upsell.flexible.title': 'Volle Flexibilität',
  'mobile_app.home.dp_upsell.flight_hotel': 'Flug\u00a0+\u00a0Hotel?',
  'mobile_app.home.dp_upsell.payment_plans.description': 'Sichern Sie sich Ihre Reise schon heute und zahlen Sie in Raten.',
  'mobile_app.home.dp_upsell.payment_plans.title': 'Jetzt buchen, später zahlen',
  'mobile_app.home.dp_upsell.special_prices.description': 'Sparen Sie Geld, wenn Sie Flug und Hotel zusammen buchen.',
  'mobile_app.home.dp_upsell.special_prices.title': 'Sonderpreise',
  'mobile_app.home.dp_upsell.title': 'Welche Vorteile bietet',
  'mobile_app.home.dp_upsell.title_dp': 'Flug\u00a0+\u00a0Hotel?',
  'mobile_app.home.inspiration.description': 'Flug\u00a0+\u00a0Hotel-Pakete für Ihren nächsten Urlaub',
  'mobile_app.home.inspiration.from': 'Ab:',
  'mobile_app.home.inspiration.places.anywhere': 'Beliebiges Ziel',
  'mobile_app.home.inspiration.places.beach': 'Strand',
  'mobile_app.home.inspiration.places.city': 'Stadt',
  'mobile_app.home.inspiration.places.exotic': 'Exotisch',
  'mobile_app.home.inspiration.places.ski': 'Ski',
  'mobile_app.home.inspiration.places.spa': 'Spa',
  'mobile_app.home.inspiration.title': 'Lassen Sie sich inspirieren',
  'mobile_app.home.recent_searches.title': 'Letzte Suchanfragen',
};
