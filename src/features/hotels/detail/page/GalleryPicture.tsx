import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import { Landscape } from '../../../../ui/components/illustrations/Landscape';
import type { LandscapeName } from '../../../../ui/components/illustrations/landscapeNames';
import {
  FastImageWithPlaceholder,
  FastImageWithPlaceholderType,
} from '../../../../ui/components/images/FastImageWithPlaceholder';
import { VelamaskHotelImage, type VelamaskHotelImageSize } from '../../cards/VelamaskHotelImage';

/** A photo by its address, or a drawing that stands in for it. */
export type Picture = string | { landscape: LandscapeName };

type GalleryPictureProps = {
  picture: Picture;
  /** Of a secret hotel, which shows none of its photos. */
  secretImageSize?: VelamaskHotelImageSize;
  photoStyle: StyleProp<ViewStyle>;
  /** Lie over the picture, once there is one. */
  children?: ReactNode;
};

export function GalleryPicture({ picture, secretImageSize, photoStyle, children }: GalleryPictureProps) {
  if (secretImageSize) {
    return (
      <>
        <VelamaskHotelImage imageSize={secretImageSize} style={StyleSheet.absoluteFill} />
        {children}
      </>
    );
  }
  if (typeof picture === 'string') {
    return (
      <FastImageWithPlaceholder
        type={FastImageWithPlaceholderType.Card}
        source={picture}
        contentFit="cover"
        style={photoStyle}
      >
        {children}
      </FastImageWithPlaceholder>
    );
  }
  return (
    <>
      <Landscape name={picture.landscape} style={styles.drawing} />
      {children}
    </>
  );
}

const styles = StyleSheet.create({ drawing: { width: '100%', height: '100%' } });
