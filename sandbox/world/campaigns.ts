import { campaignPicture } from '../pictureAddresses';
import type { City } from './cities';
import { type Language, languages } from './languages';

interface Campaign {
  readonly type: string;
  /** What a tap opens: the search for a product, or a tab of the app. */
  readonly product: string;
  readonly subSource: string;
  readonly look: Pick<City, 'scenery' | 'landmark'>;
  readonly ground: string;
  readonly words: Readonly<Record<Language, readonly [title: string, text: string]>>;
}

// biome-ignore format: a table reads best with a language a line
export const campaigns: readonly Campaign[] = [
  {
    type: 'city_breaks',
    product: 'dp',
    subSource: 'S01HPB30S02RR01',
    look: { scenery: 'oldTown', landmark: 'dome' },
    ground: '#004f98',
    words: {
      en: ['Off to the city', 'Flight and hotel for a long weekend'],
      de: ['Auf in die Stadt', 'Flug und Hotel fürs lange Wochenende'],
      es: ['Escapada urbana', 'Vuelo y hotel para un fin de semana largo'],
      fr: ['Cap sur la ville', 'Vol et hôtel pour un long week-end'],
      it: ['Via, in città', 'Volo e hotel per un weekend lungo'],
      pt: ['Rumo à cidade', 'Voo e hotel para um fim de semana longo'],
    },
  },
  {
    type: 'summer_holidays',
    product: 'holiday',
    subSource: 'S01HPB31S02RR01',
    look: { scenery: 'lagoon' },
    ground: '#00695c',
    words: {
      en: ['A week in the sun', 'Flight, hotel and transfer in one price'],
      de: ['Eine Woche Sonne', 'Flug, Hotel und Transfer zu einem Preis'],
      es: ['Una semana al sol', 'Vuelo, hotel y traslado en un precio'],
      fr: ['Une semaine au soleil', 'Vol, hôtel et transfert en un prix'],
      it: ['Una settimana al sole', 'Volo, hotel e transfer in un prezzo'],
      pt: ['Uma semana ao sol', 'Voo, hotel e transfer num só preço'],
    },
  },
  {
    type: 'upcoming_trips',
    product: 'BookingsScreen',
    subSource: 'S01HPB32S02RR01',
    look: { scenery: 'mountains' },
    ground: '#5b2a86',
    words: {
      en: ['Travelling soon?', 'Check in and find your boarding pass'],
      de: ['Bald unterwegs?', 'Einchecken und Bordkarte finden'],
      es: ['¿Viajas pronto?', 'Haz el check-in y busca tu tarjeta'],
      fr: ['Bientôt en voyage ?', 'Enregistrement et carte d’embarquement'],
      it: ['Parti presto?', 'Fai il check-in e trova la carta d’imbarco'],
      pt: ['Viaja em breve?', 'Faça o check-in e veja o cartão'],
    },
  },
];

/** Points, in a column as wide as the narrowest phone's. */
const HEIGHT = 116;

/** As remote configuration names them, in each language. */
export const campaignsByLanguage = Object.fromEntries(
  languages.map((language) => [
    language,
    campaigns.map(({ type, product, subSource }) => ({
      type,
      enabled: true,
      product,
      subSource,
      backgroundImageUrl: campaignPicture(language, type),
      height: HEIGHT,
    })),
  ]),
);
