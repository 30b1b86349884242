import { type StyleProp, StyleSheet, type ViewStyle } from 'react-native';
import Animated, {
  Extrapolation,
  interpolate,
  type SharedValue,
  useAnimatedStyle,
} from 'react-native-reanimated';
import { getLocalizedValueFor } from '../../../../localization/localize';
import { Icon } from '../../../../ui/components/icons/Icon';
import { Text } from '../../../../ui/components/Text';
import { Color } from '../../../../ui/tokens/color';
import { FontAlignment, FontFamily, FontType, generateFontStyleWith } from '../../../../ui/tokens/fonts';
import { LayoutDimensions } from '../../../../ui/tokens/layoutDimensions';

type Overlay = { scrollX: SharedValue<number>; width: number; pages: number };

/** 0 up to the last page but one, 1 on the last page, which a single page is too. */
function useLastPageShare({ scrollX, width, pages }: Overlay, isMirrored: boolean) {
  return useAnimatedStyle(() => {
    const share =
      pages < 2
        ? 1
        : interpolate(scrollX.get(), [(pages - 2) * width, (pages - 1) * width], [0, 1], Extrapolation.CLAMP);
    return { opacity: isMirrored ? 1 - share : share };
  }, [width, pages, isMirrored]);
}

/** Says on every other page which picture of how many it shows. */
export function Counter({ text, ...overlay }: Overlay & { text: string }) {
  return (
    <Animated.View style={[styles.counter, useLastPageShare(overlay, true)]}>
      <Icon name="gallery" size={14} color={Color.gray0} />
      <Text style={styles.counterText}>{text}</Text>
    </Animated.View>
  );
}

/** Says on the last page that a tap opens all pictures. */
export function ShowAll({
  images,
  style,
  ...overlay
}: Overlay & { images: number; style?: StyleProp<ViewStyle> }) {
  return (
    <Animated.View style={[styles.showAll, style, useLastPageShare(overlay, false)]}>
      <Icon name="gallery" size={32} color={Color.gray0} />
      <Text style={styles.showAllText}>{getLocalizedValueFor('mobile_app.hdp.detail.show_all_photos')}</Text>
      <Text style={styles.counterText}>{`(${images})`}</Text>
    </Animated.View>
  );
}

const { center } = FontAlignment;

const styles = StyleSheet.create({
  counter: {
    position: 'absolute',
    right: LayoutDimensions.spacing4x,
    bottom: LayoutDimensions.spacing4x,
    flexDirection: 'row',
    alignItems: 'center',
    gap: LayoutDimensions.spacing,
    paddingHorizontal: LayoutDimensions.spacing2x,
    paddingVertical: LayoutDimensions.spacingHalf,
    borderRadius: LayoutDimensions.spacing,
    backgroundColor: Color.gray1000,
    pointerEvents: 'none',
  },
  counterText: generateFontStyleWith(FontFamily.ubuntuRegular, FontType.body3, center, Color.gray0),
  showAll: {
    ...StyleSheet.absoluteFill,
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'none',
  },
  showAllText: {
    ...generateFontStyleWith(FontFamily.ubuntuBold, FontType.body1, center, Color.gray0),
    marginTop: LayoutDimensions.spacing2x,
  },
});
