/*
 * Invents the hotels of a city by name, with a kind of house for each. hotelNames picks the style
 * of the city's country, shuffles its names and patterns and deals them out by index, with every
 * sixth place going to a chain until the chain houses run out. A pattern carries its property
 * type, so name and type are settled in one step and agree. All shuffles draw from one generator
 * keyed by the city's id, so a repeated call gives the same list. streets reads the same style
 * tables for addresses.
 */
import { capitalize } from '../../src/core/capitalize';
import type { City } from './cities';
import { PropertyType } from './hotelVocabulary';
import { randomFor } from './random';

/**
 * Unpacked so that the tables below stay short. Hotel is therefore the number 1 here, not the
 * Hotel interface of hotels.ts.
 */
const {
  Hotel,
  Resort,
  Apartment,
  Hostel,
  Motel,
  CountryHouse,
  GuestHouse,
  BedAndBreakfast,
  Villa,
  BoatHotel,
  Campsite,
  Riad,
  Ryokan,
  Aparthotel,
} = PropertyType;

export interface NamedHotel {
  name: string;
  type: PropertyType;
}

/** "{name}" is one of the style's names, "{city}" the city. */
type Pattern = readonly [string, PropertyType];

interface Style {
  /**
   * Two-letter codes, compared exactly with city.country. An empty list matches no country, which
   * leaves its style to the fallback in styleOf.
   */
  countries: readonly string[];
  patterns: readonly Pattern[];
  /**
   * Some begin in lower case to read right in "Hotel del Sole"; where the name opens the pattern,
   * as in "{name} Palace", hotelNames relies on capitalize.
   */
  names: readonly string[];
  /** Where the houses of a chain stand. */
  quarters: readonly string[];
  streets: readonly string[];
}

/**
 * Splits at a comma followed by a space, so both have to stand between two entries: without the
 * space, two names would become one.
 */
const listOf = (text: string) => text.split(', ');

