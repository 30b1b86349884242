import { type ReactNode, useMemo, useState } from 'react';
import { StyleSheet } from 'react-native';
import { Color } from '../../tokens/color';
import type { IconName } from '../icons/icons';
import { CVFastImage, type CVFastImageProps } from './CVFastImage';

export enum FastImageWithPlaceholderType {
  Thumbnail = 0,
  Card = 1,
}

export const FastImageWithPlaceholderTypeMap: Record<FastImageWithPlaceholderType, IconName> = {
  [FastImageWithPlaceholderType.Thumbnail]: 'image_placeholder_thumbnail',
  [FastImageWithPlaceholderType.Card]: 'image_placeholder_card',
};

const FADE_IN_DURATION = 200;
/** Addresses of photos that have been there before: to fade them in again would be a flicker. */
const seen = new Set<string>();

type FastImageWithPlaceholderProps = Omit<CVFastImageProps, 'placeholder'> & {
  type: FastImageWithPlaceholderType;
  /** Lie over the picture once its loading has ended. */
  children?: ReactNode;
};

/** A photo from the network. */
export function FastImageWithPlaceholder({
  type,
  style,
  onLoad,
  onLoadEnd,
  children,
  ...imageProps
}: FastImageWithPlaceholderProps) {
  const [isLoaded, setIsLoaded] = useState(false);
  const { source } = imageProps;
  const address = String(typeof source === 'object' ? source?.uri : source);
  const isSeen = useMemo(() => seen.has(address), [address]);
  return (
    <>
      <CVFastImage
        transition={isSeen ? 0 : FADE_IN_DURATION}
        {...imageProps}
        placeholder={FastImageWithPlaceholderTypeMap[type]}
        style={[styles.photo, style]}
        onLoad={(event) => {
          seen.add(address);
          onLoad?.(event);
        }}
        onLoadEnd={() => {
          setIsLoaded(true);
          onLoadEnd?.();
        }}
      />
      {isLoaded && children}
    </>
  );
}

const styles = StyleSheet.create({
  // The photo fades in from the colour of its placeholder.
  photo: { backgroundColor: Color.gray50 },
});
