import { resolveAddress } from './address';

/** Loads pictures into the cache ahead of their display. */
export function prefetchImages(addresses: readonly string[]): void {
  for (const address of addresses) {
    new globalThis.Image().src = resolveAddress(address);
  }
}
