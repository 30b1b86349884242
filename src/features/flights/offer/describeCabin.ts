import { getLocalizedValueFor } from '../../../localization/localize';
import type { TranslationKey } from '../../../localization/translationKey';

const knownCabins = new Map<string, TranslationKey>([
  ['Economy', 'flights_app.trip_search.flight_class.economy'],
  ['Premium Economy', 'flights_app.trip_search.flight_class.premium_economy'],
  ['Business', 'flights_app.trip_search.flight_class.business'],
  ['First', 'flights_app.trip_search.flight_class.first'],
]);

/** The back end names cabins in English. One that it adds later is shown as it comes. */
export function describeCabin(name: string): string {
  const key = knownCabins.get(name);
  return key ? getLocalizedValueFor(key) : name;
}
