import { capitalize } from '../../src/core/capitalize';
import type { City } from './cities';
import { PropertyType } from './hotelVocabulary';
import { randomFor } from './random';

const {
  Hotel,
  Resort,
  Apartment,
  Hostel,
  CountryHouse,
  GuestHouse,
  BedAndBreakfast,
  Villa,
  Riad,
  Ryokan,
  Aparthotel,
} = PropertyType;

interface NamedHotel {
  name: string;
  type: PropertyType;
}

interface Style {
  countries: readonly string[];
  /** "{name}" is one of the names below, "{city}" the city. */
  patterns: readonly (readonly [string, PropertyType])[];
  names: readonly string[];
  streets: readonly string[];
}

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
    ],
    names: [
      'Aurora',
      'Bellavista',
      'del Sole',
      'Fontana',
      'Ginestra',
      'Margherita',
      'Mimosa',
      'Regina',
      'San Marco',
      'Santa Lucia',
      'Serena',
      'Tramonto',
      'Vittoria',
      'Zagara',
    ],
    streets: [
      'Via Garibaldi',
      'Via Roma',
      'Corso Italia',
      'Piazza del Popolo',
      'Via dei Mille',
      'Viale della Libertà',
    ],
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
    ],
    names: [
      'Alameda',
      'Almirante',
      'Azahar',
      'Bahía',
      'Buenavista',
      'del Carmen',
      'Las Palmeras',
      'Los Olivos',
      'Marisol',
      'Miramar',
      'Real',
      'San Telmo',
      'Santa Clara',
      'Sol y Luna',
    ],
    streets: [
      'Calle Mayor',
      'Avenida de la Constitución',
      'Paseo Marítimo',
      'Calle de Alcalá',
      'Plaza Real',
      'Calle San Miguel',
    ],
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
    ],
    names: [
      'Alfama',
      'Azulejo',
      'Bela Vista',
      'da Ribeira',
      'do Mar',
      'Jardim',
      'Marquês',
      'Mirante',
      'São Bento',
      'Santa Rita',
      'Saudade',
      'Vila Nova',
    ],
    streets: ['Rua Augusta', 'Avenida da Liberdade', 'Rua das Flores', 'Largo do Carmo', 'Rua de São Bento'],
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
    ],
    names: [
      'Beau Rivage',
      'Belle Époque',
      'Bellevue',
      'Jasmin',
      'Lafitte',
      'Magnolia',
      'Mirabeau',
      'Montclair',
      'Odéon',
      'Rivoli',
      'Saint-Honoré',
      'Saint-Louis',
    ],
    streets: [
      'Rue de la République',
      'Avenue Victor Hugo',
      'Rue Saint-Antoine',
      'Quai des Brumes',
      'Boulevard Voltaire',
    ],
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
    ],
    names: [
      'Adler',
      'Alte Post',
      'Am Markt',
      'Bergblick',
      'Edelweiss',
      'Goldener Hirsch',
      'Kaiserhof',
      'Königshof',
      'Linde',
      'Rosengarten',
      'Schwanen',
      'Seeblick',
    ],
    streets: ['Hauptstraße', 'Bahnhofstraße', 'Am Markt', 'Lindenallee', 'Schillerstraße', 'Gartenweg'],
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
    ],
    names: ['Hana', 'Kaede', 'Kawasemi', 'Matsukaze', 'Sakura', 'Shirakawa', 'Tsubaki', 'Yamabuki'],
    streets: ['Chuo-dori', 'Omotesando', 'Hanami-koji', 'Sejong-daero'],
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
    ],
    names: [
      'Admiral',
      'Amber',
      'Ashford',
      'Blue Lantern',
      'Copper Lane',
      'Harbour View',
      'Juniper',
      'Kingsley',
      'Marlowe',
      'Old Mill',
      'Orangery',
      'Pearl',
      'Riverside',
      'Willow',
    ],
    streets: ['High Street', 'Market Square', 'Harbour Road', 'Park Avenue', 'Church Lane', 'Station Road'],
  },
];

const sandyResorts = ['beach', 'lagoon', 'whiteVillage'];

function styleOf(country: string): Style {
  return styles.find(({ countries }) => countries.includes(country)) ?? styles[styles.length - 1];
}

export function streets(country: string): readonly string[] {
  return styleOf(country).streets;
}

/** Names that fit the country, each once in a city; beach resorts stand only by a beach. */
export function hotelNames(city: City): NamedHotel[] {
  const random = randomFor('hotel names', city.id);
  const { patterns, names } = styleOf(city.country);
  const fitting = patterns.filter(([, type]) => type !== Resort || sandyResorts.includes(city.scenery));
  const riads =
    city.country === 'MA' ? [['Riad {name}', Riad] as const, ['Riad Dar {name}', Riad] as const] : [];
  const kinds = [...riads, ...random.shuffled(fitting)];
  return random.shuffled(names).map((name, index) => {
    const [pattern, type] = kinds[index % kinds.length];
    const fullName = pattern.replace('{name}', name).replace('{city}', city.name);
    return { name: capitalize(fullName), type };
  });
}
