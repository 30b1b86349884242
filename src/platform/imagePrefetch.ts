import { resolveAddress } from './address';

/** Loads pictures into the cache ahead of their display, but after the frame that is being made: its texts come first. */
export function prefetchImages(addresses: readonly string[]): void {
  const load = () => {
    for (const address of addresses) {
      new globalThis.Image().src = resolveAddress(address);
    }
  };
  requestAnimationFrame(() => setTimeout(load));
}
