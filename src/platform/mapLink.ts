import { linkOpener } from './linkOpener';

export type Coordinates = { latitude: number; longitude: number };

/** Shows a place on a map in another tab. */
export const openMapLink = ({ latitude, longitude }: Coordinates): Promise<void> =>
  linkOpener.open(
    `https://www.openstreetmap.org/?mlat=${latitude}&mlon=${longitude}#map=16/${latitude}/${longitude}`,
  );
