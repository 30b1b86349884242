export class OriginDestinationLocationAirportDisplayNameFormatter {
  /** "Rome (FCO) - Fiumicino", also in the place picker. */
  format(city: string, code: string, name: string): string {
    return `${city} (${code})${name && ` - ${name}`}`;
  }
}

export const originDestinationLocationAirportDisplayNameFormatter =
  new OriginDestinationLocationAirportDisplayNameFormatter();
