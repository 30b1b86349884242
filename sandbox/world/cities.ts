import type { Language } from './languages';

/** Decides how a place is drawn. */
export type Scenery =
  | 'aurora'
  | 'beach'
  | 'canal'
  | 'city'
  | 'desert'
  | 'harbour'
  | 'lagoon'
  | 'mountains'
  | 'oldTown'
  | 'savanna'
  | 'whiteVillage';

/** What a place is known by from afar. */
export type Landmark =
  | 'bridge'
  | 'campanile'
  | 'castle'
  | 'cathedral'
  | 'christ'
  | 'clockTower'
  | 'colosseum'
  | 'dome'
  | 'gate'
  | 'latticeTower'
  | 'leaningTower'
  | 'lighthouse'
  | 'marina'
  | 'mosque'
  | 'needle'
  | 'pagoda'
  | 'pyramid'
  | 'pyramids'
  | 'sails'
  | 'spires'
  | 'statue'
  | 'stupa'
  | 'suspensionBridge'
  | 'tableMountain'
  | 'taj'
  | 'temple'
  | 'towers'
  | 'tvTower'
  | 'twinTowers'
  | 'volcano'
  | 'wheel'
  | 'windmill';

/** Latitude and longitude. */
export type Position = readonly [number, number];

export interface Airport {
  readonly iata: string;
  readonly name: string;
  readonly at: Position;
}

export interface City {
  readonly id: number;
  readonly name: string;
  /** Where a language calls it differently. */
  readonly names?: Partial<Record<Language, string>>;
  readonly country: string;
  readonly timeZone: string;
  readonly at: Position;
  /** 0 to 100: the better known, the earlier it is suggested and the more hotels it has. */
  readonly popularity: number;
  readonly scenery: Scenery;
  readonly landmark?: Landmark;
  /** The code that stands for all its airports. */
  readonly metropolitanCode?: string;
  readonly airports: readonly Airport[];
}

