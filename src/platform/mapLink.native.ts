import { Platform } from 'react-native';
import { linkOpener } from './linkOpener';
import type { Coordinates } from './mapLink';

/** Shows a place in the traveller's map app. Android offers the choice where there are several. */
export function openMapLink({ latitude, longitude }: Coordinates): Promise<void> {
  const place = `${latitude},${longitude}`;
  return linkOpener.open(
    Platform.OS === 'ios' ? `maps://?ll=${place}&q=${place}` : `geo:${place}?q=${place}`,
  );
}
