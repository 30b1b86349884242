/** Names of quarters and streets, of nobody's town in particular. */
interface Names {
  readonly countries: readonly string[];
  readonly quarters: readonly string[];
  readonly streets: readonly string[];
  /** "{0}" is the name of a quarter. */
  readonly park: string;
}

const listOf = (text: string) => text.split(', ');

const all: readonly Names[] = [
  {
    countries: ['IT', 'MT'],
    park: 'Parco {0}',
    quarters: listOf(
      'Borgo Alto, Porta Nuova, Le Fontane, Campo Largo, San Nicola, Montechiaro, Giardini, La Fiera, Tre Pini',
    ),
    streets: listOf(
      'Via dei Mille, Corso Italia, Viale della Libertà, Via delle Rose, Via Garibaldi, Viale dei Platani, Via del Mercato, Via della Stazione, Lungofiume',
    ),
  },
  {
    countries: ['ES', 'MX', 'CU', 'DO', 'AR', 'PE'],
    park: 'Parque {0}',
    quarters: listOf(
      'Barrio Alto, Las Huertas, San Telmo, La Feria, Los Molinos, Puerta Real, El Parque, Las Torres, Monteclaro',
    ),
    streets: listOf(
      'Avenida de la Constitución, Calle Mayor, Paseo Marítimo, Calle San Miguel, Avenida de los Olivos, Calle de la Feria, Ronda Norte, Ronda Sur, Calle Nueva',
    ),
  },
  {
    countries: ['PT', 'BR', 'CV'],
    park: 'Jardim {0}',
    quarters: listOf(
      'Bairro Alto, São Bento, As Fontes, Campo Novo, Vila Velha, Os Moinhos, Monte Claro, A Feira, Jardins',
    ),
    streets: listOf(
      'Avenida da Liberdade, Rua Augusta, Rua das Flores, Rua de São Bento, Avenida do Mar, Rua Nova, Rua do Mercado, Avenida dos Pinheiros, Rua Direita',
    ),
  },
  {
    countries: ['FR', 'BE', 'LU', 'MA', 'TN', 'MU'],
    park: 'Parc {0}',
    quarters: listOf(
      'Les Halles, Saint-Martin, Beauséjour, La Colline, Les Moulins, Port-Neuf, Le Parc, Montclair, Les Tilleuls',
    ),
    streets: listOf(
      'Avenue Victor Hugo, Boulevard Voltaire, Rue de la République, Quai des Brumes, Avenue des Platanes, Rue du Marché, Boulevard du Nord, Boulevard du Sud, Rue de la Gare',
    ),
  },
  {
    countries: ['DE', 'AT', 'CH', 'NL'],
    park: 'Park {0}',
    quarters: listOf(
      'Altstadt, Neustadt, Lindenviertel, Am Anger, Mühlberg, Gartenstadt, Sankt Georg, Sonnenhöhe, Fischerau',
    ),
    streets: listOf(
      'Hauptstraße, Bahnhofstraße, Lindenallee, Schillerstraße, Gartenweg, Ringstraße, Mühlenweg, Marktstraße, Uferstraße',
    ),
  },
  {
    countries: ['JP', 'KR'],
    park: '{0} Park',
    quarters: listOf(
      'Higashi, Nishi, Minato, Midorigaoka, Sakuramachi, Kitahama, Hanazono, Momijidai, Shinmachi',
    ),
    streets: listOf(
      'Chuo-dori, Sakura-dori, Minato-dori, Omotesando, Hanami-koji, Kita-dori, Minami-dori, Yamate-dori, Kawabata-dori',
    ),
  },
  {
    countries: [],
    park: '{0} Park',
    quarters: listOf(
      'Old Town, Northgate, Millfields, St Anne’s, The Gardens, Kingsbridge, Westhill, Fairmount, Eastwick',
    ),
    streets: listOf(
      'High Street, Market Street, Harbour Road, Park Avenue, Church Lane, Station Road, North Ring, South Ring, Mill Road',
    ),
  },
];

export const placeNamesOf = (country: string): Omit<Names, 'countries'> =>
  all.find(({ countries }) => countries.includes(country)) ?? all[all.length - 1];
