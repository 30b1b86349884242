import { withDependencies } from '../../core/di/container';
import { ServiceKeys } from '../../core/di/serviceKeys';
import type { GalleryImage } from './routes';

export const _buildGalleryImages = function buildGalleryImages(
  adaptScheme: (url: string) => string,
  urls: readonly string[] | undefined,
): GalleryImage[] {
  return (urls ?? []).map((address) => {
    const url = adaptScheme(address);
    return { url, thumbnailUrl: url };
  });
};

/** What the gallery shows, from the addresses of pictures. */
export const buildGalleryImages = withDependencies(_buildGalleryImages, ServiceKeys.AdaptSchemeForImageUrl);