// biome-ignore format: a table reads best with a city a line
export const cities: readonly City[] = [
  { id: 1001, name: 'Rome', country: 'IT', timeZone: 'Europe/Rome', at: [41.896, 12.482], popularity: 99, scenery: 'oldTown', landmark: 'colosseum', metropolitanCode: 'ROM', airports: [{ iata: 'FCO', name: 'Fiumicino', at: [41.805, 12.252] }, { iata: 'CIA', name: 'Ciampino', at: [41.799, 12.595] }], names: { de: 'Rom', es: 'Roma', it: 'Roma', pt: 'Roma' } },
  { id: 1002, name: 'Milan', country: 'IT', timeZone: 'Europe/Rome', at: [45.464, 9.19], popularity: 92, scenery: 'city', landmark: 'spires', metropolitanCode: 'MIL', airports: [{ iata: 'MXP', name: 'Malpensa', at: [45.631, 8.728] }, { iata: 'LIN', name: 'Linate', at: [45.445, 9.277] }, { iata: 'BGY', name: 'Bergamo Orio al Serio', at: [45.674, 9.704] }], names: { de: 'Mailand', es: 'Milán', it: 'Milano', pt: 'Milão' } },
  { id: 1003, name: 'Venice', country: 'IT', timeZone: 'Europe/Rome', at: [45.437, 12.334], popularity: 90, scenery: 'canal', landmark: 'campanile', airports: [{ iata: 'VCE', name: 'Marco Polo', at: [45.505, 12.352] }, { iata: 'TSF', name: 'Treviso', at: [45.648, 12.194] }], names: { de: 'Venedig', es: 'Venecia', fr: 'Venise', it: 'Venezia', pt: 'Veneza' } },
  { id: 1004, name: 'Florence', country: 'IT', timeZone: 'Europe/Rome', at: [43.77, 11.255], popularity: 82, scenery: 'oldTown', landmark: 'dome', airports: [{ iata: 'FLR', name: 'Peretola', at: [43.81, 11.205] }], names: { de: 'Florenz', es: 'Florencia', it: 'Firenze', pt: 'Florença' } },
  { id: 1005, name: 'Naples', country: 'IT', timeZone: 'Europe/Rome', at: [40.84, 14.252], popularity: 84, scenery: 'harbour', landmark: 'volcano', airports: [{ iata: 'NAP', name: 'Capodichino', at: [40.886, 14.291] }], names: { de: 'Neapel', es: 'Nápoles', it: 'Napoli', pt: 'Nápoles' } },
  { id: 1006, name: 'Palermo', country: 'IT', timeZone: 'Europe/Rome', at: [38.116, 13.361], popularity: 74, scenery: 'harbour', landmark: 'dome', airports: [{ iata: 'PMO', name: 'Falcone Borsellino', at: [38.176, 13.091] }], names: { fr: 'Palerme' } },
  { id: 1007, name: 'Catania', country: 'IT', timeZone: 'Europe/Rome', at: [37.502, 15.087], popularity: 76, scenery: 'harbour', landmark: 'volcano', airports: [{ iata: 'CTA', name: 'Fontanarossa', at: [37.467, 15.066] }], names: { fr: 'Catane' } },
  { id: 1008, name: 'Bari', country: 'IT', timeZone: 'Europe/Rome', at: [41.125, 16.867], popularity: 66, scenery: 'harbour', landmark: 'lighthouse', airports: [{ iata: 'BRI', name: 'Karol Wojtyła', at: [41.139, 16.761] }] },
  { id: 1009, name: 'Brindisi', country: 'IT', timeZone: 'Europe/Rome', at: [40.638, 17.946], popularity: 52, scenery: 'beach', airports: [{ iata: 'BDS', name: 'Salento', at: [40.658, 17.947] }] },
  { id: 1010, name: 'Lamezia Terme', country: 'IT', timeZone: 'Europe/Rome', at: [38.966, 16.309], popularity: 48, scenery: 'beach', airports: [{ iata: 'SUF', name: "Sant'Eufemia", at: [38.905, 16.242] }] },
  { id: 1011, name: 'Cagliari', country: 'IT', timeZone: 'Europe/Rome', at: [39.215, 9.11], popularity: 64, scenery: 'harbour', landmark: 'castle', airports: [{ iata: 'CAG', name: 'Elmas', at: [39.251, 9.054] }] },
  { id: 1012, name: 'Olbia', country: 'IT', timeZone: 'Europe/Rome', at: [40.923, 9.498], popularity: 62, scenery: 'beach', airports: [{ iata: 'OLB', name: 'Costa Smeralda', at: [40.899, 9.518] }] },
  { id: 1013, name: 'Turin', country: 'IT', timeZone: 'Europe/Rome', at: [45.07, 7.686], popularity: 60, scenery: 'mountains', landmark: 'dome', airports: [{ iata: 'TRN', name: 'Caselle', at: [45.201, 7.65] }], names: { es: 'Turín', it: 'Torino', pt: 'Turim' } },
  { id: 1014, name: 'Bologna', country: 'IT', timeZone: 'Europe/Rome', at: [44.494, 11.343], popularity: 66, scenery: 'oldTown', landmark: 'campanile', airports: [{ iata: 'BLQ', name: 'Guglielmo Marconi', at: [44.535, 11.289] }], names: { es: 'Bolonia', fr: 'Bologne', pt: 'Bolonha' } },
  { id: 1015, name: 'Pisa', country: 'IT', timeZone: 'Europe/Rome', at: [43.716, 10.4], popularity: 64, scenery: 'oldTown', landmark: 'leaningTower', airports: [{ iata: 'PSA', name: 'Galileo Galilei', at: [43.684, 10.393] }], names: { fr: 'Pise' } },
  { id: 1016, name: 'Verona', country: 'IT', timeZone: 'Europe/Rome', at: [45.438, 10.993], popularity: 60, scenery: 'oldTown', landmark: 'colosseum', airports: [{ iata: 'VRN', name: 'Villafranca', at: [45.395, 10.887] }], names: { fr: 'Vérone' } },
  { id: 1017, name: 'Madrid', country: 'ES', timeZone: 'Europe/Madrid', at: [40.417, -3.703], popularity: 93, scenery: 'city', landmark: 'gate', airports: [{ iata: 'MAD', name: 'Barajas', at: [40.472, -3.563] }] },
  { id: 1018, name: 'Barcelona', country: 'ES', timeZone: 'Europe/Madrid', at: [41.385, 2.173], popularity: 97, scenery: 'city', landmark: 'spires', airports: [{ iata: 'BCN', name: 'El Prat', at: [41.297, 2.078] }], names: { fr: 'Barcelone', it: 'Barcellona' } },
  { id: 1019, name: 'Palma de Mallorca', country: 'ES', timeZone: 'Europe/Madrid', at: [39.57, 2.65], popularity: 91, scenery: 'beach', landmark: 'cathedral', airports: [{ iata: 'PMI', name: 'Son Sant Joan', at: [39.552, 2.739] }], names: { fr: 'Palma de Majorque', it: 'Palma di Maiorca', pt: 'Palma de Maiorca' } },
  { id: 1020, name: 'Ibiza', country: 'ES', timeZone: 'Europe/Madrid', at: [38.907, 1.42], popularity: 86, scenery: 'beach', airports: [{ iata: 'IBZ', name: 'Es Codolar', at: [38.873, 1.373] }] },
  { id: 1021, name: 'Menorca', country: 'ES', timeZone: 'Europe/Madrid', at: [39.888, 4.264], popularity: 70, scenery: 'beach', airports: [{ iata: 'MAH', name: 'Mahón', at: [39.863, 4.219] }], names: { fr: 'Minorque', it: 'Minorca' } },
  { id: 1022, name: 'Málaga', country: 'ES', timeZone: 'Europe/Madrid', at: [36.721, -4.421], popularity: 85, scenery: 'beach', landmark: 'lighthouse', airports: [{ iata: 'AGP', name: 'Costa del Sol', at: [36.675, -4.499] }], names: { en: 'Malaga', fr: 'Malaga', it: 'Malaga' } },
  { id: 1023, name: 'Seville', country: 'ES', timeZone: 'Europe/Madrid', at: [37.389, -5.984], popularity: 78, scenery: 'oldTown', landmark: 'campanile', airports: [{ iata: 'SVQ', name: 'San Pablo', at: [37.418, -5.893] }], names: { de: 'Sevilla', es: 'Sevilla', fr: 'Séville', it: 'Siviglia', pt: 'Sevilha' } },
  { id: 1024, name: 'Valencia', country: 'ES', timeZone: 'Europe/Madrid', at: [39.47, -0.376], popularity: 79, scenery: 'city', landmark: 'campanile', airports: [{ iata: 'VLC', name: 'Manises', at: [39.489, -0.482] }], names: { fr: 'Valence', pt: 'Valência' } },
  { id: 1025, name: 'Alicante', country: 'ES', timeZone: 'Europe/Madrid', at: [38.346, -0.481], popularity: 77, scenery: 'beach', landmark: 'castle', airports: [{ iata: 'ALC', name: 'Elche', at: [38.282, -0.558] }] },
  { id: 1026, name: 'Bilbao', country: 'ES', timeZone: 'Europe/Madrid', at: [43.263, -2.935], popularity: 62, scenery: 'city', landmark: 'bridge', airports: [{ iata: 'BIO', name: 'Loiu', at: [43.301, -2.911] }] },
  { id: 1027, name: 'Santiago de Compostela', country: 'ES', timeZone: 'Europe/Madrid', at: [42.88, -8.545], popularity: 50, scenery: 'oldTown', landmark: 'cathedral', airports: [{ iata: 'SCQ', name: 'Rosalía de Castro', at: [42.896, -8.415] }] },
  { id: 1028, name: 'Tenerife', country: 'ES', timeZone: 'Atlantic/Canary', at: [28.064, -16.73], popularity: 88, scenery: 'beach', landmark: 'volcano', metropolitanCode: 'TCI', airports: [{ iata: 'TFS', name: 'Tenerife South', at: [28.044, -16.573] }, { iata: 'TFN', name: 'Tenerife North', at: [28.483, -16.341] }], names: { de: 'Teneriffa', fr: 'Ténérife' } },
  { id: 1029, name: 'Gran Canaria', country: 'ES', timeZone: 'Atlantic/Canary', at: [27.766, -15.57], popularity: 83, scenery: 'beach', airports: [{ iata: 'LPA', name: 'Las Palmas', at: [27.932, -15.387] }], names: { fr: 'Grande Canarie', pt: 'Grã-Canária' } },
  { id: 1030, name: 'Lanzarote', country: 'ES', timeZone: 'Atlantic/Canary', at: [28.963, -13.55], popularity: 80, scenery: 'beach', landmark: 'volcano', airports: [{ iata: 'ACE', name: 'César Manrique', at: [28.945, -13.605] }] },
  { id: 1031, name: 'Fuerteventura', country: 'ES', timeZone: 'Atlantic/Canary', at: [28.5, -13.862], popularity: 78, scenery: 'beach', airports: [{ iata: 'FUE', name: 'El Matorral', at: [28.453, -13.864] }] },
  { id: 1032, name: 'Paris', country: 'FR', timeZone: 'Europe/Paris', at: [48.857, 2.352], popularity: 98, scenery: 'city', landmark: 'latticeTower', metropolitanCode: 'PAR', airports: [{ iata: 'CDG', name: 'Charles de Gaulle', at: [49.013, 2.55] }, { iata: 'ORY', name: 'Orly', at: [48.723, 2.379] }, { iata: 'BVA', name: 'Beauvais', at: [49.454, 2.113] }], names: { es: 'París', it: 'Parigi' } },
  { id: 1033, name: 'Nice', country: 'FR', timeZone: 'Europe/Paris', at: [43.71, 7.262], popularity: 81, scenery: 'beach', airports: [{ iata: 'NCE', name: "Côte d'Azur", at: [43.658, 7.216] }], names: { de: 'Nizza', es: 'Niza', it: 'Nizza' } },
  { id: 1034, name: 'Lyon', country: 'FR', timeZone: 'Europe/Paris', at: [45.764, 4.836], popularity: 65, scenery: 'oldTown', landmark: 'cathedral', airports: [{ iata: 'LYS', name: 'Saint-Exupéry', at: [45.726, 5.081] }], names: { it: 'Lione', pt: 'Lião' } },
  { id: 1035, name: 'Marseille', country: 'FR', timeZone: 'Europe/Paris', at: [43.296, 5.37], popularity: 67, scenery: 'harbour', landmark: 'campanile', airports: [{ iata: 'MRS', name: 'Provence', at: [43.439, 5.221] }], names: { es: 'Marsella', it: 'Marsiglia', pt: 'Marselha' } },
  { id: 1036, name: 'Toulouse', country: 'FR', timeZone: 'Europe/Paris', at: [43.605, 1.444], popularity: 56, scenery: 'oldTown', landmark: 'campanile', airports: [{ iata: 'TLS', name: 'Blagnac', at: [43.629, 1.364] }], names: { it: 'Tolosa' } },
  { id: 1037, name: 'Bordeaux', country: 'FR', timeZone: 'Europe/Paris', at: [44.838, -0.579], popularity: 60, scenery: 'oldTown', landmark: 'bridge', airports: [{ iata: 'BOD', name: 'Mérignac', at: [44.828, -0.716] }], names: { es: 'Burdeos', pt: 'Bordéus' } },
  { id: 1038, name: 'Nantes', country: 'FR', timeZone: 'Europe/Paris', at: [47.218, -1.554], popularity: 48, scenery: 'oldTown', landmark: 'castle', airports: [{ iata: 'NTE', name: 'Atlantique', at: [47.153, -1.611] }] },
  { id: 1039, name: 'Ajaccio', country: 'FR', timeZone: 'Europe/Paris', at: [41.919, 8.739], popularity: 55, scenery: 'beach', airports: [{ iata: 'AJA', name: 'Napoléon Bonaparte', at: [41.924, 8.803] }] },
  { id: 1040, name: 'London', country: 'GB', timeZone: 'Europe/London', at: [51.507, -0.128], popularity: 100, scenery: 'city', landmark: 'clockTower', metropolitanCode: 'LON', airports: [{ iata: 'LHR', name: 'Heathrow', at: [51.471, -0.462] }, { iata: 'LGW', name: 'Gatwick', at: [51.148, -0.19] }, { iata: 'STN', name: 'Stansted', at: [51.885, 0.235] }, { iata: 'LTN', name: 'Luton', at: [51.875, -0.368] }, { iata: 'LCY', name: 'London City', at: [51.505, 0.055] }], names: { es: 'Londres', fr: 'Londres', it: 'Londra', pt: 'Londres' } },
  { id: 1041, name: 'Manchester', country: 'GB', timeZone: 'Europe/London', at: [53.479, -2.245], popularity: 75, scenery: 'city', landmark: 'clockTower', airports: [{ iata: 'MAN', name: 'Ringway', at: [53.349, -2.28] }] },
  { id: 1042, name: 'Edinburgh', country: 'GB', timeZone: 'Europe/London', at: [55.95, -3.19], popularity: 80, scenery: 'oldTown', landmark: 'castle', airports: [{ iata: 'EDI', name: 'Turnhouse', at: [55.95, -3.372] }], names: { es: 'Edimburgo', fr: 'Édimbourg', it: 'Edimburgo', pt: 'Edimburgo' } },
  { id: 1043, name: 'Glasgow', country: 'GB', timeZone: 'Europe/London', at: [55.861, -4.25], popularity: 56, scenery: 'city', landmark: 'spires', airports: [{ iata: 'GLA', name: 'Abbotsinch', at: [55.872, -4.433] }] },
  { id: 1044, name: 'Birmingham', country: 'GB', timeZone: 'Europe/London', at: [52.48, -1.903], popularity: 58, scenery: 'city', landmark: 'tvTower', airports: [{ iata: 'BHX', name: 'Elmdon', at: [52.454, -1.748] }] },
  { id: 1045, name: 'Bristol', country: 'GB', timeZone: 'Europe/London', at: [51.455, -2.588], popularity: 55, scenery: 'city', landmark: 'bridge', airports: [{ iata: 'BRS', name: 'Lulsgate', at: [51.383, -2.719] }] },
  { id: 1046, name: 'Belfast', country: 'GB', timeZone: 'Europe/London', at: [54.597, -5.93], popularity: 46, scenery: 'harbour', landmark: 'dome', airports: [{ iata: 'BFS', name: 'Aldergrove', at: [54.658, -6.216] }, { iata: 'BHD', name: 'George Best City', at: [54.618, -5.872] }] },
  { id: 1047, name: 'Dublin', country: 'IE', timeZone: 'Europe/Dublin', at: [53.349, -6.26], popularity: 83, scenery: 'oldTown', landmark: 'bridge', airports: [{ iata: 'DUB', name: 'Collinstown', at: [53.429, -6.262] }], names: { es: 'Dublín', it: 'Dublino' } },
  { id: 1048, name: 'Berlin', country: 'DE', timeZone: 'Europe/Berlin', at: [52.52, 13.405], popularity: 88, scenery: 'city', landmark: 'gate', airports: [{ iata: 'BER', name: 'Brandenburg', at: [52.362, 13.501] }], names: { es: 'Berlín', it: 'Berlino', pt: 'Berlim' } },
  { id: 1049, name: 'Munich', country: 'DE', timeZone: 'Europe/Berlin', at: [48.137, 11.575], popularity: 82, scenery: 'oldTown', landmark: 'cathedral', airports: [{ iata: 'MUC', name: 'Franz Josef Strauss', at: [48.354, 11.786] }], names: { de: 'München', es: 'Múnich', it: 'Monaco di Baviera', pt: 'Munique' } },
  { id: 1050, name: 'Frankfurt', country: 'DE', timeZone: 'Europe/Berlin', at: [50.11, 8.682], popularity: 80, scenery: 'city', airports: [{ iata: 'FRA', name: 'Rhein-Main', at: [50.037, 8.561] }, { iata: 'HHN', name: 'Hahn', at: [49.949, 7.264] }], names: { es: 'Fráncfort', fr: 'Francfort', it: 'Francoforte' } },
  { id: 1051, name: 'Hamburg', country: 'DE', timeZone: 'Europe/Berlin', at: [53.55, 9.993], popularity: 70, scenery: 'harbour', landmark: 'spires', airports: [{ iata: 'HAM', name: 'Helmut Schmidt', at: [53.63, 9.988] }], names: { es: 'Hamburgo', fr: 'Hambourg', it: 'Amburgo', pt: 'Hamburgo' } },
  { id: 1052, name: 'Cologne', country: 'DE', timeZone: 'Europe/Berlin', at: [50.938, 6.96], popularity: 66, scenery: 'city', landmark: 'cathedral', airports: [{ iata: 'CGN', name: 'Köln Bonn', at: [50.866, 7.143] }], names: { de: 'Köln', es: 'Colonia', it: 'Colonia', pt: 'Colónia' } },
  { id: 1053, name: 'Düsseldorf', country: 'DE', timeZone: 'Europe/Berlin', at: [51.227, 6.773], popularity: 66, scenery: 'city', landmark: 'tvTower', airports: [{ iata: 'DUS', name: 'Lohausen', at: [51.29, 6.767] }], names: { en: 'Dusseldorf' } },
  { id: 1054, name: 'Stuttgart', country: 'DE', timeZone: 'Europe/Berlin', at: [48.776, 9.183], popularity: 55, scenery: 'city', landmark: 'tvTower', airports: [{ iata: 'STR', name: 'Echterdingen', at: [48.69, 9.222] }], names: { it: 'Stoccarda', pt: 'Estugarda' } },
  { id: 1055, name: 'Vienna', country: 'AT', timeZone: 'Europe/Vienna', at: [48.208, 16.373], popularity: 84, scenery: 'city', landmark: 'wheel', airports: [{ iata: 'VIE', name: 'Schwechat', at: [48.11, 16.57] }], names: { de: 'Wien', es: 'Viena', fr: 'Vienne', pt: 'Viena' } },
  { id: 1056, name: 'Salzburg', country: 'AT', timeZone: 'Europe/Vienna', at: [47.8, 13.044], popularity: 58, scenery: 'mountains', landmark: 'castle', airports: [{ iata: 'SZG', name: 'W. A. Mozart', at: [47.793, 13.004] }], names: { es: 'Salzburgo', fr: 'Salzbourg', it: 'Salisburgo', pt: 'Salzburgo' } },
  { id: 1057, name: 'Innsbruck', country: 'AT', timeZone: 'Europe/Vienna', at: [47.263, 11.394], popularity: 57, scenery: 'mountains', airports: [{ iata: 'INN', name: 'Kranebitten', at: [47.26, 11.344] }] },
  { id: 1058, name: 'Zurich', country: 'CH', timeZone: 'Europe/Zurich', at: [47.377, 8.541], popularity: 70, scenery: 'mountains', landmark: 'spires', airports: [{ iata: 'ZRH', name: 'Kloten', at: [47.458, 8.548] }], names: { de: 'Zürich', es: 'Zúrich', it: 'Zurigo', pt: 'Zurique' } },
  { id: 1059, name: 'Geneva', country: 'CH', timeZone: 'Europe/Zurich', at: [46.204, 6.143], popularity: 66, scenery: 'mountains', landmark: 'cathedral', airports: [{ iata: 'GVA', name: 'Cointrin', at: [46.238, 6.109] }], names: { de: 'Genf', es: 'Ginebra', fr: 'Genève', it: 'Ginevra', pt: 'Genebra' } },
  { id: 1060, name: 'Amsterdam', country: 'NL', timeZone: 'Europe/Amsterdam', at: [52.37, 4.895], popularity: 92, scenery: 'canal', landmark: 'windmill', airports: [{ iata: 'AMS', name: 'Schiphol', at: [52.309, 4.764] }], names: { es: 'Ámsterdam', pt: 'Amesterdão' } },
  { id: 1061, name: 'Brussels', country: 'BE', timeZone: 'Europe/Brussels', at: [50.847, 4.352], popularity: 73, scenery: 'oldTown', landmark: 'spires', airports: [{ iata: 'BRU', name: 'Zaventem', at: [50.901, 4.484] }, { iata: 'CRL', name: 'Charleroi', at: [50.459, 4.454] }], names: { de: 'Brüssel', es: 'Bruselas', fr: 'Bruxelles', it: 'Bruxelles', pt: 'Bruxelas' } },
  { id: 1062, name: 'Luxembourg', country: 'LU', timeZone: 'Europe/Luxembourg', at: [49.611, 6.13], popularity: 42, scenery: 'oldTown', landmark: 'bridge', airports: [{ iata: 'LUX', name: 'Findel', at: [49.623, 6.204] }], names: { de: 'Luxemburg', es: 'Luxemburgo', it: 'Lussemburgo', pt: 'Luxemburgo' } },
  { id: 1063, name: 'Lisbon', country: 'PT', timeZone: 'Europe/Lisbon', at: [38.722, -9.139], popularity: 91, scenery: 'harbour', landmark: 'suspensionBridge', airports: [{ iata: 'LIS', name: 'Humberto Delgado', at: [38.781, -9.136] }], names: { de: 'Lissabon', es: 'Lisboa', fr: 'Lisbonne', it: 'Lisbona', pt: 'Lisboa' } },
  { id: 1064, name: 'Porto', country: 'PT', timeZone: 'Europe/Lisbon', at: [41.15, -8.61], popularity: 84, scenery: 'harbour', landmark: 'bridge', airports: [{ iata: 'OPO', name: 'Francisco Sá Carneiro', at: [41.248, -8.681] }], names: { es: 'Oporto' } },
  { id: 1065, name: 'Faro', country: 'PT', timeZone: 'Europe/Lisbon', at: [37.017, -7.935], popularity: 79, scenery: 'beach', landmark: 'lighthouse', airports: [{ iata: 'FAO', name: 'Algarve', at: [37.014, -7.966] }] },
  { id: 1066, name: 'Funchal', country: 'PT', timeZone: 'Atlantic/Madeira', at: [32.65, -16.908], popularity: 74, scenery: 'beach', airports: [{ iata: 'FNC', name: 'Madeira', at: [32.698, -16.774] }] },
  { id: 1067, name: 'Ponta Delgada', country: 'PT', timeZone: 'Atlantic/Azores', at: [37.741, -25.668], popularity: 54, scenery: 'mountains', landmark: 'lighthouse', airports: [{ iata: 'PDL', name: 'João Paulo II', at: [37.741, -25.698] }] },
  { id: 1068, name: 'Copenhagen', country: 'DK', timeZone: 'Europe/Copenhagen', at: [55.676, 12.568], popularity: 76, scenery: 'canal', landmark: 'spires', airports: [{ iata: 'CPH', name: 'Kastrup', at: [55.618, 12.656] }], names: { de: 'Kopenhagen', es: 'Copenhague', fr: 'Copenhague', it: 'Copenaghen', pt: 'Copenhaga' } },
  { id: 1069, name: 'Stockholm', country: 'SE', timeZone: 'Europe/Stockholm', at: [59.329, 18.069], popularity: 72, scenery: 'harbour', landmark: 'campanile', metropolitanCode: 'STO', airports: [{ iata: 'ARN', name: 'Arlanda', at: [59.652, 17.919] }, { iata: 'BMA', name: 'Bromma', at: [59.354, 17.942] }], names: { es: 'Estocolmo', it: 'Stoccolma', pt: 'Estocolmo' } },
  { id: 1070, name: 'Oslo', country: 'NO', timeZone: 'Europe/Oslo', at: [59.913, 10.752], popularity: 62, scenery: 'harbour', landmark: 'castle', airports: [{ iata: 'OSL', name: 'Gardermoen', at: [60.194, 11.1] }, { iata: 'TRF', name: 'Torp', at: [59.187, 10.259] }] },
  { id: 1071, name: 'Bergen', country: 'NO', timeZone: 'Europe/Oslo', at: [60.393, 5.324], popularity: 52, scenery: 'mountains', airports: [{ iata: 'BGO', name: 'Flesland', at: [60.293, 5.218] }] },
  { id: 1072, name: 'Helsinki', country: 'FI', timeZone: 'Europe/Helsinki', at: [60.17, 24.938], popularity: 56, scenery: 'harbour', landmark: 'dome', airports: [{ iata: 'HEL', name: 'Vantaa', at: [60.317, 24.963] }], names: { pt: 'Helsínquia' } },
  { id: 1073, name: 'Rovaniemi', country: 'FI', timeZone: 'Europe/Helsinki', at: [66.503, 25.729], popularity: 58, scenery: 'aurora', airports: [{ iata: 'RVN', name: 'Lapland', at: [66.565, 25.83] }] },
  { id: 1074, name: 'Reykjavik', country: 'IS', timeZone: 'Atlantic/Reykjavik', at: [64.147, -21.943], popularity: 70, scenery: 'aurora', landmark: 'spires', airports: [{ iata: 'KEF', name: 'Keflavík', at: [63.985, -22.606] }], names: { es: 'Reikiavik', fr: 'Reykjavík', pt: 'Reiquiavique' } },
  { id: 1075, name: 'Prague', country: 'CZ', timeZone: 'Europe/Prague', at: [50.088, 14.421], popularity: 85, scenery: 'oldTown', landmark: 'castle', airports: [{ iata: 'PRG', name: 'Václav Havel', at: [50.101, 14.26] }], names: { de: 'Prag', es: 'Praga', it: 'Praga', pt: 'Praga' } },
  { id: 1076, name: 'Budapest', country: 'HU', timeZone: 'Europe/Budapest', at: [47.498, 19.04], popularity: 83, scenery: 'harbour', landmark: 'suspensionBridge', airports: [{ iata: 'BUD', name: 'Ferenc Liszt', at: [47.43, 19.261] }], names: { pt: 'Budapeste' } },
  { id: 1077, name: 'Warsaw', country: 'PL', timeZone: 'Europe/Warsaw', at: [52.23, 21.011], popularity: 62, scenery: 'city', landmark: 'tvTower', airports: [{ iata: 'WAW', name: 'Chopin', at: [52.166, 20.967] }, { iata: 'WMI', name: 'Modlin', at: [52.451, 20.652] }], names: { de: 'Warschau', es: 'Varsovia', fr: 'Varsovie', it: 'Varsavia', pt: 'Varsóvia' } },
  { id: 1078, name: 'Krakow', country: 'PL', timeZone: 'Europe/Warsaw', at: [50.062, 19.937], popularity: 72, scenery: 'oldTown', landmark: 'castle', airports: [{ iata: 'KRK', name: 'Balice', at: [50.078, 19.785] }], names: { de: 'Krakau', es: 'Cracovia', fr: 'Cracovie', it: 'Cracovia', pt: 'Cracóvia' } },
  { id: 1079, name: 'Gdansk', country: 'PL', timeZone: 'Europe/Warsaw', at: [54.352, 18.647], popularity: 48, scenery: 'canal', landmark: 'campanile', airports: [{ iata: 'GDN', name: 'Lech Wałęsa', at: [54.378, 18.466] }], names: { de: 'Danzig', it: 'Danzica' } },
  { id: 1080, name: 'Bucharest', country: 'RO', timeZone: 'Europe/Bucharest', at: [44.427, 26.103], popularity: 55, scenery: 'city', landmark: 'gate', airports: [{ iata: 'OTP', name: 'Henri Coandă', at: [44.571, 26.085] }], names: { de: 'Bukarest', es: 'Bucarest', fr: 'Bucarest', it: 'Bucarest', pt: 'Bucareste' } },
  { id: 1081, name: 'Sofia', country: 'BG', timeZone: 'Europe/Sofia', at: [42.698, 23.322], popularity: 48, scenery: 'mountains', landmark: 'dome', airports: [{ iata: 'SOF', name: 'Vrazhdebna', at: [42.697, 23.411] }], names: { es: 'Sofía' } },
  { id: 1082, name: 'Belgrade', country: 'RS', timeZone: 'Europe/Belgrade', at: [44.817, 20.457], popularity: 45, scenery: 'oldTown', landmark: 'dome', airports: [{ iata: 'BEG', name: 'Nikola Tesla', at: [44.818, 20.309] }], names: { de: 'Belgrad', es: 'Belgrado', it: 'Belgrado', pt: 'Belgrado' } },
  { id: 1083, name: 'Ljubljana', country: 'SI', timeZone: 'Europe/Ljubljana', at: [46.05, 14.506], popularity: 42, scenery: 'mountains', landmark: 'castle', airports: [{ iata: 'LJU', name: 'Jože Pučnik', at: [46.224, 14.458] }], names: { de: 'Laibach', it: 'Lubiana' } },
  { id: 1084, name: 'Dubrovnik', country: 'HR', timeZone: 'Europe/Zagreb', at: [42.641, 18.108], popularity: 77, scenery: 'harbour', landmark: 'castle', airports: [{ iata: 'DBV', name: 'Čilipi', at: [42.561, 18.268] }] },
  { id: 1085, name: 'Split', country: 'HR', timeZone: 'Europe/Zagreb', at: [43.508, 16.44], popularity: 72, scenery: 'harbour', landmark: 'campanile', airports: [{ iata: 'SPU', name: 'Kaštela', at: [43.539, 16.298] }], names: { it: 'Spalato' } },
  { id: 1086, name: 'Tirana', country: 'AL', timeZone: 'Europe/Tirane', at: [41.328, 19.818], popularity: 56, scenery: 'mountains', landmark: 'campanile', airports: [{ iata: 'TIA', name: 'Nënë Tereza', at: [41.415, 19.721] }] },
  { id: 1087, name: 'Riga', country: 'LV', timeZone: 'Europe/Riga', at: [56.949, 24.105], popularity: 44, scenery: 'oldTown', landmark: 'spires', airports: [{ iata: 'RIX', name: 'Skulte', at: [56.924, 23.971] }] },
  { id: 1088, name: 'Tallinn', country: 'EE', timeZone: 'Europe/Tallinn', at: [59.437, 24.754], popularity: 45, scenery: 'oldTown', landmark: 'castle', airports: [{ iata: 'TLL', name: 'Lennart Meri', at: [59.413, 24.833] }] },
  { id: 1089, name: 'Vilnius', country: 'LT', timeZone: 'Europe/Vilnius', at: [54.687, 25.28], popularity: 40, scenery: 'oldTown', landmark: 'campanile', airports: [{ iata: 'VNO', name: 'Kirtimai', at: [54.634, 25.286] }] },
  { id: 1090, name: 'Athens', country: 'GR', timeZone: 'Europe/Athens', at: [37.984, 23.728], popularity: 87, scenery: 'oldTown', landmark: 'temple', airports: [{ iata: 'ATH', name: 'Eleftherios Venizelos', at: [37.936, 23.945] }], names: { de: 'Athen', es: 'Atenas', fr: 'Athènes', it: 'Atene', pt: 'Atenas' } },
  { id: 1091, name: 'Thessaloniki', country: 'GR', timeZone: 'Europe/Athens', at: [40.64, 22.944], popularity: 58, scenery: 'harbour', landmark: 'campanile', airports: [{ iata: 'SKG', name: 'Makedonia', at: [40.52, 22.971] }], names: { es: 'Salónica', fr: 'Thessalonique', it: 'Salonicco', pt: 'Salónica' } },
  { id: 1092, name: 'Santorini', country: 'GR', timeZone: 'Europe/Athens', at: [36.416, 25.432], popularity: 88, scenery: 'whiteVillage', airports: [{ iata: 'JTR', name: 'Thira', at: [36.399, 25.479] }], names: { fr: 'Santorin' } },
  { id: 1093, name: 'Mykonos', country: 'GR', timeZone: 'Europe/Athens', at: [37.447, 25.329], popularity: 84, scenery: 'whiteVillage', landmark: 'windmill', airports: [{ iata: 'JMK', name: 'Manto Mavrogenous', at: [37.435, 25.348] }], names: { es: 'Miconos' } },
  { id: 1094, name: 'Heraklion', country: 'GR', timeZone: 'Europe/Athens', at: [35.339, 25.134], popularity: 80, scenery: 'beach', airports: [{ iata: 'HER', name: 'Nikos Kazantzakis', at: [35.34, 25.18] }], names: { es: 'Heraclión', fr: 'Héraklion' } },
  { id: 1095, name: 'Rhodes', country: 'GR', timeZone: 'Europe/Athens', at: [36.443, 28.227], popularity: 79, scenery: 'beach', landmark: 'castle', airports: [{ iata: 'RHO', name: 'Diagoras', at: [36.405, 28.086] }], names: { de: 'Rhodos', es: 'Rodas', it: 'Rodi', pt: 'Rodes' } },
  { id: 1096, name: 'Corfu', country: 'GR', timeZone: 'Europe/Athens', at: [39.624, 19.922], popularity: 75, scenery: 'beach', landmark: 'castle', airports: [{ iata: 'CFU', name: 'Ioannis Kapodistrias', at: [39.602, 19.912] }], names: { de: 'Korfu', es: 'Corfú', fr: 'Corfou' } },
  { id: 1097, name: 'Kos', country: 'GR', timeZone: 'Europe/Athens', at: [36.893, 27.288], popularity: 71, scenery: 'beach', airports: [{ iata: 'KGS', name: 'Ippokratis', at: [36.793, 27.092] }], names: { it: 'Coo' } },
  { id: 1098, name: 'Zakynthos', country: 'GR', timeZone: 'Europe/Athens', at: [37.787, 20.9], popularity: 70, scenery: 'beach', airports: [{ iata: 'ZTH', name: 'Dionysios Solomos', at: [37.751, 20.884] }], names: { es: 'Zante', fr: 'Zante', it: 'Zante' } },
  { id: 1099, name: 'Larnaca', country: 'CY', timeZone: 'Asia/Nicosia', at: [34.917, 33.636], popularity: 60, scenery: 'beach', airports: [{ iata: 'LCA', name: 'Glafcos Clerides', at: [34.875, 33.625] }], names: { es: 'Lárnaca' } },
  { id: 1100, name: 'Malta', country: 'MT', timeZone: 'Europe/Malta', at: [35.898, 14.514], popularity: 76, scenery: 'harbour', landmark: 'dome', airports: [{ iata: 'MLA', name: 'Luqa', at: [35.857, 14.477] }], names: { fr: 'Malte' } },
  { id: 1101, name: 'Istanbul', country: 'TR', timeZone: 'Europe/Istanbul', at: [41.009, 28.978], popularity: 86, scenery: 'harbour', landmark: 'mosque', airports: [{ iata: 'IST', name: 'Arnavutköy', at: [41.261, 28.742] }, { iata: 'SAW', name: 'Sabiha Gökçen', at: [40.899, 29.309] }], names: { es: 'Estambul', pt: 'Istambul' } },
  { id: 1102, name: 'Antalya', country: 'TR', timeZone: 'Europe/Istanbul', at: [36.897, 30.713], popularity: 78, scenery: 'beach', airports: [{ iata: 'AYT', name: 'Antalya', at: [36.899, 30.801] }], names: { es: 'Antalia' } },
  { id: 1103, name: 'Bodrum', country: 'TR', timeZone: 'Europe/Istanbul', at: [37.034, 27.43], popularity: 64, scenery: 'whiteVillage', landmark: 'castle', airports: [{ iata: 'BJV', name: 'Milas', at: [37.251, 27.664] }] },
  { id: 1104, name: 'Marrakech', country: 'MA', timeZone: 'Africa/Casablanca', at: [31.63, -7.981], popularity: 82, scenery: 'desert', landmark: 'mosque', airports: [{ iata: 'RAK', name: 'Menara', at: [31.607, -8.036] }], names: { de: 'Marrakesch', es: 'Marrakech', pt: 'Marraquexe' } },
  { id: 1105, name: 'Casablanca', country: 'MA', timeZone: 'Africa/Casablanca', at: [33.573, -7.59], popularity: 52, scenery: 'harbour', landmark: 'mosque', airports: [{ iata: 'CMN', name: 'Mohammed V', at: [33.368, -7.59] }] },
  { id: 1106, name: 'Tunis', country: 'TN', timeZone: 'Africa/Tunis', at: [36.806, 10.181], popularity: 50, scenery: 'whiteVillage', landmark: 'mosque', airports: [{ iata: 'TUN', name: 'Carthage', at: [36.851, 10.227] }], names: { es: 'Túnez', it: 'Tunisi', pt: 'Tunes' } },
  { id: 1107, name: 'Cairo', country: 'EG', timeZone: 'Africa/Cairo', at: [30.044, 31.236], popularity: 68, scenery: 'desert', landmark: 'pyramids', airports: [{ iata: 'CAI', name: 'Heliopolis', at: [30.112, 31.397] }], names: { de: 'Kairo', es: 'El Cairo', fr: 'Le Caire', it: 'Il Cairo' } },
  { id: 1108, name: 'Sharm El Sheikh', country: 'EG', timeZone: 'Africa/Cairo', at: [27.915, 34.33], popularity: 74, scenery: 'beach', airports: [{ iata: 'SSH', name: 'Ophira', at: [27.977, 34.395] }], names: { fr: 'Charm el-Cheikh' } },
  { id: 1109, name: 'Hurghada', country: 'EG', timeZone: 'Africa/Cairo', at: [27.257, 33.812], popularity: 70, scenery: 'beach', airports: [{ iata: 'HRG', name: 'Hurghada', at: [27.177, 33.797] }], names: { fr: 'Hurghada' } },
  { id: 1110, name: 'Dubai', country: 'AE', timeZone: 'Asia/Dubai', at: [25.205, 55.271], popularity: 88, scenery: 'desert', landmark: 'needle', airports: [{ iata: 'DXB', name: 'Dubai International', at: [25.253, 55.364] }, { iata: 'DWC', name: 'Al Maktoum', at: [24.896, 55.161] }], names: { es: 'Dubái', fr: 'Dubaï' } },
  { id: 1111, name: 'Abu Dhabi', country: 'AE', timeZone: 'Asia/Dubai', at: [24.454, 54.377], popularity: 66, scenery: 'beach', landmark: 'mosque', airports: [{ iata: 'AUH', name: 'Zayed International', at: [24.444, 54.652] }], names: { es: 'Abu Dabi', fr: 'Abou Dabi' } },
  { id: 1112, name: 'Doha', country: 'QA', timeZone: 'Asia/Qatar', at: [25.285, 51.531], popularity: 60, scenery: 'city', airports: [{ iata: 'DOH', name: 'Hamad', at: [25.273, 51.608] }] },
  { id: 1113, name: 'Amman', country: 'JO', timeZone: 'Asia/Amman', at: [31.954, 35.911], popularity: 48, scenery: 'desert', landmark: 'temple', airports: [{ iata: 'AMM', name: 'Queen Alia', at: [31.723, 35.993] }], names: { es: 'Amán' } },
  { id: 1114, name: 'New York', country: 'US', timeZone: 'America/New_York', at: [40.713, -74.006], popularity: 96, scenery: 'city', landmark: 'statue', metropolitanCode: 'NYC', airports: [{ iata: 'JFK', name: 'John F. Kennedy', at: [40.639, -73.779] }, { iata: 'EWR', name: 'Newark', at: [40.693, -74.169] }, { iata: 'LGA', name: 'LaGuardia', at: [40.777, -73.873] }], names: { es: 'Nueva York', pt: 'Nova Iorque' } },
  { id: 1115, name: 'Boston', country: 'US', timeZone: 'America/New_York', at: [42.36, -71.059], popularity: 60, scenery: 'harbour', airports: [{ iata: 'BOS', name: 'Logan', at: [42.364, -71.005] }] },
  { id: 1116, name: 'Miami', country: 'US', timeZone: 'America/New_York', at: [25.762, -80.192], popularity: 82, scenery: 'beach', landmark: 'towers', airports: [{ iata: 'MIA', name: 'Miami International', at: [25.793, -80.291] }] },
  { id: 1117, name: 'Orlando', country: 'US', timeZone: 'America/New_York', at: [28.538, -81.379], popularity: 70, scenery: 'city', landmark: 'wheel', airports: [{ iata: 'MCO', name: 'Orlando International', at: [28.429, -81.309] }] },
  { id: 1118, name: 'Washington', country: 'US', timeZone: 'America/New_York', at: [38.907, -77.037], popularity: 62, scenery: 'city', landmark: 'dome', metropolitanCode: 'WAS', airports: [{ iata: 'IAD', name: 'Dulles', at: [38.944, -77.456] }, { iata: 'DCA', name: 'Reagan National', at: [38.852, -77.038] }] },
  { id: 1119, name: 'Chicago', country: 'US', timeZone: 'America/Chicago', at: [41.878, -87.63], popularity: 66, scenery: 'city', landmark: 'towers', metropolitanCode: 'CHI', airports: [{ iata: 'ORD', name: "O'Hare", at: [41.979, -87.905] }, { iata: 'MDW', name: 'Midway', at: [41.786, -87.752] }] },
  { id: 1120, name: 'Las Vegas', country: 'US', timeZone: 'America/Los_Angeles', at: [36.171, -115.139], popularity: 76, scenery: 'desert', landmark: 'wheel', airports: [{ iata: 'LAS', name: 'Harry Reid', at: [36.083, -115.152] }] },
  { id: 1121, name: 'Los Angeles', country: 'US', timeZone: 'America/Los_Angeles', at: [34.052, -118.244], popularity: 80, scenery: 'beach', landmark: 'towers', airports: [{ iata: 'LAX', name: 'Los Angeles International', at: [33.943, -118.408] }] },
  { id: 1122, name: 'San Francisco', country: 'US', timeZone: 'America/Los_Angeles', at: [37.775, -122.419], popularity: 78, scenery: 'harbour', landmark: 'suspensionBridge', airports: [{ iata: 'SFO', name: 'San Francisco International', at: [37.619, -122.375] }] },
  { id: 1123, name: 'Toronto', country: 'CA', timeZone: 'America/Toronto', at: [43.653, -79.383], popularity: 66, scenery: 'city', landmark: 'tvTower', metropolitanCode: 'YTO', airports: [{ iata: 'YYZ', name: 'Pearson', at: [43.677, -79.631] }, { iata: 'YTZ', name: 'Billy Bishop', at: [43.627, -79.396] }] },
  { id: 1124, name: 'Montreal', country: 'CA', timeZone: 'America/Toronto', at: [45.502, -73.567], popularity: 58, scenery: 'city', landmark: 'dome', airports: [{ iata: 'YUL', name: 'Trudeau', at: [45.471, -73.741] }], names: { fr: 'Montréal' } },
  { id: 1125, name: 'Cancún', country: 'MX', timeZone: 'America/Cancun', at: [21.161, -86.851], popularity: 82, scenery: 'beach', landmark: 'pyramid', airports: [{ iata: 'CUN', name: 'Cancún', at: [21.039, -86.874] }], names: { en: 'Cancun', de: 'Cancun', fr: 'Cancún', it: 'Cancún' } },
  { id: 1126, name: 'Mexico City', country: 'MX', timeZone: 'America/Mexico_City', at: [19.433, -99.133], popularity: 60, scenery: 'city', landmark: 'cathedral', airports: [{ iata: 'MEX', name: 'Benito Juárez', at: [19.435, -99.082] }], names: { de: 'Mexiko-Stadt', es: 'Ciudad de México', fr: 'Mexico', it: 'Città del Messico', pt: 'Cidade do México' } },
  { id: 1127, name: 'Havana', country: 'CU', timeZone: 'America/Havana', at: [23.113, -82.366], popularity: 64, scenery: 'harbour', landmark: 'dome', airports: [{ iata: 'HAV', name: 'José Martí', at: [22.989, -82.409] }], names: { de: 'Havanna', es: 'La Habana', fr: 'La Havane', it: "L'Avana" } },
  { id: 1128, name: 'Punta Cana', country: 'DO', timeZone: 'America/Santo_Domingo', at: [18.582, -68.405], popularity: 80, scenery: 'beach', airports: [{ iata: 'PUJ', name: 'Punta Cana', at: [18.567, -68.363] }] },
  { id: 1129, name: 'Rio de Janeiro', country: 'BR', timeZone: 'America/Sao_Paulo', at: [-22.907, -43.173], popularity: 76, scenery: 'beach', landmark: 'christ', metropolitanCode: 'RIO', airports: [{ iata: 'GIG', name: 'Galeão', at: [-22.81, -43.251] }, { iata: 'SDU', name: 'Santos Dumont', at: [-22.91, -43.163] }], names: { es: 'Río de Janeiro' } },
  { id: 1130, name: 'São Paulo', country: 'BR', timeZone: 'America/Sao_Paulo', at: [-23.551, -46.633], popularity: 58, scenery: 'city', landmark: 'towers', metropolitanCode: 'SAO', airports: [{ iata: 'GRU', name: 'Guarulhos', at: [-23.432, -46.468] }, { iata: 'CGH', name: 'Congonhas', at: [-23.628, -46.655] }], names: { en: 'Sao Paulo', it: 'San Paolo' } },
  { id: 1131, name: 'Buenos Aires', country: 'AR', timeZone: 'America/Argentina/Buenos_Aires', at: [-34.604, -58.382], popularity: 60, scenery: 'city', landmark: 'needle', metropolitanCode: 'BUE', airports: [{ iata: 'EZE', name: 'Ezeiza', at: [-34.822, -58.536] }, { iata: 'AEP', name: 'Jorge Newbery', at: [-34.559, -58.416] }] },
  { id: 1132, name: 'Lima', country: 'PE', timeZone: 'America/Lima', at: [-12.046, -77.043], popularity: 50, scenery: 'harbour', landmark: 'cathedral', airports: [{ iata: 'LIM', name: 'Jorge Chávez', at: [-12.022, -77.114] }] },
  { id: 1133, name: 'Bangkok', country: 'TH', timeZone: 'Asia/Bangkok', at: [13.756, 100.502], popularity: 84, scenery: 'city', landmark: 'stupa', airports: [{ iata: 'BKK', name: 'Suvarnabhumi', at: [13.681, 100.747] }, { iata: 'DMK', name: 'Don Mueang', at: [13.913, 100.607] }], names: { pt: 'Banguecoque' } },
  { id: 1134, name: 'Phuket', country: 'TH', timeZone: 'Asia/Bangkok', at: [7.88, 98.392], popularity: 80, scenery: 'beach', landmark: 'stupa', airports: [{ iata: 'HKT', name: 'Phuket', at: [8.113, 98.317] }] },
  { id: 1135, name: 'Singapore', country: 'SG', timeZone: 'Asia/Singapore', at: [1.29, 103.852], popularity: 78, scenery: 'city', landmark: 'marina', airports: [{ iata: 'SIN', name: 'Changi', at: [1.35, 103.994] }], names: { de: 'Singapur', es: 'Singapur', fr: 'Singapour', pt: 'Singapura' } },
  { id: 1136, name: 'Kuala Lumpur', country: 'MY', timeZone: 'Asia/Kuala_Lumpur', at: [3.139, 101.687], popularity: 62, scenery: 'city', landmark: 'twinTowers', airports: [{ iata: 'KUL', name: 'Kuala Lumpur International', at: [2.746, 101.71] }] },
  { id: 1137, name: 'Bali', country: 'ID', timeZone: 'Asia/Makassar', at: [-8.65, 115.217], popularity: 86, scenery: 'beach', landmark: 'pagoda', airports: [{ iata: 'DPS', name: 'Ngurah Rai', at: [-8.748, 115.167] }] },
  { id: 1138, name: 'Tokyo', country: 'JP', timeZone: 'Asia/Tokyo', at: [35.682, 139.759], popularity: 83, scenery: 'city', landmark: 'latticeTower', metropolitanCode: 'TYO', airports: [{ iata: 'HND', name: 'Haneda', at: [35.552, 139.78] }, { iata: 'NRT', name: 'Narita', at: [35.765, 140.386] }], names: { de: 'Tokio', es: 'Tokio', pt: 'Tóquio' } },
  { id: 1139, name: 'Osaka', country: 'JP', timeZone: 'Asia/Tokyo', at: [34.694, 135.502], popularity: 62, scenery: 'city', landmark: 'pagoda', metropolitanCode: 'OSA', airports: [{ iata: 'KIX', name: 'Kansai', at: [34.427, 135.244] }, { iata: 'ITM', name: 'Itami', at: [34.785, 135.438] }] },
  { id: 1140, name: 'Seoul', country: 'KR', timeZone: 'Asia/Seoul', at: [37.567, 126.978], popularity: 60, scenery: 'mountains', landmark: 'pagoda', metropolitanCode: 'SEL', airports: [{ iata: 'ICN', name: 'Incheon', at: [37.469, 126.451] }, { iata: 'GMP', name: 'Gimpo', at: [37.558, 126.791] }], names: { es: 'Seúl', fr: 'Séoul', pt: 'Seul' } },
  { id: 1141, name: 'Hong Kong', country: 'HK', timeZone: 'Asia/Hong_Kong', at: [22.32, 114.17], popularity: 66, scenery: 'harbour', landmark: 'towers', airports: [{ iata: 'HKG', name: 'Chek Lap Kok', at: [22.309, 113.915] }] },
  { id: 1142, name: 'Shanghai', country: 'CN', timeZone: 'Asia/Shanghai', at: [31.23, 121.474], popularity: 54, scenery: 'city', landmark: 'tvTower', airports: [{ iata: 'PVG', name: 'Pudong', at: [31.143, 121.805] }, { iata: 'SHA', name: 'Hongqiao', at: [31.198, 121.334] }], names: { es: 'Shanghái', pt: 'Xangai' } },
  { id: 1143, name: 'Delhi', country: 'IN', timeZone: 'Asia/Kolkata', at: [28.614, 77.209], popularity: 56, scenery: 'city', landmark: 'taj', airports: [{ iata: 'DEL', name: 'Indira Gandhi', at: [28.556, 77.095] }], names: { es: 'Delhi', pt: 'Deli' } },
  { id: 1144, name: 'Malé', country: 'MV', timeZone: 'Indian/Maldives', at: [4.175, 73.509], popularity: 82, scenery: 'lagoon', airports: [{ iata: 'MLE', name: 'Velana', at: [4.192, 73.529] }] },
  { id: 1145, name: 'Colombo', country: 'LK', timeZone: 'Asia/Colombo', at: [6.927, 79.861], popularity: 50, scenery: 'beach', landmark: 'stupa', airports: [{ iata: 'CMB', name: 'Bandaranaike', at: [7.181, 79.884] }] },
  { id: 1146, name: 'Sydney', country: 'AU', timeZone: 'Australia/Sydney', at: [-33.868, 151.209], popularity: 74, scenery: 'harbour', landmark: 'sails', airports: [{ iata: 'SYD', name: 'Kingsford Smith', at: [-33.946, 151.177] }], names: { es: 'Sídney', pt: 'Sidney' } },
  { id: 1147, name: 'Melbourne', country: 'AU', timeZone: 'Australia/Melbourne', at: [-37.814, 144.963], popularity: 52, scenery: 'city', landmark: 'towers', airports: [{ iata: 'MEL', name: 'Tullamarine', at: [-37.673, 144.843] }] },
  { id: 1148, name: 'Auckland', country: 'NZ', timeZone: 'Pacific/Auckland', at: [-36.849, 174.763], popularity: 46, scenery: 'harbour', landmark: 'tvTower', airports: [{ iata: 'AKL', name: 'Māngere', at: [-37.012, 174.786] }] },
  { id: 1149, name: 'Cape Town', country: 'ZA', timeZone: 'Africa/Johannesburg', at: [-33.925, 18.424], popularity: 68, scenery: 'harbour', landmark: 'tableMountain', airports: [{ iata: 'CPT', name: 'Cape Town International', at: [-33.965, 18.602] }], names: { de: 'Kapstadt', es: 'Ciudad del Cabo', fr: 'Le Cap', it: 'Città del Capo', pt: 'Cidade do Cabo' } },
  { id: 1150, name: 'Nairobi', country: 'KE', timeZone: 'Africa/Nairobi', at: [-1.286, 36.817], popularity: 44, scenery: 'savanna', airports: [{ iata: 'NBO', name: 'Jomo Kenyatta', at: [-1.319, 36.928] }] },
  { id: 1151, name: 'Zanzibar', country: 'TZ', timeZone: 'Africa/Dar_es_Salaam', at: [-6.165, 39.199], popularity: 72, scenery: 'beach', airports: [{ iata: 'ZNZ', name: 'Abeid Amani Karume', at: [-6.222, 39.225] }], names: { es: 'Zanzíbar' } },
  { id: 1152, name: 'Mauritius', country: 'MU', timeZone: 'Indian/Mauritius', at: [-20.161, 57.501], popularity: 74, scenery: 'lagoon', airports: [{ iata: 'MRU', name: 'Sir Seewoosagur Ramgoolam', at: [-20.43, 57.684] }], names: { es: 'Mauricio', fr: 'Île Maurice', pt: 'Maurícia' } },
  { id: 1153, name: 'Sal', country: 'CV', timeZone: 'Atlantic/Cape_Verde', at: [16.73, -22.93], popularity: 66, scenery: 'beach', airports: [{ iata: 'SID', name: 'Amílcar Cabral', at: [16.741, -22.949] }] },
];
