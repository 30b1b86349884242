/*
 * Holds the regions that gather cities under one name and indexes them by code. A region refers to
 * its cities by name, as plain strings, so the compiler does not notice a misspelt one. A city may
 * belong to several regions: Málaga is in Costa del Sol and in Andalusia, Heraklion in Crete and
 * in the Greek Islands. regionsByCode is filled from the table once, when the module loads, and
 * hands out the same objects, not copies.
 */
import type { Landmark, Scenery } from './cities';
import type { Language } from './languages';

/** A group of places that travellers know by one name: searched as a region by air and as a tag for hotels. */
export interface Region {
  /**
   * Has to be unique, because it is the key of regionsByCode: of two regions with one code the map
   * would keep the later. It is a string, so a lookup with the number 2001 finds nothing.
   */
  readonly code: string;
  /**
   * The English name. No region has an "en" entry in names, so this is the only place where it
   * stands.
   */
  readonly name: string;
  /**
   * Gaps are normal: Costa del Sol has no names at all, Florida only a French one, and Corsica
   * lacks the Italian. Code that looks up a language has to expect undefined, for the object as
   * well as for the entry.
   */
  readonly names?: Partial<Record<Language, string>>;
  /**
   * A single two-letter code, so a region belongs to one country: Tyrol is listed under "AT"
   * alone.
   */
  readonly country: string;
  /**
   * Set for the region itself and not worked out from its cities. Málaga thus comes under "beach"
   * with Costa del Sol and under "oldTown" with Andalusia.
   */
  readonly scenery: Scenery;
  /**
   * Left out where there is none, as for the Balearic Islands. It does not identify a region: the
   * Canary Islands and Sicily both have a volcano.
   */
  readonly landmark?: Landmark;
  /**
   * The region's own figure, from 54 to 88 in the table. The rows are not sorted by it, so code
   * that wants the best known first has to sort them.
   */
  readonly popularity: number;
  /** Names of cities of the world. */
  readonly cities: readonly string[];
}

