import { getLocalizedValueFor } from '../../../localization/localize';
import type { FlightOfferSegment } from '../flightRecords';
import { MULTIPLE_AIRLINES_CODE } from '../offer/legDisplayFormatter';

const MOST_AIRLINES = 2;

export type LegAirline = { code: string; name?: string };

/** Who flies a leg, in flight order. Two airlines can share one name: then the second entry has none. */
export function getLegAirlines(
  segments: readonly Pick<FlightOfferSegment, 'airlineCode' | 'airlineName'>[],
): LegAirline[] {
  const codes = [...new Set(segments.map(({ airlineCode }) => airlineCode))];
  if (codes.length > MOST_AIRLINES) {
    return [
      { code: MULTIPLE_AIRLINES_CODE, name: getLocalizedValueFor('flights_app.menu.multiple_airlines') },
    ];
  }
  const names = [...new Set(segments.map(({ airlineName }) => airlineName))];
  return codes.map((code, index) => ({ code, name: names[index] }));
}

export const joinAirlineNames = (airlines: readonly LegAirline[]) =>
  airlines
    .map(({ name }) => name)
    .filter(Boolean)
    .join(', ');
