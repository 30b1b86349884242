import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import {
  FastImageWithPlaceholder,
  FastImageWithPlaceholderType,
} from '../../ui/components/images/FastImageWithPlaceholder';
import { Touchable } from '../../ui/components/Touchable';

type GalleryTouchableImageProps = {
  imageUrl: string;
  /** What a screen reader says of the picture. */
  label: string;
  onPress: () => void;
  style?: StyleProp<ViewStyle>;
};

export function GalleryTouchableImage({ imageUrl, label, onPress, style }: GalleryTouchableImageProps) {
  return (
    <Touchable aria-label={label} style={style} onPress={onPress}>
      <FastImageWithPlaceholder
        type={FastImageWithPlaceholderType.Thumbnail}
        source={imageUrl}
        contentFit="cover"
        style={styles.picture}
      />
    </Touchable>
  );
}

const styles = StyleSheet.create({
  picture: { flex: 1, borderRadius: 8 },
});
