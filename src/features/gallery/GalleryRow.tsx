import { StyleSheet, View } from 'react-native';
import { describePhoto } from '../../ui/components/images/describePhoto';
import { LayoutDimensions } from '../../ui/tokens/layoutDimensions';
import { GalleryTouchableImage } from './GalleryTouchableImage';
import type { GroupedImage } from './useGalleryGrouper';

/** Three pictures form a block of a big one and two small ones; any other number of them stands one below the other. */
export const isBlock = ({ length }: { length: number }) => length === 3;

type GalleryRowProps = {
  images: readonly GroupedImage[];
  isBigImageFirst: boolean;
  numberOfImages: number;
  onPress: (imageIndex: number) => void;
};

export function GalleryRow({ images, isBigImageFirst, numberOfImages, onPress }: GalleryRowProps) {
  const pictures = images.map(({ url, imageIndex }) => (
    <GalleryTouchableImage
      key={imageIndex}
      imageUrl={url}
      label={describePhoto(imageIndex, numberOfImages)}
      style={styles.picture}
      onPress={() => onPress(imageIndex)}
    />
  ));
  if (!isBlock(images)) {
    return pictures.map((picture) => (
      <View key={picture.key} style={styles.row}>
        {picture}
      </View>
    ));
  }
  const [big, ...small] = pictures;
  return (
    <View style={[styles.row, !isBigImageFirst && styles.reversed]}>
      {big}
      <View style={styles.stack}>{small}</View>
    </View>
  );
}

const GAP = LayoutDimensions.spacing2x;

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    gap: GAP,
    height: 208,
    marginBottom: GAP,
  },
  reversed: {
    flexDirection: 'row-reverse',
  },
  stack: {
    flex: 1,
    gap: GAP,
  },
  picture: {
    flex: 1,
  },
});