/** The first style of a country has its names; the last one serves everywhere else. */
const styles: readonly Style[] = [
  {
    countries: ['IT', 'MT'],
    patterns: [
      ['Hotel {name}', Hotel],
      ['Grand Hotel {name}', Hotel],
      ['{name} Palace', Hotel],
      ['Albergo {name}', Hotel],
      ['Residenza {name}', Apartment],
      ['B&B Casa {name}', BedAndBreakfast],
      ['Villa {name}', Villa],
      ['{name} Suites', Aparthotel],
      ['Ostello {name}', Hostel],
      ['Locanda {name}', GuestHouse],
      ['Relais {name}', CountryHouse],
      ['{name} Resort & Spa', Resort],
    ],
    names: listOf(
      'Aurora, Bellavista, del Sole, Fontana, Ginestra, Margherita, Mimosa, Regina, San Marco, Santa Lucia, Serena, Tramonto, Vittoria, Zagara, Alba, Amedeo, Ariosto, Belvedere, Bramante, Camelia, dei Fiori, del Borgo, della Luna, Donatello, Fiorita, Gardenia, Imperiale, La Perla, Le Querce, Leonardo, Lilla, Magnolia, Medici, Minerva, Nuova Italia, Oleandro, Petrarca, Quattro Stagioni, Rosa dei Venti, San Carlo, Sant’Anna, Teatro, Torre Antica, Ulivi, Verdi',
    ),
    quarters: listOf('Centro, Stazione, Aeroporto, Giardini, Fiera'),
    streets: listOf(
      'Via Garibaldi, Via Roma, Corso Italia, Piazza del Popolo, Via dei Mille, Viale della Libertà',
    ),
  },
  {
    countries: ['ES', 'MX', 'CU', 'DO', 'AR', 'PE'],
    patterns: [
      ['Hotel {name}', Hotel],
      ['Gran Hotel {name}', Hotel],
      ['{name} Beach Resort', Resort],
      ['Hostal {name}', GuestHouse],
      ['Apartamentos {name}', Apartment],
      ['Palacio {name}', Hotel],
      ['Casa {name}', BedAndBreakfast],
      ['{name} Aparthotel', Aparthotel],
      ['Hacienda {name}', CountryHouse],
      ['{name} Boutique', Hotel],
      ['Albergue {name}', Hostel],
      ['Villa {name}', Villa],
    ],
    names: listOf(
      'Alameda, Almirante, Azahar, Bahía, Buenavista, del Carmen, Las Palmeras, Los Olivos, Marisol, Miramar, Real, San Telmo, Santa Clara, Sol y Luna, Acacia, Alcázar, Amapola, Arcos, Brisa, Castellana, Cervantes, Colón, Costa Azul, del Rey, El Faro, El Jardín, Esmeralda, Goya, Isabel, Jacaranda, La Noria, La Rosa, Las Flores, Los Naranjos, Mirador, Monte Claro, Neptuno, Don Pedro, Princesa, Puerta del Sol, San Jorge, Santa Ana, Tres Reyes, Velázquez',
    ),
    quarters: listOf('Centro, Estación, Aeropuerto, Playa, Parque'),
    streets: listOf(
      'Calle Mayor, Avenida de la Constitución, Paseo Marítimo, Calle de Alcalá, Plaza Real, Calle San Miguel',
    ),
  },
  {
    countries: ['PT', 'BR', 'CV'],
    patterns: [
      ['Hotel {name}', Hotel],
      ['Pousada {name}', CountryHouse],
      ['{name} Praia Resort', Resort],
      ['Casa {name}', BedAndBreakfast],
      ['{name} Boutique Hotel', Hotel],
      ['Apartamentos {name}', Apartment],
      ['Palácio {name}', Hotel],
      ['Hostel {name}', Hostel],
      ['Pensão {name}', GuestHouse],
      ['{name} Suites', Aparthotel],
    ],
    names: listOf(
      'Alfama, Azulejo, Bela Vista, da Ribeira, do Mar, Jardim, Marquês, Mirante, São Bento, Santa Rita, Saudade, Vila Nova, Alecrim, Atlântico, Avenida, Belmonte, Boa Hora, Camões, Caravela, da Graça, das Flores, do Carmo, do Chiado, Dom Pedro, Estrela, Fado, Girassol, Infante, Lapa, Laranjeira, Mar Azul, Miradouro, Oriente, Pérola, Praça Velha, Rainha, Real, Rossio, Santa Luzia, São João, São Jorge, Sol Nascente, Tejo, Torre',
    ),
    quarters: listOf('Centro, Estação, Aeroporto, Praia, Parque'),
    streets: listOf('Rua Augusta, Avenida da Liberdade, Rua das Flores, Largo do Carmo, Rua de São Bento'),
  },
  {
    countries: ['FR', 'BE', 'LU', 'MA', 'TN', 'MU'],
    patterns: [
      ['Hôtel {name}', Hotel],
      ['Grand Hôtel {name}', Hotel],
      ['Résidence {name}', Aparthotel],
      ['{name} Spa & Resort', Resort],
      ['Maison {name}', GuestHouse],
      ['Le Petit {name}', BedAndBreakfast],
      ['Villa {name}', Villa],
      ['Auberge {name}', CountryHouse],
      ['Appartements {name}', Apartment],
      ['Hôtel de Charme {name}', Hotel],
      ['Auberge de Jeunesse {name}', Hostel],
    ],
    names: listOf(
      'Beau Rivage, Belle Époque, Bellevue, Jasmin, Lafitte, Magnolia, Mirabeau, Montclair, Odéon, Rivoli, Saint-Honoré, Saint-Louis, Amboise, Anémone, Beauregard, Bonaparte, Châtelet, Clairval, Colbert, Concorde, Cézanne, Dauphin, Duquesne, Élysée, Ermitage, Fleury, Gambetta, Hibiscus, Jardin d’Eau, Lamartine, Lavande, Malherbe, Marceau, Mercier, Mistral, Molière, Monceau, Pergola, Racine, Régina, Sainte-Claire, Saint-Martin, Tivoli, Vauban',
    ),
    quarters: listOf('Centre, Gare, Aéroport, Parc, Vieille Ville'),
    streets: listOf(
      'Rue de la République, Avenue Victor Hugo, Rue Saint-Antoine, Quai des Brumes, Boulevard Voltaire',
    ),
  },
  {
    countries: ['DE', 'AT', 'CH', 'NL'],
    patterns: [
      ['Hotel {name}', Hotel],
      ['Gasthof {name}', GuestHouse],
      ['{name} Parkhotel', Hotel],
      ['Pension {name}', GuestHouse],
      ['Apartments {name}', Apartment],
      ['{name} Boutique Hotel', Hotel],
      ['Hostel {name}', Hostel],
      ['Landhaus {name}', CountryHouse],
      ['Stadthotel {name}', Hotel],
      ['{name} Suites', Aparthotel],
      ['Motel {name}', Motel],
    ],
    names: listOf(
      'Adler, Alte Post, Am Markt, Bergblick, Edelweiss, Goldener Hirsch, Kaiserhof, Königshof, Linde, Rosengarten, Schwanen, Seeblick, Alpenrose, Am Stadttor, Am Theater, Anker, Birkenhof, Brunnenhof, Burgblick, Drei Kronen, Eichenhof, Falken, Felsenkeller, Goldene Sonne, Hofgarten, Kastanie, Kronprinz, Lindenhof, Löwen, Marienhof, Mozart, Mühle, Orangerie, Prinzregent, Rathaus, Roter Ochse, Schillerhof, Schlossgarten, Sonnenhof, Sternen, Traube, Weisses Rössl, Wiesengrund, Zur Brücke',
    ),
    quarters: listOf('City, Hauptbahnhof, Messe, Airport, Stadtpark'),
    streets: listOf('Hauptstraße, Bahnhofstraße, Am Markt, Lindenallee, Schillerstraße, Gartenweg'),
  },
  {
    countries: ['JP', 'KR'],
    patterns: [
      ['{name} Hotel {city}', Hotel],
      ['Ryokan {name}', Ryokan],
      ['{name} Grand {city}', Hotel],
      ['{name} Stay', Apartment],
      ['{name} Capsule Hostel', Hostel],
      ['{city} {name} Inn', GuestHouse],
      ['Hotel {name}', Hotel],
      ['{name} Residence', Aparthotel],
    ],
    names: listOf(
      'Hana, Kaede, Kawasemi, Matsukaze, Sakura, Shirakawa, Tsubaki, Yamabuki, Akatsuki, Asagao, Botan, Fuji, Fujimi, Gekko, Hanabi, Haru, Hoshizora, Ichigo, Izumi, Kiku, Komorebi, Koyo, Midori, Minato, Momiji, Nagisa, Natsume, Ran, Sazanami, Suzuran, Take, Tsuki, Ume, Wakaba, Yuzu',
    ),
    quarters: listOf('Central, Station, Airport, Bay, Garden'),
    streets: listOf('Chuo-dori, Omotesando, Hanami-koji, Sejong-daero'),
  },
  {
    countries: [],
    patterns: [
      ['The {name}', Hotel],
      ['{name} Hotel {city}', Hotel],
      ['{name} Beach Resort', Resort],
      ['{name} Apartments', Apartment],
      ['{name} House', GuestHouse],
      ['{city} {name} Suites', Aparthotel],
      ['{name} Boutique Hotel', Hotel],
      ['{name} Backpackers', Hostel],
      ['{name} Bed & Breakfast', BedAndBreakfast],
      ['{name} Lodge', CountryHouse],
      ['{name} Motel', Motel],
    ],
    names: listOf(
      'Admiral, Amber, Ashford, Blue Lantern, Copper Lane, Harbour View, Juniper, Kingsley, Marlowe, Old Mill, Orangery, Pearl, Riverside, Willow, Alder, Applegate, Bay Tree, Bluebell, Brass Bell, Cedar, Cobbler’s Yard, Compass, Drummond, Fairfield, Foxglove, Garland, Golden Hare, Hawthorn, Ivory, Kestrel, Larkspur, Linden, Mariner, Meadow, Nightingale, Oakley, Paper Mill, Quayside, Rosemary, Silver Birch, Sparrow, Stonebridge, Tailor’s, Thistle',
    ),
    quarters: listOf('City Centre, Central Station, Airport, Old Town, Park'),
    streets: listOf('High Street, Market Square, Harbour Road, Park Avenue, Church Lane, Station Road'),
  },
];

