import { Image, type ImageProps } from 'expo-image';
import { resolveAddress } from './address';

/** A picture that comes with the app, or one from the network. */
export type CachedImageSource = number | { uri: string };

export type CachedImageProps = Omit<ImageProps, 'source' | 'placeholder' | 'recyclingKey'> & {
  source: CachedImageSource;
};

/** A picture that is fetched once and then comes from the system's cache. */
export function CachedImage({ source, ...props }: CachedImageProps) {
  if (typeof source === 'number') {
    return <Image {...props} source={source} />;
  }
  const uri = resolveAddress(source.uri);
  // With the key a recycled row drops its old picture at once.
  return <Image {...props} source={{ uri }} recyclingKey={uri} />;
}
