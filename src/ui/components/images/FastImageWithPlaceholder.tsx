import { type ReactNode, useState } from 'react';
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

export type FastImageWithPlaceholderProps = Omit<CVFastImageProps, 'placeholder'> & {
  type: FastImageWithPlaceholderType;
  /** Lie over the picture once its loading has ended. */
  children?: ReactNode;
};

/** A photo from the network. */
export function FastImageWithPlaceholder({
  type,
  style,
  onLoadEnd,
  children,
  ...imageProps
}: FastImageWithPlaceholderProps) {
  const [isLoaded, setIsLoaded] = useState(false);
  return (
    <>
      <CVFastImage
        transition={FADE_IN_DURATION}
        {...imageProps}
        placeholder={FastImageWithPlaceholderTypeMap[type]}
        style={[styles.photo, style]}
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