/**
 * No {name} here: the city and the quarter tell the houses of a chain apart. Six chains and the
 * five quarters of a style make 30 houses in a city.
 */
const chains: readonly Pattern[] = [
  ['Brightwell Inn {city} {quarter}', Hotel],
  ['Quillon {city} {quarter}', Hotel],
  ['Ostermark Hotel {city} {quarter}', Hotel],
  ['Velloro {city} {quarter}', Hotel],
  ['Nestwell Residence {city} {quarter}', Aparthotel],
  ['Pillow & Lamp {city} {quarter}', Hostel],
];
/**
 * One place in this many goes to a chain: with 6, the indexes 5, 11, 17 and so on.
 */
const CHAIN_SHARE = 6;

/** Patterns that suit few places only. */
const rarities: readonly { patterns: readonly Pattern[]; fits: (city: City) => boolean }[] = [
  {
    patterns: [
      ['Riad {name}', Riad],
      ['Riad Dar {name}', Riad],
    ],
    // Morocco is also listed in the French style, so riads are added to the French patterns and do
    // not replace them.
    fits: ({ country }) => country === 'MA',
  },
  { patterns: [['{name} Boat Hotel', BoatHotel]], fits: ({ scenery }) => scenery === 'canal' },
  {
    patterns: [['Camping {name}', Campsite]],
    fits: ({ scenery }) => scenery === 'beach' || scenery === 'mountains',
  },
];
/**
 * Narrower than byTheSea in hotels.ts: a harbour town counts as by the sea there but gets no
 * resort here.
 */
