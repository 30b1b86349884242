import { useEffect, useEffectEvent, useState } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { CachedImage, type CachedImageProps, type CachedImageSource } from '../../../platform/CachedImage';
import type { IconName } from '../icons/icons';
import { ImagePlaceholder } from './ImagePlaceholder';

/** A picture of the app, or an address as text or in a record. */
type ImageSource = CachedImageSource | string;

export type CVFastImageProps = Omit<CachedImageProps, 'source' | 'style'> & {
  source: ImageSource | null | undefined;
  /** Stands in while there is no picture: none given, not here yet, or not to be had. */
  placeholder?: IconName;
  style?: StyleProp<ViewStyle>;
};

/** Every picture that isn't an icon. */
export function CVFastImage({
  source,
  placeholder,
  style,
  testID,
  onLoad,
  onLoadEnd,
  ...props
}: CVFastImageProps) {
  const picture = resolveSource(source);
  const identity = typeof picture === 'object' ? picture.uri : picture;
  // Kept by picture: a row that gets a new one neither shows the old one's result nor suffers from its failure.
  const [loaded, setLoaded] = useState<typeof identity>();
  const isLoaded = loaded !== undefined && loaded === identity;

  const endWithoutPicture = useEffectEvent(() => onLoadEnd?.());
  const isMissing = picture === undefined;
  useEffect(() => {
    if (isMissing) {
      endWithoutPicture();
    }
  }, [isMissing]);

  return (
    <View style={[styles.frame, style]} testID={testID}>
      {placeholder && !isLoaded && <ImagePlaceholder name={placeholder} frameStyle={style} />}
      {picture !== undefined && (
        <CachedImage
          accessibilityLabel=""
          {...props}
          source={picture}
          style={StyleSheet.absoluteFill}
          onLoad={(event) => {
            setLoaded(identity);
            onLoad?.(event);
          }}
          onLoadEnd={onLoadEnd}
        />
      )}
    </View>
  );
}

function resolveSource(source: CVFastImageProps['source']): CachedImageSource | undefined {
  if (typeof source === 'number') {
    return source;
  }
  const uri = typeof source === 'object' ? source?.uri : source;
  return uri ? { uri } : undefined;
}

const styles = StyleSheet.create({
  frame: {
    overflow: 'hidden',
  },
});
