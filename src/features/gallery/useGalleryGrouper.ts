import { type DependencyList, useMemo } from 'react';
import type { GalleryImage, GalleryPattern } from './routes';

/** A picture with its place among all pictures of the gallery. */
export type GroupedImage = GalleryImage & { imageIndex: number };

const DEFAULT_PATTERN: GalleryPattern = [[1], [1, 2, 3], [1, 2, 3]];

/** Deals the pictures out to groups of the pattern's lengths, over and over until none is left. */
export function groupImages(pattern: GalleryPattern, images: readonly GalleryImage[]): GroupedImage[][] {
  const hasSlots = pattern.some(({ length }) => length > 0);
  const lengths = (hasSlots ? pattern : DEFAULT_PATTERN).map(({ length }) => length).filter(Boolean);
  const rest = images.map((image, imageIndex) => ({ ...image, imageIndex }));
  const groups: GroupedImage[][] = [];
  while (rest.length > 0) {
    groups.push(rest.splice(0, lengths[groups.length % lengths.length]));
  }
  return groups;
}

export function useGalleryGrouper(
  pattern: GalleryPattern = DEFAULT_PATTERN,
  images: readonly GalleryImage[] = [],
  dependencies: DependencyList = [],
): GroupedImage[][] {
  // biome-ignore lint/correctness/useExhaustiveDependencies: callers write their pattern in place
  return useMemo(() => groupImages(pattern, images), [images, ...dependencies]);
}