const sandyResorts = ['beach', 'lagoon', 'whiteVillage'];

/**
 * The last style lists no country, so find never returns it and only the fallback reaches it; it
 * has to stay at the end. "GB" is in no list and ends up there.
 */
function styleOf(country: string): Style {
  return styles.find(({ countries }) => countries.includes(country)) ?? styles[styles.length - 1];
}

export function streets(country: string): readonly string[] {
  return styleOf(country).streets;
}

/** Names that fit the country, each once in a city; beach resorts stand only by a beach. */
export function hotelNames(city: City, count: number): NamedHotel[] {
  // The three shuffles below share this generator, so their order counts: a name added to a style
  // changes the number of draws, and with it the patterns and chain houses that follow. count
  // takes no part, so a longer list begins with the same names as a shorter one.
  const random = randomFor('hotel names', city.id);
  const style = styleOf(city.country);
  const names = random.shuffled(style.names);
  // Rare kinds stand first and unshuffled, so a city that fits has them among its first hotels: in
  // Morocco index 0 is a "Riad" and index 1 a "Riad Dar". Resorts are dropped before the shuffle
  // where the scenery does not suit them.
  const kinds = [
    ...rarities.filter(({ fits }) => fits(city)).flatMap(({ patterns }) => patterns),
    ...random.shuffled(
      style.patterns.filter(([, type]) => type !== Resort || sandyResorts.includes(city.scenery)),
    ),
  ];
  // Each chain is crossed with each quarter, so no chain house comes twice. {city} stays in the
  // text and is filled in below, as for the other names.
  const houses = random.shuffled(
    chains.flatMap(([pattern, type]) =>
      style.quarters.map((quarter): Pattern => [pattern.replace('{quarter}', quarter), type]),
    ),
  );
  return Array.from({ length: count }, (_, index): NamedHotel => {
    const chain = Math.floor(index / CHAIN_SHARE);
    // With 30 houses the last chain place is index 179. At index 185 the second test fails, and
    // from there such places go to ordinary names.
    const isChain = index % CHAIN_SHARE === CHAIN_SHARE - 1 && chain < houses.length;
    // What is left when the houses of chains are taken out.
    const place = index - Math.min(Math.floor((index + 1) / CHAIN_SHARE), houses.length);
    // How often the names have been used up. place counts the ordinary hotels without gaps: index
    // 4 has place 4, index 5 is a chain, index 6 has place 5.
    const round = Math.floor(place / names.length);
    // Adding round shifts the pattern whenever the names start again. With 45 names, places 0 and
    // 45 share a name but take kinds 0 and 1; without the shift they would be called the same. A
    // pair returns only when round reaches kinds.length: 300 hotels leave 270 ordinary places, for
    // which the 35 Japanese names need rounds 0 to 7, just covered by their 8 patterns.
    const [pattern, type] = isChain ? houses[chain] : kinds[((place % names.length) + round) % kinds.length];
    // replace changes the first match only, which is enough because no pattern holds a placeholder
    // twice. For a chain house the {name} step finds nothing and leaves the text as it is.
    const name = pattern.replace('{name}', names[place % names.length]).replace('{city}', city.name);
    return { name: capitalize(name), type };
  });
}
