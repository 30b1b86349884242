import { Image } from 'expo-image';
import { resolveAddress } from './address';

/** Loads pictures into the cache ahead of their display. */
export function prefetchImages(addresses: readonly string[]): void {
  Image.prefetch(addresses.map(resolveAddress)).catch(() => undefined);
}
