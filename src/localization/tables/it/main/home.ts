import type { home as english } from '../../en/main/home';

type Untranslated = 'mobile_app.home.dp_upsell.atol.link_uk';

export const home: Record<Exclude<keyof typeof english, Untranslated>, string> = {
  'mobile_app.home.dp_upsell.atol.description': 'Rilassati... il tuo pacchetto Volo + Hotel è tutelato {0}.',
  'mobile_app.home.dp_upsell.atol.link': 'dalle norme UE sui pacchetti turistici',
  'mobile_app.home.dp_upsell.atol.title': 'Pacchetti turistici tutelati',
  'mobile_app.home.dp_upsell.flexible.description': 'Scegli i voli, l’hotel e le date più adatti a te.',
  'mobile_app.home.dp_upsell.flexible.title': 'Flessibilità totale',
  'mobile_app.home.dp_upsell.flight_hotel': 'Volo + Hotel?',
  'mobile_app.home.dp_upsell.payment_plans.description': 'Assicurati subito il viaggio e paga un po’ alla volta.',
  'mobile_app.home.dp_upsell.payment_plans.title': 'Prenota ora, paga dopo',
  'mobile_app.home.dp_upsell.special_prices.description': 'Risparmia prenotando volo e hotel insieme.',
  'mobile_app.home.dp_upsell.special_prices.title': 'Prezzi speciali',
  'mobile_app.home.dp_upsell.title': 'Quali sono i vantaggi di',
  'mobile_app.home.dp_upsell.title_dp': 'Volo + Hotel?',
  'mobile_app.home.inspiration.description': 'Pacchetti Volo + Hotel per la tua prossima vacanza',
  'mobile_app.home.inspiration.from': 'Da:',
  'mobile_app.home.inspiration.places.anywhere': 'Ovunque',
  'mobile_app.home.inspiration.places.beach': 'Mare',
  'mobile_app.home.inspiration.places.city': 'Città',
  'mobile_app.home.inspiration.places.exotic': 'Mete esotiche',
  'mobile_app.home.inspiration.places.ski': 'Sci',
  'mobile_app.home.inspiration.places.spa': 'Spa',
  'mobile_app.home.inspiration.title': 'Lasciati ispirare',
  'mobile_app.home.recent_searches.title': 'Ricerche recenti',
};
