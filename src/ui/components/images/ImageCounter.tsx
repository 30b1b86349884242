import { type StyleProp, StyleSheet, type TextStyle, View, type ViewStyle } from 'react-native';
import { Color } from '../../tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../tokens/fonts';
import { LayoutDimensions } from '../../tokens/layoutDimensions';
import { Text } from '../Text';
import { describePhoto } from './describePhoto';

type ImageCounterProps = {
  maxCount: number;
  /** Counted from 0. */
  currentImage?: number;
  containerStyle?: StyleProp<ViewStyle>;
  textStyle?: StyleProp<TextStyle>;
};

/** Tells which of how many pictures is shown. */
export function ImageCounter({ maxCount, currentImage = 0, containerStyle, textStyle }: ImageCounterProps) {
  return (
    <View style={[styles.badge, containerStyle]}>
      <Text
        aria-label={describePhoto(currentImage, maxCount)}
        style={[styles.text, textStyle]}
      >{`${currentImage + 1}/${maxCount}`}</Text>
    </View>
  );
}

const styles = StyleSheet.create({
  badge: {
    position: 'absolute',
    right: LayoutDimensions.spacing2x,
    alignSelf: 'center',
    paddingHorizontal: LayoutDimensions.spacing2x,
    borderRadius: 4,
    backgroundColor: Color.gray1000,
  },
  text: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body2, FontAlignment.center, Color.gray0),
});
