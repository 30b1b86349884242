import { prefetchImages } from '../../../platform/imagePrefetch';

/** Gives a picture's address, also one that begins with "//", the secure scheme. */
export function adaptSchemeForImageUrl(url: string): string {
  return /^https?:\/\//.test(url) ? url.replace(/^https?:/, 'https:') : `https:${url}`;
}

export function fastImagesPrefetch(sources: readonly { uri: string }[]): void {
  prefetchImages(sources.map(({ uri }) => uri));
}