// biome-ignore format: a table reads best with a region a line
export const regions: readonly Region[] = [
  { code: '2001', name: 'Canary Islands', names: { de: 'Kanarische Inseln', es: 'Islas Canarias', fr: 'Îles Canaries', it: 'Isole Canarie', pt: 'Ilhas Canárias' }, country: 'ES', scenery: 'beach', landmark: 'volcano', popularity: 88, cities: ['Tenerife', 'Gran Canaria', 'Lanzarote', 'Fuerteventura'] },
  { code: '2002', name: 'Balearic Islands', names: { de: 'Balearen', es: 'Islas Baleares', fr: 'Îles Baléares', it: 'Isole Baleari', pt: 'Ilhas Baleares' }, country: 'ES', scenery: 'beach', popularity: 86, cities: ['Palma de Mallorca', 'Ibiza', 'Menorca'] },
  { code: '2003', name: 'Costa del Sol', country: 'ES', scenery: 'beach', landmark: 'lighthouse', popularity: 74, cities: ['Málaga'] },
  { code: '2004', name: 'Andalusia', names: { de: 'Andalusien', es: 'Andalucía', fr: 'Andalousie', it: 'Andalusia', pt: 'Andaluzia' }, country: 'ES', scenery: 'oldTown', landmark: 'campanile', popularity: 66, cities: ['Seville', 'Málaga'] },
  { code: '2005', name: 'Sardinia', names: { de: 'Sardinien', es: 'Cerdeña', fr: 'Sardaigne', it: 'Sardegna', pt: 'Sardenha' }, country: 'IT', scenery: 'beach', popularity: 84, cities: ['Cagliari', 'Olbia'] },
  { code: '2006', name: 'Sicily', names: { de: 'Sizilien', es: 'Sicilia', fr: 'Sicile', it: 'Sicilia', pt: 'Sicília' }, country: 'IT', scenery: 'harbour', landmark: 'volcano', popularity: 85, cities: ['Catania', 'Palermo'] },
  { code: '2007', name: 'Apulia', names: { de: 'Apulien', es: 'Apulia', fr: 'Pouilles', it: 'Puglia', pt: 'Apúlia' }, country: 'IT', scenery: 'whiteVillage', popularity: 72, cities: ['Bari', 'Brindisi'] },
  { code: '2008', name: 'Tuscany', names: { de: 'Toskana', es: 'Toscana', fr: 'Toscane', it: 'Toscana', pt: 'Toscana' }, country: 'IT', scenery: 'oldTown', landmark: 'dome', popularity: 76, cities: ['Florence', 'Pisa'] },
  { code: '2009', name: 'Amalfi Coast', names: { de: 'Amalfiküste', es: 'Costa Amalfitana', fr: 'Côte amalfitaine', it: 'Costiera amalfitana', pt: 'Costa Amalfitana' }, country: 'IT', scenery: 'harbour', landmark: 'dome', popularity: 78, cities: ['Naples'] },
  { code: '2010', name: 'French Riviera', names: { de: 'Côte d’Azur', es: 'Costa Azul', fr: 'Côte d’Azur', it: 'Costa Azzurra', pt: 'Costa Azul' }, country: 'FR', scenery: 'beach', popularity: 74, cities: ['Nice'] },
  { code: '2011', name: 'Corsica', names: { de: 'Korsika', es: 'Córcega', fr: 'Corse', pt: 'Córsega' }, country: 'FR', scenery: 'beach', popularity: 62, cities: ['Ajaccio'] },
  { code: '2012', name: 'Scotland', names: { de: 'Schottland', es: 'Escocia', fr: 'Écosse', it: 'Scozia', pt: 'Escócia' }, country: 'GB', scenery: 'mountains', landmark: 'castle', popularity: 68, cities: ['Edinburgh', 'Glasgow'] },
  { code: '2013', name: 'Algarve', country: 'PT', scenery: 'beach', landmark: 'lighthouse', popularity: 80, cities: ['Faro'] },
  { code: '2014', name: 'Azores', names: { de: 'Azoren', es: 'Azores', fr: 'Açores', it: 'Azzorre', pt: 'Açores' }, country: 'PT', scenery: 'mountains', popularity: 54, cities: ['Ponta Delgada'] },
  { code: '2015', name: 'Tyrol', names: { de: 'Tirol', es: 'Tirol', fr: 'Tyrol', it: 'Tirolo', pt: 'Tirol' }, country: 'AT', scenery: 'mountains', popularity: 64, cities: ['Innsbruck', 'Salzburg'] },
  { code: '2016', name: 'Lapland', names: { de: 'Lappland', es: 'Laponia', fr: 'Laponie', it: 'Lapponia', pt: 'Lapónia' }, country: 'FI', scenery: 'aurora', popularity: 60, cities: ['Rovaniemi'] },
  { code: '2017', name: 'Dalmatia', names: { de: 'Dalmatien', es: 'Dalmacia', fr: 'Dalmatie', it: 'Dalmazia', pt: 'Dalmácia' }, country: 'HR', scenery: 'harbour', landmark: 'castle', popularity: 72, cities: ['Dubrovnik', 'Split'] },
  { code: '2018', name: 'Cyclades', names: { de: 'Kykladen', es: 'Cícladas', fr: 'Cyclades', it: 'Cicladi', pt: 'Cíclades' }, country: 'GR', scenery: 'whiteVillage', popularity: 82, cities: ['Santorini', 'Mykonos'] },
  { code: '2019', name: 'Crete', names: { de: 'Kreta', es: 'Creta', fr: 'Crète', it: 'Creta', pt: 'Creta' }, country: 'GR', scenery: 'beach', popularity: 80, cities: ['Heraklion'] },
  { code: '2020', name: 'Greek Islands', names: { de: 'Griechische Inseln', es: 'Islas Griegas', fr: 'Îles grecques', it: 'Isole greche', pt: 'Ilhas Gregas' }, country: 'GR', scenery: 'whiteVillage', landmark: 'windmill', popularity: 83, cities: ['Santorini', 'Mykonos', 'Heraklion', 'Rhodes', 'Corfu', 'Kos', 'Zakynthos'] },
  { code: '2021', name: 'Turkish Riviera', names: { de: 'Türkische Riviera', es: 'Riviera Turca', fr: 'Riviera turque', it: 'Riviera turca', pt: 'Riviera Turca' }, country: 'TR', scenery: 'beach', popularity: 70, cities: ['Antalya', 'Bodrum'] },
  { code: '2022', name: 'Red Sea', names: { de: 'Rotes Meer', es: 'Mar Rojo', fr: 'Mer Rouge', it: 'Mar Rosso', pt: 'Mar Vermelho' }, country: 'EG', scenery: 'beach', popularity: 76, cities: ['Sharm El Sheikh', 'Hurghada'] },
  { code: '2023', name: 'Florida', names: { fr: 'Floride' }, country: 'US', scenery: 'beach', landmark: 'towers', popularity: 70, cities: ['Miami', 'Orlando'] },
  { code: '2024', name: 'California', names: { de: 'Kalifornien', fr: 'Californie', pt: 'Califórnia' }, country: 'US', scenery: 'beach', landmark: 'suspensionBridge', popularity: 68, cities: ['Los Angeles', 'San Francisco'] },
  { code: '2025', name: 'Riviera Maya', country: 'MX', scenery: 'beach', landmark: 'pyramid', popularity: 72, cities: ['Cancún'] },
];

/**
 * An unknown code gives undefined. The ReadonlyMap type keeps callers from adding or removing
 * regions, but only at compile time; iteration follows the order of the table.
 */
export const regionsByCode: ReadonlyMap<string, Region> = new Map(
  regions.map((region) => [region.code, region]),
);
